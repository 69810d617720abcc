import { StyleSheet, Text, View, type ViewProps } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import type { IconName } from '@/components/Icon/glyphs';
import { color as themeColor, fontSize } from '@/components/theme';

import type { PointType } from './states';

export type PointProps = Pick<ViewProps, 'style' | 'onLayout'> & {
  type?: PointType;
  color?: string;
  icon?: IconName;
  /** A short text in the point, such as the number of a step. */
  label?: string | number;
};

export function Point({ type, color, icon, label, style, onLayout }: PointProps) {
  const isPlain = !icon && label === undefined;
  const isOutline = type === 'outline';
  const isRing = type === 'circle' && isPlain;
  const size = (isPlain ? 10 : 16) + (isOutline ? 8 : 0);
  return (
    <View
      onLayout={onLayout}
      style={[
        styles.point,
        { width: size, height: size, borderRadius: size / 2 },
        !icon && !isRing && { backgroundColor: color },
        isRing && { borderWidth: 3, borderColor: color },
        isOutline && styles.outline,
        style,
      ]}
    >
      {icon ? (
        <Icon name={icon} size={16} color={color} />
      ) : (
        !isPlain && <Text style={styles.label}>{label}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  point: { alignItems: 'center', justifyContent: 'center', marginVertical: 1 },
  outline: { borderWidth: 4, borderColor: 'red' },
  label: { top: -0.5, fontSize: fontSize.small, lineHeight: 16, color: themeColor.white },
});
