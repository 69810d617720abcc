import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useStore } from 'zustand';

import { color, space } from '@/components/theme';
import { menuStore } from '@/store/menuStore';

import { ModuleTile } from './ModuleTile';
import { openModule } from './openModule';

export function IconStrip() {
  const { width } = useWindowDimensions();
  const icons = useStore(menuStore, (state) => state.iconList);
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
        {icons.map((module) => (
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
            style={styles.markTouch}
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
  marks: { flexDirection: 'row', justifyContent: 'center' },
  markTouch: { paddingHorizontal: 2, paddingVertical: space.s },
  mark: { width: 12, height: 4, borderRadius: 2, backgroundColor: color.faint },
  current: { backgroundColor: color.primary },
});
