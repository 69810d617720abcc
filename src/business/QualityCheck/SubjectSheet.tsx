import type { ComponentProps, RefObject } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { BaseImage } from '@/components/Image/BaseImage';
import {
  SelectItemWrapper,
  type SelectItemHandle,
} from '@/components/SelectItem/SelectItemWrapper';
import { Fact } from '@/components/Text/Fact';
import { Checkbox } from '@/components/TextInput/Checkbox';
import { radius, space, text } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';

/** What a row shows of a style or a sample. */
export type Subject = {
  url?: string | null;
  name?: string | null;
  code?: string | null;
  facts?: [label: string, value: string | null | undefined][];
};

type Props<Row> = Pick<
  ComponentProps<typeof SelectItemWrapper<Row & object>>,
  'api' | 'title' | 'placeholder' | 'keyName' | 'checkKeys' | 'supplierId'
> & {
  /** Opens and closes it. */
  sheet: RefObject<SelectItemHandle | null>;
  toSubject: (row: Row) => Subject;
  onPick: (row: Row) => void;
};

/** Picks what a check is about: a style or a sample, or an order of one. */
export function SubjectSheet<Row extends object>({
  sheet,
  toSubject,
  onPick,
  ...list
}: Props<Row>) {
  return (
    <SelectItemWrapper<Row>
      {...list}
      ref={sheet}
      listItem={(row, isChecked) => <SubjectRow {...toSubject(row)} isChecked={isChecked} />}
      onConfirm={(_keys, [row]) => {
        sheet.current?.close();
        if (row) onPick(row);
        else Toast.warn('请选择一条数据');
      }}
    />
  );
}

function SubjectRow({ url, name, code, facts = [], isChecked }: Subject & { isChecked: boolean }) {
  return (
    <View style={styles.row}>
      <Checkbox
        value={isChecked}
        imageSource={require('../../../assets/checkbox_icon.png')}
        uncheckedStyle={styles.round}
      />
      <BaseImage url={url} width={128} height={128} contentFit="cover" style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={text.strong}>
          {name || '-'}
        </Text>
        <Text numberOfLines={1} style={text.note}>
          {code || '-'}
        </Text>
        {facts.map(([label, value]) => (
          <Fact key={label} label={label} value={value} numberOfLines={1} />
        ))}
      </View>
    </View>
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
  round: { borderRadius: 8 },
  picture: { width: 64, height: 64, borderRadius: radius.m },
  texts: { flex: 1 },
});
