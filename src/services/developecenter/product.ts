import { jsonBody, pathQuery } from '@/services/operation';
import type { PagedQuery, PagedResult, StoredFile } from '@/services/types';

/** A file of the record itself or of one of its parts: `objId` is the id of its owner. */
export type OwnedFile = StoredFile & { objId: string };

export type ProductRow = {
  id: string;
  supplierId?: string | null;
  categoryName?: string | null;
  productCode: string;
  productName: string;
  imgUrl?: string | null;
};

export type ProductDetail = {
  id: string;
  productCode: string;
  productName: string;
  files?: OwnedFile[] | null;
  productSkcs?: ProductSkc[] | null;
  productSkus?: ProductSku[] | null;
  sizeGroups?: { sizeId: string; sizeName: string }[] | null;
};

/** A colour of the style. */
export type ProductSkc = { id: string; productColorCode: string; productColorName: string };

export type ProductSku = {
  id: string;
  productSkuCode: string;
  productColorCode: string;
  productColorName: string;
  productSizeCode: string;
  productSizeName: string;
  productShapeCode?: string | null;
  productShapeName?: string | null;
  purchaseQuantity?: number | null;
};

/** `supplierIds` beside the query narrows the list; empty, it holds the styles of all suppliers. */
export const postProductPageQueryProduct = jsonBody<PagedQuery, PagedResult<ProductRow>>(
  '/api/developecenter/product/page-query-product',
);
export const getProductIdProductDetail = pathQuery<'id', ProductDetail>(
  'GET',
  '/api/developecenter/product/<id>/product-detail',
);
