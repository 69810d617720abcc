import { mapValues, omit } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';
import { useWatch, type UseFormReturn } from 'react-hook-form';

import { idOf } from '@/business/QualityCheck/choices';
import type { QcSkuLine } from '@/services/productordercenter/productQc';

import { ORIGINTYPE, PRODUCTQCDIMENSION, PRODUCTQCTYPE } from '../model';
import { keyOf, unqualifiedTotal, withStored } from '../quantities';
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
  // A full check that becomes a spot check keeps its numbers of pieces, except where others were counted.
  const counts = productId && keyOf(dimension, { productId });
  const [fullyChecked, setFullyChecked] = useState<string>();
  if (isFullCheck && counts && counts !== fullyChecked) setFullyChecked(counts);
  return {
    product,
    isOrdered,
    rows: productId ? withStored(rows, stored, dimension, productId) : [],
    sources: {
      stored: isStillCounted ? stored : mapValues(stored, withoutPieces),
      isFullCheck: isOrdered && counts === fullyChecked && Boolean(quantities.data),
      unqualified,
    },
    load,
    /** Asks the platform again, for pieces that were inspected meanwhile. */
    reload: quantities.reload,
  };
}

export const withoutPieces = (line: QcSkuLine | undefined) => line && omit(line, ['qcQuantity']);

export type Counted = ReturnType<typeof useCounted>;

/**
 * What the quality items add up to, once that has changed: then it goes to the style as a whole. What they
 * came with was found in other pieces.
 */
function useUnqualified({ control, getValues, setValue }: UseFormReturn<QcValues>): number {
  const total = useWatch({
    control,
    name: ['productQcMode', 'qcQualities'],
    compute: ([mode, items]) => unqualifiedTotal(mode, items),
  });
  const [initial] = useState(total);
  const before = useRef(total);
  const ownCounts = useRef<{ [field: string]: QcSkuLine['unqualifiedQuantity'] }>({});
  useEffect(() => {
    if (total === before.current) return;
    const productId = idOf(getValues('productId'));
    const key = keyOf(PRODUCTQCDIMENSION.STYLE, { productId });
    const field = `typed.${key}.unqualifiedQuantity` as const;
    // Once they add up to what they came with again, the number that was typed before returns.
    if (before.current === initial) ownCounts.current[field] = getValues(field);
    setValue(field, total === initial ? ownCounts.current[field] : total);
    before.current = total;
  }, [total, initial, getValues, setValue]);
  return total === initial ? 0 : total;
}
