import type { Page } from '@playwright/test';
import { delay } from 'es-toolkit';

import { basicDataId } from '../gateway/data/basicData';
import { sizeInstruction } from '../gateway/data/instructions';
import { prenatalQcOrders, sampleQcOrders } from '../gateway/data/otherQc';
import { brand, people } from '../gateway/data/people';
import { proofingOrders, writtenOrderOf } from '../gateway/data/proofingOrders';
import { linesOf, ordersOf } from '../gateway/data/purchaseOrders';
import { dayOf } from '../gateway/data/sample';
import { skusOfStyle } from '../gateway/data/styleSkus';
import { hardStyles, styles } from '../gateway/data/styles';
import { fail, refuse } from '../gateway/platform';
import { button, choose, enterAs, expect, hold, test, type Platform } from './fixtures';

const prenatal = '/api/productordercenter/pre-product-sample-qc';
const savePrenatal = 'save-pre-product-sample-qc';
const saveSample = 'save-research-archive-qc';
const saveSampleAt = `/api/developecenter/research-archive/${saveSample}` as const;

const field = (page: Page, name: string) => page.getByRole('combobox', { name });
const save = (page: Page) => button(page, '保存').tap();
const part = (page: Page, name: string) => page.getByRole('button', { name });

/** Opens a pick sheet and takes the row that has all of these texts. */
async function pick(page: Page, name: string, search: string, ...texts: string[]) {
  await field(page, name).tap();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('textbox').fill(search);
  const row = texts.reduce(
    (rows, hasText) => rows.filter({ hasText }),
    sheet.getByRole('radio').filter({ hasText: search }),
  );
  await row.first().tap();
  await button(page, '确定').tap();
  await expect(sheet).toHaveCount(0);
}

const orderedStyle = ({ data }: Platform, code: string) => {
  const staff = people().find(({ tenant }) => tenant === brand)!;
  return linesOf(ordersOf(data, staff)).find(({ line }) => line.style.code === code)!;
};

/** The cells of a size instruction, position by position. */
const cellsOf = (...[order]: Parameters<typeof sizeInstruction>) =>
  sizeInstruction(order).sizeInstructeDatas!.flatMap(
    ({ instructeDataDetails }) => instructeDataDetails!,
  );

const advice = (text: string) => JSON.stringify([{ type: 'paragraph', children: [{ text }] }]);

test.beforeEach(({ page }) => enterAs(page, 'linxiao'));

test('a new check of a pre-production sample', async ({ page, platform }) => {
  const { order, line } = orderedStyle(platform, hardStyles.numberedColors);
  const skus = skusOfStyle(line.style);
  await page.goto('/prenatalQualityCheck');
  await button(page, '新增').tap();
  await save(page);
  await expect(page.getByText('请选择款式编码/名称')).toBeVisible();
  await field(page, '款式编码/名称').tap();
  await expect(page.getByRole('dialog')).toHaveCount(0); // it comes with the order

  await pick(page, '采购单号', order.code, line.style.code);
  await expect(page.getByText(`]${order.supplier.supplierName}`)).toBeVisible();
  await part(page, '质检统计').tap();
  await expect(page.getByRole('tab')).toHaveText([/^\[10\]/, /^\[02\]/, /^\[01\]/, /^\[A1\]/]);
  await page.getByPlaceholder('质检数').first().fill('5');
  await page.getByPlaceholder('合格数').first().fill('4');
  await save(page);
  await expect(part(page, '质检统计')).toContainText('共质检5件');

  await part(page, '品质质检').tap();
  await button(page, '添加质检项目').tap();
  await page.getByRole('checkbox', { name: '色差' }).tap();
  await button(page, '确定').tap();
  await page.getByRole('switch', { name: '是否合格' }).tap();
  await save(page);
  await expect(part(page, '品质质检')).toContainText('共1项 全部合格');

  await page.getByRole('switch', { name: '裁剪要求' }).tap();
  await choose(page, field(page, '质检结果'), '已通过');
  await page.getByPlaceholder('请输入备注描述').fill('领口整烫');
  await save(page);
  await expect(page.getByText('保存成功')).toBeVisible();
  const tenth = skus.findIndex(({ colorCode }) => colorCode === '10');
  expect(platform.sent(savePrenatal)).toEqual({
    status: 1,
    originType: 1,
    purchaseOrderId: order.id,
    orderTypeName: order.typeName,
    productId: line.style.id,
    supplierId: order.supplier.id,
    qcDate: expect.stringMatching(/Z$/),
    bOMQualified: false,
    cuttingRequirementQualified: true,
    subsequentProcessQualified: false,
    otherTechnologyQualified: false,
    qcSkus: skus.map(({ id: skuId }, i) => ({
      skuId,
      ...(i === tenth && { qcQuantity: 5, qualifiedQuantity: 4 }),
    })),
    qcQualities: [
      {
        qcProjectGroupId: basicDataId('QcProjectGroup', '外观'),
        qcProjectGroupName: '外观',
        qcProjectId: basicDataId('QcProjectGroup', '色差'),
        qcProjectName: '色差',
        qcQualifiedStatus: 1,
      },
    ],
    qcSizes: [],
    qcResultId: basicDataId('QcResult', '已通过'),
    suggest: advice('领口整烫'),
  });

  // The list behind knows of it, and of its result.
  const [{ code }] = platform.data(prenatalQcOrders);
  const card = page.getByTestId('check').first();
  await expect(card).toContainText(code);
  await card.getByRole('button', { name: '更多操作' }).tap();
  await button(page, '审核').last().tap();
  await expect(page.getByText('成功审核1条')).toBeVisible();
});

