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
  /** The heights of the sections by their keys. What stands above the sections has an empty key. */
  const heights = useRef<Record<string, number>>({});
  /** From the press on a tab to the next touch of the page, its tab stays marked. */
  const isHeld = useRef(false);

  // A browser doesn't tell of a section that has only moved, so its place is worked out from the others.
  const topOf = (index: number) =>
    ['', ...tabs.map(({ key }) => key)]
      .slice(0, index + 1)
      .reduce((top, key) => top + (heights.current[key] ?? 0), 0);

  const release = () => {
    isHeld.current = false;
  };
  return {
    activeIndex,
    onTabPress: (key: string) => {
      const index = tabs.findIndex((tab) => tab.key === key);
      setActiveIndex(index);
      if (heights.current[key] === undefined) return;
      isHeld.current = true;
      scrollView.current?.scrollTo({ y: topOf(index) - covered });
    },
    onSectionLayout: (key: string, { nativeEvent }: LayoutChangeEvent) => {
      heights.current[key] = nativeEvent.layout.height;
    },
    onScrolled: (offset: number) => {
      if (isHeld.current) return;
      const passed = tabs.map((_tab, index) => topOf(index) - covered - tolerance <= offset);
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
