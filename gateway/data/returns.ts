import type { ProductReturnRecord } from '@/services/oms/productReturn';

import type { Data } from '../platform';
import { expressCompanies } from './expressCompanies';
import { maker } from './people';
import { amountOf, piecesOf, purchaseOrders, type PurchaseOrder } from './purchaseOrders';
import { at, dayOf, id, pick } from './sample';

/** What customers send back to the maker: the pieces that its purchase orders have as `returned`. */
export const returns = (data: Data): ProductReturnRecord[] =>
  data(purchaseOrders)
    .filter(({ supplier, styles }) => {
      return supplier.id === maker.id && styles.some((line) => piecesOf(line, 'returned') > 0);
    })
    .map(toReturn);

function toReturn(order: PurchaseOrder, i: number): ProductReturnRecord {
  // Of each five, two are on their way and the others in one of the other states.
  const status = pick([2, 1, 3, 4, 2], i);
  const lines = order.styles.filter((line) => piecesOf(line, 'returned') > 0);
  const { shipperCode, shipperName } = pick(expressCompanies(), i % 3);
  const isSent = status !== 1;
  return {
    id: id('return', order.id),
    status,
    refundOrderNo: `TH${order.code.slice(2)}`,
    warehouseOutOrderNo: `CK${order.code.slice(2)}`,
    originator: order.merchandiser,
    returnQuantity: lines.reduce((sum, line) => sum + piecesOf(line, 'returned'), 0),
    shipperCode: isSent ? shipperCode : null,
    shipperName: isSent ? shipperName : null,
    expressNumber: isSent ? `${shipperCode}${1_400_000_001 + i * 37}` : null,
    contactNumber: '孙强 13900001022',
    releaseWarehouse: '锦程制衣成品仓',
    customerName: order.customer.customerName,
    buyer: order.buyer,
    creationTime: at(-1 - i, '15:20'),
    remark: i % 3 === 0 ? '门店抽检发现线头与色差，请返修后补发。' : null,
    productInfos: lines.map((line) => ({
      id: id('returned style', line.id),
      productCode: line.style.code,
      productName: line.style.name,
      productImgurl: line.style.imgUrl,
      purchaseOrderNo: order.code,
      isDelay: line.expectDeliveryDate !== null && dayOf(line.expectDeliveryDate) < dayOf(at(-7)),
      returnQuantity: piecesOf(line, 'returned'),
      returnAmount: amountOf(line, 'returned'),
      skuInfos: line.skus
        .filter(({ returned }) => returned > 0)
        .map(({ sku, returned, unitPriceIncludeRate }) => ({
          sku: sku.code,
          colorName: sku.colorName,
          size: sku.sizeName,
          shape: sku.shapeName,
          unitPriceIncludeRate,
          returnQuantity: returned,
          returnAmount: Math.round(returned * unitPriceIncludeRate * 100) / 100,
          remark: null,
        })),
    })),
  };
}
