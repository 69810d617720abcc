import { useRef } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';

import {
  idOf,
  useAgencies,
  useAgencyChoices,
  useSupplierChoices,
  useSuppliers,
  withOwn,
} from '@/business/QualityCheck/choices';
import { MissingChoices } from '@/business/QualityCheck/MissingChoices';
import { Card } from '@/components/Card/Card';
import { FormItem } from '@/components/Form/FormItem';
import type { SelectItemHandle } from '@/components/SelectItem/SelectItemWrapper';
import { withCode } from '@/utils/text';

import { FROM_ORDER, type QcKind } from '../kind';
import type { Reference } from '../useReference';
import type { QcValues } from './values';

type Props = {
  kind: QcKind;
  /** What the form started with. */
  own: QcValues;
  /** What is checked. */
  subject: Reference['subject'];
};

/** What is checked, and where it comes from. */
export function BaseInfoForm({ kind, own, subject }: Props) {
  const { setValue } = useFormContext<QcValues>();
  const [originType, orderId, subjectId, supplierId] = useWatch<
    QcValues,
    ['originType', 'orderId', 'subjectId', 'supplierId']
  >({ name: ['originType', 'orderId', 'subjectId', 'supplierId'] });
  const { data: checked } = subject;
  const isOrdered = originType === FROM_ORDER;
  const suppliers = useSupplierChoices();
  const agencies = useAgencyChoices();
  const orderSheet = useRef<SelectItemHandle>(null);
  const subjectSheet = useRef<SelectItemHandle>(null);
  /** What the quantities and measurements of the form belong to. */
  const measured = useRef({ subjectId: idOf(own.subjectId), orderId: own.orderId });

  const write = (values: Partial<QcValues>) => {
    for (const [name, value] of Object.entries(values)) {
      // What is undefined isn't sent.
      setValue(name as keyof QcValues, value ?? null);
    }
  };
  const changeOrigin = (value: number) => {
    if (value === originType) return;
    write({
      originType: value,
      order: null,
      orderId: null,
      orderType: null,
      subjectId: null,
      supplierId: null,
      qcSkus: [],
      qcSizes: [],
    });
  };
  /** Another subject has other SKUs, and another proofing order may have other sizes. */
  const pick = (values: Partial<QcValues>) => {
    const before = measured.current;
    const now = { subjectId: idOf(values.subjectId), orderId: values.orderId };
    measured.current = now;
    const isOther = now.subjectId !== before.subjectId;
    const isOtherOrder = now.orderId !== undefined && now.orderId !== before.orderId;
    const isMeasuredAnew = isOther || (!kind.isStyle && isOtherOrder);
    write({ ...values, ...(isOther && { qcSkus: [] }), ...(isMeasuredAnew && { qcSizes: [] }) });
  };

  const held = { orderId, subjectId: idOf(subjectId), supplierId: idOf(supplierId) };
  return (
    <Card title="基本信息" hasSetCollapsed={false}>
      <MissingChoices />
      <FormItem
        name="code"
        title="质检单号"
        componentType="input"
        disabled
        placeholder="由系统生成"
        showBorder
      />
      <FormItem
        name="originType"
        title="来源类型"
        componentType="select"
        required
        options={kind.origins}
        selectComponents={{ allowClear: false }}
        onConfirm={([origin]) => changeOrigin(Number(origin.value))}
        showBorder
      />
      <FormItem
        name="order"
        title={kind.order.title}
        componentType="select"
        required
        showField={isOrdered}
        onFieldPress={() => orderSheet.current?.show()}
        showBorder
      />
      <FormItem
        name="subjectId"
        title={kind.subject.title}
        componentType="select"
        required
        disabled={isOrdered}
        options={
          checked ? [{ value: checked.id, label: withCode(checked.code, checked.name) }] : []
        }
        load={subject}
        onFieldPress={() => !isOrdered && subjectSheet.current?.show()}
        showBorder
      />
      <FormItem
        name="supplierId"
        title="供应商"
        componentType="select"
        disabled={isOrdered && kind.hasFixedSupplier}
        options={withOwn(suppliers, own.supplierId)}
        load={useSuppliers()}
        showBorder
      />
      <FormItem
        name="orderType"
        title={kind.orderType.title}
        componentType="input"
        disabled
        showField={isOrdered}
        placeholder={kind.orderType.placeholder}
        showBorder
      />
      <FormItem name="qcDate" title="质检日期" componentType="picker" required showBorder />
      <FormItem
        name="qcSupplierId"
        title="质检机构"
        componentType="select"
        options={withOwn(agencies, own.qcSupplierId)}
        load={useAgencies()}
        showBorder
      />
      <FormItem name="remark" title="备注" componentType="input" />
      {isOrdered ? (
        <kind.OrderSheet sheet={orderSheet} held={held} onPick={pick} />
      ) : (
        <kind.SubjectSheet sheet={subjectSheet} held={held} onPick={pick} />
      )}
    </Card>
  );
}
