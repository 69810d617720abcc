import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

/** A tab and the section that it stands for. */
export type TabTitle = { key: string; title: string };

/** For a section that scrolls the page itself. */
export type ScrollHandle = { getScrollViewRef: () => ScrollView | null };

/** A section counts as reached this far before its start is at the top. */
const tolerance = 10;

type Options = {
  ref?: Ref<ScrollHandle>;
  /** How much of the scroll view is hidden at its top. */
  covered?: number;
  initialIndex?: number;
};

/**
 * Keeps a strip of tabs in step with the sections below one another in a scroll view: a tab leads to its
 * section, and the section at the top marks its tab.
 */
export function useTabbedScroll(
  tabs: TabTitle[],
  { ref, covered = 0, initialIndex = 0 }: Options = {},
) {
  const [activeIndex, setActiveIndex] = useState(initialIndex);
  const scrollView = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({ getScrollViewRef: () => scrollView.current }));
  const tops = useRef<Record<string, number>>({});
  /** From the press on a tab to the next touch of the page, its tab stays marked. */
  const isHeld = useRef(false);

  const release = () => {
    isHeld.current = false;
  };
  return {
    activeIndex,
    onTabPress: (key: string) => {
      setActiveIndex(tabs.findIndex((tab) => tab.key === key));
      const top = tops.current[key];
      if (top === undefined) return;
      isHeld.current = true;
      scrollView.current?.scrollTo({ y: top - covered });
    },
    onSectionLayout: (key: string, { nativeEvent }: LayoutChangeEvent) => {
      tops.current[key] = nativeEvent.layout.y;
    },
    onScrolled: (offset: number) => {
      if (isHeld.current) return;
      const passed = tabs.map(({ key }) => tops.current[key] - covered - tolerance <= offset);
      setActiveIndex(Math.max(0, passed.lastIndexOf(true)));
    },
    /** For the scroll view itself. */
    scrollProps: {
      ref: scrollView,
      onTouchStart: release,
      onScrollBeginDrag: release,
      onWheel: release,
      keyboardShouldPersistTaps: 'handled',
      showsVerticalScrollIndicator: false,
      scrollEventThrottle: 16,
    } as const,
  };
}
