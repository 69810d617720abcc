import { groupBy } from 'es-toolkit';

import type { SkuToBook } from './appointForm';

export type SkuColourGroup = { key: string; title: string; list: SkuToBook[] };

/**
 * The SKUs by colour, as their colours first occur. As keys of a record, codes that are whole numbers go
 * before all others, in rising order.
 */
export const colourGroups = (skus: readonly SkuToBook[]): SkuColourGroup[] =>
  Object.entries(groupBy(skus, ({ color }) => color)).map(([key, list]) => ({
    key,
    title: `[${key}]${list[0].colorName ?? ''}`,
    list,
  }));

export const sizeLabel = ({ size, shape }: Pick<SkuToBook, 'size' | 'shape'>) =>
  shape ? `${size ?? ''}(${shape})` : size || '-';
