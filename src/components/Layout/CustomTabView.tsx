import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { TabScene } from './TabScene';

type Route = { key: string };

type Props<Tab extends Route> = {
  navigationState: { index: number; routes: Tab[] };
  onIndexChange: (index: number) => void;
  renderScene: (props: { route: Tab }) => ReactNode;
  /** Stands above the scenes. */
  renderTabBar?: (props: { jumpTo: (key: string) => void }) => ReactNode;
  /** False leaves the tab bar as the only way. */
  swipeEnabled?: boolean;
  /** How many neighbours on each side are made before anybody turns to them. */
  lazyPreloadDistance?: number;
};

/** Pages side by side, turned by a swipe or a tab bar. Each is made when it is first shown. */
export function CustomTabView<Tab extends Route>({
  renderScene,
  renderTabBar = () => null,
  ...view
}: Props<Tab>) {
  return (
    <TabView
      lazy
      initialLayout={{ width: Dimensions.get('window').width }}
      {...view}
      renderTabBar={renderTabBar}
      renderScene={({ route }) => <TabScene route={route} render={renderScene} />}
    />
  );
}
