import type { Page } from '@playwright/test';
import { delay, groupBy, sumBy } from 'es-toolkit';

import { brand } from '../gateway/data/people';
import { productionOf, type ProductionNode } from '../gateway/data/production';
import { linesOf, purchaseOrders } from '../gateway/data/purchaseOrders';
import { dayOf } from '../gateway/data/sample';
import { refuse } from '../gateway/platform';
import { addPicture, button, choose, enterAs, expect, test, type Platform } from './fixtures';

const followUp = '/api/productordercenter/order-follow-up';

/** A style in production whose third node is open. `way` says how that node is reported. */
function followed(platform: Platform, way: Pick<ProductionNode, 'carries' | 'hasTime'>) {
  const orders = platform
    .data(purchaseOrders)
    .filter(({ customer, status }) => customer.customerName === brand.name && status === 2);
  for (const { order, line } of linesOf(orders)) {
    const nodes = productionOf(platform.data, order, line);
    if (nodes.length > 4 && !nodes[2].isCompleted) {
      nodes.forEach((node, i) => (node.isCompleted = i < 2));
      Object.assign(nodes[2], { ...way, reports: [] });
      return { order, line, nodes, node: nodes[2] };
    }
  }
  throw Error('Nothing is in production');
}

const field = (page: Page, name: string) => page.getByRole('combobox', { name });
const reportOn = (id: string) => `/orderFollow/report/${id}?followUpId=${id}&nodeId=undefined`;
const calls = ({ received }: Platform, operation: string) =>
  received.filter(({ path }) => path.endsWith(`/${operation}`)).length;

test.beforeEach(({ page }) => enterAs(page, 'linxiao'));

test('an order is narrowed down to, and its row leads to its production and a report', async ({
  page,
  platform,
}) => {
  const { order, line, node } = followed(platform, { carries: 'total', hasTime: false });
  await page.goto(`/orderFollow?searchValue=${order.code}`);
  const cards = page.getByTestId('list').getByRole('link');
  await expect(cards).toHaveCount(order.styles.length);
  await button(page, '单据状态').tap();
  await page.getByRole('radio', { name: '未结案' }).tap();
  await expect
    .poll(() => JSON.stringify(platform.sent('page-query-order-follow-up')))
    .toContain('"value":["2"]');
  await button(page, '全部筛选').tap();
  await button(page, '结束时间').tap();
  await button(page, '确定').tap();
  await button(page, '查询').tap();
  await expect
    .poll(() => JSON.stringify(platform.sent('page-query-order-follow-up')))
    .toContain('"operator":"between"');
  await expect(cards).toHaveCount(order.styles.length);
  const card = cards.filter({ hasText: line.style.code });
  await expect(card).toContainText(`制单日期: ${dayOf(order.creationTime)}`);
  await card.getByText(line.style.name).tap();
  await expect(page.getByRole('heading', { name: '订单跟进明细' })).toBeVisible();
  await expect(page.getByText(`${node.name}（0/0%）`)).toBeVisible();
  await button(page, '返回').last().tap();
  await button(page, '汇报').nth(order.styles.indexOf(line)).tap();
  await expect(field(page, '当前节点')).toContainText(node.name);
  await button(page, '提交').tap();
  await expect(page.getByText('请输入总数量！')).toBeVisible();
  expect(calls(platform, 'report-progress')).toBe(0);
});

