import { use } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { IsAboveBar } from '@/components/Layout/PageFooter';
import { color, space, text } from '@/components/theme';

import type { ListOperation } from './listOperations';

type Props<Row> = {
  isAllSelected: boolean;
  onSelectAll: () => void;
  onSelectNone: () => void;
  onCancel: () => void;
  buttons: readonly ListOperation<Row>[];
  onRun: (operation: ListOperation<Row>) => void;
  /** Offers more than there are buttons for. */
  onMore?: () => void;
};

/** What can be done with the selected rows. */
export function MultipleBar<Row>({
  isAllSelected,
  onSelectAll,
  onSelectNone,
  onCancel,
  buttons,
  onRun,
  onMore,
}: Props<Row>) {
  const insets = useSafeAreaInsets();
  const bottom = use(IsAboveBar) ? 0 : insets.bottom;
  return (
    <View style={[styles.bar, { height: 64 + bottom, paddingBottom: bottom }]}>
      <Action onPress={isAllSelected ? onSelectNone : onSelectAll}>
        {isAllSelected ? '取消全选' : '全选'}
      </Action>
      <Action onPress={onCancel}>取消</Action>
      <View style={styles.batch}>
        {buttons.map((operation, index) => (
          <ButtonWrapper
            key={operation.label}
            type={index === buttons.length - 1 ? 'primary' : 'default'}
            onPress={() => onRun(operation)}
            btnStyle={styles.button}
          >
            {operation.label}
          </ButtonWrapper>
        ))}
        {onMore && (
          <Pressable role="button" aria-label="更多操作" onPress={onMore} style={styles.more}>
            <Icon name="gengduo-shu" color={color.secondary} />
          </Pressable>
        )}
      </View>
    </View>
  );
}

function Action({ onPress, children }: { onPress: () => void; children: string }) {
  return (
    <Pressable role="button" act={children} onPress={onPress} style={styles.action}>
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
  action: { justifyContent: 'center', height: 48, paddingRight: space.m },
  batch: { flex: 1, flexDirection: 'row', justifyContent: 'flex-end', gap: space.s },
  button: { height: 40, paddingHorizontal: space.s },
  more: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 40,
    marginHorizontal: -space.m,
  },
});
