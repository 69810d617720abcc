import { TabbedPage } from '@/components/Layout/TabbedPage';
import type { PackageQuery } from '@/services/oms/informationPackage';
import { useRouteTexts } from '@/utils/useRouteTexts';

import { Drawings } from './Drawings';
import { Instructions } from './Instructions';
import { Materials } from './Materials';
import { Sizes } from './Sizes';
import { StyleInfo } from './StyleInfo';
import { Techniques } from './Techniques';

/** All that the customer wrote about making a style of an order. */
export function InformationPackage() {
  const { purchaseOrderNo, productCode } = useRouteTexts<'purchaseOrderNo' | 'productCode'>();
  // The first tab sends its request even if the route lacks one of these.
  const style = { purchaseOrderCode: purchaseOrderNo, productCode } as PackageQuery;
  const written = purchaseOrderNo && productCode ? style : null;
  return (
    <TabbedPage
      title="生产资料包"
      tabs={[
        { key: 'sampleInfo', title: '基本信息', render: () => <StyleInfo style={style} /> },
        { key: 'drawingAttachment', title: '图样附件', render: () => <Drawings style={written} /> },
        { key: 'sizeIndication', title: '尺寸指示', render: () => <Sizes style={written} /> },
        {
          key: 'processInstruction',
          title: '工艺指示',
          render: () => <Instructions style={written} />,
        },
        { key: 'BOMList', title: '物料清单', render: () => <Materials style={written} /> },
        {
          key: 'specialTechnique',
          title: '特殊工艺',
          render: () => <Techniques style={written} />,
        },
      ]}
    />
  );
}
