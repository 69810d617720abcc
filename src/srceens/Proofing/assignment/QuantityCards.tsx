import { Text } from 'react-native';

import { text } from '@/components/theme';
import type { AssignSample } from '@/services/developecenter/proofingOrder';
import type { StaffOption } from '@/services/permissioncenter/amVirtualOrg';

import { placeOf, skusOf } from './samples';
import { StaffAndSkuItem } from './StaffAndSkuItem';

type Props = {
  staff: StaffOption[];
  /** A row for each of them, in the same order. */
  samples: AssignSample[];
  onType: (place: string, qty: string) => void;
};

/** How many samples each person makes or delivers. */
export function QuantityCards({ staff, samples, onType }: Props) {
  return (
    <>
      <Text role="heading" style={text.strong}>
        填写打样数量
      </Text>
      {samples.map((sample, person) => (
        <StaffAndSkuItem
          key={person}
          item={staff[person]}
          skuData={skusOf(sample)}
          onChange={(qty, sku) => onType(placeOf(person, sku), String(qty))}
        />
      ))}
    </>
  );
}
