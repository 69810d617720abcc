import { useWatch } from 'react-hook-form';

import { ownPicture, SubjectCard } from '@/business/QualityCheck/SubjectCard';
import type { ProductQcOrder } from '@/services/productordercenter/productQc';

import type { Counted } from './useCounted';
import type { QcValues } from './values';

export type StepProps = {
  counted: Counted;
  /** The check that is being changed, unless it is a new one. */
  source?: ProductQcOrder;
};

/** The style that the steps are about. */
export function CardInfo({ counted, source }: StepProps) {
  const { data: product } = counted.product;
  const originOrder = useWatch<QcValues, 'originOrder'>({ name: 'originOrder' });
  return (
    <SubjectCard
      url={ownPicture(product)}
      name={product?.productName}
      code={product?.productCode}
      facts={[['来源单号: ', typeof originOrder === 'object' ? originOrder?.label : null]]}
      status={source?.status}
    />
  );
}
