import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { color, space, text } from '@/components/theme';

type Props = {
  isAllSelected: boolean;
  onSelectAll: () => void;
  onSelectNone: () => void;
  onCancel: () => void;
  /** What can be done with the selected rows. */
  children: ReactNode;
};

export function MultipleBar({
  isAllSelected,
  onSelectAll,
  onSelectNone,
  onCancel,
  children,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { height: 64 + bottom, paddingBottom: bottom }]}>
      <Action onPress={isAllSelected ? onSelectNone : onSelectAll}>
        {isAllSelected ? '取消全选' : '全选'}
      </Action>
      <Action onPress={onCancel}>取消</Action>
      <View style={styles.batch}>{children}</View>
    </View>
  );
}

function Action({ onPress, children }: { onPress: () => void; children: string }) {
  return (
    <Pressable role="button" onPress={onPress} style={styles.action}>
      <Text style={text.link}>{children}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: space.m,
    backgroundColor: color.white,
  },
  action: { justifyContent: 'center', height: 48, paddingRight: space.l },
  batch: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end' },
});
