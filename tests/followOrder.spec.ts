import type { Page } from '@playwright/test';
import { delay } from 'es-toolkit';

import { maker } from '../gateway/data/people';
import { productionOf, type ProductionNode } from '../gateway/data/production';
import { exceptionsOf } from '../gateway/data/productionExceptions';
import { linesOf, purchaseOrders } from '../gateway/data/purchaseOrders';
import { hardStyles } from '../gateway/data/styles';
import { refuse } from '../gateway/platform';
import { addPicture, button, choose, enterAs, expect, hold, test, type Platform } from './fixtures';

const followUp = '/api/oms/production-follow-up';
const informationPackage = '/api/oms/information-package';

const linesIn = (platform: Platform) =>
  linesOf(platform.data(purchaseOrders).filter(({ supplier }) => supplier.id === maker.id));

/** A style in production with five steps or more. `way` says how its third step is reported. */
function followed(platform: Platform, way: Pick<ProductionNode, 'carries' | 'hasTime'>) {
  for (const { order, line } of linesIn(platform)) {
    const nodes = productionOf(platform.data, order, line);
    const node = nodes[2];
    if (order.status === 2 && nodes.length > 4) {
      Object.assign(node, { ...way, isCompleted: false, reports: [] });
      return { order, line, nodes, node };
    }
  }
  throw Error('Nothing is in production');
}

const field = (page: Page, name: string) => page.getByRole('combobox', { name });
const tab = (page: Page, name: string) => page.getByRole('tab', { name });
const detailOf = (id: string, place: string) =>
  `/oms/followOrder/detail/${id}?floWUpId=${id}&curTab=${place}`;

const calls = ({ received }: Platform, path: string) =>
  received.filter((call) => call.path.startsWith(path)).length;

test.beforeEach(({ page }) => enterAs(page, 'chenguodong'));

test('customer, state, days and a search narrow the styles together', async ({
  page,
  platform,
}) => {
  await page.clock.install({ time: new Date('2027-03-10T10:00:00+08:00') });
  const filterBy = async (name: string, choice: string) => {
    await button(page, name).tap();
    await page.getByRole('radio', { name: choice, exact: true }).tap();
  };
  await page.goto('/oms/followOrder?searchValue=CG');
  await expect(page.getByTestId('list').getByRole('link').first()).toBeVisible();
  const common = { pageIndex: 1, sorting: 'creationTime desc', searchType: 0, searchKey: 'CG' };
  expect(calls(platform, `${followUp}/query`)).toBe(1);
  expect(platform.sent('production-follow-up/query')).toEqual({ ...common, pageSize: 30 });

  await filterBy('全部客户', '南屿生活');
  await filterBy('生产进度', '已完成');
  await button(page, '期望交期').tap();
  await button(page, '确定').tap();
  await expect(button(page, '2027.03.10-2027.03.10')).toBeVisible();
  const { customerCode } = linesIn(platform).find(
    ({ order }) => order.customer.customerName === '南屿生活',
  )!.order.customer;
  const days = { searchDateStart: '2027-03-09T16:00:00Z', searchDateEnd: '2027-03-09T16:00:00Z' };
  await expect
    .poll(() => platform.sent('production-follow-up/query'))
    .toEqual({ ...common, ...days, pageSize: 50, customerCode, status: 2 });

  await filterBy('南屿生活', '全部');
  await expect
    .poll(() => platform.sent('production-follow-up/query'))
    .toEqual({ ...common, ...days, pageSize: 50, status: 2 });
});

