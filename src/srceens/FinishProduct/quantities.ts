import { isUndefined, omit, omitBy, sumBy, uniqBy } from 'es-toolkit';

import type { ProductDetail } from '@/services/developecenter/product';
import type {
  ProductQcOrder,
  ProductQcQuantity,
  QcQualityItem,
  QcQuantity,
  QcSkuLine,
} from '@/services/productordercenter/productQc';
import { asList } from '@/utils/asList';

import { PRODUCTQC_MODE, PRODUCTQCDIMENSION } from './model';

type LineName = Pick<QcSkuLine, 'productId' | 'skcCode' | 'skuId'>;

/** What has quantities: the style, one of its colours or one of its SKUs. */
export type QuantityRow = {
  /** The place of the row among the lines. */
  key: string;
  /** What a saved line calls it. */
  name: LineName;
  colorCode?: string | null;
  colorName?: string | null;
  sizeName?: string | null;
  shapeName?: string | null;
  skuCode?: string | null;
  /** Pieces of the purchase order, and those that were inspected before. */
  orderQuantity?: number | null;
  alreadyQcQuantity?: number | null;
};

/** Lines by the key of their row. */
export type Lines = { [key: string]: QcSkuLine | undefined };

/** Form fields are found by paths, in which most signs mean something. */
const inPath = (text: string | null | undefined) =>
  (text ?? '').replace(/[^\dA-Za-z-]/g, (sign) => `_${sign.charCodeAt(0)}_`);

/** A key begins with the style: colours of several styles have the same codes. */
export function keyOf(dimension: number, { productId, skcCode, skuId }: LineName): string {
  const { STYLE, COLOR } = PRODUCTQCDIMENSION;
  const code = dimension === COLOR ? skcCode : skuId || skcCode;
  return `${dimension}_${inPath(productId)}_${dimension === STYLE ? '' : inPath(code)}`;
}

/** The lines of a record, without the ids that they were stored under. */
export const linesOf = ({
  productId,
  productQcDimension: dimension,
  qcSkus,
}: Pick<ProductQcOrder, 'productId' | 'productQcDimension' | 'qcSkus'>): Lines =>
  Object.fromEntries(
    asList(qcSkus)
      .map((line) => ({
        // A quantity that was stored empty stays empty, even where a full check would fill it in.
        qcQuantity: null,
        qualifiedQuantity: null,
        unqualifiedQuantity: null,
        ...omit(line, ['id']),
        productId: line.productId || productId,
      }))
      .map((line) => [keyOf(dimension, line), line]),
  );

/** The rows of a style as the platform has them now. */
export function toRows(
  dimension: number,
  productId: string,
  product: ProductDetail | null | undefined,
  quantities: ProductQcQuantity[] | null | undefined,
): QuantityRow[] {
  const { STYLE, COLOR, SKU } = PRODUCTQCDIMENSION;
  const counted = asList(quantities);
  const row = (
    name: LineName,
    facts: object,
    count: ProductQcQuantity | undefined,
  ): QuantityRow => ({
    key: keyOf(dimension, name),
    name,
    ...facts,
    orderQuantity: count?.orderQuantity,
    alreadyQcQuantity: count?.alreadyQcQuantity,
  });
  if (dimension === STYLE) return counted.slice(0, 1).map((count) => row({ productId }, {}, count));
  if (dimension === COLOR) {
    return asList(product?.productSkcs).map(({ productColorCode, productColorName }) =>
      row(
        { productId, skcCode: productColorCode },
        { colorCode: productColorCode, colorName: productColorName },
        counted.find(({ skcCode }) => skcCode === productColorCode),
      ),
    );
  }
  if (dimension !== SKU) return [];
  return asList(product?.productSkus).map((sku) =>
    row(
      { productId, skuId: sku.id },
      {
        colorCode: sku.productColorCode,
        colorName: sku.productColorName,
        sizeName: sku.productSizeName,
        shapeName: sku.productShapeName,
        skuCode: sku.productSkuCode,
      },
      counted.find(({ skuId }) => skuId === sku.id),
    ),
  );
}

/** Rows for stored lines that the platform doesn't have, or not yet, come after the others. */
export function withStored(
  rows: QuantityRow[],
  stored: Lines,
  dimension: number,
  ofStyle: string,
): QuantityRow[] {
  const start = keyOf(dimension, { productId: ofStyle });
  const others = Object.entries(stored).flatMap(([key, line]): QuantityRow[] => {
    if (!line || !key.startsWith(start)) return [];
    const { productId, skcCode, skuId } = line;
    return [{ key, name: { productId, skcCode, skuId }, colorCode: skcCode }];
  });
  return uniqBy([...rows, ...others], ({ key }) => key);
}

/** Where the quantities of a row come from. */
type Sources = {
  /** What people have typed. It counts more than all below. */
  typed?: Lines;
  /** Unqualified pieces that the quality items report. For the style as a whole they replace the stored number. */
  unqualified?: number;
  /** What was stored counts more than the pieces of a full check. */
  stored: Lines;
  /** All pieces that are left of the purchase order are inspected. */
  isFullCheck: boolean;
};

/** The line of a row as it stands. */
export const lineOf = (
  row: QuantityRow,
  { typed = {}, stored, isFullCheck, unqualified = 0 }: Sources,
): QcSkuLine => ({
  ...row.name,
  ...(isFullCheck && {
    qcQuantity: Math.max(0, (row.orderQuantity ?? 0) - (row.alreadyQcQuantity ?? 0)),
  }),
  ...stored[row.key],
  ...(unqualified > 0 &&
    !row.name.skcCode &&
    !row.name.skuId && { unqualifiedQuantity: unqualified }),
  ...omitBy(typed[row.key] ?? {}, isUndefined),
});

export const sumOf = <Row>(rows: readonly Row[], field: keyof Row): number =>
  sumBy(rows, (row) => Number(row[field]) || 0);

/** In percent, half a percent rounded up. More pieces can be qualified than inspected. */
export function qualifiedRate(lines: readonly QcSkuLine[]): number {
  const inspected = sumOf(lines, 'qcQuantity');
  return inspected && Math.round((100 * sumOf(lines, 'qualifiedQuantity')) / inspected);
}

/** In the mode with points, each major defect counts as one unqualified piece, and so do three minor ones. */
export function unqualifiedTotal(
  mode: number,
  items: readonly Pick<QcQualityItem, 'unqualifiedQuantity' | 'bigBadPoint' | 'smallBadPoint'>[],
): number {
  if (mode === PRODUCTQC_MODE.PROJECT) return sumOf(items, 'unqualifiedQuantity');
  return sumOf(items, 'bigBadPoint') + Math.floor(sumOf(items, 'smallBadPoint') / 3);
}

const isNone = (quantity: QcQuantity | undefined) => !Number(quantity);

/** Where nothing was inspected, nothing can be qualified or not. */
export const canBeSaved = ({
  qcQuantity,
  qualifiedQuantity,
  unqualifiedQuantity,
}: QcSkuLine): boolean =>
  Number(qcQuantity) > 0 ||
  [qcQuantity, qualifiedQuantity, unqualifiedQuantity].every((quantity) => isNone(quantity));
