import { isEqual, xorWith } from 'es-toolkit';
import { useState } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import { SheetFooter } from '@/components/Sheet/SheetFooter';
import { color, space, text } from '@/components/theme';
import type { BasicDataItem } from '@/services/infrastructurecenter/basicData';
import { asList } from '@/utils/asList';

import { Count } from '../Tiles';
import type { IssuePick } from './reviewValues';

type Props = {
  types: BasicDataItem[];
  /** The kind that was tapped; null while the sheet is closed. */
  typeId: string | null;
  picks: IssuePick[];
  onChange: (picks: IssuePick[]) => void;
  onConfirm: () => void;
  /** Goes back to the issues that were confirmed last. */
  onCancel: () => void;
  onClose: () => void;
};

/** The kinds of issue on the left, the issues of one of them on the right. */
export function DescModal({ typeId, onConfirm, onCancel, onClose, ...columns }: Props) {
  return (
    <BottomSheetModal title="选择问题描述" visible={typeId !== null} onClose={onClose}>
      {typeId !== null && <Columns firstType={typeId} {...columns} />}
      <SheetFooter
        cancelText="取消"
        onCancel={onCancel}
        confirmText="确定"
        confirmIcon="a-tongyongaHduigou"
        onConfirm={onConfirm}
      />
    </BottomSheetModal>
  );
}

type ColumnsProps = Pick<Props, 'types' | 'picks' | 'onChange'> & { firstType: string };

function Columns({ types, firstType, picks, onChange }: ColumnsProps) {
  const [typeId, setTypeId] = useState(firstType);
  const type = types.find(({ id }) => id === typeId);
  const issues = asList(asList(type?.attachedBasicData).map((row) => row.attachedBasicData)).filter(
    ({ basicDataStatus }) => basicDataStatus === 1,
  );

  const isPicked = (issueId: string) =>
    picks.some(([type, issue]) => type === typeId && issue === issueId);
  const toggle = (issueId: string) => onChange(xorWith(picks, [[typeId, issueId]], isEqual));
  return (
    <View style={styles.columns}>
      <FlatList
        role="tablist"
        data={types}
        keyExtractor={({ id }) => id}
        style={styles.types}
        renderItem={({ item: { id, basicDataName } }) => {
          const count = picks.filter(([type]) => type === id).length;
          return (
            <Pressable
              role="tab"
              aria-selected={id === typeId}
              tabIndex={id === typeId ? 0 : -1}
              onPress={() => setTypeId(id)}
              style={[styles.row, id === typeId && styles.current]}
            >
              <Text numberOfLines={2} style={styles.type}>
                {basicDataName}
              </Text>
              <Count value={count} />
            </Pressable>
          );
        }}
      />
      <FlatList
        data={issues}
        keyExtractor={({ id }) => id}
        style={styles.issues}
        renderItem={({ item: { id, basicDataName } }) => (
          <Pressable
            role="checkbox"
            aria-checked={isPicked(id)}
            onPress={() => toggle(id)}
            style={styles.row}
          >
            <Text style={isPicked(id) ? text.link : text.body}>{basicDataName}</Text>
          </Pressable>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', height: 350 },
  types: { flexGrow: 0, width: 120, backgroundColor: color.background },
  issues: { flex: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    minHeight: 48,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  current: { backgroundColor: color.white },
  type: { ...text.body, lineHeight: 18, flexShrink: 1 },
});
