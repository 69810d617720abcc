import { useState, type ReactNode, type Ref } from 'react';
import {
  Animated,
  Platform,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { HeaderBarProps } from './BaseHeaderBar';
import { HEADER_BAR_HEIGHT, HeaderBar } from './HeaderBar';
import { Sections, type DetailTab } from './Sections';
import { Tabs } from './Tabs';
import { useTabbedScroll, type ScrollHandle } from './useTabbedScroll';

type Props = {
  ref?: Ref<ScrollHandle>;
  data: DetailTab[];
  header: ReactNode;
  initialIndex?: number;
  bar: HeaderBarProps;
};

/** Reaches up to the top of the screen. The bar with the tabs fades in over it. */
export function FadingPage({ ref, data, header, initialIndex, bar }: Props) {
  const { top } = useSafeAreaInsets();
  const { activeIndex, onTabPress, onSectionLayout, onScrolled, scrollProps } = useTabbedScroll(
    data,
    { ref, initialIndex, covered: HEADER_BAR_HEIGHT + top },
  );
  const [offset] = useState(() => new Animated.Value(0));
  return (
    <>
      <Animated.ScrollView
        {...scrollProps}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
          useNativeDriver: Platform.OS !== 'web',
          listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
            onScrolled(nativeEvent.contentOffset.y),
        })}
      >
        <Sections header={header} data={data} onLayout={onSectionLayout} />
      </Animated.ScrollView>
      <View style={styles.bar}>
        <HeaderBar
          {...bar}
          scrollValue={offset}
          tabs={<Tabs data={data} activeIndex={activeIndex} onPress={onTabPress} />}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
});