test('figures of one style never end up under another', async ({ page, platform }) => {
  const [first, second] = [...platform.data(styles)]
    .filter(({ id, code }) => code !== hardStyles.bare && writtenOrderOf(platform.data, id))
    .slice(-2);
  await page.goto('/prenatalQualityCheck/edit?type=add');
  await choose(page, field(page, '来源类型'), '其他');
  // The origin can't be cleared: choosing the same one again would then empty the fields below.
  await expect(button(page, '清除来源类型')).toHaveCount(0);
  await pick(page, '款式编码/名称', first.code);
  await part(page, '质检统计').tap();
  await page.getByPlaceholder('质检数').first().fill('7');
  await save(page);
  await part(page, '尺寸质检').tap();
  await page.getByRole('button', { expanded: false }).first().tap();
  await page.getByPlaceholder('测量尺寸').first().fill('60');
  await save(page);
  await part(page, '品质质检').tap();
  await button(page, '添加自定义项目').tap();
  await save(page);
  await expect(part(page, '尺寸质检')).toContainText(/共\d+项/);

  await pick(page, '款式编码/名称', first.code);
  await expect(part(page, '质检统计')).toContainText('共质检7件'); // it is the same one
  await pick(page, '款式编码/名称', second.code);
  await expect(part(page, '质检统计')).not.toContainText('共');
  await expect(part(page, '尺寸质检')).not.toContainText('共');
  await save(page);
  await expect(page.getByText('保存成功')).toBeVisible();
  expect(platform.sent(savePrenatal)).toMatchObject({
    originType: 4,
    productId: second.id,
    qcSkus: [],
    qcSizes: [],
    qcQualities: [{ qcProjectName: '', qcQualifiedStatus: 2 }],
    suggest: advice(''),
  });
});

test('an edit waits for its record, and sends back what nobody has touched', async ({
  page,
  platform,
}) => {
  const check = platform
    .data(prenatalQcOrders)
    .find(
      ({ qcQualities, qcSizes, purchaseOrderId }) =>
        purchaseOrderId && qcQualities!.length > 1 && qcSizes!.length > 0,
    )!;
  check.status = 1;
  // The style has lost a SKU since.
  check.qcSkus!.push({ id: 'old', skuId: 'gone', qcQuantity: 2, qualifiedQuantity: 2 });
  const before = structuredClone(check);
  const mend = platform.on(`GET ${prenatal}/<id>/pre-product-sample-qc-detail`, () => fail(500));
  await page.goto(`/prenatalQualityCheck/edit?type=edit&id=${check.id}&status=1`);
  const retry = button(page, '加载失败，点击重试');
  await expect(retry).toBeVisible();
  await expect(button(page, '保存')).toHaveCount(0);
  mend();
  await retry.tap();

  for (const name of ['质检统计', '尺寸质检', '品质质检']) {
    await part(page, name).tap();
    await save(page);
  }
  await save(page);
  await expect(page.getByText('保存成功')).toBeVisible();
  const sent = platform.sent(savePrenatal) as typeof check;
  const { qcDate, qcSkus, qcSizes, ...fields } = sent;
  expect(dayOf(qcDate!)).toBe(dayOf(before.qcDate!));
  expect(qcSkus).toEqual(expect.arrayContaining(before.qcSkus!));
  expect(qcSizes).toEqual(expect.arrayContaining(before.qcSizes!));
  expect(fields).toEqual({
    id: before.id,
    code: before.code,
    status: 1,
    originType: 1,
    purchaseOrderId: before.purchaseOrderId,
    productId: before.productId,
    orderTypeName: before.orderTypeName,
    supplierId: before.supplierId,
    qcSupplierId: before.qcSupplierId,
    remark: before.remark,
    bOMQualified: before.bOMQualified,
    cuttingRequirementQualified: before.cuttingRequirementQualified,
    subsequentProcessQualified: before.subsequentProcessQualified,
    otherTechnologyQualified: before.otherTechnologyQualified,
    qcQualities: before.qcQualities,
    qcResultId: before.qcResultId,
    suggest: before.suggest,
  });
});

