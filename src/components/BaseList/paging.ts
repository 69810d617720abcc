import { createStore, type StoreApi } from 'zustand/vanilla';

import type { PagedQuery, PagedResult } from '@/services/types';
import { dataOf, type NoData } from '@/utils/request';

export type Page = Pick<PagedQuery, 'pageIndex' | 'pageSize'>;

/** Asks the platform one question, page by page. A short list may come whole, without pages. */
export type Ask<Row> = (
  page: Page,
) => Promise<PagedResult<Row> | Row[] | NoData | null | undefined>;

export type Paging<Row> = {
  rows: Row[];
  mapRows: Row[];
  totalCount: number;
  /** Also true while nothing is known yet. */
  hasNextPage: boolean;
  /** "failed" when rows are missing that `loadMore` can ask for again. */
  status: 'idle' | 'loading' | 'loadingMore' | 'failed';
  /**
   * Asks a question from its first page, and drops what is on its way for an earlier one. With
   * `keepRows`, for a question asked again, the rows stay until the reply is there, and when there is
   * none. Rejects as `ask` does, unless another question has followed.
   */
  load: (ask: Ask<Row>, options?: { keepRows?: boolean }) => Promise<void>;
  /** Asks for the next page, if there is one and nothing else is on its way. Never rejects. */
  loadMore: () => Promise<void>;
};

export type PageSizes = {
  pageSize: number;
  /** Of the very first query: few rows are there sooner. The rest of the page follows by itself. */
  firstPageSize?: number;
};

/** Holds the rows of one list. They always answer its latest question. */
export function createPaging<Row>({
  pageSize,
  firstPageSize = pageSize,
}: PageSizes): StoreApi<Paging<Row>> {
  let question: Ask<Row> = async () => null;
  let queries = 0;
  /** How many rows the pages hold that have arrived. */
  let reached = 0;

  return createStore<Paging<Row>>((set, get) => {
    async function askPage(pageIndex: number, status: 'loading' | 'loadingMore'): Promise<void> {
      queries += 1;
      const query = queries;
      const size = query === 1 ? firstPageSize : pageSize;
      set({ status });
      try {
        const reply = await question({ pageIndex, pageSize: size });
        if (query !== queries) return;
        const data = dataOf(reply);
        const result = Array.isArray(data) ? { items: data } : data;
        const offset = (pageIndex - 1) * size;
        reached = offset + size;
        set(({ rows }) => ({
          rows: [...rows.slice(0, offset), ...(result?.items ?? [])],
          mapRows: result?.mapList ?? [],
          totalCount: result?.totalCount ?? 0,
          hasNextPage: result?.hasNextPage ?? false,
          status: 'idle',
        }));
      } catch (failure) {
        if (query !== queries) return;
        const isComplete = status === 'loading' && get().rows.length > 0;
        set({ status: isComplete ? 'idle' : 'failed' });
        throw failure;
      }
      if (reached < pageSize) void get().loadMore();
    }

    const nothing = { rows: [], mapRows: [], totalCount: 0, hasNextPage: true };
    return {
      ...nothing,
      status: 'loading',
      load: (ask, { keepRows = false } = {}) => {
        question = ask;
        if (!keepRows) {
          reached = 0;
          set(nothing);
        }
        return askPage(1, 'loading');
      },
      loadMore: async () => {
        const { hasNextPage, status, rows } = get();
        if (!hasNextPage || status === 'loading' || status === 'loadingMore') return;
        // After a first page that was smaller this is page 1 again, so that no row is left out.
        const pageIndex = Math.floor(reached / pageSize) + 1;
        await askPage(pageIndex, rows.length > 0 ? 'loadingMore' : 'loading').catch(() => {});
      },
    };
  });
}
