import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { space } from '@/components/theme';

import { Point, type PointProps } from './Point';
import { getStateColor, LineTypes, PointTypes, StateTypes, type State } from './states';

/** Without a colour of its own, the point or the line has the colour of its state. */
type Colored = { color?: string; state?: State };

type Props = {
  point?: Omit<PointProps, 'style' | 'onLayout'> & Colored;
  /** The line down to the next row. The last row has none: its `entry` is true. */
  bottomLine?: Colored & { entry?: boolean };
  /** Stands in the place of the point. */
  renderLeftIcon?: ReactNode;
  children?: ReactNode;
};

/** One row of a vertical timeline. */
export function Timeline({ point, bottomLine, renderLeftIcon, children }: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.rail}>
        {renderLeftIcon ?? <Point {...point} color={point?.color ?? getStateColor(point?.state)} />}
        {bottomLine && !bottomLine.entry && (
          <View
            style={[
              styles.line,
              { backgroundColor: bottomLine.color ?? getStateColor(bottomLine.state) },
            ]}
          />
        )}
      </View>
      <View style={styles.content}>{children}</View>
    </View>
  );
}

Timeline.states = StateTypes;
Timeline.pointTypes = PointTypes;
Timeline.lineTypes = LineTypes;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // Wider points and pictures overhang the rail on both sides.
  rail: { width: 10, marginRight: space.s, alignItems: 'center' },
  line: { flex: 1, width: 1 },
  content: { flex: 1, marginTop: -1 },
});
