import { getProductIdProductDetail, type ProductDetail } from '@/services/developecenter/product';
import {
  postProductQcGetProductQcQuantity,
  type ProductQcQuantityQuery,
} from '@/services/productordercenter/productQc';
import { asList } from '@/utils/asList';
import { together } from '@/utils/together';
import { useLoad } from '@/utils/useLoad';

import { PRODUCTQCDIMENSION } from './model';
import { toRows } from './quantities';

type Question = {
  productId: string | null | undefined;
  dimension: number | null | undefined;
  /** Of the purchase order that the goods come from, if they come from one. */
  purchaseOrderId: string | null | undefined;
};

/** The style that is checked, and how many pieces of it were ordered and inspected so far. */
export function useQuantities({ productId, dimension, purchaseOrderId }: Question) {
  const product = useLoad(getProductIdProductDetail, productId ? { id: productId } : null);
  const names = namesFor(dimension, product.data);
  const quantities = useLoad(
    postProductQcGetProductQcQuantity,
    productId && dimension && names
      ? {
          productQcDimension: dimension,
          productId,
          ...(purchaseOrderId && { purchaseOrderId }),
          ...names,
        }
      : null,
  );
  return {
    product,
    quantities,
    load: together(product, quantities),
    rows: productId && dimension ? toRows(dimension, productId, product.data, quantities.data) : [],
  };
}

export type Quantities = ReturnType<typeof useQuantities>;

/** The colours or SKUs that the platform is asked about. They are known once the style is there. */
function namesFor(
  dimension: number | null | undefined,
  product: ProductDetail | null | undefined,
): Pick<ProductQcQuantityQuery, 'skcCodes' | 'skuIds'> | undefined {
  if (dimension === PRODUCTQCDIMENSION.STYLE) return {};
  if (!product) return undefined;
  return dimension === PRODUCTQCDIMENSION.COLOR
    ? { skcCodes: asList(product.productSkcs).map(({ productColorCode }) => productColorCode) }
    : { skuIds: asList(product.productSkus).map(({ id }) => id) };
}
