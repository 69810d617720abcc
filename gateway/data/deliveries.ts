import type { ScheduledRelease } from '@/services/oms/scheduledRelease';

import type { Data } from '../platform';
import { expressCompanies } from './expressCompanies';
import { maker } from './people';
import { isTaken, piecesOf, purchaseOrders, type PurchaseOrder } from './purchaseOrders';
import { at, dayOf, id, pick, shuffle } from './sample';

/** An appointment to deliver goods, as the supplier portal knows it. */
export type Delivery = ScheduledRelease & {
  /** 1 not received, 2 received, 3 refused. */
  receivedStatus: number;
};

/** The maker's appointments. Their pieces are those that its purchase orders count as `booked` and `received`. */
export const deliveries = (data: Data): Delivery[] =>
  data(purchaseOrders)
    .filter((order) => order.supplier.id === maker.id && isTaken(order))
    .filter(({ styles }) => styles.some((line) => piecesOf(line, 'booked') > 0))
    .map(toDelivery)
    .flatMap((delivery, i) => [delivery, ...earlierTries(delivery, i)]);

const types = ['正品', '正品', '尾货', '返修'];

function toDelivery(order: PurchaseOrder): Delivery {
  const chance = shuffle(parseInt(order.id.slice(0, 6), 16));
  const lines = order.styles.flatMap((line) =>
    line.skus.filter(({ booked }) => booked > 0).map((ordered) => ({ line, ordered })),
  );
  const styles = order.styles.filter((line) => piecesOf(line, 'booked') > 0);
  const isReceived = styles.some((line) => piecesOf(line, 'received') > 0);
  const due = styles.map(({ expectDeliveryDate }) => dayOf(expectDeliveryDate ?? at(0))).sort()[0];
  const typeOfGoods = chance % types.length;
  const express = pick(expressCompanies(), chance % 3);
  const isByTruck = chance % 3 === 0;
  // Packed goods are photographed now and then.
  const pictures = chance % 5 === 1 ? styles.flatMap(({ style }) => style.imgUrl ?? []) : [];
  return {
    id: id('delivery', order.id),
    code: `YY${order.code.slice(2)}`,
    status: isReceived || chance % 2 === 0 ? 2 : 1,
    receivedStatus: isReceived ? 2 : 1,
    causeOfRejection: null,
    deliverGoodsType: 0,
    scheduledType: Math.max(0, typeOfGoods - 1),
    scheduledTypeDesc: types[typeOfGoods],
    scheduledDate: due,
    scheduledTimeSlot: pick(['09:00-11:30', '13:30-15:00', '15:30-17:30'], chance),
    scheduledQuantity: lines.reduce((sum, { ordered }) => sum + ordered.booked, 0),
    purchaseOrderNo: order.code,
    customerCode: order.customer.customerCode ?? '',
    customerName: order.customer.customerName,
    receiveWarehouseCode: order.warehouse.code,
    receiveWarehouseName: order.warehouse.name,
    receiveWarehouseAddress: order.warehouse.address,
    expressCode: isByTruck ? null : express.shipperCode,
    expressCompany: isByTruck ? null : express.shipperName,
    expressNumber: isByTruck
      ? null
      : `${express.shipperCode}${1_300_000_000 + (chance % 99_999_999)}`,
    contactNumber: '孙强 13900001022',
    cartonNumbers: 2 + (chance % 30),
    creatorName: pick(['陈国栋', '黄美玲'], chance),
    creationTime: due < dayOf(at(0)) ? `${due}T01:20:00Z` : at(-1, '09:20'),
    remark: chance % 4 === 0 ? '送货前半小时电话联系仓库。' : null,
    fileIds: pictures.map((url) => id('delivery picture', order.id, url)),
    filePaths: pictures,
    productInfos: styles.map(({ style }) => ({
      productCode: style.code,
      productName: style.name,
      productImgUrl: style.imgUrl,
    })),
    skuInfos: lines.map(({ line, ordered: { id: lineId, sku, ordered, booked, received } }) => ({
      id: id('delivered sku', lineId),
      productCode: line.style.code,
      skuCode: sku.code,
      color: sku.colorCode,
      colorName: sku.colorName,
      size: sku.sizeName,
      shape: sku.shapeName,
      receiveOrderSkuQty: ordered,
      scheduledQuantity: booked,
      receivedQuantity: received,
    })),
    scheduledReleaseReceiveOrderRelations: lines.map(({ line, ordered }) => ({
      productCode: line.style.code,
      receiveOrderId: order.id,
      receiveOrderProductInfoId: line.id,
      purchaseOrderNo: order.code,
      scheduledReleaseSkuInfoId: id('delivered sku', ordered.id),
      receiveOrderSkuInfoId: ordered.id,
    })),
  };
}

/** Some were refused or taken back before. Their pieces are booked nowhere. */
function earlierTries(delivery: Delivery, i: number): Delivery[] {
  const again = (what: string, change: Partial<Delivery>): Delivery => ({
    ...delivery,
    id: id(what, delivery.id),
    code: `${delivery.code}-${change.status}`,
    ...change,
  });
  const none = delivery.skuInfos?.map((sku) => ({ ...sku, receivedQuantity: 0 }));
  if (i === 2) {
    return [
      again('rejected', {
        status: 3,
        receivedStatus: 1,
        causeOfRejection: '当天仓库盘点，请改约下周一以后。',
        skuInfos: none,
      }),
    ];
  }
  if (i === 5) return [again('cancelled', { status: 4, receivedStatus: 1, skuInfos: none })];
  if (i === 9) return [again('refused', { status: 2, receivedStatus: 3, skuInfos: none })];
  return [];
}
