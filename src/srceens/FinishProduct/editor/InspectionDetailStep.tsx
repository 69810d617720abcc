import { useFormContext, useWatch } from 'react-hook-form';

import { Card } from '@/components/Card/Card';
import { FormItem } from '@/components/Form/FormItem';

import { PRODUCTQCDIMENSION, PRODUCTQCTYPE } from '../model';
import { CardInfo, type StepProps } from './CardInfo';
import { QuantityRows } from './QuantityRows';
import { Step } from './Step';
import { PassRate, Total } from './Total';
import { withRoomForPieces } from './useCounted';
import type { QcValues } from './values';

const types = [
  { label: '抽检', value: PRODUCTQCTYPE.SPOTCHECK },
  { label: '全检', value: PRODUCTQCTYPE.ALLCHECK },
];
const dimensions = [
  { label: '按款', value: PRODUCTQCDIMENSION.STYLE },
  { label: '按色', value: PRODUCTQCDIMENSION.COLOR },
  { label: '按SKU', value: PRODUCTQCDIMENSION.SKU },
];
const withoutClear = { allowClear: false };

/** How many pieces were inspected, and how many of them are qualified. */
export function InspectionDetailStep({ counted, source }: StepProps) {
  const { getValues, setValue } = useFormContext<QcValues>();
  const dimension = useWatch<QcValues, 'productQcDimension'>({ name: 'productQcDimension' });

  const changeType = (type: number) => {
    if (type === PRODUCTQCTYPE.ALLCHECK) {
      setValue('typed', withRoomForPieces(getValues('typed')));
      setValue('stored', withRoomForPieces(getValues('stored')));
    }
    setValue('productQcType', type);
  };
  const changeDimension = (value: number) => {
    if (value === dimension) void counted.reload();
    else setValue('productQcDimension', value);
  };
  return (
    <Step>
      <CardInfo counted={counted} source={source} />
      <Card title="质检详情" hasSetCollapsed={false}>
        <FormItem
          name="productQcType"
          title="质检类型"
          componentType="select"
          options={types}
          selectComponents={withoutClear}
          onConfirm={([type]) => changeType(Number(type.value))}
          showBorder
        />
        <FormItem
          name="productQcDimension"
          title="质检维度"
          componentType="select"
          options={dimensions}
          selectComponents={withoutClear}
          onConfirm={([chosen]) => changeDimension(Number(chosen.value))}
        />
      </Card>
      <QuantityRows counted={counted} />
      {dimension > PRODUCTQCDIMENSION.STYLE && <Total counted={counted} />}
      {dimension < PRODUCTQCDIMENSION.SKU && <PassRate counted={counted} />}
    </Step>
  );
}
