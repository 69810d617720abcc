import type { ColumnDefinition } from '@/components/Table/columns';
import { Table } from '@/components/Table/Table';
import type { StyleBomLine } from '@/services/developecenter/standardInfoPackage';

/** A proofing order tells less of its materials than a style does. */
export type MaterialLine = Pick<StyleBomLine, 'mtTypeCode' | 'mtTypeName' | 'range' | 'loss'> & {
  useTypeId?: string | null;
  useTypeName?: string;
};

const columns: ColumnDefinition<MaterialLine>[] = [
  {
    title: '物料编码/名称',
    width: 150,
    fixed: 'left',
    render: (_, { mtTypeCode, mtTypeName }) =>
      [mtTypeCode && `【${mtTypeCode}】`, mtTypeName].filter(Boolean).join(' ') || '-',
  },
  { title: '使用类型', dataIndex: 'useTypeName', width: 80 },
  { title: '门幅', dataIndex: 'range', width: 80 },
  { title: '损耗', dataIndex: 'loss', width: 80 },
];

/** A bill of materials, by the types of the materials. */
export function MaterialTable({ data }: { data: MaterialLine[] }) {
  return <Table columns={columns} data={data} />;
}
