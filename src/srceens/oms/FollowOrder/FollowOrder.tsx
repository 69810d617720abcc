import { BaseList } from '@/components/BaseList/BaseList';
import { plainQuery } from '@/components/BaseList/plainQuery';
import type { FilterDefinition } from '@/components/BaseList/query';
import { postProductionFollowUpQuery } from '@/services/oms/productionFollowUp';
import type { PagedQuery } from '@/services/types';

import { useCustomerFilter } from '../components/useCustomerFilter';
import { useDeliveryDays } from '../components/useDeliveryDays';
import { FollowCard } from './FollowCard';
import { FOLLOW_STATUS, followStates } from './status';

const searchFields = ['sampleCode', 'sampleName'];
const filterData: FilterDefinition[] = [
  {
    type: 'select',
    title: '生产进度',
    key: 'status',
    fieldType: 'integer',
    showBar: true,
    data: followStates.filter(({ value }) => value !== FOLLOW_STATUS.DELAYED),
  },
  { type: 'abnormal', title: '生产异常', showBar: true },
];

const ask = (query: PagedQuery) => postProductionFollowUpQuery(plainQuery(query));

/** How far the styles are that the supplier makes. */
export function FollowOrder() {
  const customerFilter = useCustomerFilter();
  const days = useDeliveryDays();
  return (
    <BaseList
      title="订单跟进"
      api={ask}
      searchFields={searchFields}
      filterData={[customerFilter, ...filterData, days.filter]}
      locationParams={days.params}
      hasTallCards
      listRender={{ list: FollowCard }}
    />
  );
}
