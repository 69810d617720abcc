import type { ReactNode, Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { color, space } from '@/components/theme';

import { BaseHeaderBar, type HeaderBarProps } from './BaseHeaderBar';
import { FadingPage } from './FadingPage';
import type { DetailTab } from './Sections';
import { TabScroll } from './TabScroll';
import type { ScrollHandle } from './useTabbedScroll';

type Props = HeaderBarProps & {
  ref?: Ref<ScrollHandle>;
  /** The sections of the page, in order. */
  tabs: DetailTab[];
  /** Stands above the sections, and has no tab. */
  header?: ReactNode;
  /**
   * "base" keeps the bar above the page. By default it lies over the top of the page, a picture for
   * example, and fades in.
   */
  mode?: 'default' | 'base';
  /** The tab that is marked until the page is scrolled. */
  initialScrollIndex?: number;
};

/** The detail page of a record: all its sections below one another, and a tab for each. */
export function StickTabsDetailPage({
  ref,
  tabs,
  header,
  mode,
  initialScrollIndex,
  ...bar
}: Props) {
  const sections = { ref, data: tabs, header, initialIndex: initialScrollIndex };
  return (
    <View style={styles.page}>
      {mode === 'base' ? (
        <>
          <BaseHeaderBar {...bar} />
          <TabScroll {...sections} style={styles.belowBar} />
        </>
      ) : (
        <FadingPage {...sections} bar={bar} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.background },
  belowBar: { marginTop: space.s },
});