test('colours are filled in, and reported once', async ({ page, platform }) => {
  const { line, nodes, node } = followed(platform, { carries: 'colors', hasTime: false });
  for (const earlier of nodes.slice(0, 2)) earlier.isCompleted = true;
  await page.goto(`${detailOf(line.id, '2')}&progressId=${node.id}`);
  // From a finished node the report goes to the first open one, and so does the way back.
  await button(page, nodes[0].name).tap();
  await page.getByRole('link', { name: '汇报进度' }).tap();
  await choose(page, field(page, '数据来源'), '采购数量');

  const colours = [...new Set(line.skus.map(({ sku }) => sku.colorCode))];
  const lines = colours.map((code) => {
    const own = line.skus.filter(({ sku }) => sku.colorCode === code);
    const [{ id, sku }] = own;
    return {
      id,
      sku: sku.code,
      color: code,
      colorName: sku.colorName,
      size: sku.sizeName,
      shape: sku.shapeName,
      quantity: own.reduce((sum, { ordered }) => sum + ordered, 0),
    };
  });
  for (const { color, colorName, quantity } of lines) {
    const row = page.getByRole('textbox', { name: `${color}(${colorName})` });
    await expect(row).toHaveValue(String(quantity));
  }

  const save = `POST ${followUp}/<id>/save-report-progress` as const;
  const isAnswering = platform.on(save, () => refuse(400, '网络繁忙'));
  await button(page, '保存').tap();
  await expect(page.getByText('网络繁忙')).toBeVisible();
  isAnswering();
  platform.on(save, async (_call, next) => {
    await delay(500);
    return next();
  });
  const before = calls(platform, `${followUp}/${line.id}/save-report-progress`);
  await button(page, '保存').dblclick();
  await expect(page.getByText('操作成功')).toBeVisible();
  await expect(page.getByRole('heading', { name: '汇报记录' })).toBeVisible();
  await expect(page.getByText('汇报人: 陈国栋')).toBeVisible();
  expect(calls(platform, `${followUp}/${line.id}/save-report-progress`)).toBe(before + 1);
  expect(platform.sent('save-report-progress')).toEqual({
    productionNodeId: node.id,
    skuRecords: lines,
    filePaths: [],
  });
  // Neither the form that was sent nor a second detail is beneath.
  await expect(page.getByRole('heading', { name: '汇报进度' })).toHaveCount(0);
  await expect(page.getByRole('heading', { name: '订单详情' })).toHaveCount(1);
});

test('a late source fills in nothing, and who leaves a sent report stays where they went', async ({
  page,
  platform,
}) => {
  const { order, line, nodes } = followed(platform, { carries: 'total', hasTime: false });
  const way = { carries: 'total', hasTime: false, isCompleted: false };
  for (const node of nodes) Object.assign(node, way);
  const answer = hold(platform, `POST ${followUp}/<id>/fetch-production-node-sku-info`);
  await page.goto(`/oms/followOrder?searchValue=${order.code}`);
  const card = page.getByTestId('list').getByRole('link', { name: `[${line.style.code}]` });
  await expect(card).toBeVisible();
  await button(page, '汇报进度').nth(order.styles.indexOf(line)).tap();
  const total = page.getByRole('textbox', { name: '总数量' });
  await total.fill('5');
  const reply = page.waitForResponse(/fetch-production-node-sku-info/);
  await choose(page, field(page, '数据来源'), '采购数量');
  await button(page, '清除数据来源').tap();
  answer();
  await reply;
  await expect(total).toHaveValue('5');

  // Of another node the same source may say something else.
  await choose(page, field(page, '数据来源'), '上个节点汇报数');
  await choose(page, field(page, '当前节点'), nodes[2].name);
  await expect(button(page, '清除数据来源')).toHaveCount(0);

  const save = hold(platform, `POST ${followUp}/<id>/save-report-progress`);
  await button(page, '保存').tap();
  await button(page, '关闭').tap();
  await expect(total).toHaveCount(0);
  save();
  await expect(page.getByText('操作成功')).toBeVisible();
  await page.waitForTimeout(300);
  await expect(card).toBeVisible();
  await expect(page.getByRole('heading', { name: '订单详情' })).toHaveCount(0);
});

