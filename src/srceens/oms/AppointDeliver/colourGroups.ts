import { groupBy } from 'es-toolkit';

import { withCode } from '@/utils/text';

import type { SkuToBook } from './appointForm';

export type SkuColourGroup = { key: string; title: string; list: SkuToBook[] };

/**
 * The SKUs by colour, as their colours first occur. A colour without a code goes by its name. As keys of a
 * record, codes that are whole numbers go before all others, in rising order.
 */
export const colourGroups = (skus: readonly SkuToBook[]): SkuColourGroup[] =>
  Object.entries(groupBy(skus, ({ color, colorName }) => color || colorName || '-')).map(
    ([key, list]) => ({
      key,
      title: withCode(list[0].color, list[0].colorName) || '-',
      list,
    }),
  );

export const sizeLabel = ({ size, shape }: Pick<SkuToBook, 'size' | 'shape'>) =>
  shape ? `${size ?? ''}(${shape})` : size || '-';
