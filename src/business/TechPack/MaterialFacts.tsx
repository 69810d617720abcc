import { Desc, type DescColumn } from '@/components/InfoCard/Desc';

import { ifGiven } from './costTexts';
import type { Material } from './material';

const columns: DescColumn<Material>[] = [
  { title: '采购类型', dataIndex: 'purchaseTypeName' },
  { title: '物料类型', dataIndex: 'mtTypeName' },
  { title: '部位', dataIndex: 'usePosition' },
  { title: '单位', dataIndex: 'unitName' },
  { title: '门幅', dataIndex: 'range', render: (width) => ifGiven(width, (cm) => `${cm}cm`) },
  {
    title: '克重',
    dataIndex: 'gramWeight',
    render: (weight) => ifGiven(weight, (g) => `${g}g/㎡`),
  },
];

export function MaterialFacts({ material }: { material: Material }) {
  return <Desc columns={columns} data={material} />;
}