test('a report waits for the figures of its source, which leave alone what was typed', async ({
  page,
  platform,
}) => {
  const { line, node } = followed(platform, { carries: 'skus', hasTime: false });
  const source = `POST ${followUp}/<id>/fetch-production-node-sku-info` as const;
  const answer = hold(platform, source);
  await page.goto(`/oms/followOrder/progress/0?fid=${line.id}&nodeId=${node.id}`);
  await choose(page, field(page, '数据来源'), '采购数量');
  const nameOf = ({ sku: { sizeName, shapeName } }: (typeof line.skus)[number]) =>
    `${sizeName}(${shapeName || '-'})`;
  const first = page.getByRole('textbox', { name: nameOf(line.skus[0]) }).first();
  const last = page.getByRole('textbox', { name: nameOf(line.skus.at(-1)!) }).last();
  await first.fill('7');
  await button(page, '保存').tap();
  await expect(page.getByText('汇报数量尚未加载')).toBeVisible();
  answer();
  await expect(last).toHaveValue(String(line.skus.at(-1)!.ordered));
  await expect(first).toHaveValue('7');

  platform.on(source, () => refuse(500, '暂无裁剪数据'));
  await choose(page, field(page, '数据来源'), '裁剪数量');
  await expect(page.getByText('暂无裁剪数据')).toBeVisible();
  await button(page, '保存').tap();
  await expect(page.getByText('操作成功')).toBeVisible();
  expect(calls(platform, `${followUp}/${line.id}/save-report-progress`)).toBe(1);
  expect(platform.sent('save-report-progress')).toMatchObject({
    skuRecords: line.skus.map(({ ordered }, i) => ({ quantity: i === 0 ? 7 : ordered })),
  });
});

test('a report on one of the sizes is changed where it stands', async ({ page, platform }) => {
  const { line, node } = followed(platform, { carries: 'skus', hasTime: true });
  const [, , reported] = line.skus;
  node.reports = [
    {
      id: 'report',
      creationTime: '2027-01-05T01:30:00Z',
      reportTime: '2027-01-05T02:00:05Z',
      reporter: '黄美玲',
      pieces: { [reported.id]: 7 },
      total: 7,
      isFinish: false,
      remark: null,
      files: ['1', '2'].map((id) => ({
        id,
        externalUrl: '/pictures/',
        filePath: `shirt-${id}.svg`,
        fileName: `${id}.svg`,
      })),
    },
  ];
  await page.goto(`${detailOf(line.id, '2')}&progressId=${node.id}`);
  await expect(page.getByText('汇报时间: 2027-01-05 10:00:05')).toBeVisible();
  await button(page, '编辑').tap();
  const { sizeName, shapeName } = reported.sku;
  const size = page.getByRole('textbox', { name: `${sizeName}(${shapeName || '-'})` }).first();
  await expect(size).toHaveValue('7');
  await size.fill('9');
  await addPicture(page, '3.svg');
  await button(page, '保存').tap();
  await expect(page.getByText('操作成功')).toBeVisible();
  expect(platform.sent('save-report-progress')).toMatchObject({
    id: 'report',
    reportTime: '2027-01-05T02:00:05Z',
    skuRecords: [{ id: reported.id, quantity: 9 }],
    filePaths: [/shirt-1/, /shirt-2/, /3\.svg/].map((name) => expect.stringMatching(name)),
  });
  await expect(page.getByRole('heading', { name: '汇报记录' })).toBeVisible();
  expect(node.reports).toHaveLength(1);
});

