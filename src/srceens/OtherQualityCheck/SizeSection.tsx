import { View } from 'react-native';

import { Card } from '@/components/Card/Card';
import { Loaded } from '@/components/Empty/Loaded';
import type { ColumnDefinition } from '@/components/Table/columns';
import { withRowSpans } from '@/components/Table/rowSpans';
import { Table } from '@/components/Table/Table';
import { space } from '@/components/theme';
import { asList } from '@/utils/asList';
import { together } from '@/utils/together';

import type { Check, QcKind } from './kind';
import { sizeText, toSizeRows, type SizeRow } from './rows';
import type { Reference } from './useReference';

type Column = ColumnDefinition<SizeRow & { rowSpan: number }>;

const position: Column[] = [
  {
    title: '测量部位',
    dataIndex: 'measuringPosition',
    width: 140,
    fixed: 'left',
    rowSpanKey: 'rowSpan',
  },
  { title: '测量方法', dataIndex: 'measuringMethod', width: 100 },
  { title: '尺码', width: 140, render: (_, row) => sizeText(row) },
];
const tolerance: Column[] = [{ title: '公差（±）', dataIndex: 'errorRangePlus', width: 120 }];
const tolerances: Column[] = [
  { title: '公差（+）', dataIndex: 'errorRangePlus', width: 120 },
  { title: '公差（-）', dataIndex: 'errorRangeMinus', width: 120 },
];
const step: Column = { title: '档差', dataIndex: 'differentRange', width: 120 };
const measured: Column[] = [
  { title: '参考值', dataIndex: 'sizeData', width: 120 },
  { title: '测量值', dataIndex: 'measuredValue', width: 120 },
];

type Props = { kind: QcKind; check: Check; reference: Reference };

/** The section "尺寸质检": how the garment is measured, and what was measured of a sample. */
export function SizeSection({ kind, check, reference: { size, sizes } }: Props) {
  return (
    <Card title={kind.sizeTitle}>
      <Loaded load={together(size, sizes)}>
        {() => {
          const rows = toSizeRows(
            size.data?.sizeInstructeDatas,
            asList(sizes.data),
            check.qcSizes,
            kind.isStyle ? 'sizeCode' : 'sizeId',
          );
          return (
            <View style={{ paddingBottom: space.m }}>
              <Table
                columns={[
                  ...position,
                  ...(size.data?.isSplitTolerance ? tolerances : tolerance),
                  step,
                  ...(kind.isStyle ? [] : measured),
                ]}
                data={withRowSpans(rows, ({ place }) => place)}
              />
            </View>
          );
        }}
      </Loaded>
    </Card>
  );
}
