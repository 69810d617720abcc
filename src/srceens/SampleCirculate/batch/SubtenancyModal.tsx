import type { Ref } from 'react';

import type { Choice } from '@/business/SampleGarment/QuantityChoice';
import { QuantitySheet, type QuantitySheetHandle } from '@/business/SampleGarment/QuantitySheet';
import { Avatar } from '@/components/Avatar/Avatar';
import type { SampleHolding } from '@/services/warehousecenter/sampleCirculate';

import { ITab } from '@/business/SampleGarment/states';
import { rowKey } from './circulationLines';

export type SubtenancyModalHandle = QuantitySheetHandle<SampleHolding>;

const toChoice = (holding: SampleHolding): Choice => ({
  key: rowKey(holding, ITab.SUBTENANCY),
  title: holding.lengUserName,
  picture: <Avatar size={40} />,
  max: holding.quantity,
  facts: [['持有数量:', holding.quantity ?? 0]],
  isSingle: Boolean(holding.uniqueCode),
});

/** Asks from whom pieces of an SKU are taken over, and how many. */
export function SubtenancyModal({ ref }: { ref: Ref<SubtenancyModalHandle> }) {
  return (
    <QuantitySheet
      ref={ref}
      title="选择从谁转借"
      label="转借数量"
      toChoice={toChoice}
      missing="请选择"
      tooMany="超出最大持有数量"
    />
  );
}
