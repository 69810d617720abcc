import { router } from 'expo-router';

import { BaseList } from '@/components/BaseList/BaseList';
import { plainQuery } from '@/components/BaseList/plainQuery';
import type { FilterDefinition } from '@/components/BaseList/query';
import { postFinancialReconciliationQueryPagedFinancialReconciliation } from '@/services/oms/financialReconciliation';
import { postPartnerProfileQueryPartnerProfileList } from '@/services/oms/partnerProfile';
import type { PagedQuery } from '@/services/types';
import { asList } from '@/utils/asList';
import { dataOf } from '@/utils/request';
import { useLoad } from '@/utils/useLoad';

import { StatementCard } from './StatementCard';
import { RECONCILIATION } from './status';

const searchFields = ['searchKey'];
const filterData: FilterDefinition[] = [
  {
    type: 'select',
    title: '对账状态',
    key: 'financialReconciliationStatus',
    fieldType: 'integer',
    showBar: true,
    data: [
      { label: '未对账', value: RECONCILIATION.OPEN },
      { label: '已对账', value: RECONCILIATION.CONFIRMED },
    ],
  },
  {
    type: 'select',
    title: '付款状态',
    key: 'paymentStatus',
    fieldType: 'integer',
    showBar: true,
    data: [
      { label: '未付款', value: 1 },
      { label: '部分付款', value: 2 },
      { label: '已付款', value: 3 },
    ],
  },
];

async function ask(query: PagedQuery) {
  const { searchType: _unknownHere, ...asked } = plainQuery(query);
  const reply = await postFinancialReconciliationQueryPagedFinancialReconciliation(asked);
  return dataOf(reply)?.financialReconciliationSubList;
}

/** What the supplier's customers say that they owe. */
export function FinancialReconciliation() {
  const customers = useLoad(postPartnerProfileQueryPartnerProfileList, {});
  const customerFilter: FilterDefinition = {
    type: 'select',
    title: '全部客户',
    // In spite of its name, this key takes the name of a customer.
    key: 'settlementObjectType',
    fieldType: 'string',
    showBar: true,
    load: customers,
    data: asList(customers.data).map(({ partnerName }) => ({
      label: partnerName,
      value: partnerName,
    })),
  };
  return (
    <BaseList
      title="对账单"
      placeholder="对账单/客户名称"
      api={ask}
      searchFields={searchFields}
      filterData={[customerFilter, ...filterData]}
      listRender={{ list: StatementCard }}
      hasButtons
      listPressFn={({ id }) =>
        router.push({ pathname: '/oms/financialReconciliation/detail', params: { id } })
      }
    />
  );
}
