import { useState, type ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';

import { CustomTabView } from '@/components/Layout/CustomTabView';
import { Tabs } from '@/components/stickTabsDetailPage/Tabs';
import type { MenuModule, MenuSystem } from '@/store/menuStore';

type Props = {
  systems: MenuSystem[] | null;
  /** Draws the first-level modules of one system. */
  children: (modules: MenuModule[]) => ReactNode;
};

/** A tab for each system that the user may work in. */
export function SystemTabs({ systems, children }: Props) {
  const { width } = useWindowDimensions();
  const [index, setIndex] = useState(0);
  if (!systems?.length) return null;
  const routes = systems.map((system, place) => ({
    key: system.systemProductId || String(place),
    title: system.systemProductName,
    modules: system.roleModules ?? [],
  }));
  return (
    <CustomTabView
      // The systems may have become fewer.
      navigationState={{ index: Math.min(index, routes.length - 1), routes }}
      renderScene={({ route }) => children(route.modules)}
      renderTabBar={({ navigationState, jumpTo }) => (
        <Tabs data={routes} activeIndex={navigationState.index} onPress={jumpTo} />
      )}
      onIndexChange={setIndex}
      initialLayout={{ width }}
    />
  );
}
