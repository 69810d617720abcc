import { Fact } from '@/components/Text/Fact';

import { codedSupplier } from './codedSupplier';

type Props = { supplierCode?: string | null; supplierName?: string | null };

export function SupplierLine({ supplierCode, supplierName }: Props) {
  return <Fact label="供应商：" value={codedSupplier(supplierCode, supplierName)} />;
}
