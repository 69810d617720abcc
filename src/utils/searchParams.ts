import type { PagedQuery, QueryGroup } from '@/services/types';

const none = (): QueryGroup => ({ filters: [{ conditions: [] }] });

/**
 * The query of a pick list: rows in which any of the fields contains the keyword. What `extra` names
 * is added, or replaces the field of that name.
 */
export function getSearchParams(
  keyword?: string | null,
  fieldNames: string[] = [],
  page: { pageIndex?: number; pageSize?: number } = {},
  extra: Partial<PagedQuery> = {},
): PagedQuery {
  const conditions = (keyword ? fieldNames : []).map((fieldName) => ({
    relation: 'or' as const,
    fieldType: 'string',
    operator: 'contains',
    fieldName,
    value: [keyword],
  }));
  return {
    pageIndex: page.pageIndex || 1,
    pageSize: page.pageSize || 9999,
    sorting: 'creationTime desc',
    tableQuery: none(),
    filterQuery: none(),
    globalQuery: none(),
    fuzzyQuery: { filters: [{ conditions }] },
    ...extra,
  };
}