test('nothing is typed into a check that is being saved', async ({ page, platform }) => {
  platform.data(prenatalQcOrders)[0].status = 1;
  await page.goto('/prenatalQualityCheck');
  await page.getByTestId('check').first().getByRole('button', { name: '更多操作' }).tap();
  await button(page, '编辑').tap();
  const answer = hold(platform, `POST ${prenatal}/${savePrenatal}`);
  await save(page);
  await part(page, '质检统计').tap({ force: true });
  answer();
  await expect(page.getByText('保存成功')).toBeVisible();
  await expect(page).toHaveURL(/\/prenatalQualityCheck$/);
});

test('a copy is a check of its own', async ({ page, platform }) => {
  const checks = platform.data(sampleQcOrders);
  const check = checks.find(
    ({ qcQualities, qcSizes, attachmentFileList: files, proofingOrderId }) =>
      proofingOrderId && files!.length > 0 && qcQualities!.length > 0 && qcSizes!.length > 0,
  )!;
  await page.goto(`/sampleQuality/edit?type=copy&id=${check.id}`);
  await expect(page.getByText('由系统生成')).toBeVisible();
  await save(page);
  await expect(page.getByText('保存成功')).toBeVisible();
  const withoutId = <Line extends { id?: string }>({ id: _, ...line }: Line) => line;
  const sent = platform.sent(saveSample);
  expect(sent).not.toHaveProperty('id');
  expect(sent).toMatchObject({
    code: null,
    status: 1,
    proofingOrderId: check.proofingOrderId,
    proofingCode: { label: check.proofingOrderCode, value: check.proofingOrderId },
    researchArchiveId: check.researchArchiveId,
    templateType: check.templateTypeName,
    attachment: check.attachmentFileList!.map(({ id }) => id),
    qcSizes: check.qcSizes!.map((size) => ({ ...size, preProductSampleQcId: null })),
  });
  expect(sent).toHaveProperty('qcSkus', check.qcSkus!.map(withoutId));
  expect(sent).toHaveProperty('qcQualities', check.qcQualities!.map(withoutId));
});

test('the second proofing order of a sample is measured by its own sizes', async ({
  page,
  platform,
}) => {
  const orders = platform.data(proofingOrders).filter(({ auditState }) => auditState === 3);
  const first = orders.find(({ raId }, i) => orders.findIndex((one) => one.raId === raId) < i)!;
  const [newest, second] = orders.filter(({ raId }) => raId === first.raId);
  await page.goto('/sampleQuality/edit?type=add');
  await pick(page, '打样单号', newest.sampleCode!, newest.proofingCode);
  await part(page, '质检统计').tap();
  await page.getByPlaceholder('质检数').first().fill('3');
  await page.getByPlaceholder('合格数').first().fill('1');
  await save(page);
  await part(page, '尺寸质检').tap();
  await save(page);
  await expect(part(page, '尺寸质检')).toContainText(`共${cellsOf(newest).length}项`);

  await pick(page, '打样单号', second.sampleCode!, second.proofingCode);
  await expect(part(page, '质检统计')).toContainText('共质检3件 2件不合格');
  await expect(part(page, '尺寸质检')).not.toContainText('共');
  await part(page, '尺寸质检').tap();
  await page.getByRole('button', { expanded: false }).first().tap();
  await page.getByPlaceholder('测量尺寸').nth(0).pressSequentially('45.5');
  await page.getByPlaceholder('测量尺寸').nth(1).pressSequentially('0.05');
  await save(page);
  await save(page);
  await expect(page.getByText('保存成功')).toBeVisible();
  const sizes = cellsOf(second).map(({ id, sizeInstructeDataId: sizeDetailId }, i) => ({
    id,
    sizeDetailId,
    preProductSampleQcId: null,
    ...(i < 2 && { measuredValue: [45.5, 0.05][i] }),
  }));
  expect(platform.sent(saveSample)).toMatchObject({
    proofingOrderId: second.id,
    proofingCode: { label: second.proofingCode, value: second.proofingCode },
    researchArchiveId: second.raId,
    templateType: second.templateType,
    qcSizes: sizes,
  });
});

