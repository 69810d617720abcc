import { sumBy } from 'es-toolkit';

import type { FormFile, KeptFile } from '@/components/FilePicker/uploads';
import type {
  ReleasableGoods,
  ReleasableSku,
  ScheduledRelease,
  ScheduledReleaseSaveRequest,
} from '@/services/oms/scheduledRelease';
import { asList } from '@/utils/asList';
import { phoneTime } from '@/utils/phoneTime';

import { bookedGoods } from './bookedGoods';
import { GOODS_BY } from './model';

/** `purchaseQuantity` is what shall be booked: a text once it was typed. */
export type SkuToBook = Partial<Pick<ReleasableSku, 'id'>> &
  Omit<ReleasableSku, 'id' | 'purchaseQuantity'> & { purchaseQuantity: number | string | null };

export type GoodsToBook = Omit<ReleasableGoods, 'skuInfos'> & { skuInfos?: SkuToBook[] | null };

/** What the editor holds. A field that nobody has touched is missing, an emptied one is an empty text. */
export type AppointForm = {
  deliverGoodsType?: number | '';
  customerCode?: string;
  scheduledType?: number | '';
  scheduledDate?: string | null;
  scheduledTimeSlot?: string | null;
  receiveWarehouse?: string;
  expressNumber?: string | null;
  expressCompany?: string | null;
  contactNumber?: string | null;
  cartonNumbers?: string | number | null;
  remark?: string | null;
  goods: GoodsToBook[];
  files: FormFile[];
};

/** Booking again starts from what was booked before. */
export const formOf = (appointment: ScheduledRelease): AppointForm => ({
  deliverGoodsType: appointment.deliverGoodsType,
  customerCode: appointment.customerCode,
  scheduledType: appointment.scheduledType,
  scheduledDate: phoneTime(appointment.scheduledDate),
  scheduledTimeSlot: appointment.scheduledTimeSlot,
  receiveWarehouse: appointment.receiveWarehouseName ?? '',
  expressNumber: appointment.expressNumber,
  expressCompany: appointment.expressCompany,
  contactNumber: appointment.contactNumber,
  cartonNumbers: appointment.cartonNumbers,
  remark: appointment.remark,
  goods: bookedGoods(appointment).map(withReference),
  files: asList(appointment.filePaths).map((url, i) => ({ url, id: appointment.fileIds?.[i] })),
});

export type OrderToBook = Record<'customerCode' | 'productCode' | 'purchaseOrderNo', string>;

/**
 * The form for the goods of one order. The platform offers the style from all orders that have it, so those of other
 * orders are left out. Only the first goods start with the suggested quantities.
 */
export function formOfOrder(
  { customerCode, purchaseOrderNo }: OrderToBook,
  offered: GoodsToBook[],
): AppointForm {
  const own = offered.filter(
    (goods) => !goods.purchaseOrderNo || goods.purchaseOrderNo === purchaseOrderNo,
  );
  return {
    deliverGoodsType: GOODS_BY.ORDER,
    customerCode,
    receiveWarehouse: own[0]?.receiveWarehouseName ?? '',
    goods: own.map((goods, i) => ({
      ...(i === 0 ? withReference(goods) : goods),
      customerCode,
    })),
    files: [],
  };
}

const withReference = (goods: GoodsToBook): GoodsToBook => ({
  ...goods,
  skuInfos: asList(goods.skuInfos).map((sku) => ({
    ...sku,
    purchaseQuantity: sku.releaseQuantity,
  })),
});

/** The same style can come from several orders, or go to several warehouses. */
export const keyOfGoods = (goods: GoodsToBook) =>
  goods.receiveOrderProductId || `${goods.productCode} ${goods.receiveWarehouseCode}`;

export const piecesOf = ({ skuInfos }: GoodsToBook) =>
  sumBy(asList(skuInfos), ({ purchaseQuantity }) => Number(purchaseQuantity) || 0);

/** What can still be added: one warehouse for each appointment, and each style once. */
export function offerBeside(chosen: GoodsToBook[], offered: ReleasableGoods[]): ReleasableGoods[] {
  if (chosen.length === 0) return offered;
  return offered.filter(
    (goods) =>
      goods.receiveWarehouseCode === chosen[0].receiveWarehouseCode &&
      chosen.every(({ productCode }) => productCode !== goods.productCode),
  );
}

const required: [keyof AppointForm, string][] = [
  ['deliverGoodsType', '请选择发货类型'],
  ['customerCode', '请选择客户'],
  ['scheduledType', '预约类型必填'],
  ['scheduledDate', '预约日期必填'],
  ['scheduledTimeSlot', '预约时间段必填'],
];

/** What is said when goods can't be chosen yet. */
export const missingForGoods = (form: AppointForm) => missingOf(form, required.slice(0, 2));

/** What is said when the appointment can't be saved yet. */
export const missingForSave = (form: AppointForm) =>
  missingOf(form, required) ?? (form.goods.length === 0 ? '请选择商品' : undefined);

const missingOf = (form: AppointForm, fields: typeof required) =>
  fields.find(([name]) => [undefined, null, ''].includes(form[name] as string))?.[1];

type Beside = {
  /** The record that is booked again. */
  before: ScheduledRelease | null;
  customerName: string | null | undefined;
  expressCode: string | undefined;
  files: KeptFile[];
};

export function toRequest(
  { goods, files: _picked, ...fields }: AppointForm,
  { before, customerName, expressCode, files }: Beside,
): ScheduledReleaseSaveRequest {
  const {
    productInfos: _products,
    skuInfos: _skus,
    scheduledReleaseReceiveOrderRelations: _relations,
    ...kept
  } = before ?? ({} as Partial<ScheduledRelease>);
  const [{ receiveWarehouseCode, receiveWarehouseName, receiveWarehouseAddress }] = goods;
  return {
    ...kept,
    ...(fields as Required<typeof fields> & { deliverGoodsType: number; scheduledType: number }),
    customerName,
    scheduledDate: fields.scheduledDate ?? '',
    scheduledTimeSlot: fields.scheduledTimeSlot ?? '',
    fileIds: files.map(({ id }) => id ?? ''),
    filePaths: files.map(({ url }) => url ?? ''),
    expressCode,
    receiveWarehouseCode,
    receiveWarehouseName,
    receiveWarehouseAddress,
    purchaseOrderNo: goods.map(({ purchaseOrderNo }) => purchaseOrderNo ?? '').join(),
    scheduledReleaseProductInfoReqDtoList: goods.map((product) => ({
      productCode: product.productCode,
      productName: product.productName,
      productImgUrl: product.productImgUrl,
      scheduledQuantity: piecesOf(product),
      receiveOrderId: product.receiveOrderId,
      receiveOrderProductInfoId: product.receiveOrderProductId,
      scheduledReleaseSkuInfoReqDtoList: product.skuInfos?.map((sku) => ({
        productCode: product.productCode,
        skuCode: sku.sku,
        color: sku.color,
        colorName: sku.colorName,
        size: sku.size,
        shape: sku.shape,
        scheduledQuantity: sku.purchaseQuantity,
        receiveOrderSkuInfoId: fields.deliverGoodsType === GOODS_BY.ORDER ? sku.id : undefined,
      })),
    })),
  };
}
