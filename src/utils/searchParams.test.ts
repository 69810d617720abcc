import { getSearchParams } from './searchParams';

const none = { filters: [{ conditions: [] }] };

test('asks for everything without a keyword or a page', () => {
  expect(getSearchParams('', ['code', 'name'], { pageIndex: 0, pageSize: 0 })).toEqual({
    pageIndex: 1,
    pageSize: 9999,
    sorting: 'creationTime desc',
    tableQuery: none,
    filterQuery: none,
    globalQuery: none,
    fuzzyQuery: none,
  });
});

test('looks for the whole keyword in each field, and takes over what the caller adds', () => {
  const filterQuery = { filters: [{}] };
  const query = getSearchParams(
    ' 衬 衫',
    ['code', 'name'],
    { pageIndex: 2 },
    {
      filterQuery,
      supplierIds: ['7'],
    },
  );
  const condition = {
    relation: 'or',
    fieldType: 'string',
    operator: 'contains',
    value: [' 衬 衫'],
  };
  expect(query).toMatchObject({ pageIndex: 2, filterQuery, supplierIds: ['7'] });
  expect(query.fuzzyQuery?.filters[0].conditions).toEqual([
    { ...condition, fieldName: 'code' },
    { ...condition, fieldName: 'name' },
  ]);
});
