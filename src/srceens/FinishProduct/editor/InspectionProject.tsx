import { StyleSheet, View } from 'react-native';

import { SmallPressable } from '@/components/Button/SmallPressable';
import { FormItem } from '@/components/Form/FormItem';
import type { FormItemProps } from '@/components/Form/types';
import { Icon } from '@/components/Icon/Icon';
import { color, panel, space } from '@/components/theme';

import { PRODUCTQC_MODE } from '../model';

const outcomes = [
  { label: '合格', value: true },
  { label: '不合格', value: false },
];
const remark: FormItemProps = { name: 'remark', title: '备注', componentType: 'input' };

const rowsByMode: { [mode: number]: FormItemProps[] | undefined } = {
  [PRODUCTQC_MODE.PROJECT]: [
    {
      name: 'qcQualifiedStatus',
      title: '是否合格',
      componentType: 'switch',
      switchComponents: { rightLabel: outcomes },
    },
    { name: 'unqualifiedQuantity', title: '不合格数', componentType: 'number' },
    { name: 'sampleQuantity', title: '抽样数', componentType: 'number' },
    remark,
  ],
  [PRODUCTQC_MODE.SECONDARYPOINTMODE]: [
    { name: 'bigBadPoint', title: '大次点', componentType: 'number' },
    { name: 'smallBadPoint', title: '小次点', componentType: 'number' },
    { name: 'opinion', title: '修改意见', componentType: 'input' },
    remark,
  ],
};

type Props = {
  /** The path of the item in the form. */
  name: string;
  mode: number;
  onRemove: () => void;
};

/** One quality item. */
export function InspectionProject({ name, mode, onRemove }: Props) {
  return (
    <View testID="item" style={styles.card}>
      <View style={styles.head}>
        <View style={styles.name}>
          <FormItem
            name={`${name}.qcProjectName`}
            componentType="input"
            placeholder="请输入项目名称"
            inputComponents={{ inputMode: 'bold' }}
          />
        </View>
        <SmallPressable role="button" aria-label="删除项目" onPress={onRemove}>
          <Icon name="a-tongyongaNlajitong" size={14} color={color.remove} />
        </SmallPressable>
      </View>
      {rowsByMode[mode]?.map((row, index) => (
        <FormItem key={row.name} {...row} name={`${name}.${row.name}`} showBorder={index < 3} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, marginBottom: space.s, paddingHorizontal: space.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  name: { flex: 1 },
});
