import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import {
  Animated,
  Platform,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { color, space } from '@/components/theme';

import { BaseHeaderBar, HEADER_BAR_HEIGHT, type HeaderBarProps } from './BaseHeaderBar';
import { HeaderBar } from './HeaderBar';
import { Tabs } from './Tabs';
import { useTabbedScroll, type TabTitle } from './useTabbedScroll';

export type DetailTab = TabTitle & { component: ReactNode };

type Props = Omit<HeaderBarProps, 'tabs'> & {
  ref?: Ref<{ getScrollViewRef: () => ScrollView | null }>;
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
  mode = 'default',
  initialScrollIndex = 0,
  ...bar
}: Props) {
  const { top } = useSafeAreaInsets();
  const isBase = mode === 'base';
  const { activeIndex, onTabPress, onSectionLayout, onScrolled, scrollProps } = useTabbedScroll(
    tabs,
    { covered: isBase ? 0 : HEADER_BAR_HEIGHT + top, initialIndex: initialScrollIndex },
  );
  useImperativeHandle(ref, () => ({ getScrollViewRef: () => scrollProps.ref.current }));

  const [offset] = useState(() => new Animated.Value(0));
  const strip = <Tabs data={tabs} activeIndex={activeIndex} onPress={onTabPress} />;
  return (
    <View style={styles.page}>
      {isBase && <BaseHeaderBar {...bar} tabs={strip} />}
      <Animated.ScrollView
        {...scrollProps}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
          useNativeDriver: Platform.OS !== 'web',
          listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
            onScrolled(nativeEvent.contentOffset.y),
        })}
        contentContainerStyle={isBase && styles.belowBar}
      >
        {header}
        {tabs.map(({ key, component }) => (
          <View key={key} onLayout={(event) => onSectionLayout(key, event)}>
            {component}
          </View>
        ))}
      </Animated.ScrollView>
      {!isBase && (
        <View style={styles.over}>
          <HeaderBar {...bar} scrollValue={offset} tabs={strip} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.background },
  over: { position: 'absolute', top: 0, left: 0, right: 0 },
  belowBar: { paddingTop: space.s },
});
