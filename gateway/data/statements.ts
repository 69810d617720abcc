import { groupBy, sumBy } from 'es-toolkit';

import type { AbnormalDeclaration } from '@/services/oms/abnormalReporting';
import type {
  FinancialReconciliationSku,
  FinancialReconciliationStatement,
  OtherExpense,
  StatementInvoice,
} from '@/services/oms/financialReconciliation';

import type { Data } from '../platform';
import { maker } from './people';
import {
  amountOf,
  piecesOf,
  purchaseOrders,
  type OrderedSku,
  type OrderedStyle,
  type PurchaseOrder,
} from './purchaseOrders';
import { at, id, pick } from './sample';

type State = [reconciliation: number, payment: number | null];

/** How far the eight statements of each customer are. */
const states: State[] = [
  [1, 1],
  [3, 1],
  [1, 1],
  [2, 1],
  [2, 2],
  [2, 3],
  [4, 1],
  [2, null],
];

/** What the maker's customers owe it for the goods that they received. */
export function statements(data: Data): FinancialReconciliationStatement[] {
  const delivered = data(purchaseOrders).filter(
    ({ supplier, styles }) =>
      supplier.id === maker.id && styles.some((line) => piecesOf(line, 'received') > 0),
  );
  const customers = Object.values(groupBy(delivered, ({ customer }) => customer.customerName));
  return states.flatMap((_, i) =>
    customers.map((orders, j) => {
      const state = pick(states, i + j * 3);
      // One order may be paid for in two periods.
      const billed = orders.filter((__, place) => (place + i) % 3 !== 0 || orders.length < 3);
      return toStatement(billed.slice(0, 1 + (i % 3)), state, i * customers.length + j);
    }),
  );
}

function toStatement(
  orders: PurchaseOrder[],
  [financialReconciliationStatus, paymentStatus]: State,
  i: number,
): FinancialReconciliationStatement {
  const { customer } = orders[0];
  const day = -2 - i * 4;
  const statementId = id('statement', i);
  const lines = orders.flatMap(({ styles }) => styles);
  const costs = new Map(lines.map((line, place) => [line, costsOf(line, i + place)]));
  const payableOf = (some: OrderedStyle[]) =>
    exact(
      sumBy(some, (line) => amountOf(line, 'received') - amountOf(line, 'returned')) +
        sumBy(
          some.flatMap((line) => costs.get(line) ?? []),
          signed,
        ),
    );
  const advancePayment = i % 4 === 3 && payableOf(lines) > 5000 ? 1000 : 0;
  const payableAmount = exact(payableOf(lines) - advancePayment);
  const paidAmount = exact(payableAmount * pick([0, 0, 0.5, 1], paymentStatus ?? 0));
  return {
    id: statementId,
    code: `DZ${at(day, '12:00').slice(2, 10).replaceAll('-', '')}${100 + i}`,
    reconciliationName: `${customer.customerName}${at(day, '12:00').slice(0, 7)}对账单`,
    settleAccountFullName: customer.customerName,
    creationTime: at(day, '10:15'),
    financialReconciliationStatus,
    paymentStatus,
    payableAmount,
    paidAmount,
    unPaidAmount: exact(payableAmount - paidAmount),
    storageAmount: exact(sumBy(lines, (line) => amountOf(line, 'received'))),
    outboundAmount: exact(sumBy(lines, (line) => amountOf(line, 'returned'))),
    otherReceivablesAmount: exact(sumBy([...costs.values()].flat(), signed)),
    advancePayment,
    remark: i % 3 === 0 ? '请核对入库数量与单价，确认后于月底前开具增值税专用发票。' : null,
    financialReconciliationSubs: orders.map(({ code, styles }) => ({
      srcOrderCode: code,
      billPayableAmount: payableOf(styles),
      financialReconciliationSkuList: styles.flatMap((line) =>
        line.skus.map((sku, place) => ({
          ...toRow(line, sku),
          rowSpan: place === 0 ? line.skus.length : 0,
        })),
      ),
      otherExpensesList: styles.flatMap((line) => costs.get(line) ?? []),
    })),
    financialReconciliationProductList: Object.values(
      groupBy(lines, ({ style }) => style.code),
    ).map((same) => ({
      productCode: same[0].style.code,
      payableMey: payableOf(same),
      financialReconciliationSkus: same.flatMap((line) => line.skus.map((sku) => toRow(line, sku))),
      otherExpensesList: same.flatMap((line) => costs.get(line) ?? []),
    })),
    invoices:
      financialReconciliationStatus === 2
        ? Array.from({ length: i % 5 }, (_, place) =>
            toInvoice(statementId, place, exact(payableAmount / (i % 5))),
          )
        : [],
  };
}

