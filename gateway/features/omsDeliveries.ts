import { groupBy, sumBy } from 'es-toolkit';

import type {
  postScheduledReleaseFetchGoodsInfo,
  ReleasableGoods,
  ReleasableSku,
  ScheduledReleaseQuery,
  ScheduledReleaseSaveRequest,
} from '@/services/oms/scheduledRelease';

import { deliveries, type Delivery } from '../data/deliveries';
import type { User } from '../data/people';
import {
  isTaken,
  linesOf,
  ordersOf,
  type OrderedStyle,
  type PurchaseOrder,
} from '../data/purchaseOrders';
import { dayOf, id, now } from '../data/sample';
import { pagedList } from '../pagedList';
import { refuse, type Call, type Feature, type Sent } from '../platform';
import { found, moveOn } from '../records';

const release = '/api/oms/scheduled-release';
const typeNames = ['正品', '尾货', '返修'];

type Line = { order: PurchaseOrder; line: OrderedStyle };

/** The supplier's appointments to deliver goods. What is booked is no longer offered. */
export const omsDeliveries: Feature = ({ data }) => {
  const linesOfUser = (user: User) => linesOf(ordersOf(data, user).filter(isTaken));

  /** The ordered SKU that each line of an appointment delivers. */
  const orderedSkus = (user: User, delivery: Delivery) => {
    const skus = linesOfUser(user).flatMap(({ line }) => line.skus);
    return (delivery.skuInfos ?? []).flatMap(({ id: skuId, scheduledQuantity }) => {
      const relation = delivery.scheduledReleaseReceiveOrderRelations?.find(
        ({ scheduledReleaseSkuInfoId }) => scheduledReleaseSkuInfoId === skuId,
      );
      const ordered = skus.find((sku) => sku.id === relation?.receiveOrderSkuInfoId);
      return ordered ? { ordered, quantity: scheduledQuantity ?? 0 } : [];
    });
  };

  const save = (
    user: User,
    body: ScheduledReleaseSaveRequest,
    own: Pick<Delivery, 'id' | 'code'>,
  ): Delivery => {
    const delivery = toDelivery(linesOfUser(user), body, { ...own, creatorName: user.nickName });
    for (const { ordered, quantity } of orderedSkus(user, delivery)) ordered.booked += quantity;
    return delivery;
  };

  return {
    [`POST ${release}/query-scheduled-release`]: ({ body }: Call<ScheduledReleaseQuery>) => {
      const from = body.scheduledStartDate && dayOf(body.scheduledStartDate);
      const to = body.scheduledEndDate && dayOf(body.scheduledEndDate);
      const inRange = data(deliveries).filter(({ scheduledDate }) => {
        const day = dayOf(scheduledDate ?? '');
        return (!from || day >= from) && (!to || day <= to);
      });
      const page = pagedList(inRange, body, {
        status: (row, status) => row.status === status,
        scheduledType: (row, type) => row.scheduledType === type,
        receivedStatus: (row, status) => row.receivedStatus === status,
        searchKey: (row, key) =>
          [
            row.customerName,
            ...(row.productInfos ?? []).flatMap((one) => [one.productCode, one.productName]),
          ].some((text) => text?.includes(String(key))),
      });
      return {
        ...page,
        items: page.items.map((row) => ({
          ...row,
          productInfos: row.productInfos?.map((product) => ({
            ...product,
            scheduledQuantity: sumBy(
              (row.skuInfos ?? []).filter((sku) => sku.productCode === product.productCode),
              (sku) => sku.scheduledQuantity ?? 0,
            ),
          })),
        })),
      };
    },
    [`GET ${release}/<id>`]: ({ params }) => found(data(deliveries), params.id, '预约单'),

    [`POST ${release}`]: ({ user, body }: Call<ScheduledReleaseSaveRequest>) => {
      const count = data(deliveries).length;
      const code = `YY${dayOf(now()).slice(2).replaceAll('-', '')}9${count}`;
      data(deliveries).unshift(save(user, body, { id: id('delivery', code), code }));
    },
    [`POST ${release}/modify`]: ({
      user,
      body,
    }: Call<ScheduledReleaseSaveRequest & { id: string }>) => {
      const before = found(data(deliveries), body.id, '预约单');
      if (before.status !== 3 && before.status !== 4) refuse(400, '预约单状态已变化，请刷新后重试');
      Object.assign(before, save(user, body, before));
    },
    [`POST ${release}/<id>/cancel-scheduled`]: ({ user, params }) => {
      const delivery = found(data(deliveries), params.id, '预约单');
      moveOn([delivery], 'status', [1], 4);
      for (const { ordered, quantity } of orderedSkus(user, delivery)) ordered.booked -= quantity;
    },

    [`POST ${release}/fetch-goods-info`]: ({
      user,
      body: { customerCode, productCode, deliverGoodsType },
    }: Call<Sent<typeof postScheduledReleaseFetchGoodsInfo>>): ReleasableGoods[] => {
      const offered = linesOfUser(user)
        .filter(({ order }) => order.customer.customerCode === customerCode && order.status === 2)
        .filter(({ line }) => !productCode || line.style.code === productCode)
        .map(toGoods)
        .filter(({ skuInfos }) => skuInfos.some((sku) => sku.releaseQuantity > 0));
      return deliverGoodsType === 0 ? offered : Object.values(groupBy(offered, placeOf)).map(merge);
    },
  };
};

