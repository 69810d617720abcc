import type { ComponentType } from 'react';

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

type ProofingTab = {
  key: string;
  title: string;
  component: ComponentType<{ proofingOrderId: string }>;
};

export const tabs: ProofingTab[] = [
  { key: 'proofingInfo', title: '打样信息', component: ProofingInfo },
  { key: 'sampleInfo', title: '样衣信息', component: SampleInformation },
  // The development of the materials; their list has a key of its own.
  { key: 'BOM', title: '物料开发', component: MaterialDevelopment },
  { key: 'drawingAttachment', title: '图样附件', component: Drawing },
  { key: 'sizeIndication', title: '尺寸指示', component: SizeIndication },
  { key: 'processInstruction', title: '工艺指示', component: ProcessInstruction },
  { key: 'BOMList', title: '物料清单', component: BOMList },
  { key: 'specialTechnique', title: '特殊工艺', component: SpecialTechnique },
  { key: 'processWage', title: '工序工价', component: ProcessWage },
  { key: 'priceCheck', title: '核价清单', component: PriceCheck },
  { key: 'templateRecord', title: '样板记录', component: TemplateRecord },
];
