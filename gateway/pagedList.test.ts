import type { QueryCondition } from '@/services/types';

import { pagedList } from './pagedList';

const rows = [
  { name: '亚麻衬衫', code: 'CS01', state: 0, ownerId: 'a', time: '2024-01-05T16:30:00Z' },
  { name: '法式连衣裙', code: 'LY02', state: 3, ownerId: 'B', time: '2024-01-07T15:59:00Z' },
  { name: 'Polo 衫', code: 'PL03', state: null, ownerId: 'a', time: '2024-01-07T16:00:00Z' },
];

const where = (fieldName: string, fieldType: string, operator: string, ...value: unknown[]) => ({
  filterQuery: { filters: [{ conditions: [{ fieldName, fieldType, operator, value }] }] },
});

const search = (text: string): QueryCondition[] =>
  ['name', 'code'].map((fieldName) => ({
    fieldName,
    fieldType: 'string',
    operator: 'contains',
    relation: 'or',
    value: [text],
  }));

test.each([
  { case: 'a number sent as text', query: where('state', 'integer', 'in', '3'), found: 'LY02' },
  { case: 'nothing is not 0', query: where('state', 'integer', 'in', 0), found: 'CS01' },
  { case: 'an empty choice', query: where('state', 'integer', 'in', ''), found: 'CS01 LY02 PL03' },
  { case: 'an untouched filter', query: where('no', 'guid', 'in', {}), found: 'CS01 LY02 PL03' },
  { case: 'the case of field and id', query: where('OwnerId', 'guid', 'in', 'b'), found: 'LY02' },
  {
    case: 'days in Shanghai, the last one included',
    query: where('time', 'datetime', 'between', '2024-01-05T16:00:00Z', '2024-01-06T16:00:00Z'),
    found: 'CS01 LY02',
  },
  {
    case: 'a range without an end',
    query: where('time', 'datetime', 'between', '2024-01-08', ''),
    found: 'PL03',
  },
  {
    case: 'a text in any of the fields',
    query: { fuzzyQuery: { filters: [{ conditions: search('pl') }] } },
    found: 'PL03',
  },
  {
    case: 'search and filter together',
    query: {
      ...where('ownerId', 'guid', 'in', 'a'),
      fuzzyQuery: { filters: [{ conditions: search('衬衫') }] },
    },
    found: 'CS01',
  },
  { case: 'a field with a rule', query: { isOpen: 1 }, found: 'CS01' },
  {
    case: 'a page of sorted rows',
    query: { pageIndex: 2, pageSize: 2, sorting: 'time desc' },
    found: 'CS01',
  },
])('$case: $found', ({ query, found }) => {
  const { items } = pagedList(rows, query, { isOpen: ({ state }) => state === 0 });
  expect(items.map(({ code }) => code).join(' ')).toBe(found);
});

test('tells whether there is more', () => {
  expect(pagedList(rows, { pageIndex: 1, pageSize: 2 })).toMatchObject({
    hasNextPage: true,
    totalCount: 3,
  });
  expect(pagedList(rows, { pageIndex: 1, pageSize: 3 }).hasNextPage).toBe(false);
});
