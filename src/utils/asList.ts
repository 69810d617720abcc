import type { NoData } from './request';

/** Gives an empty list for anything that isn't a list, and leaves out missing rows. */
export function asList<Item>(value: Item[] | NoData | null | undefined): Item[] {
  if (!Array.isArray(value)) return [];
  return value.some(isMissing) ? value.filter((item) => !isMissing(item)) : value;
}

const isMissing = (item: unknown) => item === null || item === undefined;
