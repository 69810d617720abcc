import { omitBy } from 'es-toolkit';

import type { PagedQuery, QueryGroup } from '@/services/types';

/**
 * The query of a list for an operation that knows no conditions. The searched text becomes `searchKey`,
 * and what is chosen a field of its own name: one value as it is, several or a range as a list. What is
 * empty is left out.
 */
export function plainQuery({ filterQuery, fuzzyQuery, ...query }: PagedQuery): PagedQuery {
  const [searched] = conditionsOf(fuzzyQuery);
  const chosen = conditionsOf(filterQuery).map(({ fieldName, value }) => [
    fieldName,
    value.length > 1 ? value : value[0],
  ]);
  const fields = { ...query, searchKey: searched?.value[0], ...Object.fromEntries(chosen) };
  return omitBy(fields, (value) => value === '' || value === undefined) as PagedQuery;
}

const conditionsOf = (group?: QueryGroup) => group?.filters[0]?.conditions ?? [];
