import type { NoData } from './request';

/** What is missing or no list counts as an empty one, and a row that is missing as none. */
export function asList<Item>(value: Item[] | NoData | null | undefined): Item[] {
  if (!Array.isArray(value)) return [];
  return value.some(isMissing) ? value.filter((item) => !isMissing(item)) : value;
}

const isMissing = (item: unknown) => item === null || item === undefined;
