import type { Ref } from 'react';

import type { SampleStockPlace } from '@/services/warehousecenter/sampleCirculate';

import type { Choice } from './QuantityChoice';
import { QuantitySheet, type QuantitySheetHandle } from './QuantitySheet';

export type LendScanModalHandle = QuantitySheetHandle<SampleStockPlace>;

function toChoice(place: SampleStockPlace): Choice {
  const { id, warehouseId, warehouseName, location, availableQuantity } = place;
  return {
    key: id || [warehouseId, location, place.templateTypeId].join(),
    title: warehouseName,
    max: availableQuantity,
    facts: [
      ['货位:', location],
      ['样板类型:', place.templateTypeName],
      ['库存数量:', availableQuantity ?? 0],
    ],
  };
}

/** From which place pieces of an SKU are lent. */
export function LendScanModal({ ref }: { ref: Ref<LendScanModalHandle> }) {
  return (
    <QuantitySheet
      ref={ref}
      title="选择借出仓库/货位"
      label="借出数量"
      toChoice={toChoice}
      missing="请选择借出仓库/货位"
      tooMany="借出数量超出库存数量"
    />
  );
}
