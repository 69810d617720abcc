import { router } from 'expo-router';

import { BaseList } from '@/components/BaseList/BaseList';
import type { FilterDefinition } from '@/components/BaseList/query';
import {
  postOrderFollowUpPageQueryOrderFollowUp,
  type OrderFollowUpRow,
} from '@/services/productordercenter/orderFollowUp';

import { OrderFollowCard } from './OrderFollowCard';

const searchFields = ['orderCode'];
const filterData: FilterDefinition[] = [
  {
    type: 'select',
    title: '单据状态',
    key: 'caseClosingStatus',
    fieldType: 'integer',
    showBar: true,
    data: [
      { label: '已结案', value: '1' },
      { label: '未结案', value: '2' },
    ],
  },
  {
    type: 'select',
    title: '生产类型',
    key: 'productionType',
    fieldType: 'integer',
    showBar: true,
    data: [
      { label: '成品采购', value: 1 },
      { label: '外发加工', value: 2 },
    ],
  },
  {
    type: 'select',
    title: '订单类型',
    key: 'orderTypeId',
    showBar: true,
    baseDataKey: 'OrderType',
  },
  {
    type: 'dateRange',
    title: '制单日期',
    key: 'orderMakeDate',
    fieldType: 'datetime',
    operator: 'between',
  },
];

const openDetail = ({ followUpId }: OrderFollowUpRow) =>
  router.push({ pathname: '/orderFollow/detail', params: { id: followUpId } });

/** How far the production is that the brand has ordered. */
export function OrderFollow() {
  return (
    <BaseList
      title="订单跟进"
      api={postOrderFollowUpPageQueryOrderFollowUp}
      rowKey="followUpId"
      searchFields={searchFields}
      filterData={filterData}
      listRender={{ list: OrderFollowCard }}
      hasButtons
      listPressFn={openDetail}
    />
  );
}
