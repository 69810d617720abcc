import type { PagedResult } from '@/services/types';

import { createPaging, type Page } from './paging';

const settle = () => new Promise((done) => setTimeout(done));

/** A platform of 120 rows that answers when it is told to. */
function platform(name = 'row') {
  const asked: (Page & { answer: () => Promise<void>; fail: () => Promise<void> })[] = [];
  const ask = ({ pageIndex, pageSize }: Page) =>
    new Promise<PagedResult<string>>((resolve, reject) => {
      const from = (pageIndex - 1) * pageSize;
      const items = Array.from({ length: 120 }, (_, index) => `${name} ${index}`);
      const answer = async () => {
        resolve({
          items: items.slice(from, from + pageSize),
          hasNextPage: from + pageSize < items.length,
          totalCount: items.length,
        });
        await settle();
      };
      const fail = async () => {
        reject('连接错误');
        await settle();
      };
      asked.push({ pageIndex, pageSize, answer, fail });
    });
  return { ask, asked };
}

test('asks for a few rows first, and leaves none out when the pages grow', async () => {
  const paging = createPaging<string>({ firstPageSize: 30, pageSize: 50 });
  const { ask, asked } = platform();
  void paging.getState().load(ask);
  await asked[0].answer();
  expect(paging.getState().rows).toHaveLength(30);
  expect(asked).toHaveLength(1);
  void paging.getState().loadMore();
  await asked[1].fail();
  for (const query of [2, 3, 4]) {
    void paging.getState().loadMore();
    await asked[query].answer();
  }
  await paging.getState().loadMore();
  expect(asked.map(({ pageIndex, pageSize }) => [pageIndex, pageSize])).toEqual([
    [1, 30],
    [1, 50],
    [1, 50],
    [2, 50],
    [3, 50],
  ]);
  const { rows, hasNextPage } = paging.getState();
  expect(new Set(rows).size).toBe(120);
  expect(rows).toHaveLength(120);
  expect(hasNextPage).toBe(false);
});

test('loads one page at a time, and a failed one again', async () => {
  const paging = createPaging<string>({ pageSize: 50 });
  const { ask, asked } = platform();
  void paging.getState().load(ask);
  void paging.getState().loadMore();
  await asked[0].answer();
  void paging.getState().loadMore();
  void paging.getState().loadMore();
  await asked[1].fail();
  expect(paging.getState()).toMatchObject({ status: 'failed', hasNextPage: true });
  void paging.getState().loadMore();
  await asked[2].answer();
  expect(asked.map(({ pageIndex }) => pageIndex)).toEqual([1, 2, 2]);
  expect(paging.getState().rows).toHaveLength(100);
  expect(paging.getState().rows[50]).toBe('row 50');
});

test('asks for an empty list again from its first page when that could not be loaded anew', async () => {
  const paging = createPaging<string>({ pageSize: 50 });
  const { ask, asked } = platform();
  await paging.getState().load(async () => []);
  const refused = expect(paging.getState().load(ask, { keepRows: true })).rejects.toBe('连接错误');
  await asked[0].fail();
  await refused;
  void paging.getState().loadMore();
  await asked[1].answer();
  expect(asked[1].pageIndex).toBe(1);
  expect(paging.getState().rows[0]).toBe('row 0');
});

test('shows only what answers the latest question', async () => {
  const paging = createPaging<string>({ pageSize: 50 });
  const old = platform('old');
  const current = platform('new');
  const superseded = paging.getState().load(old.ask);
  void paging.getState().load(current.ask);
  await old.asked[0].fail();
  await expect(superseded).resolves.toBeUndefined();
  expect(paging.getState()).toMatchObject({ rows: [], status: 'loading' });
  await current.asked[0].answer();

  void paging.getState().loadMore();
  void paging.getState().load(old.ask);
  expect(paging.getState().rows).toEqual([]);
  await old.asked[1].answer();
  await current.asked[1].answer();
  expect(paging.getState().rows).toHaveLength(50);
  expect(paging.getState().rows[0]).toBe('old 0');
});

test('asks again for as many pages as there were, and keeps the rows until all are there', async () => {
  const paging = createPaging<string>({ pageSize: 50 });
  const { ask, asked } = platform();
  void paging.getState().load(ask);
  await asked[0].answer();
  void paging.getState().loadMore();
  await asked[1].answer();

  const refused = paging.getState().load(ask, { keepRows: true });
  const refusal = expect(refused).rejects.toBe('连接错误');
  await asked[2].answer();
  await asked[3].fail();
  await refusal;
  expect(paging.getState().rows).toHaveLength(100);

  const later = platform('later');
  void paging.getState().load(later.ask, { keepRows: true });
  await later.asked[1].answer();
  expect(paging.getState().rows[0]).toBe('row 0');
  await later.asked[0].answer();
  expect(paging.getState().rows).toHaveLength(100);
  expect(paging.getState().rows[99]).toBe('later 99');
  void paging.getState().loadMore();
  await later.asked[2].answer();
  expect(later.asked.map(({ pageIndex }) => pageIndex)).toEqual([1, 2, 3]);
  expect(paging.getState().rows).toHaveLength(120);
});

test('goes on with the next page when that was wanted before the rows were loaded anew', async () => {
  const paging = createPaging<string>({ pageSize: 50 });
  const { ask, asked } = platform();
  const reload = () => paging.getState().load(ask, { keepRows: true });
  void paging.getState().load(ask);
  await asked[0].answer();
  void paging.getState().loadMore();
  void reload();
  await asked[2].answer();
  await asked[3].fail();
  void reload();
  await asked[4].answer();
  await asked[5].answer();
  expect(paging.getState().rows).toHaveLength(100);

  const refused = expect(reload()).rejects.toBe('连接错误');
  void paging.getState().loadMore();
  await asked[6].fail();
  await refused;
  await asked[8].answer();
  expect(asked.map(({ pageIndex }) => pageIndex)).toEqual([1, 2, 1, 2, 1, 2, 1, 2, 3]);
  expect(paging.getState().rows).toHaveLength(120);
});

test('shows a record once that new ones have pushed onto the next page', async () => {
  const paging = createPaging<{ id: string }>({ pageSize: 2, keyOf: ({ id }) => id });
  const pages = [['b', 'a'], ['a']];
  await paging.getState().load(async ({ pageIndex }) => ({
    items: pages[pageIndex - 1].map((id) => ({ id })),
    hasNextPage: pageIndex < 2,
  }));
  await paging.getState().loadMore();
  expect(paging.getState().rows).toEqual([{ id: 'b' }, { id: 'a' }]);
});

test.each([
  { reply: ['a', 'b'], rows: ['a', 'b'] },
  { reply: null, rows: [] },
  { reply: {}, rows: [] },
  { reply: { items: null, hasNextPage: undefined }, rows: [] },
  { reply: { items: [null, 'a'] }, rows: ['a'] },
])('takes $reply for a whole list', async ({ reply, rows }) => {
  const paging = createPaging<string>({ pageSize: 30 });
  await paging.getState().load(async () => reply as string[]);
  expect(paging.getState()).toMatchObject({ rows, hasNextPage: false, status: 'idle' });
});
