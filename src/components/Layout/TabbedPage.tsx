import { useState, type ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Tabs } from '@/components/stickTabsDetailPage/Tabs';
import { space } from '@/components/theme';

import { BackIcon } from './BackIcon';
import { CustomTabView } from './CustomTabView';
import { Layout } from './Layout';

export type PageTab = {
  key: string;
  title: string;
  /**
   * Draws the tab from when it is first shown, so that it asks for nothing before. It fills the rest of
   * the page: a list or a `ScrollView`, and below it a `PageFooter` if it has one.
   */
  render: () => ReactNode;
};

type Props = {
  title: string;
  tabs: PageTab[];
  /** The place of a tab, from 0, as the route has it: shown at first, and whenever the route changes. */
  openTab?: string;
  /** At the right end of the header. */
  rightExtra?: ReactNode | ((openTab: string) => ReactNode);
  /** The style of the place for `rightExtra`. The place at the left gets it too: the title stays in the middle. */
  rightStyle?: StyleProp<ViewStyle>;
  /** True while the tabs are being saved: nothing in them can be changed then. */
  isSaving?: boolean;
};

/** A record whose parts stand side by side, each with its own tab. */
export function TabbedPage({ title, tabs, openTab, rightExtra, rightStyle, isSaving }: Props) {
  const [asked, setAsked] = useState<string>();
  const [index, setIndex] = useState(0);
  if (asked !== openTab) {
    setAsked(openTab);
    setIndex(Number(openTab) in tabs ? Number(openTab) : 0);
  }
  return (
    <Layout
      leftExtra={<BackIcon />}
      centerExtra={title}
      rightExtra={typeof rightExtra === 'function' ? rightExtra(tabs[index].key) : rightExtra}
      leftStyle={rightStyle}
      rightStyle={rightStyle}
      scroll={false}
      isSaving={isSaving}
    >
      <CustomTabView
        navigationState={{ index, routes: tabs }}
        onIndexChange={setIndex}
        renderScene={({ route }) => route.render()}
        renderTabBar={({ jumpTo }) => (
          <View style={styles.tabs}>
            <Tabs data={tabs} activeIndex={index} onPress={jumpTo} />
          </View>
        )}
      />
    </Layout>
  );
}

const styles = StyleSheet.create({
  tabs: { marginBottom: space.s },
});
