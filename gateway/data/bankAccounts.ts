import type { SupplierAccountBank } from '@/services/developecenter/supplier';

import { suppliers } from './partners';
import { pick, shuffle } from './sample';

/** One holder has two accounts with the first supplier. The last but one has none at all. */
const counts = [3, 2, 1, 1, 2, 1, 1, 1, 0, 1];

const banks = [
  ['中国工商银行', '杭州萧山支行', '102331002', '6222'],
  ['招商银行', '杭州钱江支行', '308331012', '6225'],
  ['中国建设银行', '绍兴柯桥支行', '105337000', '6217'],
];

/** Where a supplier is paid. */
export function bankAccountsOf(supplierId: string): SupplierAccountBank[] {
  const place = suppliers().findIndex(({ id }) => id === supplierId);
  const supplier = suppliers()[place];
  return Array.from({ length: counts[place] ?? 0 }, (_, i) => {
    const [bank, branch, branchNumber, prefix] = pick(banks, place + i);
    const digits = String(shuffle(place * 10 + i))
      .padStart(12, '0')
      .slice(-12);
    return {
      accountName:
        i === 2 ? `${supplier.supplierName}（嘉兴）有限公司` : `${supplier.supplierName}有限公司`,
      bank,
      bankAccount: `${prefix}${digits}${100 + place}`,
      bankWebsiteName: `${bank}${branch}`,
      bankNumber: `${branchNumber}${String(117 + place * 9 + i).padStart(3, '0')}`,
      status: i === 0 ? 1 : 0,
    };
  });
}
