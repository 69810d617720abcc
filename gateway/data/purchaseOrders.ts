import type { Customer } from '@/services/developecenter/customer';
import type { SupplierChoice } from '@/services/developecenter/supplier';

import type { Data } from '../platform';
import { customers, suppliers } from './partners';
import { brand, maker, type User } from './people';
import { at, dayOf, id, pick, shuffle } from './sample';
import { skusOfStyle, type StyleSku } from './styleSkus';
import { hardStyles, styles, type Style } from './styles';

/**
 * Every purchase order between brands and their makers, once: the supplier portal, the brand's
 * follow-up, quality checks, statements and bills show the same ones from several sides.
 *
 * ```
 * PurchaseOrder   code, customer, supplier, status, dates, people, warehouse
 *   styles        one to three: the style, its day of delivery
 *     skus        colour and size with price and quantities
 * ```
 *
 * `ordersOf` gives the orders of the user's company, `linesOf` their styles one by one. Whatever a
 * feature shows is made from these when it is asked for, and what people do changes these: an order
 * that was just taken then stands in the calendar as well. What belongs to a style of an order is found
 * by `OrderedStyle.id`: its production (`production.ts`) and its deliveries (`deliveries.ts`).
 *
 * ```ts
 * const order = found(ordersOf(data, user), params.id, '采购单');
 * moveOn([order], 'status', [1], 2);
 * writeLog(data, order.id, user, '已接单');
 * const received = piecesOf(order.styles[0], 'received');
 * ```
 */
export type PurchaseOrder = {
  id: string;
  code: string;
  /** Who orders, and who makes. */
  customer: Customer;
  supplier: SupplierChoice;
  /** Of the dictionary's group "OrderType". */
  typeName: string;
  /** 1 waiting to be taken, 2 taken, 3 refused, 4 closed. */
  status: number;
  /** At 2 the customer has stopped it: it can be neither taken nor refused. */
  purchaseOrderStatus: number;
  creationTime: string;
  /** When the maker took or refused it. */
  answerTime: string | null;
  refusedReason: string | null;
  /** The customer's people. */
  merchandiser: string;
  buyer: string;
  /** Where the goods go. Each customer has two. */
  warehouse: { code: string; name: string; address: string };
  meansOfPayments: string;
  /** In percent. */
  taxRate: number;
  technologyClassify: string;
  remark: string | null;
  styles: OrderedStyle[];
};

export type OrderedStyle = {
  /** Of this style in this order. */
  id: string;
  style: Style;
  /** A day or, from most customers, a time: `dayOf` reads both. */
  expectDeliveryDate: string | null;
  skus: OrderedSku[];
};

/** How many pieces were ordered in a colour and size, and how many of them have come how far. */
export type OrderedSku = Record<Pieces, number> & {
  /** Of this SKU in this order. */
  id: string;
  sku: StyleSku;
  unitPrice: number;
  unitPriceIncludeRate: number;
};

type Pieces = 'ordered' | 'finished' | 'inspected' | 'booked' | 'received' | 'returned';

/** All that the user's company has ordered or is to make, the newest first. */
export const ordersOf = (data: Data, { tenant }: User): PurchaseOrder[] =>
  data(purchaseOrders).filter(({ customer, supplier }) =>
    tenant === brand ? customer.customerName === brand.name : supplier.id === tenant.id,
  );

/** `linesOf(orders.filter(isTaken))`: each style with the order that it stands in. */
export const linesOf = (orders: readonly PurchaseOrder[]) =>
  orders.flatMap((order) => order.styles.map((line) => ({ id: line.id, order, line })));

/** The maker works on it or has done so. */
export const isTaken = ({ status }: PurchaseOrder) => status === 2 || status === 4;

export const piecesOf = ({ skus }: Pick<OrderedStyle, 'skus'>, pieces: Pieces = 'ordered') =>
  skus.reduce((total, sku) => total + sku[pieces], 0);