test('a report by SKU is filled from a source, changed, refused, and then accepted once', async ({
  page,
  platform,
}) => {
  const { line, node } = followed(platform, { carries: 'skus', hasTime: false });
  await page.goto(reportOn(line.id));
  await choose(page, field(page, '数据来源'), '获取采购数');
  const { sizeName, shapeName } = line.skus[0].sku;
  const first = page
    .getByRole('textbox', { name: `${sizeName} ${shapeName && `(${shapeName})`}`.trim() })
    .first();
  await expect(first).toHaveValue(String(line.skus[0].ordered));
  await first.fill('1a2');
  await expect(first).toHaveValue('12');

  const isAnswering = platform.on(`POST ${followUp}/report-progress`, () =>
    refuse(400, '订单已冻结'),
  );
  await button(page, '提交').tap();
  await expect(page.getByText('订单已冻结')).toBeVisible();
  await expect(first).toHaveValue('12');
  isAnswering();
  platform.on(`POST ${followUp}/report-progress`, async (_call, next) => {
    await delay(500);
    return next();
  });
  await button(page, '提交').dblclick();
  await expect(page.getByText('保存成功！')).toBeVisible();
  await expect(page.getByRole('heading', { name: '订单跟进' })).toBeVisible();
  expect(calls(platform, 'report-progress')).toBe(2);
  expect(platform.sent('report-progress')).toEqual({
    fileIds: [],
    isFinish: 0,
    nodeId: expect.any(String),
    orderFollowUpId: line.id,
    productionPlanId: node.id,
    reportByDetailNumber: line.skus.map(({ id, sku, ordered }, i) => ({
      id,
      skuId: sku.id,
      skuCode: sku.code,
      colorId: sku.colorId,
      colorCode: sku.colorCode,
      number: i === 0 ? 12 : ordered,
    })),
    reportMethod: 1,
    numberSource: 1,
  });
});

test('a report by colour adds up the pieces of its sizes', async ({ page, platform }) => {
  const { line, node } = followed(platform, { carries: 'colors', hasTime: true });
  const colours = Object.values(groupBy(line.skus, ({ sku }) => sku.colorId)).map((own) => ({
    first: own[0],
    ordered: sumBy(own, ({ ordered }) => ordered),
  }));
  await page.goto(reportOn(line.id));
  await choose(page, field(page, '数据来源'), '获取采购数');
  // The field stands for all sizes, so that it has the name of the colour alone.
  const pieces = ({ first }: (typeof colours)[number]) =>
    page.getByRole('textbox', { name: first.sku.colorName, exact: true });
  await expect(pieces(colours.at(-1)!)).toHaveValue(String(colours.at(-1)!.ordered));
  await pieces(colours[0]).fill('7');
  await button(page, '提交').tap();
  await expect(page.getByText('保存成功！')).toBeVisible();
  expect(platform.sent('report-progress')).toMatchObject({
    productionPlanId: node.id,
    reportMethod: 7,
    numberSource: 1,
    reportTime: expect.stringMatching(/T\d\d:\d\d:\d\d\+08:00$/),
    reportByDetailNumber: colours.map(({ first, ordered }, i) => ({
      skuId: first.sku.id,
      colorId: first.sku.colorId,
      number: i === 0 ? 7 : ordered,
    })),
  });
});

test('a report waits for its source, and a later choice or what was typed counts more than a late answer', async ({
  page,
  platform,
}) => {
  const { line } = followed(platform, { carries: 'skus', hasTime: false });
  const answers: (() => void)[] = [];
  platform.on(`POST ${followUp}/get-report-number`, async ({ body }, next) => {
    await new Promise<void>((resolve) => answers.push(resolve));
    return (body as { numberSource: number }).numberSource === 2
      ? refuse(500, '暂无裁剪数')
      : next();
  });
  await page.goto(reportOn(line.id));
  const pieces = page.getByRole('textbox', { name: line.skus[0].sku.sizeName });
  await choose(page, field(page, '数据来源'), '获取采购数');
  await expect.poll(() => answers.length).toBe(1);
  await choose(page, field(page, '数据来源'), '获取裁剪数');
  await expect.poll(() => answers.length).toBe(2);
  const reply = page.waitForResponse(/get-report-number/);
  answers[0]();
  await reply;
  await button(page, '提交').tap();
  await expect(page.getByText('汇报数量尚未加载')).toBeVisible();
  await expect(pieces.first()).toHaveValue('');
  answers[1]();
  await expect(page.getByText('暂无裁剪数')).toBeVisible();

  await choose(page, field(page, '数据来源'), '获取采购数');
  await pieces.first().fill('3');
  await expect.poll(() => answers.length).toBe(3);
  answers[2]();
  await expect(pieces.last()).not.toHaveValue('');
  await button(page, '提交').tap();
  await expect(page.getByText('保存成功！')).toBeVisible();
  expect(calls(platform, 'report-progress')).toBe(1);
  expect(platform.sent('report-progress')).toMatchObject({
    reportByDetailNumber: line.skus.map(({ ordered }, i) => ({ number: i === 0 ? 3 : ordered })),
  });
});

