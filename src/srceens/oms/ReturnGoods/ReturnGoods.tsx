import { router } from 'expo-router';

import { BaseList } from '@/components/BaseList/BaseList';
import { plainQuery } from '@/components/BaseList/plainQuery';
import type { FilterDefinition } from '@/components/BaseList/query';
import { choicesOf } from '@/components/Status/choicesOf';
import { postProductReturnQuery } from '@/services/oms/productReturn';
import type { PagedQuery } from '@/services/types';

import { ReturnCard } from './ReturnCard';
import { returnStates } from './status';

const searchFields = ['searchKey'];
const filterData: FilterDefinition[] = [
  {
    type: 'select',
    title: '退货进度',
    key: 'status',
    fieldType: 'integer',
    showBar: true,
    data: choicesOf(returnStates),
  },
];

const ask = (query: PagedQuery) => postProductReturnQuery(plainQuery(query));

/** The goods that customers send back to the supplier. */
export function ReturnGoods() {
  return (
    <BaseList
      title="退货单"
      api={ask}
      searchFields={searchFields}
      filterData={filterData}
      listRender={{ list: ReturnCard }}
      hasButtons
      listPressFn={({ id }) =>
        router.push({ pathname: '/oms/returnGoods/detail/[id]', params: { id } })
      }
    />
  );
}