/** In yuan, with tax. */
export const amountOf = ({ skus }: Pick<OrderedStyle, 'skus'>, pieces: Pieces = 'ordered') =>
  Math.round(skus.reduce((total, sku) => total + sku[pieces] * sku.unitPriceIncludeRate * 100, 0)) /
  100;

/** The day has passed, and the customer hasn't got everything. */
export const isLate = (line: OrderedStyle) =>
  line.expectDeliveryDate !== null &&
  dayOf(line.expectDeliveryDate) < dayOf(at(0)) &&
  piecesOf(line, 'received') < piecesOf(line);

type Days = { searchDateStart?: string; searchDateEnd?: string };

/** `lines.filter(isDueIn(body))`: without a range every style is. */
export const isDueIn =
  ({ searchDateStart, searchDateEnd }: Days) =>
  ({ expectDeliveryDate }: OrderedStyle) => {
    if (!searchDateStart && !searchDateEnd) return true;
    const day = expectDeliveryDate && dayOf(expectDeliveryDate);
    if (!day || (searchDateStart && day < dayOf(searchDateStart))) return false;
    return !searchDateEnd || day <= dayOf(searchDateEnd);
  };

const makersCustomers = [brand.name, '南屿生活', '初棉小铺', '木言服饰', '北野户外'];
const othersMakers = ['盛元针织', '华茂制衣', '东岭牛仔', '明晖羊绒'];

export function purchaseOrders(): PurchaseOrder[] {
  const [everyCustomer, everySupplier] = [customers(), suppliers()];
  const customerNamed = (name: string) =>
    everyCustomer.find(({ customerName }) => customerName === name)!;
  const supplierNamed = (name: string) =>
    everySupplier.find(({ supplierName }) => supplierName === name)!;
  return [
    ...series(0, (i) => [customerNamed(pick(makersCustomers, i)), supplierNamed(maker.name)]),
    ...series(1, (i) => [customerNamed(brand.name), supplierNamed(pick(othersMakers, i))]),
  ].sort((a, b) => (a.creationTime < b.creationTime ? 1 : -1));
}

/** How many styles of taken orders are due in so many days; the latest belong to the newest orders. */
const due: [days: number, styles: number][] = [
  [20, 2],
  [15, 3],
  [11, 1],
  [8, 4],
  [6, 2],
  [4, 6],
  [3, 15],
  [1, 3],
  [0, 5],
  [-1, 4],
  [-3, 2],
  [-5, 3],
  [-6, 1],
  [-9, 3],
];
const dueDays = due.flatMap(([days, count]) => Array.from({ length: count }, () => days));

