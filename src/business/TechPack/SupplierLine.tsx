import { Fact } from '@/components/Text/Fact';

import { supplierText } from './supplierText';

type Props = { supplierCode?: string | null; supplierName?: string | null };

export function SupplierLine({ supplierCode, supplierName }: Props) {
  return <Fact label="供应商：" value={supplierText(supplierCode, supplierName)} />;
}
