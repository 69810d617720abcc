import { buildQuery, filterQuery, type FilterDefinition } from './query';

const filterData: FilterDefinition[] = [
  { type: 'select', key: 'auditState', title: '单据状态', fieldType: 'integer', showBar: true },
  { type: 'dateRange', key: 'day', title: '日期', fieldType: 'datetime', operator: 'between' },
  { type: 'select', key: 'status', title: '状态', isBaseParams: true, showBar: true },
  { type: 'select', key: 'auditState', title: '另一个', fieldType: 'string', showBar: true },
  { type: 'area', title: '所在地', showBar: true },
];

const integer = { fieldType: 'integer', operator: 'in' };

test.each([
  { key: 'auditState', value: '3', sent: { ...integer, value: ['3'] } },
  { key: 'auditState', value: 0, sent: { ...integer, value: [0] } },
  { key: 'auditState', value: false, sent: { ...integer, value: [false] } },
  { key: 'auditState', value: '', sent: null },
  { key: 'auditState', value: undefined, sent: null },
  { key: 'auditState', value: [], sent: null },
  {
    key: 'day',
    value: ['', '2026-03-01'],
    sent: { fieldType: 'datetime', operator: 'between', value: ['', '2026-03-01'] },
  },
  { key: 'LengUserId', value: '7', sent: { fieldType: 'guid', operator: 'in', value: ['7'] } },
  {
    key: 'officeCityCode',
    value: '110101',
    sent: { fieldType: 'string', operator: 'in', value: ['110101'] },
  },
])('$key $value becomes $sent', ({ key, value, sent }) => {
  const conditions = sent ? [{ fieldName: key, type: 'select', ...sent }] : [];
  expect(filterQuery({ [key]: value }, filterData)).toEqual({ filters: [{ conditions }] });
});

test('puts base parameters, location and page beside the two groups of conditions', () => {
  const query = buildQuery(
    {
      filterData,
      filterValues: { status: '2', auditState: '' },
      searchText: ' 衬衫',
      searchFields: ['sampleName', 'sampleCode'],
      locationParams: { latitude: 30.2 },
    },
    { pageIndex: 2, pageSize: 50 },
  );
  const condition = {
    relation: 'or',
    fieldType: 'string',
    operator: 'contains',
    value: [' 衬衫'],
  };
  expect(query).toEqual({
    pageIndex: 2,
    pageSize: 50,
    sorting: 'creationTime desc',
    searchType: 0,
    status: '2',
    latitude: 30.2,
    filterQuery: { filters: [{ conditions: [] }] },
    fuzzyQuery: {
      filters: [
        {
          conditions: [
            { ...condition, fieldName: 'sampleName' },
            { ...condition, fieldName: 'sampleCode' },
          ],
        },
      ],
    },
  });
});