test('a scanned code is one piece, and one of another order stays to be corrected', async ({
  page,
  platform,
}) => {
  const { line, node } = followed(platform, { carries: 'code', hasTime: false });
  await page.goto(reportOn(line.id));
  const code = page.getByRole('textbox', { name: '扫描条码' });
  await code.fill('6900000000000');
  await button(page, '提交').tap();
  await expect(page.getByText('该条码不属于此订单')).toBeVisible();
  await expect(code).toHaveValue('6900000000000');
  await code.fill(line.skus[0].sku.code);
  await button(page, '提交').tap();
  await expect(page.getByText('保存成功！')).toBeVisible();
  expect(node.reports).toMatchObject([{ pieces: { [line.skus[0].id]: 1 }, total: 1 }]);
});

test('a report has its pictures, also where a public address is not the one in the records', async ({
  page,
  platform,
}) => {
  const { line, node } = followed(platform, { carries: 'total', hasTime: true });
  platform.on('GET /api/filecenter/oss/oss-short-link', () => 'https://short.example');
  await page.goto(reportOn(line.id));
  await page.getByRole('textbox', { name: '总数量' }).fill('40');
  await addPicture(page, '现场.svg');
  await button(page, '提交').tap();
  await expect(page.getByText('保存成功！')).toBeVisible();
  expect(node.reports).toMatchObject([{ total: 40, files: [{ fileName: '现场.svg' }] }]);
});

test('a node that the order does not have is none, and another can be chosen', async ({
  page,
  platform,
}) => {
  const { line, node } = followed(platform, { carries: 'time', hasTime: true });
  await page.goto(`/orderFollow/report/${line.id}?followUpId=${line.id}&nodeId=gone`);
  await button(page, '提交').tap();
  await expect(page.getByText('请选择汇报节点！')).toBeVisible();
  await expect(page.getByRole('textbox')).toHaveCount(0);
  await choose(page, field(page, '当前节点'), node.name);
  await expect(field(page, '汇报时间')).toBeVisible();
});

test('the records of a node are those that were tapped last, in the time of the phone', async ({
  page,
  platform,
}) => {
  const { line, nodes, node } = followed(platform, { carries: 'colors', hasTime: true });
  const report = {
    creationTime: '2027-01-05T01:30:00Z',
    reportTime: '2027-01-05T02:00:05Z',
    reporter: '黄美玲',
    pieces: { [line.skus[0].id]: 0 },
    total: 0,
    isFinish: false,
    remark: null,
    files: [],
  };
  const picture = {
    id: '1',
    externalUrl: '/pictures/',
    filePath: 'shirt-1.svg',
    fileName: '1.svg',
  };
  node.reports = [
    { ...report, id: 'first' },
    { ...report, id: 'second', isFinish: true, remark: '已补裁', files: [picture, picture] },
  ];
  nodes[0].reports = [{ ...report, id: 'other', remark: '面料偏软' }];
  await page.goto(`/orderFollow/detail?id=${line.id}`);
  platform.on(`POST ${followUp}/get-report-records`, async ({ body }, next) => {
    const { productionPlanId } = body as { productionPlanId: string };
    await delay(productionPlanId === nodes[0].id ? 1500 : 0);
    return next();
  });
  await button(page, `查看明细 ${nodes[0].name}`).tap();
  await button(page, '关闭').tap();
  await button(page, `查看明细 ${node.name}`).tap();
  await expect(page.getByText(`${node.name} 明细`)).toBeVisible();
  await expect(page.getByText('2027-01-05 10:00:05')).toHaveCount(2);
  await expect(page.getByText('已完成')).toBeVisible();
  await page.waitForTimeout(1500);
  await expect(page.getByText('面料偏软')).toHaveCount(0);
  await button(page, '查看第2张').tap();
  await expect(page.getByRole('dialog', { name: '图片' })).toBeVisible();
});