const exact = (amount: number) => Math.round(amount * 100) / 100;

const signed = ({ costType, payableAmount }: OtherExpense) =>
  (payableAmount ?? 0) * (costType === 1 ? -1 : 1);

const styleOf = ({ style }: OrderedStyle) => ({
  productName: style.name,
  productCode: style.code,
  productImgUrl: style.imgUrl ?? null,
});

function toRow(line: OrderedStyle, ordered: OrderedSku): FinancialReconciliationSku {
  const { sku, received, returned, unitPriceIncludeRate: price } = ordered;
  return {
    ...styleOf(line),
    skuCode: sku.code,
    colorCode: sku.colorCode,
    colorName: sku.colorName,
    sizeCode: sku.sizeName,
    sizeName: sku.sizeName,
    purchaseQuantity: ordered.ordered,
    averagePrice: price,
    storageQuantity: received,
    storageAmount: exact(received * price),
    outboundQuantity: returned,
    outboundAmount: exact(returned * price),
    netIncomingQuantity: received - returned,
    netAmountBroughtIntoStorage: exact((received - returned) * price),
  };
}

/** The extra costs of a style. Every third style has none, and neither has one of which little was delivered. */
function costsOf(line: OrderedStyle, i: number): OtherExpense[] {
  if (i % 3 === 0 || amountOf(line, 'received') < 5000) return [];
  const [costType, costCategory, quantity, unitPriceIncludingTax] = pick(
    [
      [1, '质量扣款', 4, 12.5],
      [2, '加急费', 1, 300],
      [1, '延期扣款', 1, 200],
    ] as const,
    i,
  );
  const payableAmount = quantity * unitPriceIncludingTax;
  return [
    { ...styleOf(line), costType, costCategory, quantity, unitPriceIncludingTax, payableAmount },
  ];
}

function toInvoice(statementId: string, place: number, totalAmount: number): StatementInvoice {
  const invoiceAmountPreTax = exact(totalAmount / 1.13);
  const invoiceTax = exact(totalAmount - invoiceAmountPreTax);
  const invoiceId = id('invoice', statementId, place);
  const invoiceNumber = String(24_332_000_000 + (parseInt(invoiceId.slice(0, 6), 16) % 900_000));
  return {
    id: invoiceId,
    invoiceCode: '033002400111',
    invoiceNumber,
    // The first moment of a day in Shanghai.
    invoiceDate: at(-1 - place),
    purchaserName: maker.name,
    purchaserTaxNumber: '91330109MA2H0000X1',
    purchaserBankAccountInfo: '杭州银行萧山支行 3301040160001234567',
    invoiceAmountPreTax,
    invoiceTax,
    totalAmount,
    expressCompany: place === 0 ? '顺丰速运' : null,
    expressCode: place === 0 ? 'SF' : null,
    expressNumber: place === 0 ? 'SF1400002026' : null,
    filePaths: place === 0 ? ['/pictures/shirt-1.svg'] : [],
    fileIds: place === 0 ? [id('file', invoiceId)] : [],
    invoiceInfoDetails: [
      {
        invoiceCode: '033002400111',
        invoiceNumber,
        cargoName: '*服装*女式衬衫',
        specDesc: 'M',
        unit: '件',
        qty: 10,
        price: exact(invoiceAmountPreTax / 10),
        totalMey: invoiceAmountPreTax,
        tax: 13,
        taxAmount: invoiceTax,
      },
    ],
    invoiceInfoRelations: [{ orderType: 3, srcOrderId: statementId }],
  };
}

/** What the maker found wrong with statements. Those that were taken back are gone. */
export const declarations = (data: Data): AbnormalDeclaration[] =>
  data(statements)
    .filter(({ financialReconciliationStatus }) => financialReconciliationStatus === 3)
    .map((statement, i) => ({
      id: id('declaration', statement.id),
      orderId: statement.id,
      operationContent: String(1 + (i % 3)),
      exceptionDescription: pick(
        ['入库数量比送货单少2件，请核对。', '单价应按补充协议计算。', '加急费未计入。'],
        i,
      ),
      filePaths: i % 2 === 0 ? ['/pictures/shirt-1.svg'] : [],
      fileIds: i % 2 === 0 ? [id('file', 'declaration', statement.id)] : [],
    }));
