import { plainQuery } from './plainQuery';
import { buildQuery, type FilterDefinition } from './query';

const filterData: FilterDefinition[] = [
  { type: 'select', key: 'status', title: '审核状态', isBaseParams: true, showBar: true },
  { type: 'select', key: 'paymentStatus', title: '付款状态', fieldType: 'integer', showBar: true },
  { type: 'dateRange', key: 'auditTime', title: '预约日期' },
];
const page = { pageIndex: 2, pageSize: 50 };
const always = { ...page, sorting: 'creationTime desc', searchType: 0 };

test.each([
  { searchText: '', filterValues: { status: '', paymentStatus: '' }, sent: {} },
  {
    searchText: '衬衫',
    filterValues: { status: 2, paymentStatus: 0, auditTime: ['', '2027-03-01'] },
    sent: { searchKey: '衬衫', status: 2, paymentStatus: 0, auditTime: ['', '2027-03-01'] },
  },
])('sends $sent', ({ sent, ...question }) => {
  const searchFields = ['sampleCode', 'sampleName'];
  const query = buildQuery({ filterData, searchFields, ...question }, page);
  expect(plainQuery(query)).toEqual({ ...always, ...sent });
});
