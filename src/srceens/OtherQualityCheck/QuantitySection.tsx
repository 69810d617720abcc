import { View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { Loaded } from '@/components/Empty/Loaded';
import type { ColumnDefinition } from '@/components/Table/columns';
import { withRowSpans } from '@/components/Table/rowSpans';
import { Table } from '@/components/Table/Table';
import { space } from '@/components/theme';
import type { Load } from '@/utils/useLoad';

import { FROM_ORDER, type Check, type Sku } from './kind';
import { sizeText, toQuantityRows, type QuantityRow } from './rows';

type Column = ColumnDefinition<QuantityRow & { rowSpan: number }>;

const names: Column[] = [
  { title: '颜色', dataIndex: 'colorName', width: 140, fixed: 'left', rowSpanKey: 'rowSpan' },
  { title: '尺码', width: 140, render: (_, row) => sizeText(row) || '-' },
];
const ordered: Column = { title: '单据数量', dataIndex: 'quantity', width: 100 };
const counts: Column[] = [
  { title: '质检数', dataIndex: 'qcQuantity', width: 100 },
  { title: '合格数', dataIndex: 'qualifiedQuantity', width: 100 },
];

type Props = { check: Check; skus: Load<Sku[]> };

/** The section "质检详情": what was inspected of each colour and size. */
export function QuantitySection({ check, skus }: Props) {
  const isOrdered = check.originType === FROM_ORDER;
  return (
    <Card title="质检详情">
      <Loaded load={skus}>
        {() => {
          const rows = toQuantityRows(skus.data ?? [], check.counted, isOrdered);
          return (
            <View style={{ paddingBottom: space.m }}>
              <Table
                columns={isOrdered ? [...names, ordered, ...counts] : [...names, ...counts]}
                data={withRowSpans(rows, ({ colorCode }) => colorCode)}
              />
            </View>
          );
        }}
      </Loaded>
    </Card>
  );
}
