import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { space } from '@/components/theme';

import { Sections, type DetailTab } from './Sections';
import { Tabs } from './Tabs';
import { useTabbedScroll, type ScrollHandle } from './useTabbedScroll';

type Props = {
  ref?: Ref<ScrollHandle>;
  data: DetailTab[];
  /** Stand above and below the sections, and have no tab. */
  header?: ReactNode;
  footer?: ReactNode;
  /** The tab that is marked until the page is scrolled. */
  initialIndex?: number;
  /** Of the scroll view. */
  style?: StyleProp<ViewStyle>;
};

/** Sections below one another, under a strip with a tab for each. */
export function TabScroll({ ref, data, header, footer, initialIndex, style }: Props) {
  const { activeIndex, onTabPress, onSectionLayout, onScrolled, scrollProps } = useTabbedScroll(
    data,
    { ref, initialIndex },
  );
  return (
    <View style={styles.fill}>
      <Tabs data={data} activeIndex={activeIndex} onPress={onTabPress} />
      <ScrollView
        {...scrollProps}
        onScroll={({ nativeEvent }) => onScrolled(nativeEvent.contentOffset.y)}
        style={[styles.sections, style]}
      >
        <Sections header={header} data={data} onLayout={onSectionLayout} />
        {footer}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  sections: { marginTop: space.m },
});
