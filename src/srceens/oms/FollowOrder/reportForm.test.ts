import type { FollowUpSkuInfo, NodeReportProgress } from '@/services/oms/productionFollowUp';

import { filledFrom, formOfReport, missingIn, sectionsOf, toRequest } from './reportForm';

const sku = (color: string, size: string): FollowUpSkuInfo => ({
  id: `${color}${size}`,
  sku: `${color}-${size}`,
  color,
  colorName: '红',
  size,
  shape: null,
});

// As keys of a record, 10 would come before 02.
const skus = [sku('02', 'S'), sku('02', 'M'), sku('10', 'S'), sku('10', 'M')];
const line = (place: number, quantity: number) => ({ ...skus[place], quantity });

const report = (
  reportingMethod: number,
  skuRecords: ReturnType<typeof line>[],
): NodeReportProgress => ({
  productionNodeId: 'node',
  productionNodeName: '裁剪',
  completedRate: null,
  completedQuantity: null,
  reportingMethod,
  isCompleted: false,
  planBeginTime: null,
  actualBeginTime: null,
  planEndTime: null,
  actualEndTime: null,
  reportRecord: { id: 'report', creationTime: null, reporter: null, remark: null, skuRecords },
});

const none = undefined;

test.each([
  { what: 'a SKU without pieces', method: 1, lines: [line(3, 7)], places: [none, none, none, 7] },
  {
    what: 'lines that name no SKU',
    method: 5,
    lines: [1, 2].map((quantity) => ({ ...line(0, quantity), sku: '' })),
    places: [1, 2, none, none],
  },
  {
    what: 'colours behind their SKUs',
    method: 0,
    lines: [line(1, 3), line(2, 4), line(0, 30), line(2, 40)],
    places: [none, 3, 4, none],
    colours: [30, 40],
  },
  { what: 'colours alone', method: 2, lines: [line(2, 9)], colours: [none, 9] },
])('a stored report with $what keeps its quantities', ({ method, lines, places, colours }) => {
  const form = formOfReport(report(method, lines), skus);
  if (places) expect(form.skus).toEqual(places);
  if (colours) expect(form.colours).toEqual(colours);
});

test('a source fills SKUs, colours and the total', () => {
  const lines = [
    { color: '02', quantity: 10 },
    { color: '02', quantity: 20 },
    { color: '10', quantity: null },
  ];
  expect(filledFrom(lines, skus)).toEqual({
    skus: [10, 20, '', ''],
    colours: [30, 0],
    totalQuantity: 30,
  });
});

const form = { node: 'node', chosenId: 'node', skus: [], colours: [], files: [] };

test.each([
  { method: 1, filled: { ...form, node: '' }, expected: '请填写汇报节点' },
  { method: 1, filled: { ...form, skus: [0, ''] }, expected: '请填写汇报数量' },
  { method: 2, filled: { ...form, skus: [5], colours: [0] }, expected: '请填写汇报数量' },
  { method: 7, filled: { ...form, totalQuantity: 0 }, expected: '请填写总数量' },
  { method: 7, filled: { ...form, totalQuantity: 1 }, expected: '请填写汇报时间' },
  { method: 9, filled: { ...form, skus: [5] }, expected: '请填写汇报数量' },
  { method: 3, filled: { ...form, totalQuantity: 1 }, expected: undefined },
] as const)('a report by method $method says: $expected', ({ method, filled, expected }) => {
  const { skus: ofSkus, colours } = filled;
  const copy = { ...filled, skus: [...ofSkus], colours: [...colours], files: [] };
  expect(missingIn(copy, sectionsOf(method), skus.length)).toBe(expected);
});

test('SKUs without pieces stay out of a report, colours without any do not', () => {
  const filled = { ...form, skus: [0, 5], colours: [0, 8] };
  const request = toRequest(filled, { asked: sectionsOf(9), skus, filePaths: [] });
  expect(request.skuRecords).toEqual([line(1, 5), line(0, 0), line(2, 8)]);
  expect(JSON.parse(JSON.stringify(request))).not.toHaveProperty('isCompleted');
});
