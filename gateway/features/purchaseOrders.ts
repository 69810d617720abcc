import type { PortalCustomer } from '@/services/oms/receiveOrderCenter';
import type {
  postPurchaseOrderGetPurchaseOrderBasicInfoListPaged,
  PurchaseOrderRow,
  PurchaseOrderSku,
} from '@/services/productordercenter/purchaseOrder';

import { isTaken, linesOf, ordersOf } from '../data/purchaseOrders';
import { pagedList } from '../pagedList';
import type { Call, Feature, Sent } from '../platform';
import { found } from '../records';

/** Purchase orders to choose from, for whatever is done with the goods. */
export const purchaseOrders: Feature = ({ data }) => ({
  'POST /api/productordercenter/purchase-order/get-purchase-order-basic-info-list-paged': ({
    user,
    body,
  }: Call<Sent<typeof postPurchaseOrderGetPurchaseOrderBasicInfoListPaged>>) => {
    const lines = linesOf(ordersOf(data, user).filter(isTaken));
    const rows = lines.map(({ order, line: { style } }): PurchaseOrderRow => ({
      purchaseOrderId: order.id,
      purchaseOrderCode: order.code,
      orderTypeName: order.typeName,
      productId: style.id,
      productCode: style.code,
      productName: style.name,
      imgUrl: style.imgUrl,
      supplierId: order.supplier.id,
      supplierCode: order.supplier.supplierCode,
      supplierName: order.supplier.supplierName,
    }));
    return pagedList(rows, body);
  },

  'GET /api/productordercenter/purchase-order/purchase-order-list-detail-by-product/<id>': ({
    user,
    params,
  }) => ({
    productDetailList: found(ordersOf(data, user), params.id, '采购单').styles.map((line) => ({
      productId: line.style.id,
      skuDetailList: line.skus.map(({ sku, ordered }): PurchaseOrderSku => ({
        productColorCode: sku.colorCode,
        productColorName: sku.colorName,
        productSizeCode: sku.sizeCode,
        productSizeName: sku.sizeName,
        productShapeCode: sku.shapeCode,
        productShapeName: sku.shapeName,
        purchaseQuantity: ordered,
      })),
    })),
  }),

  /** Whoever has ordered something from the maker. */
  'POST /api/oms/receive-order-center/fetch-customers': ({ user }): PortalCustomer[] => {
    const customers = new Map(
      ordersOf(data, user).map(({ customer }) => [customer.customerCode, customer.customerName]),
    );
    return [...customers].sort().map(([customerCode, customerName]) => ({
      customerCode: customerCode ?? '',
      customerName,
    }));
  },
});
