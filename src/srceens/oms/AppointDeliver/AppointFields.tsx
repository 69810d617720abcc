import { useState } from 'react';
import { useFormContext } from 'react-hook-form';

import { Card } from '@/components/Card/Card';
import { FormItem } from '@/components/Form/FormItem';

import { ExpressCompanyField } from '../components/ExpressCompanyField';
import { StageTimePicker } from '../components/StageTimePicker';
import type { AppointForm } from './appointForm';
import { scheduledTypes } from './model';

/** When the goods come, and how. */
export function AppointFields() {
  const { setValue } = useFormContext<AppointForm>();
  const [isPickingSlot, setPickingSlot] = useState(false);
  return (
    <Card title="基本信息" hasSetCollapsed={false}>
      <FormItem
        name="scheduledType"
        title="预约类型"
        componentType="select"
        options={scheduledTypes}
        required
        showBorder
      />
      <FormItem name="scheduledDate" title="预约日期" componentType="picker" required showBorder />
      <FormItem
        name="scheduledTimeSlot"
        title="预约时间段"
        componentType="picker"
        onFieldPress={() => setPickingSlot(true)}
        required
        showBorder
      />
      <FormItem
        name="receiveWarehouse"
        title="收货仓库"
        componentType="input"
        placeholder="-"
        disabled
        showBorder
      />
      <FormItem name="expressNumber" title="物流单号" componentType="input" showBorder />
      <ExpressCompanyField />
      <FormItem name="contactNumber" title="联系人及电话" componentType="input" showBorder />
      <FormItem
        name="cartonNumbers"
        title="装箱数"
        componentType="input"
        keyboardType="number-pad"
        showBorder
      />
      <FormItem name="remark" title="备注" componentType="textArea" />
      <StageTimePicker
        kind="time"
        visible={isPickingSlot}
        onClose={setPickingSlot}
        onOk={(slot) => setValue('scheduledTimeSlot', slot.join('-'))}
      />
    </Card>
  );
}