test('another origin empties what came with the old one, and nothing else', async ({
  page,
  platform,
}) => {
  const check = platform
    .data(sampleQcOrders)
    .find(
      ({ originType, qcQualities, attachmentFileList: files }) =>
        originType === 1 && qcQualities!.length > 0 && files!.length === 2,
    )!;
  check.status = 1;
  const { qcQualities, attachmentFileList: files, qcResultId } = structuredClone(check);
  const style = platform.data(styles).at(-3)!;
  await page.goto(`/sampleQuality/edit?type=edit&id=${check.id}&status=1`);
  await choose(page, field(page, '来源类型'), '其他');
  await expect(part(page, '质检统计')).not.toContainText('共');
  await expect(part(page, '品质质检')).toContainText(`共${qcQualities!.length}项`);
  await page.getByRole('button', { name: /^删除/ }).first().tap();
  await pick(page, '样衣编码/名称', style.code);
  await expect(field(page, '供应商')).toContainText(/\[.+\]./);
  await part(page, '尺寸质检').tap();
  await save(page);
  const cells = cellsOf(writtenOrderOf(platform.data, style.id)!);
  await expect(part(page, '尺寸质检')).toContainText(`共${cells.length}项`);

  const mend = platform.on(`POST ${saveSampleAt}`, () => refuse(500, '服务繁忙'));
  await save(page);
  await expect(page.getByText('服务繁忙')).toBeVisible();
  mend();
  await save(page);
  await expect(page.getByText('保存成功')).toBeVisible();
  expect(platform.sent(saveSample)).toMatchObject({
    id: check.id,
    status: '1',
    originType: 2,
    proofingOrderId: null,
    proofingCode: null,
    templateType: null,
    researchArchiveId: style.id,
    qcSkus: [],
    qcQualities,
    qcResultId,
    attachment: [files![1].id],
  });
});

test('the same sample chosen again keeps its measurements', async ({ page, platform }) => {
  const { id, researchArchiveId, qcSizes } = platform
    .data(sampleQcOrders)
    .find(({ originType, qcSizes: sizes }) => originType === 2 && sizes!.length > 0)!;
  const style = platform.data(styles).find((one) => one.id === researchArchiveId)!;
  await page.goto(`/sampleQuality/edit?type=copy&id=${id}`);
  await pick(page, '样衣编码/名称', style.code);
  await expect(part(page, '尺寸质检')).toContainText(`共${qcSizes!.length}项`);
});

test('one of 5,000 suppliers is chosen from a wheel that holds few of them', async ({
  page,
  platform,
}) => {
  platform.on('POST /api/developecenter/supplier/query-supplier-list', () =>
    Array.from({ length: 5000 }, (_, index) => ({
      id: `${index}`,
      supplierName: `供应商${index}`,
    })),
  );
  await page.goto('/sampleQuality/edit?type=add');
  await field(page, '供应商').tap();
  const wheel = page.getByRole('slider');
  await expect(wheel).toHaveAttribute('aria-valuetext', '供应商0');
  expect(await wheel.getByText('供应商').count()).toBeLessThan(200);
  await wheel.press('End');
  await expect(wheel.getByText('供应商4999')).toBeInViewport({ ratio: 1 });
  await button(page, '确定').tap();
  await expect(field(page, '供应商')).toContainText('供应商4999');
});

