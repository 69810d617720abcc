import type { ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { Boundary } from '@/components/Empty/Boundary';
import { space } from '@/components/theme';

import type { TabTitle } from './useTabbedScroll';

export type DetailTab = TabTitle & { component: ReactNode };

type Props = {
  /** Stands above them, and has no tab. */
  header?: ReactNode;
  data: DetailTab[];
  onLayout: (key: string, event: LayoutChangeEvent) => void;
};

/** The sections below one another. If one of them can't be drawn, the others still are. */
export function Sections({ header, data, onLayout }: Props) {
  return (
    <>
      <View onLayout={(event) => onLayout('', event)}>{header}</View>
      {data.map(({ key, component }) => (
        <View key={key} onLayout={(event) => onLayout(key, event)}>
          <Boundary>{component}</Boundary>
        </View>
      ))}
      <View style={styles.end} />
    </>
  );
}

// Sections have their margins above them, so the last one needs some space below.
const styles = StyleSheet.create({ end: { height: space.m } });
