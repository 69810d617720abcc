import { useLayoutEffect, useRef, useState, type ReactNode, type RefObject } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { useHasBeen } from '@/utils/useHasBeen';

import type * as phone from './CustomTabView';
import { TabScene } from './TabScene';

/** The browser itself moves the strip of pages, and lets it snap to one of them. */
export const CustomTabView: typeof phone.CustomTabView = ({
  navigationState: { index, routes },
  onIndexChange,
  renderScene,
  renderTabBar,
  swipeEnabled = true,
  lazyPreloadDistance = 0,
}) => {
  const strip = useRef<View>(null);
  // While it moves, the strip shows two of the pages.
  const [inSight, setInSight] = useState({ first: index, last: index });
  // Where the strip stood last, in pages. Asking the strip itself would make the browser lay out an unfinished screen.
  const lastPlace = useRef(0);
  useLayoutEffect(() => {
    if (lastPlace.current !== index) turnTo(strip, index);
  }, [index]);

  const follow = () => {
    const place = placeOf(strip);
    if (place === null) return;
    // Less than a hundredth of a page is nothing that anybody sees.
    const first = Math.floor(place + 0.01);
    const last = Math.ceil(place - 0.01);
    if (first !== inSight.first || last !== inSight.last) setInSight({ first, last });
    lastPlace.current = Math.round(place);
    if (lastPlace.current !== index) onIndexChange(lastPlace.current);
  };
  return (
    <View style={styles.frame}>
      {renderTabBar?.({
        jumpTo: (key) => onIndexChange(routes.findIndex((route) => route.key === key)),
      })}
      <View
        ref={strip}
        // The strip changes its width with the window, and loses its place while another screen covers it.
        onLayout={() => turnTo(strip, index)}
        {...{ onScroll: follow }}
        style={[styles.strip, !swipeEnabled && styles.fixed]}
      >
        {routes.map((route, place) => {
          const isInSight = place === index || (place >= inSight.first && place <= inSight.last);
          return (
            <Page
              key={route.key}
              isInSight={isInSight}
              isMade={isInSight || Math.abs(place - index) <= lazyPreloadDistance}
            >
              <TabScene route={route} render={renderScene} />
            </Page>
          );
        })}
      </View>
    </View>
  );
};

type PageProps = { isInSight: boolean; isMade: boolean; children: ReactNode };

function Page({ isInSight, isMade, children }: PageProps) {
  const hasBeenMade = useHasBeen(isMade);
  return <View style={[styles.page, !isInSight && styles.away]}>{hasBeenMade && children}</View>;
}

const placeOf = (strip: RefObject<View | null>) => {
  const { scrollLeft, clientWidth } = strip.current as unknown as HTMLElement;
  return clientWidth ? scrollLeft / clientWidth : null;
};

function turnTo(strip: RefObject<View | null>, index: number) {
  const element = strip.current as unknown as HTMLElement;
  // A strip that already shows this page is left alone: a finger may still be moving it.
  if (Math.round(placeOf(strip) ?? index) !== index)
    element.scrollLeft = index * element.clientWidth;
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
  strip: {
    flex: 1,
    flexDirection: 'row',
    overflowX: 'auto',
    overflowY: 'hidden',
    scrollSnapType: 'x mandatory',
    scrollbarWidth: 'none',
  } as ViewStyle,
  fixed: { overflowX: 'hidden' } as ViewStyle,
  page: {
    width: '100%',
    flexShrink: 0,
    scrollSnapAlign: 'start',
    scrollSnapStop: 'always',
  } as ViewStyle,
  // Neither keys nor screen readers find anything there, and nothing moves.
  away: { visibility: 'hidden' } as ViewStyle,
});
