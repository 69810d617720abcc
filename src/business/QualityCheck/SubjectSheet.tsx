import type { ComponentProps, RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { Checkbox } from '@/components/Checkbox/Checkbox';
import {
  SelectItemWrapper,
  type SelectItemHandle,
} from '@/components/SelectItem/SelectItemWrapper';
import { space } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';

import { SubjectView, type Subject } from './SubjectView';

type Props<Row> = Pick<
  ComponentProps<typeof SelectItemWrapper<Row & object>>,
  'api' | 'title' | 'placeholder' | 'keyName' | 'checkKeys' | 'supplierId'
> & {
  /** Opens and closes it. */
  sheet: RefObject<SelectItemHandle | null>;
  toSubject: (row: Row) => Subject;
  /** Of a row. */
  pictureSize?: number;
  onPick: (row: Row) => void;
};

/** Picks what a check is about: a style or a sample, or an order of one. */
export function SubjectSheet<Row extends object>({
  sheet,
  toSubject,
  pictureSize = 64,
  onPick,
  ...list
}: Props<Row>) {
  return (
    <SelectItemWrapper<Row>
      {...list}
      ref={sheet}
      listItem={(row, isChecked) => (
        <View style={styles.row}>
          <Checkbox value={isChecked} isRound />
          <View style={styles.subject}>
            <SubjectView {...toSubject(row)} size={pictureSize} />
          </View>
        </View>
      )}
      onConfirm={(_keys, [row]) => {
        sheet.current?.close();
        if (row) onPick(row);
        else Toast.warn('请选择一条数据');
      }}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
  subject: { flex: 1 },
});
