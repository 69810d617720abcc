import { jsonBody, pathQuery } from '@/services/operation';
import type { PagedQuery, PagedResult } from '@/services/types';

/** One style of a purchase order. */
export type PurchaseOrderRow = {
  purchaseOrderId: string;
  purchaseOrderCode: string;
  orderTypeName?: string | null;
  productId: string;
  productCode: string;
  productName: string;
  imgUrl?: string | null;
  supplierId?: string | null;
  supplierCode?: string | null;
  supplierName?: string | null;
};

export type PurchaseOrderSku = {
  productColorCode: string;
  productColorName: string;
  productSizeCode: string;
  productSizeName: string;
  productShapeCode?: string | null;
  productShapeName?: string | null;
  purchaseQuantity?: number | null;
};

type PurchaseOrderProducts = {
  productDetailList?: { productId: string; skuDetailList?: PurchaseOrderSku[] | null }[] | null;
};

export const getPurchaseOrderPurchaseOrderListDetailByProductPurchaseOrderId = pathQuery<
  'purchaseOrderId',
  PurchaseOrderProducts
>(
  'GET',
  '/api/productordercenter/purchase-order/purchase-order-list-detail-by-product/<purchaseOrderId>',
);
export const postPurchaseOrderGetPurchaseOrderBasicInfoListPaged = jsonBody<
  PagedQuery,
  PagedResult<PurchaseOrderRow>
>('/api/productordercenter/purchase-order/get-purchase-order-basic-info-list-paged');