const placeOf = (goods: ReleasableGoods) => `${goods.productCode} ${goods.receiveWarehouseCode}`;

const toGoods = ({ order, line }: Line) => ({
  receiveOrderId: order.id as string | null,
  receiveOrderProductId: line.id as string | null,
  purchaseOrderNo: order.code as string | null,
  customerCode: order.customer.customerCode ?? '',
  customerName: order.customer.customerName,
  receiveWarehouseCode: order.warehouse.code,
  receiveWarehouseName: order.warehouse.name,
  receiveWarehouseAddress: order.warehouse.address,
  productImgUrl: line.style.imgUrl ?? null,
  productCode: line.style.code,
  productName: line.style.name,
  skuInfos: line.skus.map(({ id: lineId, sku, ordered, booked }) => ({
    id: lineId,
    sku: sku.code,
    color: sku.colorCode,
    colorName: sku.colorName,
    size: sku.sizeName,
    shape: sku.shapeName,
    purchaseQuantity: null as ReleasableSku['purchaseQuantity'],
    releaseQuantity: Math.max(0, ordered - booked),
  })),
});

type Goods = ReturnType<typeof toGoods>;

/** The same style of several orders, when nobody asks from which one it comes. */
const merge = ([first, ...others]: Goods[]): Goods => ({
  ...first,
  receiveOrderId: null,
  receiveOrderProductId: null,
  purchaseOrderNo: null,
  skuInfos: first.skuInfos.map((sku) => ({
    ...sku,
    releaseQuantity: sumBy(
      [first, ...others].flatMap(({ skuInfos }) => skuInfos.filter((one) => one.sku === sku.sku)),
      (one) => one.releaseQuantity,
    ),
  })),
});

function toDelivery(
  lines: Line[],
  body: ScheduledReleaseSaveRequest,
  own: Pick<Delivery, 'id' | 'code' | 'creatorName'>,
): Delivery {
  const products = body.scheduledReleaseProductInfoReqDtoList;
  if (products.length === 0) refuse(400, '请选择商品');
  const booked = products.flatMap((product) => {
    const isOfOrder = ({ order, line }: Line) =>
      product.receiveOrderProductInfoId
        ? line.id === product.receiveOrderProductInfoId
        : line.style.code === product.productCode &&
          order.warehouse.code === body.receiveWarehouseCode;
    const place = lines.find(isOfOrder) ?? refuse(404, `${product.productCode}不可预约`);
    return (product.scheduledReleaseSkuInfoReqDtoList ?? []).map((sku) => {
      const quantity = Number(sku.scheduledQuantity ?? 0);
      if (!Number.isInteger(quantity) || quantity < 0) refuse(400, '预约数量有误');
      const ordered =
        place.line.skus.find((one) => one.sku.code === sku.skuCode) ??
        refuse(404, `${sku.skuCode}不可预约`);
      return { ...place, ordered, quantity, skuId: id('delivered sku', own.id, ordered.id) };
    });
  });
  const total = sumBy(booked, ({ quantity }) => quantity);
  if (total === 0) refuse(400, '预约数量不能为0');
  return {
    ...own,
    status: 1,
    receivedStatus: 1,
    causeOfRejection: null,
    deliverGoodsType: body.deliverGoodsType,
    scheduledType: body.scheduledType,
    scheduledTypeDesc: typeNames[body.scheduledType],
    scheduledDate: dayOf(body.scheduledDate),
    scheduledTimeSlot: body.scheduledTimeSlot,
    scheduledQuantity: total,
    purchaseOrderNo: body.purchaseOrderNo,
    customerCode: body.customerCode,
    customerName: booked[0].order.customer.customerName,
    receiveWarehouseCode: body.receiveWarehouseCode ?? null,
    receiveWarehouseName: body.receiveWarehouseName ?? null,
    receiveWarehouseAddress: body.receiveWarehouseAddress ?? null,
    expressCode: body.expressCode ?? null,
    expressCompany: body.expressCompany ?? null,
    expressNumber: body.expressNumber ?? null,
    contactNumber: body.contactNumber ?? null,
    cartonNumbers: body.cartonNumbers ?? null,
    creationTime: now(),
    remark: body.remark ?? null,
    fileIds: body.fileIds,
    filePaths: body.filePaths,
    productInfos: products.map(({ productCode, productName, productImgUrl }) => ({
      productCode,
      productName,
      productImgUrl,
    })),
    skuInfos: booked.map(({ line, ordered, quantity, skuId }) => ({
      id: skuId,
      productCode: line.style.code,
      skuCode: ordered.sku.code,
      color: ordered.sku.colorCode,
      colorName: ordered.sku.colorName,
      size: ordered.sku.sizeName,
      shape: ordered.sku.shapeName,
      receiveOrderSkuQty: ordered.ordered,
      scheduledQuantity: quantity,
      receivedQuantity: 0,
    })),
    scheduledReleaseReceiveOrderRelations: booked.map(({ order, line, ordered, skuId }) => ({
      productCode: line.style.code,
      receiveOrderId: order.id,
      receiveOrderProductInfoId: line.id,
      purchaseOrderNo: order.code,
      scheduledReleaseSkuInfoId: skuId,
      receiveOrderSkuInfoId: ordered.id,
    })),
  };
}
