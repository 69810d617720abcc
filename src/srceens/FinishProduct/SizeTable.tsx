import { View } from 'react-native';

import type { StyleInstructions } from '@/business/QualityCheck/useStyleInstructions';
import { washingOf } from '@/business/TechPack/sizes';
import { Loaded } from '@/components/Empty/Loaded';
import type { ColumnDefinition } from '@/components/Table/columns';
import { withRowSpans } from '@/components/Table/rowSpans';
import { Table } from '@/components/Table/Table';
import { space } from '@/components/theme';
import type { QcSizeValue } from '@/services/productordercenter/productQc';
import { together } from '@/utils/together';

import { toSizeRows, type SizeRow } from './sizeRows';

const columns: ColumnDefinition<SizeRow & { rowSpan: number }>[] = [
  {
    title: '部位',
    dataIndex: 'measuringPosition',
    width: 80,
    fixed: 'left',
    rowSpanKey: 'rowSpan',
  },
  {
    title: '尺码',
    width: 150,
    render: (_, { sizeName, shapeName, washType }) =>
      [sizeName || '-', shapeName && `[${shapeName}]`, washingOf(washType)]
        .filter(Boolean)
        .join(' '),
  },
  { title: '参考值', dataIndex: 'sizeData', width: 80 },
  { title: '测量值', dataIndex: 'measuredValue', width: 80 },
  { title: '公差（±)', dataIndex: 'errorRangeMinus', width: 80 },
  { title: '档差', dataIndex: 'differentRange', width: 80 },
];

type Props = { instructions: StyleInstructions; measured: QcSizeValue[] | null | undefined };

/** How the style shall measure, beside what was measured. */
export function SizeTable({ instructions: { size, sizes }, measured }: Props) {
  return (
    <Loaded load={together(size, sizes)}>
      {() => {
        const rows = toSizeRows(size.data?.sizeInstructeDatas, sizes.data, measured);
        return (
          <View style={{ paddingBottom: space.m }}>
            <Table
              columns={columns}
              data={withRowSpans(rows, ({ measuringPosition }) => measuringPosition)}
            />
          </View>
        );
      }}
    </Loaded>
  );
}