test('the node stays whose report is deleted', async ({ page, platform }) => {
  const { line, nodes } = followed(platform, { carries: 'total', hasTime: false });
  const report = {
    id: 'report',
    creationTime: '2027-01-05T01:30:00Z',
    reportTime: null,
    reporter: '黄美玲',
    pieces: {},
    total: 77,
    isFinish: false,
    remark: null,
    files: [],
  };
  Object.assign(nodes[3], { reports: [report], isCompleted: true, carries: 'total' });
  await page.goto(`${detailOf(line.id, '2')}&progressId=${nodes[0].id}`);
  await button(page, nodes[3].name).tap();
  await expect(page.getByText('汇报数量: 77')).toBeVisible();
  await expect(button(page, '编辑')).toHaveCount(0);
  // What was deleted isn't offered again, even if the record can't be had just then.
  platform.on(`GET ${followUp}/<id>`, () => refuse(500, '网络繁忙'));
  await button(page, '删除').tap();
  await button(page, '确定').tap();
  await expect(page.getByText('刷新失败')).toBeVisible();
  await expect(page.getByText('汇报数量: 77')).toHaveCount(0);
  await expect(button(page, nodes[3].name)).toHaveAttribute('aria-pressed', 'true');
  expect(nodes[3].reports).toEqual([]);
});

test('trouble with a whole order is reported, solved and deleted', async ({ page, platform }) => {
  const { line } = followed(platform, { carries: 'total', hasTime: false });
  await page.goto(`/oms/followOrder/abnormal/${line.id}`);
  await button(page, '保存').tap();
  await expect(page.getByText('请添加写异常类型')).toBeVisible();
  await choose(page, field(page, '异常类型'), '工厂罢工');
  await page.getByRole('textbox').fill('停工两天');
  await choose(page, field(page, '是否同步到客户'), '否');
  await button(page, '保存').tap();
  await expect(page.getByText('保存成功')).toBeVisible();
  expect(platform.sent('report-exception')).toEqual({
    exceptionType: '3',
    exceptionReason: '停工两天',
    isPushToScm: false,
    filePaths: [],
  });
  await expect(page.getByText('异常描述: 停工两天')).toBeVisible();
  const loads = calls(platform, `${followUp}/${line.id}`);
  const solved = page.getByText('已解决', { exact: true });
  const open = await button(page, '已解决').count();
  await button(page, '已解决').first().tap();
  await expect(page.getByText('操作成功')).toBeVisible();
  await expect(button(page, '已解决')).toHaveCount(open - 1);
  await tab(page, '基本信息').tap();
  await tab(page, '异常事件').tap();
  await expect(solved.first()).toBeVisible();
  await expect(button(page, '已解决')).toHaveCount(open - 1);
  // The solving, and one load of the record for its nodes.
  expect(calls(platform, `${followUp}/${line.id}`)).toBe(loads + 2);

  // It stands where the other button was.
  await button(page, '删除').first().tap();
  await button(page, '确定').tap();
  await expect(page.getByText('删除成功')).toBeVisible();
  await expect(page.getByText('异常描述: 停工两天')).toHaveCount(0);
  await expect(page.getByText('请确认是否需要删除？')).toHaveCount(0);
});

test('nothing is changed while a save waits for a picture', async ({ page, platform }) => {
  const store = hold(platform, 'POST /api/filecenter/oss/call-back-for-stoken-for-file-id');
  const { line } = followed(platform, { carries: 'total', hasTime: false });
  await page.goto(`/oms/followOrder/abnormal/${line.id}`);
  await choose(page, field(page, '异常类型'), '工厂罢工');
  await choose(page, field(page, '是否同步到客户'), '否');
  await page.getByRole('textbox').fill('停工两天');
  await addPicture(page, '大门.svg');
  await button(page, '保存').tap();
  await expect(page.getByRole('progressbar', { name: '正在提交' })).toBeVisible();
  // The picture would still be saved, so it can't be removed now.
  await button(page, '删除第1张').tap({ force: true });
  await expect(button(page, '删除第1张')).toBeVisible();
  store();
  await expect(page.getByText('保存成功')).toBeVisible();
  expect(platform.sent('report-exception')).toMatchObject({
    filePaths: [expect.stringMatching(/大门/)],
  });
});

