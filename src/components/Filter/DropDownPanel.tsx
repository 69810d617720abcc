import { useFocusEffect } from 'expo-router';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { window } from '@/components/Sheet/ModalLayer';
import { color, radius } from '@/components/theme';
import { onBack } from '@/device/back';
import { DropDown } from '@/device/dropDown';

export const barHeight = 48;
/** A panel is no higher than this. */
export const panelHeight = 0.6 * window.height;

type Props = {
  onClose: () => void;
  /** The children stand side by side. */
  hasColumns?: boolean;
  children: ReactNode;
};

/** What a drop-down opens: directly below the bar, over the dimmed list. */
export function DropDownPanel({ onClose, hasColumns = false, children }: Props) {
  useFocusEffect(() => onBack(onClose));
  return (
    <DropDown role="group" aria-label="筛选" style={styles.layer}>
      <Pressable aria-label="关闭" role="button" onPress={onClose} style={styles.dim} />
      <View style={[styles.panel, hasColumns && styles.columns]}>{children}</View>
    </DropDown>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    top: barHeight,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 1,
    overflow: 'hidden',
  },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  panel: {
    flexShrink: 1,
    maxHeight: panelHeight,
    overflow: 'hidden',
    borderTopWidth: 1,
    borderTopColor: color.background,
    borderBottomLeftRadius: radius.l,
    borderBottomRightRadius: radius.l,
    backgroundColor: color.white,
  },
  columns: { flexDirection: 'row', minHeight: 48 },
});
