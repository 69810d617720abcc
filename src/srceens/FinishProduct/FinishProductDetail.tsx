import { QcAdvice } from '@/business/QualityCheck/QcAdvice';
import { QcBaseInfo } from '@/business/QualityCheck/QcBaseInfo';
import { QcDetailPage } from '@/business/QualityCheck/QcDetailPage';
import { ownPicture, SubjectCard } from '@/business/QualityCheck/SubjectCard';
import { TechnologyView } from '@/business/QualityCheck/TechnologyView';
import { useStyleInstructions } from '@/business/QualityCheck/useStyleInstructions';
import { Card } from '@/components/Card/Card';
import { Loaded } from '@/components/Empty/Loaded';
import { getProductQcIdProductQcDetail } from '@/services/productordercenter/productQc';
import { asList } from '@/utils/asList';
import { together } from '@/utils/together';
import { useLoad } from '@/utils/useLoad';

import { ORIGINTYPE } from './model';
import { qualifiedRate, sumOf } from './quantities';
import { QualityTable } from './QualityTable';
import { QuantityTable } from './QuantityTable';
import { toResultFigure } from './resultColors';
import { SizeTable } from './SizeTable';
import { useQuantities } from './useQuantities';

export function FinishProductDetail({ id }: { id: string }) {
  const check = useLoad(getProductQcIdProductQcDetail, { id }, { refreshOnReturn: true });
  const { productId, productQcDimension, originType, originOrderId } = check.data ?? {};
  const quantities = useQuantities({
    productId,
    dimension: productQcDimension,
    purchaseOrderId: originType === ORIGINTYPE.PURCHASE ? originOrderId : null,
  });
  const instructions = useStyleInstructions(productId);
  const { size, technology } = instructions;
  const style = quantities.product.data;

  return (
    <QcDetailPage
      load={check}
      title="成品质检详情"
      header={(order) => {
        const lines = asList(order.qcSkus);
        const rate = qualifiedRate(lines);
        return (
          <SubjectCard
            url={ownPicture(style)}
            name={style?.productName}
            code={style?.productCode}
            facts={[['来源单号：', order.originOrderCode]]}
            status={order.status}
            figures={[
              { title: '质检数量', value: sumOf(lines, 'qcQuantity') },
              { title: '合格率', value: rate ? `${rate}%` : '-' },
              toResultFigure(order.qcResultName),
            ]}
          />
        );
      }}
      tabs={(order) => [
        {
          key: 'baseInfo',
          title: '基本信息',
          component: (
            <QcBaseInfo
              order={order}
              type={{ label: '订单类型:', value: order.orderTypeName }}
              supplier={order.supplierCode}
            />
          ),
        },
        {
          key: 'inspection',
          title: '质检详情',
          component: <QuantityTable order={order} quantities={quantities} />,
        },
        {
          key: 'project',
          title: '质检项目',
          component: (
            <>
              <QualityTable order={order} />
              <Card title="工艺指示">
                <Loaded load={together(size, technology)}>
                  {() => <TechnologyView instruction={technology.data} />}
                </Loaded>
              </Card>
              <Card title="尺寸质检">
                <SizeTable instructions={instructions} measured={order.qcSizes} />
              </Card>
            </>
          ),
        },
        { key: 'result', title: '整改意见', component: <QcAdvice order={order} /> },
      ]}
    />
  );
}
