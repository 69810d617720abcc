import { Fact } from '@/components/Text/Fact';
import type { SampleStockPlace } from '@/services/warehousecenter/sampleCirculate';

import { QuantityChoice } from './QuantityChoice';

type Props = {
  place: SampleStockPlace;
  name: string;
  isChosen: boolean;
  onChoose: () => void;
};

export function LendPlace({ place, ...choice }: Props) {
  const { warehouseName, location, templateTypeName, availableQuantity } = place;
  return (
    <QuantityChoice {...choice} title={warehouseName} label="借出数量">
      <Fact label="货位:" value={location} numberOfLines={1} />
      <Fact label="样板类型:" value={templateTypeName} numberOfLines={1} />
      <Fact label="库存数量:" value={availableQuantity} empty="0" />
    </QuantityChoice>
  );
}
