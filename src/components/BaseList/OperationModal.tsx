import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import { color, text } from '@/components/theme';
import type { Option } from '@/services/types';

export type OperationModalHandle = { open: () => void; hidden: () => void };

type Props<Operation> = {
  ref?: Ref<OperationModalHandle>;
  title?: string;
  btnList: readonly Option<Operation>[];
  /** Gets the chosen operation. The sheet stays open until `hidden` is called. */
  onChange: (operation: Operation) => void;
};

/** Offers what can be done with a record, or with several. */
export function OperationModal<Operation>({ ref, title, btnList, onChange }: Props<Operation>) {
  const [visible, setVisible] = useState(false);
  useImperativeHandle(ref, () => ({
    open: () => setVisible(true),
    hidden: () => setVisible(false),
  }));
  return (
    <BottomSheetModal title={title} visible={visible} onClose={setVisible}>
      {btnList.map(({ label, value }) => (
        <Pressable key={label} role="button" onPress={() => onChange(value)} style={styles.row}>
          <Text style={text.body}>{label}</Text>
        </Pressable>
      ))}
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 48,
    borderBottomWidth: 1,
    borderBottomColor: color.background,
  },
});
