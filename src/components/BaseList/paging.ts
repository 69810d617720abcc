import { uniqBy } from 'es-toolkit';
import { createStore, type StoreApi } from 'zustand/vanilla';

import type { PagedQuery, PagedResult } from '@/services/types';
import { asList } from '@/utils/asList';
import { dataOf, type NoData } from '@/utils/request';

export type Page = Pick<PagedQuery, 'pageIndex' | 'pageSize'>;

/** Asks the platform one question, page by page. A short list may come whole, without pages. */
export type Ask<Row> = (
  page: Page,
) => Promise<PagedResult<Row> | Row[] | NoData | null | undefined>;

export type Paging<Row> = {
  rows: Row[];
  /** What a map shows. Those of the question before stay until the next reply. */
  mapRows: Row[];
  /** Also true while nothing is known yet. */
  hasNextPage: boolean;
  /** "failed" when rows are missing that `loadMore` can ask for again. */
  status: 'idle' | 'loading' | 'loadingMore' | 'failed';
  /**
   * Asks a question from its first page, and ignores late replies to an earlier one. `keepRows` is for asking the
   * same question again: the old rows stay until as many pages have arrived anew, and also if that fails. Rejects
   * as `ask` does, unless another question has followed.
   */
  load: (ask: Ask<Row>, options?: { keepRows?: boolean }) => Promise<void>;
  /** Asks for the next page, if there is one. Rows that are loaded anew come first. Never rejects. */
  loadMore: () => Promise<void>;
  /** Shows a row as the user has just changed it, until the rows are loaded again. */
  correct: (known: Row) => void;
};

export type PagingOptions<Row> = {
  pageSize: number;
  /** Of the very first query: few rows are there sooner. */
  firstPageSize?: number;
  /** What tells the rows apart. A record that comes again, as new ones push it down, stays one row. */
  keyOf?: (row: Row) => unknown;
};

/** Holds the rows of one list. They always answer its latest question. */
export function createPaging<Row>({
  pageSize,
  firstPageSize = pageSize,
  keyOf = (row) => row,
}: PagingOptions<Row>): StoreApi<Paging<Row>> {
  let question: Ask<Row> = async () => null;
  let queries = 0;
  /** How many rows the loaded pages have room for, even if the last one isn't full. */
  let reached = 0;
  /** The next page is wanted and hasn't come: a list says only once that its end is near. */
  let isMoreDue = false;

  return createStore<Paging<Row>>((set, get) => {
    /** Asks for some pages at once. They take the place of the rows from the first of them on. */
    async function askPages(
      first: number,
      count: number,
      status: 'loading' | 'loadingMore',
    ): Promise<void> {
      queries += 1;
      const query = queries;
      const size = query === 1 ? firstPageSize : pageSize;
      set({ status });
      try {
        const replies = await Promise.all(
          Array.from({ length: count }, (_, index) =>
            question({ pageIndex: first + index, pageSize: size }),
          ),
        );
        if (query !== queries) return;
        if (status === 'loadingMore') isMoreDue = false;
        const pages = replies.map(toPage);
        const offset = (first - 1) * size;
        const last = pages[count - 1];
        reached = offset + count * size;
        set(({ rows }) => ({
          rows: uniqBy(
            [...rows.slice(0, offset), ...pages.flatMap(({ items }) => items)],
            (row) => keyOf(row) ?? row,
          ),
          mapRows: asList(last.mapList),
          hasNextPage: last.hasNextPage ?? false,
          status: 'idle',
        }));
      } catch (failure) {
        if (query !== queries) return;
        const hasRows = get().rows.length > 0;
        set({ status: status === 'loading' && hasRows ? 'idle' : 'failed' });
        if (!hasRows) {
          // The last answer may have been that there is nothing: the first page has to be asked for again.
          reached = 0;
          set({ mapRows: [], hasNextPage: true });
        }
        throw failure;
      }
    }

    const nothing = { rows: [], hasNextPage: true };
    return {
      ...nothing,
      mapRows: [],
      status: 'loading',
      load: async (ask, { keepRows = false } = {}) => {
        question = ask;
        if (!keepRows) {
          reached = 0;
          isMoreDue = false;
          set(nothing);
        }
        try {
          await askPages(1, Math.max(1, Math.ceil(reached / pageSize)), 'loading');
        } finally {
          if (isMoreDue) void get().loadMore();
        }
      },
      loadMore: async () => {
        const { hasNextPage, status, rows } = get();
        isMoreDue = hasNextPage && rows.length > 0;
        if (!hasNextPage || status === 'loading' || status === 'loadingMore') return;
        // After a first page that was smaller this is page 1 again, so that no row is left out.
        const pageIndex = Math.floor(reached / pageSize) + 1;
        await askPages(pageIndex, 1, rows.length > 0 ? 'loadingMore' : 'loading').catch(() => {});
      },
      correct: (known) =>
        set(({ rows }) => ({
          rows: rows.map((row) => (keyOf(row) === keyOf(known) ? known : row)),
        })),
    };
  });
}

function toPage<Row>(reply: Awaited<ReturnType<Ask<Row>>>) {
  const data = dataOf(reply);
  const page: PagedResult<Row> = Array.isArray(data) ? { items: data } : (data ?? {});
  return { ...page, items: asList(page.items) };
}
