import { held, idOf } from '@/business/QualityCheck/choices';
import { ProductSheet } from '@/business/QualityCheck/ProductSheet';
import { PurchaseOrderSheet } from '@/business/QualityCheck/PurchaseOrderSheet';
import { getProductIdProductDetail, type ProductSku } from '@/services/developecenter/product';
import {
  getPreProductSampleQcIdPreProductSampleQcDetail,
  postPreProductSampleQcSavePreProductSampleQc,
} from '@/services/productordercenter/preProductSampleQc';
import { getPurchaseOrderPurchaseOrderListDetailByProductPurchaseOrderId } from '@/services/productordercenter/purchaseOrder';
import { asList } from '@/utils/asList';
import { dataOf } from '@/utils/request';
import { withCode } from '@/utils/text';

import { FROM_ORDER, type PickSheet, type QcKind, type Sku } from './kind';

const toSku = (sku: Partial<ProductSku>): Sku => ({
  id: sku.id,
  colorCode: sku.productColorCode,
  colorName: sku.productColorName,
  sizeCode: sku.productSizeCode,
  sizeName: sku.productSizeName,
  shapeCode: sku.productShapeCode,
  shapeName: sku.productShapeName,
  quantity: sku.purchaseQuantity,
});

const OrderSheet: PickSheet = ({ sheet, held: { subjectId, orderId }, onPick }) => (
  <PurchaseOrderSheet
    sheet={sheet}
    placeholder="输入采购单号/款式编码/名称"
    productId={subjectId}
    purchaseOrderId={orderId}
    onPick={(row) =>
      onPick({
        order: { label: row.purchaseOrderCode, value: row.purchaseOrderId },
        orderId: row.purchaseOrderId,
        orderType: row.orderTypeName,
        subjectId: held(row.productId, withCode(row.productCode, row.productName)),
        supplierId: held(row.supplierId, withCode(row.supplierCode, row.supplierName)),
      })
    }
  />
);

const SubjectSheet: PickSheet = ({ sheet, held: { subjectId, supplierId }, onPick }) => (
  <ProductSheet
    sheet={sheet}
    productId={subjectId}
    supplierId={supplierId}
    onPick={(row) =>
      onPick({ subjectId: held(row.id, withCode(row.productCode, row.productName)) })
    }
  />
);

/** The check of a sample that is made before the production of a style. */
export const prenatal: QcKind = {
  name: '产前样质检',
  path: '/prenatalQualityCheck',
  subject: { title: '款式编码/名称', missing: '请选择款式编码/名称' },
  order: { title: '采购单号', missing: '请选择采购单号' },
  orderType: { title: '订单类型', placeholder: '由来源单号带出' },
  origins: [
    { label: '采购单', value: FROM_ORDER },
    { label: '其他', value: 4 },
  ],
  hasFixedSupplier: true,
  isStyle: true,
  keepsStatus: false,
  sizeTitle: '质检详情',
  supplierOf: ({ supplierCode }) => supplierCode,

  loadCheck: async (question) => {
    const check = dataOf(await getPreProductSampleQcIdPreProductSampleQcDetail(question));
    return (
      check && {
        ...check,
        subjectId: check.productId,
        orderId: check.purchaseOrderId,
        orderCode: check.purchaseOrderCode,
        orderType: check.orderTypeName,
        counted: asList(check.qcSkus).map((line) => ({ ...line, ...toSku(line as ProductSku) })),
      }
    );
  },
  loadSubject: async (question) => {
    const style = dataOf(await getProductIdProductDetail(question));
    return (
      style && {
        id: style.id,
        code: style.productCode,
        name: style.productName,
        files: style.files,
        skus: asList(style.productSkus).map(toSku),
        sizes: asList(style.sizeGroups),
      }
    );
  },
  loadOrdered: async ({ orderId: purchaseOrderId, subjectId }) => {
    const order = await getPurchaseOrderPurchaseOrderListDetailByProductPurchaseOrderId({
      purchaseOrderId,
    });
    const styles = asList(dataOf(order)?.productDetailList);
    const line = styles.find(({ productId }) => productId === subjectId);
    return asList(line?.skuDetailList).map((sku) => toSku(sku));
  },
  save: (body, { order, subjectId, orderType }) =>
    postPreProductSampleQcSavePreProductSampleQc({
      ...body,
      purchaseOrderId: idOf(order) || undefined,
      productId: idOf(subjectId) ?? '',
      orderTypeName: orderType,
    }),

  OrderSheet,
  SubjectSheet,
};
