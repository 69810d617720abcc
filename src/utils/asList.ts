import type { NoData } from './request';

/** What is missing or no list counts as an empty one. */
export const asList = <Item>(value: Item[] | NoData | null | undefined): Item[] =>
  Array.isArray(value) ? value : [];
