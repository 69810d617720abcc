import { router } from 'expo-router';

import { BaseList } from '@/components/BaseList/BaseList';
import { plainQuery } from '@/components/BaseList/plainQuery';
import type { FilterDefinition } from '@/components/BaseList/query';
import { choicesOf } from '@/components/Status/choicesOf';
import { postScheduledReleaseQueryScheduledRelease } from '@/services/oms/scheduledRelease';
import type { PagedQuery } from '@/services/types';

import { AppointCard } from './AppointCard';
import { approvalStates, receivedStates, scheduledTypes } from './model';

const searchFields = ['sampleCode', 'sampleName'];
const filterData: FilterDefinition[] = [
  { type: 'select', title: '审核状态', key: 'status', showBar: true, data: approvalStates },
  {
    type: 'select',
    title: '预约类型',
    key: 'scheduledType',
    showBar: true,
    data: choicesOf(scheduledTypes),
  },
  { type: 'select', title: '收货状态', key: 'receivedStatus', showBar: true, data: receivedStates },
  { type: 'dateRange', title: '预约日期', key: 'auditTime' },
];

function ask(query: PagedQuery) {
  const { auditTime, scheduledType, ...question } = plainQuery(query);
  const [start, end] = (auditTime ?? []) as string[];
  return postScheduledReleaseQueryScheduledRelease({
    ...question,
    scheduledType: scheduledType === undefined ? undefined : Number(scheduledType),
    scheduledStartDate: start || undefined,
    scheduledEndDate: end || undefined,
  });
}

/** The supplier's appointments to deliver goods. */
export function AppointDeliver() {
  return (
    <BaseList
      title="预约送货"
      placeholder="请输入款式名称/编号/客户名称"
      api={ask}
      searchFields={searchFields}
      filterData={filterData}
      listRender={{ list: AppointCard }}
      hasButtons
      listPressFn={({ id }) =>
        router.push({ pathname: '/oms/appointDeliver/detail/[id]', params: { id } })
      }
      handleAdd={() =>
        router.push({
          pathname: '/oms/appointDeliver/edit/[id]',
          params: { id: '0', type: 'add' },
        })
      }
    />
  );
}
