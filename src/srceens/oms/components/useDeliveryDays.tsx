import { useState } from 'react';

import type { FilterDefinition } from '@/components/BaseList/query';
import { FilterButton } from '@/components/Filter/FilterButton';

import type { StageRange } from './stageRange';
import { StageTimePicker } from './StageTimePicker';

/**
 * The filter "期望交期" of a list, and what it adds to the query:
 *
 * ```tsx
 * const days = useDeliveryDays();
 * <BaseList filterData={[...filterData, days.filter]} locationParams={days.params} />
 * ```
 */
export function useDeliveryDays() {
  const [range, setRange] = useState<StageRange>();
  const filter: FilterDefinition = {
    type: 'custom',
    showBar: true,
    component: <DeliveryDays range={range} onChange={setRange} />,
  };
  return { filter, params: range && { searchDateStart: range[0], searchDateEnd: range[1] } };
}

type Props = { range?: StageRange; onChange: (range: StageRange) => void };

function DeliveryDays({ range, onChange }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <FilterButton
        text={range?.join('-').replaceAll(/(\d{4})-(\d\d)-(\d\d)/g, '$1.$2.$3') ?? '期望交期'}
        icon="a-tongyongaGrili"
        isActive={range !== undefined}
        isOpen={isOpen}
        onPress={() => setOpen(true)}
      />
      <StageTimePicker kind="date" visible={isOpen} onClose={setOpen} onOk={onChange} />
    </>
  );
}
