import type { PagedQuery, QueryCondition, QueryGroup } from '@/services/types';

const none = (): QueryGroup => ({ filters: [{ conditions: [] }] });

/** Finds the rows in which any of the fields contains the text. Without a text it finds all. */
export function fuzzyQuery(text?: string | null, fieldNames: readonly string[] = []): QueryGroup {
  const conditions = (text ? fieldNames : []).map((fieldName): QueryCondition => ({
    relation: 'or',
    fieldType: 'string',
    operator: 'contains',
    fieldName,
    value: [text],
  }));
  return { filters: [{ conditions }] };
}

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
  return {
    pageIndex: page.pageIndex || 1,
    pageSize: page.pageSize || 9999,
    sorting: 'creationTime desc',
    tableQuery: none(),
    filterQuery: none(),
    globalQuery: none(),
    fuzzyQuery: fuzzyQuery(keyword, fieldNames),
    ...extra,
  };
}
