import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { placeOf, type Edge } from './columns';
import { Pinned } from './scroll';

type Props = { edge?: Edge; width: number; children: ReactNode };

/** The cells of one row that scroll together, or stay at an edge together. */
export function TableSection({ edge, width, children }: Props) {
  if (!edge) return children;
  return (
    <Pinned edge={edge} style={[styles.section, placeOf(width)]}>
      {children}
    </Pinned>
  );
}

const styles = StyleSheet.create({
  section: { flexDirection: 'row', pointerEvents: 'box-none' },
});
