import type { PageTab } from '@/components/Layout/TabbedPage';

import { PriceCheck } from './costs/PriceCheck';
import { ProcessWage } from './costs/ProcessWage';
import { SpecialTechnique } from './costs/SpecialTechnique';
import { ProofingInfo } from './ProofingInfo';
import { BOMList } from './techPack/BOMList';
import { Drawing } from './techPack/Drawing';
import { MaterialDevelopment } from './techPack/MaterialDevelopment';
import { ProcessInstruction } from './techPack/ProcessInstruction';
import { SampleInformation } from './techPack/SampleInformation';
import { SizeIndication } from './techPack/SizeIndication';
import { TemplateRecord } from './techPack/TemplateRecord';

export const tabsOf = (order: { proofingOrderId: string }): PageTab[] => [
  { key: 'proofingInfo', title: '打样信息', render: () => <ProofingInfo {...order} /> },
  { key: 'sampleInfo', title: '样衣信息', render: () => <SampleInformation {...order} /> },
  // In spite of its key, this tab isn't the bill of materials. That one has the key "BOMList".
  { key: 'BOM', title: '物料开发', render: () => <MaterialDevelopment {...order} /> },
  { key: 'drawingAttachment', title: '图样附件', render: () => <Drawing {...order} /> },
  { key: 'sizeIndication', title: '尺寸指示', render: () => <SizeIndication {...order} /> },
  { key: 'processInstruction', title: '工艺指示', render: () => <ProcessInstruction {...order} /> },
  { key: 'BOMList', title: '物料清单', render: () => <BOMList {...order} /> },
  { key: 'specialTechnique', title: '特殊工艺', render: () => <SpecialTechnique {...order} /> },
  { key: 'processWage', title: '工序工价', render: () => <ProcessWage {...order} /> },
  { key: 'priceCheck', title: '核价清单', render: () => <PriceCheck {...order} /> },
  { key: 'templateRecord', title: '样板记录', render: () => <TemplateRecord {...order} /> },
];
