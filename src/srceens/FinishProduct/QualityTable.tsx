import { View } from 'react-native';

import { Card } from '@/components/Card/Card';
import type { ColumnDefinition } from '@/components/Table/columns';
import { Table } from '@/components/Table/Table';
import { space } from '@/components/theme';
import type { ProductQcOrder, QcQualityItem } from '@/services/productordercenter/productQc';
import { asList } from '@/utils/asList';

import { PRODUCTQC_MODE } from './model';

type Column = ColumnDefinition<QcQualityItem>;

const names: Column[] = [
  { title: '质检项目组', dataIndex: 'qcProjectGroupName', width: 150, fixed: 'left' },
  { title: '质检项目', dataIndex: 'qcProjectName', width: 100 },
];
const remark: Column = { title: '备注', dataIndex: 'remark', width: 80 };

const columnsByMode: { [mode: number]: Column[] | undefined } = {
  [PRODUCTQC_MODE.PROJECT]: [
    ...names,
    { title: '是否合格', dataIndex: 'qcQualifiedStatusName', width: 80 },
    { title: '不数', dataIndex: 'unqualifiedQuantity', width: 80 },
    { title: '抽样数', dataIndex: 'sampleQuantity', width: 80 },
    remark,
  ],
  [PRODUCTQC_MODE.SECONDARYPOINTMODE]: [
    ...names,
    { title: '大次点', dataIndex: 'bigBadPoint', width: 80 },
    { title: '小次点', dataIndex: 'smallBadPoint', width: 80 },
    { title: '修改意见', dataIndex: 'opinion', width: 80 },
    remark,
  ],
};

/** The section "品质质检": the quality items as they were judged. */
export function QualityTable({ order }: { order: ProductQcOrder }) {
  const columns = columnsByMode[order.productQcMode];
  return (
    <Card title="品质质检">
      {columns && (
        <View style={{ paddingBottom: space.m }}>
          <Table columns={columns} data={asList(order.qcQualities)} />
        </View>
      )}
    </Card>
  );
}
