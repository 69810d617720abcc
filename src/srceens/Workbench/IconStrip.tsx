import { useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { RetryLine } from '@/components/Empty/RetryLine';
import { color, space } from '@/components/theme';
import { useMenus } from '@/store/useMenus';

import { ModuleTile } from './ModuleTile';
import { openModule } from './openModule';

export function IconStrip() {
  const { width } = useWindowDimensions();
  const icons = useMenus('iconList');
  const [page, setPage] = useState(0);
  const strip = useRef<ScrollView>(null);
  // On its way to a tapped page the strip doesn't tell where it is.
  const isOnItsWay = useRef(false);

  const scrollTo = (next: number) => {
    setPage(next);
    isOnItsWay.current = true;
    setTimeout(() => (isOnItsWay.current = false), 300);
    if (next === 0) strip.current?.scrollTo({ x: 0 });
    else strip.current?.scrollToEnd();
  };
  if (!icons.data) {
    if (!icons.isLoading) return <RetryLine onRetry={icons.reload} style={styles.missing} />;
    return <ActivityIndicator color={color.primary} style={styles.missing} />;
  }
  return (
    <>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          if (isOnItsWay.current) return;
          setPage(nativeEvent.contentOffset.x > width / 4 ? 1 : 0);
        }}
        contentContainerStyle={styles.strip}
      >
        {icons.data.map((module) => (
          <ModuleTile
            key={module.id}
            module={module}
            width={width / 5 - 17}
            onPress={() => openModule(module)}
          />
        ))}
      </ScrollView>
      <View style={styles.marks}>
        {[0, 1].map((mark) => (
          <Pressable
            key={mark}
            role="button"
            aria-label={`快捷应用第${mark + 1}页`}
            onPress={() => scrollTo(mark)}
            style={[styles.markTouch, mark === 1 && styles.secondTouch]}
          >
            <View style={[styles.mark, mark === page && styles.current]} />
          </Pressable>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  strip: { gap: space.m },
  missing: { height: 90 },
  // As high as a finger, they reach up into the lower edge of the apps.
  marks: { flexDirection: 'row', justifyContent: 'center', marginTop: -space.s },
  markTouch: { width: 44, height: 44, alignItems: 'flex-end', paddingTop: 16, paddingRight: 2 },
  secondTouch: { alignItems: 'flex-start', paddingLeft: 2 },
  mark: { width: 12, height: 4, borderRadius: 2, backgroundColor: color.faint },
  current: { backgroundColor: color.primary },
});