test('quality projects stay as typed while others come and go', async ({ page }) => {
  await page.goto('/sampleQuality/edit?type=add');
  await part(page, '品质质检').tap();
  const names = page.getByRole('textbox', { name: '项目名称' });
  const remarks = page.getByRole('textbox', { name: '备注' });
  await expect(button(page, '添加质检项目')).toBeInViewport({ ratio: 1 });
  for (const [i, name] of ['气味', '手感', '光泽'].entries()) {
    await button(page, '添加自定义项目').tap();
    await names.nth(i).fill(name);
    await remarks.nth(i).fill(`${name}正常`);
  }
  await button(page, '删除项目2').tap();
  await button(page, '添加质检项目').tap();
  // The item belongs to two groups.
  await page.getByRole('checkbox', { name: '熨烫' }).first().tap();
  await button(page, '确定').tap();
  await expect(names).toHaveCount(3);
  await expect(names.nth(1)).toHaveValue('光泽');
  await expect(remarks.nth(1)).toHaveValue('光泽正常');
  await expect(names.nth(2)).toHaveValue('熨烫');
  // The check itself has its button at the same place, and isn't saved by a second tap.
  const { x, y } = (await button(page, '保存').boundingBox())!;
  for (let tap = 0; tap < 2; tap += 1) await page.touchscreen.tap(x + 9, y + 9);
  await expect(part(page, '品质质检')).toContainText('共3项 3项不合格');
  await expect(page.getByText('请选择样衣编码/名称')).toHaveCount(0);

  await part(page, '品质质检').tap();
  await button(page, '删除项目1').tap();
  await button(page, '关闭').tap();
  await expect(part(page, '品质质检')).toContainText('共3项');
  await part(page, '品质质检').tap();
  await expect(names.first()).toHaveValue('气味');
  await page.reload();
  await expect(page.getByText('暂无数据')).toBeVisible();
  await expect(button(page, '保存')).toHaveCount(0);
});

test('several checks are audited together, if all of them can be', async ({ page, platform }) => {
  const checks = platform.data(sampleQcOrders);
  for (const [i, check] of checks.slice(0, 4).entries()) {
    check.status = i === 2 ? 3 : 1;
    check.qcResultId = i === 3 ? null : basicDataId('QcResult', '已通过');
  }
  await page.goto('/sampleQuality');
  const card = (place: number) => page.getByTestId('check').nth(place);
  // The card's sheet was open before, which must not matter.
  await card(2).getByRole('button', { name: '更多操作' }).tap();
  await expect(button(page, '反审核')).toBeVisible();
  await button(page, '关闭').tap();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  const box = (await card(0).boundingBox())!;
  await page.mouse.move(box.x + 200, box.y + 60);
  await page.mouse.down();
  await expect(page.getByText('全选')).toBeVisible();
  await page.mouse.up();

  const audit = button(page, '审核').last();
  const toggle = (place: number) => card(place).getByRole('checkbox').tap();
  await audit.tap();
  await expect(page.getByText('请选择一条数据')).toBeVisible();
  for (const place of [0, 1, 2]) await toggle(place);
  await audit.tap();
  await expect(page.getByText('已勾选的数据中，不包含状态未审核的数据!')).toBeVisible();
  await toggle(2);
  await toggle(3);
  await audit.tap();
  await expect(page.getByText('请完善质检结果!')).toBeVisible();
  expect(platform.sent('research-archive-qc-approval')).toBeUndefined();
  await toggle(3);
  await audit.tap();
  await expect(page.getByText('成功审核2条')).toBeVisible();
  expect(platform.sent('research-archive-qc-approval')).toEqual([checks[0].id, checks[1].id]);
  await expect(card(1)).toContainText('已审核');
});

test('a detail shows its own check, in few steps', async ({ page, platform }) => {
  const [slow, quick] = platform.data(prenatalQcOrders);
  platform.on(`GET ${prenatal}/<id>/pre-product-sample-qc-detail`, async ({ params }, next) => {
    if (params.id === slow.id) await delay(1500);
    return next();
  });
  await page.goto('/prenatalQualityCheck');
  await page.getByTestId('check').nth(0).tap();
  await expect(page.getByRole('heading', { name: '产前样质检详情' })).toBeVisible();
  await button(page, '返回').last().tap();
  const before = platform.received.length;
  await page.getByTestId('check').nth(1).tap();
  await expect(page.getByRole('heading', { name: quick.code })).toBeVisible();
  const style = platform.data(styles).find(({ id }) => id === quick.productId)!;
  await expect(page.getByText(style.name, { exact: true }).last()).toBeVisible();
  await page.waitForTimeout(1800);
  await expect(page.getByRole('heading', { name: quick.code })).toBeVisible();
  await expect(page.getByText(slow.code)).toBeHidden();
  const asked = platform.received.slice(before).map(({ method, path }) => `${method} ${path}`);
  expect(new Set(asked).size).toBe(asked.length);
});