/** Sixty orders: the newest wait to be taken, then come those in production, then closed ones. */
function series(
  which: number,
  partnersOf: (i: number) => [Customer, SupplierChoice],
): PurchaseOrder[] {
  const everyStyle = styles();
  const hardCodes = Object.values(hardStyles);
  let taken = 0;
  return Array.from({ length: 60 }, (_, i) => {
    const chance = shuffle(i * 2 + which);
    const age = 1 + Math.floor((i * i) / 30);
    const status = statusOf(i);
    const [customer, supplier] = partnersOf(i);
    const creationTime = at(-age, `${String(9 + (chance % 9)).padStart(2, '0')}:${10 + (i % 50)}`);
    const orderId = id('purchase order', which, i);
    const place = Math.floor(i / 5) % 2;
    const isOwn = customer.customerName === brand.name;
    return {
      id: orderId,
      code: `CG${at(-age, '12:00').slice(2, 10).replaceAll('-', '')}${which + 1}${String(i + 1).padStart(2, '0')}`,
      customer,
      supplier,
      typeName: pick(['首单', '追单', '返单', '加急单'], chance >> 3),
      status,
      purchaseOrderStatus: i === 4 ? 2 : 1,
      creationTime,
      answerTime: status === 1 ? null : at(-age, '18:40'),
      refusedReason: status === 3 ? pick(['交期太紧，产线已排满。', '单价低于成本。'], i) : null,
      merchandiser: isOwn ? pick(['林晓', '陆川'], i) : pick(['韩雪', '丁宁', '范志远'], i),
      buyer: isOwn ? '吴珊' : pick(['秦岚', '曹阳'], i),
      warehouse: {
        code: `${customer.customerCode}-${place + 1}`,
        name: `${customer.customerName}${pick(['华东成品仓', '华南成品仓'], place)}`,
        address: pick(
          ['浙江省杭州市萧山区空港大道366号3号库', '广东省广州市白云区嘉禾望岗工业区12栋'],
          place,
        ),
      },
      meansOfPayments: pick(['月结30天', '月结60天', '货到付款'], i),
      taxRate: 13,
      technologyClassify: pick(['梭织', '针织'], chance >> 2),
      remark: chance % 4 === 0 ? '请按确认样生产，首件完成后先寄回品牌方确认再开裁大货。' : null,
      styles: Array.from({ length: 1 + (i % 3) }, (__, j) => {
        // The fifteenth, twentieth … order of each series begins with a hard one.
        const hard = j === 0 && i % 5 === 0 ? hardCodes[i / 5 - 3] : undefined;
        const style =
          everyStyle.find(({ code }) => code === hard) ??
          // Customers order some of them again, so that one style stands in two orders.
          everyStyle[10 + (Math.floor(i * 2.2 + which * 9 + j * 11) % 40)];
        const days =
          status === 2
            ? pick(dueDays, taken++)
            : status === 4
              ? 34 - age + j
              : 30 - age + (chance % 20);
        return orderedStyle(id('ordered style', orderId, j), style, { days, status, i });
      }),
    };
  });
}

function statusOf(i: number): number {
  if (i < 14) return i % 5 === 3 ? 3 : 1;
  if (i < 44) return i % 10 === 9 ? 3 : 2;
  return 4;
}

function orderedStyle(
  lineId: string,
  style: Style,
  { days, status, i }: { days: number; status: number; i: number },
): OrderedStyle {
  const chance = shuffle(parseInt(style.id.slice(0, 6), 16));
  const unitPriceIncludeRate = 49 + (chance % 240) + pick([0, 0.5, 0.25], chance >> 3);
  const progress = progressOf(status, days);
  return {
    id: lineId,
    style,
    // Nobody has said yet when the goods of one order are wanted.
    expectDeliveryDate: i === 22 ? null : i % 5 === 4 ? dayOf(at(days)) : at(days),
    skus: skusOfStyle(style).map((sku, place): OrderedSku => {
      const ordered = pick([20, 30, 30, 20], place) * pick([1, 2, 0.1, 3, 5], i + (i >> 2));
      const received = Math.floor(ordered * progress.received);
      return {
        id: id('ordered sku', lineId, sku.id),
        sku,
        unitPrice: Math.round((unitPriceIncludeRate / 1.13) * 100) / 100,
        unitPriceIncludeRate,
        ordered,
        finished: Math.floor(ordered * progress.finished),
        inspected: Math.floor(ordered * progress.inspected),
        booked: Math.floor(ordered * progress.booked),
        received,
        returned: place === 1 && i % 2 === 0 ? Math.min(received, 2 + (i % 5)) : 0,
      };
    }),
  };
}

/** As shares of what was ordered. Late goods are made but haven't all arrived. */
function progressOf(status: number, days: number) {
  if (status === 4) return { finished: 1, inspected: 1, booked: 1, received: 1 };
  if (status !== 2 || days > 10) return { finished: 0, inspected: 0, booked: 0, received: 0 };
  if (days > 3) return { finished: 0.3, inspected: 0, booked: 0, received: 0 };
  if (days > 0) return { finished: 0.7, inspected: 0.3, booked: 0.5, received: 0 };
  return { finished: 1, inspected: 0.8, booked: 0.9, received: 0.5 };
}
