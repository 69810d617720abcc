import { groupBy } from 'es-toolkit';

import { washingOf } from '@/business/TechPack/sizes';
import type {
  InstructeDataDetail,
  SizeInstructeData,
} from '@/services/developecenter/standardInfoPackage';
import type { QcSizeValue } from '@/services/productordercenter/productQc';
import { asList } from '@/utils/asList';

import type { Check, Sku, SizeName, SkuCodes } from './kind';

/** The SKUs by colour. As keys of a record, codes that are whole numbers come first, in rising order. */
export const numberedColorsFirst = <Row extends SkuCodes>(skus: readonly Row[]): Row[][] =>
  Object.values(groupBy(skus, ({ colorCode }) => colorCode ?? ''));

/** The lines, each replaced by the one that is stored for the same thing. Other stored lines come last. */
export function withStored<Line extends object>(
  lines: readonly Line[],
  stored: readonly Line[],
  keyOf: (line: Line) => unknown,
): Line[] {
  const placed = lines.map((line) => stored.find((one) => keyOf(one) === keyOf(line)) ?? line);
  return [...placed, ...stored.filter((line) => !placed.includes(line))];
}

export type QuantityRow = Sku & Pick<Check['counted'][number], 'qcQuantity' | 'qualifiedQuantity'>;

const codesOf = ({ colorCode, sizeCode, shapeCode }: SkuCodes) =>
  [colorCode, sizeCode, shapeCode].map((code) => code ?? '').join('_');

/** The SKUs of an order, and those that its subject has besides: pieces of them may be inspected too. */
export function withUnordered(ordered: readonly Sku[], skus: readonly Sku[]): Sku[] {
  const codes = new Set(ordered.map(codesOf));
  const others = skus.filter((sku) => !codes.has(codesOf(sku)));
  return [...ordered, ...others.map((sku) => ({ ...sku, quantity: 0 }))];
}

/** Ordered SKUs with what was inspected of them, and others that were inspected all the same. */
export function toQuantityRows(
  skus: readonly Sku[],
  counted: Check['counted'],
  isOrdered: boolean,
): QuantityRow[] {
  const lines = new Map(counted.map((line) => [codesOf(line), line]));
  const rows = skus.flatMap((sku): QuantityRow[] => {
    const line = lines.get(codesOf(sku));
    const { qcQuantity, qualifiedQuantity } = line ?? {};
    // Beside those of an order, a line without pieces says nothing.
    const isInspected = isOrdered ? Number(qcQuantity) || Number(qualifiedQuantity) : line;
    if (!(Number(sku.quantity) > 0) && !isInspected) return [];
    return [{ ...sku, qcQuantity, qualifiedQuantity }];
  });
  return numberedColorsFirst(rows).flat();
}

export type SizeRow = Omit<SizeInstructeData, 'instructeDataDetails'> &
  Partial<Pick<InstructeDataDetail, 'shapeName'>> &
  Partial<Pick<QcSizeValue, 'measuredValue' | 'sizeData'>> & {
    /** Of the measuring position, from 0. */
    place: number;
    sizeName?: string;
    washing?: string;
  };

/** "M 170/92A 洗水前", or as much of it as there is. */
export const sizeText = ({
  sizeName,
  shapeName,
  washing,
}: Pick<Sku, 'sizeName' | 'shapeName'> & { washing?: string }): string =>
  [sizeName, shapeName, washing].filter(Boolean).join(' ');

/** A row for each size of each position. */
export const toSizeRows = (
  positions: SizeInstructeData[] | null | undefined,
  sizes: readonly SizeName[],
  measured: QcSizeValue[] | null | undefined,
  sizeKey: 'sizeId' | 'sizeCode',
): SizeRow[] =>
  asList(positions).flatMap(({ instructeDataDetails: details, ...position }, place) => {
    if (!position.measuringPosition) return [];
    if (!details) return [{ ...position, place }];
    return asList(details).map(({ id, shapeName, ...detail }) => {
      const { measuredValue, sizeData } = asList(measured).find((value) => value.id === id) ?? {};
      const { sizeName } = sizes.find((size) => size[sizeKey] === detail[sizeKey]) ?? {};
      const washing = washingOf(detail.washType);
      return { ...position, place, sizeName, shapeName, washing, measuredValue, sizeData };
    });
  });
