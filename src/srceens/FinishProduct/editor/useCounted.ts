import { mapValues, omit } from 'es-toolkit';
import { useState } from 'react';
import { useWatch, type UseFormReturn } from 'react-hook-form';

import { idOf } from '@/business/QualityCheck/choices';
import type { QcSkuLine } from '@/services/productordercenter/productQc';

import { ORIGINTYPE, PRODUCTQCTYPE } from '../model';
import { keyOf, unqualifiedTotal, withStored, type Lines } from '../quantities';
import { useQuantities } from '../useQuantities';
import type { QcValues } from './values';

/** What there is to count for the style that the form names, and where its quantities come from. */
export function useCounted(form: UseFormReturn<QcValues>) {
  const { control } = form;
  const [productChoice, originType, originOrder, dimension, productQcType, stored] = useWatch({
    control,
    name: [
      'productId',
      'originType',
      'originOrder',
      'productQcDimension',
      'productQcType',
      'stored',
    ],
  });
  const productId = idOf(productChoice);
  const order = idOf(originOrder);
  const isOrdered = originType === ORIGINTYPE.PURCHASE;
  const { product, quantities, load, rows } = useQuantities({
    productId,
    dimension,
    purchaseOrderId: isOrdered ? order : null,
  });
  const unqualified = useUnqualified(form);
  const isFullCheck = isOrdered && productQcType === PRODUCTQCTYPE.ALLCHECK;
  const [initial] = useState({ isFullCheck, order });
  // The stored numbers of pieces hold until a full check gets another order, or a spot check becomes a full one.
  const isStillCounted = initial.isFullCheck ? order === initial.order : !isFullCheck;
  // A full check that becomes a spot check keeps the numbers of pieces that the platform has told for it. They are
  // those of one order, and of the style as a whole, of its colours or of its SKUs.
  const asked = productId ? `${order} ${keyOf(dimension, { productId })}` : undefined;
  const [fullyChecked, setFullyChecked] = useState<string>();
  if (isFullCheck && quantities.data && asked !== fullyChecked) setFullyChecked(asked);
  return {
    product,
    isOrdered,
    rows: productId ? withStored(rows, stored, dimension, productId) : [],
    sources: {
      stored: isStillCounted ? stored : mapValues(stored, withoutPieces),
      isFullCheck: isOrdered && asked === fullyChecked && Boolean(quantities.data),
      unqualified,
    },
    load,
    /** Asks the platform again, for pieces that were inspected meanwhile. */
    reload: quantities.reload,
  };
}

const withoutPieces = (line: QcSkuLine | undefined) => line && omit(line, ['qcQuantity']);

/** The lines with room for the numbers of a full check wherever no pieces were counted. */
export const withRoomForPieces = (lines: Lines): Lines =>
  mapValues(lines, (line) => (line?.qcQuantity ? line : withoutPieces(line)));

export type Counted = ReturnType<typeof useCounted>;

/**
 * The unqualified pieces that the quality items add up to. 0 while they are as many as when the form was opened:
 * the stored quantities were counted with those items in mind.
 */
function useUnqualified({ control }: UseFormReturn<QcValues>): number {
  const total = useWatch({
    control,
    name: ['productQcMode', 'qcQualities'],
    compute: ([mode, items]) => unqualifiedTotal(mode, items),
  });
  const [initial] = useState(total);
  return total === initial ? 0 : total;
}
