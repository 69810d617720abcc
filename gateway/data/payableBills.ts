import type { PayableBill, PayableBillLine } from '@/services/financecenter/payableBill';

import type { Data } from '../platform';
import { basicDataId } from './basicData';
import { suppliers } from './partners';
import { brand, people, type User } from './people';
import { amountOf, isTaken, linesOf, ordersOf, piecesOf } from './purchaseOrders';
import { at, id, pick, shuffle } from './sample';

export type SampleBill = PayableBill & {
  /** 1 nothing, 3 a part, 4 all of it has been compared with the supplier's own bill. */
  billStatus: number;
  /** 1 nothing, 2 a part, 3 all of it is paid. */
  paymentStatus: number;
  lines: PayableBillLine[];
};

/** The brand's bills, which nobody else sees. */
export const payableBillsOf = (data: Data, { tenant }: User): SampleBill[] =>
  tenant === brand ? data(payableBills) : [];

const companies = ['杭州未来服饰有限公司', '上海未来品牌管理有限公司'];
const makers = ['锦程制衣', '盛元针织', '华茂制衣', '东岭牛仔', '明晖羊绒'];
const mills = ['禾田纺织', '恒兴辅料'];

const labels = [
  { id: id('bill label', 1), name: '加急付款', rgb: 'red' },
  { id: id('bill label', 2), name: '月结', rgb: 'blue' },
  { id: id('bill label', 3), name: '票已到', rgb: 'green' },
  { id: id('bill label', 4), name: '有扣款', rgb: 'gold' },
];

/** Whose bill it is, and its audit status. The first ones are arranged, the others follow by chance. */
const firstOnes: [supplier: string, company: number, status: number, lines: number][] = [
  ['锦程制衣', 0, 1, 3],
  ['锦程制衣', 0, 2, 2],
  ['锦程制衣', 0, 2, 4],
  ['盛元针织', 0, 2, 3],
  ['锦程制衣', 1, 2, 1],
  ['禾田纺织', 0, 2, 3],
  ['华茂制衣', 0, 6, 2],
  ['东岭牛仔', 1, 3, 1],
  ['盛元针织', 1, 2, 200],
  ['恒兴辅料', 0, 7, 5],
  ['明晖羊绒', 0, 4, 1],
  // Nothing has been delivered yet, and hardly anything is known.
  ['明晖羊绒', 1, 1, 0],
];

/** The newest first. */
export function payableBills(data: Data): SampleBill[] {
  const [user] = people().filter(({ tenant }) => tenant === brand);
  const ordered = linesOf(ordersOf(data, user).filter(isTaken));
  return Array.from({ length: 90 }, (_, i) => {
    const chance = shuffle(i + 31);
    const [supplierName, company, auditStatus, count] = firstOnes[i] ?? [
      pick(chance % 4 === 0 ? mills : makers, chance >> 3),
      chance % 2,
      pick([2, 2, 7, 2, 1, 7, 3], i),
      1 + ((chance >> 5) % 6),
    ];
    const businessType = mills.includes(supplierName) ? 2 : 1;
    const supplier = suppliers().find((one) => one.supplierName === supplierName)!;
    const time = at(-1 - i * 2, `${10 + (i % 8)}:${20 + (i % 30)}`);
    const billId = id('payable bill', i);
    const billNum = `YF${time.slice(2, 10).replaceAll('-', '')}${String(i + 1).padStart(3, '0')}`;
    const own = ordered.filter(
      ({ order }) => businessType === 2 || order.supplier.id === supplier.id,
    );
    const isPaid = auditStatus === 7;
    const lines = Array.from({ length: count }, (__, place): PayableBillLine => {
      const { order, line } = pick(own, i + place);
      const quantity = piecesOf(line) + place;
      const unitPrice =
        businessType === 1 ? (line.skus[0]?.unitPriceIncludeRate ?? 0) : 18.5 + (chance % 20);
      const storageAmount = businessType === 1 ? amountOf(line) : toCents(quantity * unitPrice);
      const otherPayableAmount = place % 3 === 1 ? -120 : 0;
      const billPayableAmount = toCents(storageAmount + otherPayableAmount);
      const prePaidAmount = place % 4 === 0 ? Math.round(billPayableAmount * 0.3) : 0;
      const paidAmount = isPaid
        ? toCents(billPayableAmount - prePaidAmount)
        : i % 3 === 2
          ? Math.round(billPayableAmount * 0.25)
          : 0;
      return {
        id: id('payable line', billId, place),
        billNum,
        attachmentUrl: line.style.imgUrl,
        brandName: pick(['VARNELO', 'VARNELO-LAB', 'VARNELO-KIDS'], chance + place),
        productCode: line.style.code,
        productName: line.style.name,
        businessOrderNum: businessType === 1 ? order.code : order.code.replace('CG', 'WL'),
        businessType,
        payableOrderNum: `${billNum.replace('YF', 'YFZK')}${String(place + 1).padStart(3, '0')}`,
        unitPrice,
        storageQuantity: quantity,
        storageAmount,
        otherPayableAmount,
        billPayableAmount,
        paidAmount,
        prePaidAmount,
        unPaidAmount: toCents(billPayableAmount - paidAmount - prePaidAmount),
      };
    });
    const isAudited = auditStatus !== 1 && auditStatus !== 6;
    return {
      id: billId,
      billNum,
      billName: count === 0 ? null : `${supplierName}${businessType === 1 ? '成品' : '物料'}对账单`,
      mainCompanyId: basicDataId('PrincipalCompany', companies[company]),
      mainCompanyName: companies[company],
      settleAccountId: supplier.id,
      settleAccountCode: supplier.supplierCode,
      settleAccountName: supplierName,
      settleAccountFullName: `${supplierName}有限公司`,
      businessType,
      accountingDate: time,
      auditTime: isAudited ? at(-i * 2, '17:05') : null,
      auditStatus,
      confirmStatus: isAudited || i % 2 ? 2 : 1,
      settleCaseStatus: isPaid ? 2 : 1,
      settleModeName: count === 0 ? null : pick(['月结30天', '月结60天', '货到付款'], chance),
      labels: labels.filter((__, place) => (i + 1) & (1 << place)).slice(0, 3),
      creatorName: '谢婷',
      creationTime: time,
      lastModifierName: isAudited ? '林晓' : null,
      lastModificationTime: isAudited ? at(-i * 2, '17:05') : null,
      billStatus: pick([4, 3, 1], chance),
      lines,
      ...sumsOf(lines),
    };
  });
}

/** What the lines of a bill add up to. */
export function sumsOf(lines: readonly PayableBillLine[]) {
  const total = (field: 'billPayableAmount' | 'paidAmount' | 'prePaidAmount' | 'unPaidAmount') =>
    toCents(lines.reduce((sum, line) => sum + (line[field] ?? 0), 0));
  const unPaidAmount = total('unPaidAmount');
  const paidAmount = total('paidAmount');
  return {
    billPayableAmount: total('billPayableAmount'),
    paidAmount,
    prePaidAmount: total('prePaidAmount'),
    unPaidAmount,
    paymentStatus: paidAmount === 0 ? 1 : unPaidAmount > 0 ? 2 : 3,
  };
}

export const toCents = (amount: number) => Math.round(amount * 100) / 100;
