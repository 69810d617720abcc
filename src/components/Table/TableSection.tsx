import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { color } from '@/components/theme';

import { placeOf, type Edge } from './columns';
import { Pinned } from './scroll';

type Props = { edge?: Edge; width: number; children: ReactNode };

/** The cells of one row that scroll together, or stay at an edge together. */
export function TableSection({ edge, width, children }: Props) {
  if (!edge) return children;
  return (
    <Pinned edge={edge} style={[styles.section, placeOf(width), edge === 'right' && styles.right]}>
      {children}
    </Pinned>
  );
}

const styles = StyleSheet.create({
  section: { flexDirection: 'row', pointerEvents: 'box-none' },
  // This line belongs to the neighbour of the pinned cells, which may have scrolled away.
  right: { boxShadow: `-1px 0 0 ${color.border}` },
});
