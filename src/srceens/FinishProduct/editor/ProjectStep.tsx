import { useState } from 'react';
import { useFieldArray, useFormContext, useWatch } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';

import { AddItemButton } from '@/business/QualityCheck/AddItemButton';
import { noMarks, type PickedItem } from '@/business/QualityCheck/itemMarks';
import { QualityItemSheet } from '@/business/QualityCheck/QualityItemSheet';
import { Card } from '@/components/Card/Card';
import { FormItem } from '@/components/Form/FormItem';
import { space } from '@/components/theme';

import { PRODUCTQC_MODE } from '../model';
import { CardInfo, type StepProps } from './CardInfo';
import { InspectionProject } from './InspectionProject';
import { Step } from './Step';
import { TechnologyButton } from './TechnologyButton';
import type { ItemValues, QcValues } from './values';

const modes = [
  { label: '项目模式', value: PRODUCTQC_MODE.PROJECT },
  { label: '次点模式', value: PRODUCTQC_MODE.SECONDARYPOINTMODE },
];
const withoutClear = { allowClear: false };

const customItem: ItemValues = { qcProjectName: '', qcQualifiedStatus: false };

/** What was looked at, and with what outcome. */
export function ProjectStep({ counted, source }: StepProps) {
  const { getValues, setValue } = useFormContext<QcValues>();
  const mode = useWatch<QcValues, 'productQcMode'>({ name: 'productQcMode' });
  const items = useFieldArray<QcValues, 'qcQualities'>({ name: 'qcQualities' });
  const [isPicking, setPicking] = useState(false);
  const [marks, setMarks] = useState(noMarks);

  /**
   * The sheet keeps its marks, and so hands over earlier items again. They are left out here, except for items that
   * came with the stored check: those can be added once more.
   */
  const add = (picked: PickedItem[]) => {
    const known = getValues('qcQualities')
      .filter(({ productQcId }) => !productQcId)
      .map(({ qcProjectId }) => qcProjectId);
    items.append(
      picked
        .filter(({ qcProjectId }) => !known.includes(qcProjectId))
        .map((item) => ({ ...item, qcQualifiedStatus: false })),
      { shouldFocus: false },
    );
  };
  const changeMode = (value: number) => {
    if (value === mode) return;
    items.replace([]);
    setValue('productQcMode', value);
  };
  return (
    <View style={styles.fill}>
      <Step>
        <CardInfo counted={counted} source={source} />
        <Card title="质检项目" hasSetCollapsed={false}>
          <FormItem
            name="productQcMode"
            title="质检模式"
            componentType="select"
            options={modes}
            selectComponents={withoutClear}
            onConfirm={([chosen]) => changeMode(Number(chosen.value))}
          />
        </Card>
        {items.fields.map((item, index) => (
          <InspectionProject
            key={item.id}
            name={`qcQualities.${index}`}
            mode={mode}
            onRemove={() => items.remove(index)}
          />
        ))}
        <View style={styles.buttons}>
          <AddItemButton label="质检项目" onPress={() => setPicking(true)} />
          <AddItemButton
            label="自定义项目"
            onPress={() => items.append(customItem, { shouldFocus: false })}
          />
        </View>
        <QualityItemSheet
          visible={isPicking}
          onClose={() => setPicking(false)}
          marks={marks}
          onMark={setMarks}
          onConfirm={add}
        />
        <View style={styles.clear} />
      </Step>
      <TechnologyButton productId={counted.product.data?.id} measured={source?.qcSizes} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // The last buttons can be scrolled out from under the floating one.
  clear: { height: 200 },
  buttons: { flexDirection: 'row', gap: space.m },
});
