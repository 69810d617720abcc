import { View } from 'react-native';

import { Card } from '@/components/Card/Card';
import type { ColumnDefinition } from '@/components/Table/columns';
import { Table } from '@/components/Table/Table';
import { space } from '@/components/theme';
import type { QcQualityItem } from '@/services/productordercenter/productQc';
import { asList } from '@/utils/asList';

const columns: ColumnDefinition<QcQualityItem>[] = [
  { title: '质检项目组', dataIndex: 'qcProjectGroupName', width: 140 },
  { title: '质检项目', dataIndex: 'qcProjectName', width: 140 },
  { title: '是否合格', dataIndex: 'qcQualifiedStatusName', width: 140 },
  { title: '备注', dataIndex: 'remark', width: 140 },
];

/** The section "品质质检": the quality items as they were judged. */
export function QualitySection({ items }: { items: QcQualityItem[] | null | undefined }) {
  return (
    <Card title="品质质检">
      <View style={{ paddingBottom: space.m }}>
        <Table columns={columns} data={asList(items)} />
      </View>
    </Card>
  );
}
