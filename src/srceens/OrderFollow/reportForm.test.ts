import type { FollowUpInfo, ReportSkuInfo } from '@/services/productordercenter/orderFollowUp';

import { filledFrom, newForm, offeredNodes, toReport } from './reportForm';

const sku = (colour: string, size: string): ReportSkuInfo => ({
  id: `${colour}${size}`,
  skuId: `sku ${colour}${size}`,
  skuCode: `${colour}-${size}`,
  productColorId: `id ${colour}`,
  productColorCode: colour,
  productColorName: '红',
  productSizeCode: size,
  productSizeName: size,
  colorCode: `summary ${colour}`,
});

const skus = [sku('02', 'S'), sku('10', 'S'), sku('02', 'M'), sku('10', 'M')];

const node = (nodeId: string, reportMethod: number, nodeStatus = 1): FollowUpInfo => ({
  id: `plan ${nodeId}`,
  nodeId,
  nodeName: nodeId,
  nodeStatus,
  reportMethod,
});

test.each([
  { what: 'finished nodes', asked: '', nodes: [node('a', 1, 5), node('b', 2)], offered: ['b'] },
  { what: 'unknown methods', asked: 'a', nodes: [node('a', 1, 5), node('b', 8)], offered: ['a'] },
])('$what are left out, asked for "$asked"', ({ asked, nodes, offered }) => {
  expect(offeredNodes(nodes, asked).map(({ nodeId }) => nodeId)).toEqual(offered);
});

test.each([
  { asked: '', chosen: 'plan a' },
  { asked: 'b', chosen: 'plan b' },
  { asked: 'gone', chosen: '' },
])('of the nodes a and b, "$chosen" is chosen for "$asked"', ({ asked, chosen }) => {
  expect(newForm([node('a', 1), node('b', 1)], skus, asked).chosenId).toBe(chosen);
});

test('of two nodes that share an id, the open one is reported on', () => {
  const nodes = [node('a', 1, 5), { ...node('a', 1), id: 'open' }];
  expect(newForm(nodes, skus, 'a').chosenId).toBe('open');
});

test('a source fills sizes and colours, and a size of its own wins over its colour', () => {
  const reply = {
    reportMethod: 1,
    skcSummaries: [{ colorCode: 'summary 02', number: 10 }],
    skuSummaries: [
      { skuId: 'sku 02M', number: 4 },
      { skuId: 'sku 10S', number: '3' },
    ],
  };
  const typed = skus.map((one) => ({ ...one, number: 7 }));
  const { skuInfos, reportByDetailNumber, ...others } = filledFrom(reply, typed);
  expect(skuInfos?.map(({ number }) => number)).toEqual([10, '3', 4, 7]);
  // The line of a colour is a copy of its first SKU, but has the id of the last one.
  expect(reportByDetailNumber).toMatchObject([
    { id: '02M', skuId: 'sku 02S', number: 10 },
    { id: '10M', skuId: 'sku 10S', number: 10 },
  ]);
  expect(others).toEqual({});
});

test.each([2, 4])('a source of method %i changes the total alone', (reportMethod) => {
  const reply = { reportMethod, totalNumber: 120, skuSummaries: [{ skuId: 'sku 02S', number: 1 }] };
  expect(filledFrom(reply, skus)).toEqual({ number: 120 });
});

const form = {
  ...newForm([node('a', 1)], skus, ''),
  skuInfos: skus.map((one, place) => ({ ...one, number: ([0, '', '5'] as const)[place] })),
  reportByDetailNumber: [skus[0], { ...skus[1], number: 8 }],
  number: '9',
  source: 2,
  scanCode: '690',
  reportTime: '2026-05-01 09:30:00',
};
const common = { isFinish: 0, nodeId: 'a', orderFollowUpId: 'order', productionPlanId: 'plan a' };
const line = (place: number, number: number) => ({
  id: skus[place].id,
  skuId: skus[place].skuId,
  skuCode: skus[place].skuCode,
  colorId: skus[place].productColorId,
  colorCode: skus[place].productColorCode,
  number,
});
const ofSkus = [line(0, 0), line(2, 5)];
const ofColours = [line(1, 8)];
const reportTime = expect.stringMatching(/^2026-05-01T09:30:00[+-]\d\d:\d\d$/) as string;

test.each([
  { method: 0, body: { reportByDetailNumber: [], reportTime } },
  { method: 1, body: { reportByDetailNumber: ofSkus, numberSource: 2 } },
  { method: 2, body: { reportByDetailNumber: [], numberSource: 2, number: 9 } },
  { method: 3, body: { reportByDetailNumber: ofSkus, numberSource: 2, reportTime } },
  { method: 4, body: { reportByDetailNumber: [], numberSource: 2, number: 9, reportTime } },
  { method: 5, body: { reportByDetailNumber: ofColours, numberSource: 2 } },
  { method: 6, body: { reportByDetailNumber: [], scanCode: '690' } },
  { method: 7, body: { reportByDetailNumber: ofColours, numberSource: 2, reportTime } },
])('a report by method $method holds what that method asks for', ({ method, body }) => {
  const sent = JSON.parse(JSON.stringify(toReport(form, node('a', method), 'order'))) as object;
  expect(sent).toEqual({ ...common, reportMethod: method, ...body });
});
