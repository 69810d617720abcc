import { uniqBy } from 'es-toolkit';

import type {
  ReleasableGoods,
  ReleasableSku,
  ScheduledRelease,
} from '@/services/oms/scheduledRelease';
import { asList } from '@/utils/asList';

/** `purchaseQuantity` is what was ordered here, `releaseQuantity` what was booked. */
type BookedSku = Omit<ReleasableSku, 'id'> & { id?: string; receivedQuantity: number | null };

export type BookedGoods = Omit<ReleasableGoods, 'skuInfos'> & { skuInfos: BookedSku[] };

/** The styles of an appointment, each with its SKUs and the order that it comes from. */
export function bookedGoods(release: ScheduledRelease): BookedGoods[] {
  const relations = asList(release.scheduledReleaseReceiveOrderRelations);
  const skus = asList(release.skuInfos);
  const products = asList(release.productInfos);
  return products.map((product) => {
    const isSame = ({ productCode }: { productCode: string }) =>
      productCode === product.productCode;
    const twins = products.filter(isSame);
    const links = uniqBy(relations.filter(isSame), (link) => link.receiveOrderProductInfoId);
    const link = links[twins.indexOf(product)] ?? links[0];
    const relationOf = ({ id }: { id: string }) =>
      relations.find(({ scheduledReleaseSkuInfoId }) => scheduledReleaseSkuInfoId === id);
    // A style that comes from two orders stands here twice, each time with its own pieces.
    const isOwn = (sku: { id: string }) =>
      twins.length === 1 ||
      relationOf(sku)?.receiveOrderProductInfoId === link?.receiveOrderProductInfoId;
    return {
      ...product,
      receiveOrderId: link?.receiveOrderId ?? null,
      receiveOrderProductId: link?.receiveOrderProductInfoId ?? null,
      purchaseOrderNo: link?.purchaseOrderNo ?? null,
      customerCode: release.customerCode,
      customerName: release.customerName,
      receiveWarehouseCode: release.receiveWarehouseCode,
      receiveWarehouseName: release.receiveWarehouseName,
      receiveWarehouseAddress: release.receiveWarehouseAddress,
      skuInfos: skus
        .filter(isSame)
        .filter(isOwn)
        .map((sku) => ({
          id: relationOf(sku)?.receiveOrderSkuInfoId,
          sku: sku.skuCode,
          color: sku.color,
          colorName: sku.colorName,
          size: sku.size,
          shape: sku.shape,
          purchaseQuantity: sku.receiveOrderSkuQty,
          releaseQuantity: sku.scheduledQuantity,
          receivedQuantity: sku.receivedQuantity,
        })),
    };
  });
}
