import { useRef, useState } from 'react';

import { BaseList } from '@/components/BaseList/BaseList';
import { plainQuery } from '@/components/BaseList/plainQuery';
import type { FilterDefinition } from '@/components/BaseList/query';
import { BackIcon } from '@/components/Layout/BackIcon';
import { Layout } from '@/components/Layout/Layout';
import {
  postReceiveOrderCenterQuery,
  type ReceiveOrderQueryResult,
} from '@/services/oms/receiveOrderCenter';
import type { PagedQuery } from '@/services/types';
import { dataOf } from '@/utils/request';

import { useCustomerFilter } from '../components/useCustomerFilter';
import { useDeliveryDays } from '../components/useDeliveryDays';
import { belowHead, FoldingHead } from './FoldingHead';
import { OrderCard } from './OrderCard';
import { PendingTotals } from './PendingTotals';
import { TAKE_STATUS, takeStates } from './status';

const stateFilter: FilterDefinition = {
  type: 'select',
  title: '订单状态',
  key: 'status',
  fieldType: 'integer',
  showBar: true,
  initialValue: TAKE_STATUS.WAITING,
  data: takeStates.filter(({ value }) => value !== TAKE_STATUS.CLOSED),
};

/** The orders that customers have sent to the supplier, to be taken or refused. */
export function TakeOrder() {
  const customerFilter = useCustomerFilter();
  const days = useDeliveryDays();
  const [totals, setTotals] = useState<ReceiveOrderQueryResult>();
  const questions = useRef(0);
  const ask = async (query: PagedQuery) => {
    questions.current += 1;
    const question = questions.current;
    const reply = dataOf(
      await postReceiveOrderCenterQuery({ ...plainQuery(query), searchType: undefined }),
    );
    // A late reply to a former filter must not set the totals. The list itself drops such a reply.
    if (question === questions.current) setTotals(reply ?? undefined);
    return reply?.pageList;
  };
  return (
    <Layout leftExtra={<BackIcon />} centerExtra="接单中心" scroll={false}>
      <FoldingHead
        head={
          <PendingTotals
            pieces={totals && (totals.nonReceievdTotalQuantity ?? 0)}
            orders={totals && (totals.nonReceievdTotalOrders ?? 0)}
          />
        }
      >
        {(onScroll) => (
          <BaseList
            api={ask}
            filterData={[customerFilter, stateFilter, days.filter]}
            locationParams={days.params}
            listRender={{ list: OrderCard }}
            getScroll={onScroll}
            hasTallCards
            listStyle={belowHead}
          />
        )}
      </FoldingHead>
    </Layout>
  );
}
