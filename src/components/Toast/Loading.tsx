import { StyleSheet, Text, View, type ColorValue, type ViewProps } from 'react-native';

import { fontSize, space } from '@/components/theme';

import { Circular } from './Circular';
import { Spinner } from './Spinner';

type Props = ViewProps & {
  type?: 'circular' | 'spinner';
  /** Of the indicator and of the text; null leaves the text to `textColor`. */
  color?: ColorValue | null;
  size?: number;
  /** A text beside the indicator, or below it. */
  children?: string;
  vertical?: boolean;
  textSize?: number;
  textColor?: ColorValue;
};

/** Turns for as long as something is on its way. */
export function Loading({
  type = 'circular',
  color = '#c8c9cc',
  size = 30,
  children,
  vertical = false,
  textSize = fontSize.body,
  textColor,
  style,
  ...container
}: Props) {
  const Indicator = type === 'circular' ? Circular : Spinner;
  return (
    <View
      role="progressbar"
      {...container}
      style={[styles.container, !vertical && styles.row, style]}
    >
      <Indicator color={color ?? undefined} size={size} />
      {children && (
        <Text style={{ color: color ?? textColor, fontSize: textSize }}>{children}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', gap: space.s },
  row: { flexDirection: 'row' },
});