test('a node is in trouble until the last exception with it is solved or deleted', async ({
  page,
  platform,
}) => {
  const { order, line, node } = followed(platform, { carries: 'total', hasTime: false });
  const exceptions = exceptionsOf(platform.data, order, line);
  const trouble = page.getByText('存在异常');
  for (const end of ['已解决', '删除']) {
    exceptions.splice(0, exceptions.length, {
      id: end,
      nodeId: node.id,
      creationTime: '2027-01-05T01:30:00Z',
      creatorName: '黄美玲',
      typeDesc: '其他',
      reason: '停工两天',
      filePaths: [],
      isSolved: false,
    });
    await page.goto(detailOf(line.id, '0'));
    await expect(trouble).toBeVisible();
    await tab(page, '异常事件').tap();
    await button(page, end).tap();
    if (end === '删除') await button(page, '确定').tap();
    await expect(button(page, end)).toHaveCount(0);
    await tab(page, '基本信息').tap();
    await expect(trouble).toHaveCount(0);
  }
});

test('all that was written about a style is there, and asked for once', async ({
  page,
  platform,
}) => {
  const open = async (code: string) => {
    const { order } = linesIn(platform).find(({ line }) => line.style.code === code)!;
    const parameters = new URLSearchParams({ purchaseOrderNo: order.code, productCode: code });
    await page.goto(`/oms/takeOrder/material?${parameters}`);
  };
  await open(hardStyles.signs);
  await expect(page.getByText(`款式编号：${hardStyles.signs}`)).toBeVisible();
  expect(calls(platform, informationPackage)).toBe(1);
  for (const [title, content] of [
    ['图样附件', '放码表.docx'],
    ['尺寸指示', '测量单位：厘米'],
    ['工艺指示', '裁剪要求'],
    ['物料清单', /^全部（\d+）$/],
    ['特殊工艺', '总费用'],
    ['图样附件', '放码表.docx'],
  ] as const) {
    await tab(page, title).tap();
    await expect(page.getByText(content).first()).toBeVisible();
  }
  expect(calls(platform, informationPackage)).toBe(6);

  await open(hardStyles.manySkus);
  await tab(page, '物料清单').tap();
  await expect(button(page, '全部（300）')).toBeVisible();
  await button(page, '详细').last().scrollIntoViewIfNeeded();
  const first = page.getByText('[ML1024-1]');
  await expect(first).not.toBeInViewport();
  await button(page, '面料（50）').tap();
  await expect(first).toBeInViewport();

  await open(hardStyles.numberedColors);
  await tab(page, '工艺指示').tap();
  await expect(page.getByText('按封样裁剪')).toBeVisible();
  await expect(page.getByText('图片工艺')).toBeVisible();

  await open(hardStyles.bare);
  await tab(page, '特殊工艺').tap();
  await expect(page.getByText('暂无数据')).toBeVisible();

  // A remark on the pattern is there in full, also without drawings.
  const remark = '领口与袖口按净样裁剪，裁片请核对剪口后再缝制。'.repeat(5);
  platform.on('GET /api/oms/information-package/attachment', () => ({
    packageAttachments: [],
    patternAttachmentRemark: remark,
  }));
  await tab(page, '图样附件').tap();
  const read = await page
    .getByText(remark)
    .evaluate(({ clientHeight, scrollHeight }) => clientHeight / scrollHeight);
  expect(read).toBe(1);
});

test('a tap on a small picture shows all of it', async ({ page, platform }) => {
  const url = '/pictures/coat-12.svg';
  platform.on(`GET ${informationPackage}/base-info`, () => ({ productImages: [{ url }] }));
  await page.goto('/oms/takeOrder/material');
  const picture = button(page, '查看图片');
  await expect(picture.locator('img')).toHaveAttribute('src', /resize/);
  await picture.tap();
  const gallery = page.getByRole('dialog', { name: '图片' });
  await expect(gallery.locator('img').first()).toHaveAttribute('src', /coat-12\.svg$/);
});
