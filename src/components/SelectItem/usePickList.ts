import { useEffect, useEffectEvent, useState } from 'react';

import type { Ask, Page } from '@/components/BaseList/paging';
import { filterQuery, type FilterValues } from '@/components/BaseList/query';
import { usePaging } from '@/components/BaseList/usePaging';
import type { ExtraFilterDefinition } from '@/components/Filter/ExtraFilter';
import type { QueryGroup } from '@/services/types';

/** What a pick list asks for: a page of the rows that answer its search and its filters. */
export type PickQuery = Page & {
  searchValue: string;
  supplierId?: string | null;
  filterQuery: QueryGroup;
};

export type PickListOptions<Row, Params> = {
  /** Asks the platform for a page of rows, or for a short list as a whole. Without `api` the list stays empty. */
  api?: (query: PickQuery & Params) => ReturnType<Ask<Row>>;
  /** Goes into every query. Another one starts the list anew. */
  supplierId?: string | null;
  /** Go into every query as fields of their own. Others start the list anew. */
  otherParams?: Params;
  extraFilterData?: readonly ExtraFilterDefinition[];
};

export type PickList<Row> = ReturnType<typeof usePickList<Row, object>>;

/** The rows of a pick list, and what narrows them. The first are loaded before anyone looks. */
export function usePickList<Row, Params extends object>({
  api = async () => [],
  supplierId,
  otherParams = {} as Params,
  extraFilterData,
  keyOf,
}: PickListOptions<Row, Params> & { keyOf: (row: Row) => unknown }) {
  const { load, loadMore, rows, status, hasNextPage } = usePaging<Row>({ pageSize: 30, keyOf });
  const [text, setText] = useState('');
  const [searchValue, setSearchValue] = useState('');
  const [filterValues, setFilterValues] = useState<FilterValues>({});

  useEffect(() => {
    const pause = setTimeout(() => setSearchValue(text), 500);
    return () => clearTimeout(pause);
  }, [text]);

  // Compared by what they say: owners build their parameters anew whenever they are drawn.
  const source = JSON.stringify([supplierId, otherParams]);
  const filters = filterQuery(filterValues, extraFilterData);
  const question = JSON.stringify([source, searchValue, filters]);
  const ask = useEffectEvent(() => {
    const query = { searchValue, ...otherParams, supplierId, filterQuery: filters };
    // The request client has said why it failed.
    load((page) => api({ ...page, ...query })).catch(() => {});
  });
  useEffect(() => ask(), [question]);

  return {
    rows,
    status,
    hasNextPage,
    loadMore,
    source,
    text,
    setText,
    /** Also during the pause after a key, while the rows still answer the text before. */
    isSearching: status === 'loading' || text !== searchValue,
    isFiltered: filters.filters.some(({ conditions = [] }) => conditions.length > 0),
    setFilterValues,
  };
}
