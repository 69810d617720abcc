import { router, type Href } from 'expo-router';
import type { ComponentProps, ComponentType } from 'react';

import { BaseList } from '@/components/BaseList/BaseList';
import type { ListOperations } from '@/components/BaseList/listOperations';
import type { RowProps } from '@/components/BaseList/ListRow';
import type { FilterDefinition } from '@/components/BaseList/query';
import { choicesOf } from '@/components/Status/choicesOf';
import { panel } from '@/components/theme';
import type { QcOrderRow } from '@/services/productordercenter/productQc';

import { QC_ORDER_STATUS, qcStates } from './qcStates';

const { ANTIAUDIT, AUDITED, CANCEL } = QC_ORDER_STATUS;

const searchFields = ['code'];
const filterData: FilterDefinition[] = [
  {
    type: 'select',
    title: '质检结果',
    key: 'qcResultId',
    showBar: true,
    // The ids of the two results are the same everywhere.
    data: [
      { label: '已通过', value: '3a0ba1be-a713-a051-9c2a-73c69110d355' },
      { label: '未通过', value: '3a0ba209-0317-3e0b-f651-3ec301f8c776' },
    ],
  },
  {
    type: 'select',
    title: '状态',
    key: 'status',
    fieldType: 'integer',
    showBar: true,
    data: choicesOf(qcStates, [ANTIAUDIT, AUDITED, CANCEL]),
  },
];

type Props<Row> = {
  title: string;
  placeholder?: string;
  api: ComponentProps<typeof BaseList<Row & object>>['api'];
  card: ComponentType<RowProps<Row>>;
  /** What `qcOperations` returns. */
  operations: ListOperations<Row>;
  /** Where a check is read. */
  detailAt: (row: Row) => Href;
  /** Where a new one is written. */
  addAt: Href;
};

/** The list of one kind of quality checks. */
export function QcList<Row extends QcOrderRow>({
  placeholder = '质检单号',
  card,
  detailAt,
  addAt,
  ...list
}: Props<Row>) {
  return (
    <BaseList
      {...list}
      placeholder={placeholder}
      searchFields={searchFields}
      filterData={filterData}
      listRender={{ list: card }}
      listPressFn={(row) => router.push(detailAt(row))}
      handleAdd={() => router.push(addAt)}
      listStyle={panel}
    />
  );
}
