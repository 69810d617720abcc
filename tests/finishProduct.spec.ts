import type { Locator, Page } from '@playwright/test';

import { basicDataId } from '../gateway/data/basicData';
import { brand, people, userId } from '../gateway/data/people';
import { formerInspector, productQcOrders } from '../gateway/data/productQc';
import { isTaken, linesOf, ordersOf } from '../gateway/data/purchaseOrders';
import { now } from '../gateway/data/sample';
import { fail } from '../gateway/platform';
import { button, choose, enterAs, expect, hold, test, type Platform } from './fixtures';
import { swipe } from './touch';

const qc = '/api/productordercenter/product-qc';

const sent = ({ received }: Platform, operation: string) =>
  received.filter(({ path }) => path === `${qc}/${operation}`).map(({ body }) => body);

const field = (page: Page, name: string) => page.getByRole('combobox', { name });
const quantities = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const step = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/** The styles of the orders that can be inspected, in the order in which they are offered. */
const orderedStyles = ({ data }: Platform) =>
  linesOf(
    ordersOf(
      data,
      people().find(({ tenant }) => tenant === brand)!,
    ).filter(isTaken),
  );

async function pickOrder(page: Page, platform: Platform, place: number) {
  await field(page, '来源单号').tap();
  await page.getByRole('radio').nth(place).tap();
  await button(page, '确定').tap();
  const { order, line } = orderedStyles(platform)[place];
  await expect(field(page, '款式编码/名称')).toContainText(line.style.code);
  return { order, line };
}

/** Opens a stored full check of the first ordered style that was made for another order. */
async function openFullCheck(page: Page, platform: Platform, counted: object) {
  const styles = orderedStyles(platform);
  const [check] = platform.data(productQcOrders);
  const productId = styles[0].line.style.id;
  Object.assign(check, {
    originType: 1,
    originOrderId: styles.at(-1)!.order.id,
    productId,
    productQcType: 1,
    productQcDimension: 1,
    qcSkus: [{ productId, ...counted }],
  });
  await page.goto(`/finishProduct/edit/${check.id}?type=edit`);
}

test.beforeEach(({ page }) => enterAs(page, 'linxiao'));

test('all pieces of an order are inspected, colour by colour', async ({ page, platform }) => {
  const [, { line: ordered }] = orderedStyles(platform);
  const [first, second, ...others] = new Set(ordered.skus.map(({ sku }) => sku.colorCode));
  for (const sku of ordered.skus) Object.assign(sku, { ordered: 25, inspected: 0 });
  Object.assign(ordered.skus[0], { inspected: 30 });

  await page.goto('/finishProduct');
  await button(page, '新增').tap();
  await button(page, '保存').tap();
  await expect(page.getByText('请选择来源单号')).toBeVisible();
  const { order, line } = await pickOrder(page, platform, 1);
  await field(page, '质检员').tap();
  await button(page, '确定').tap();
  await button(page, '下一步').dblclick();
  await choose(page, field(page, '质检维度'), '按色');
  await choose(page, field(page, '质检类型'), '全检');
  await expect(quantities(page, '质检数').first()).toHaveValue('70');
  await quantities(page, '合格数').first().fill('68');
  await quantities(page, '不合格数').first().fill('2');
  await quantities(page, '质检数').nth(1).fill('');

  await button(page, '下一步').tap();
  await button(page, '质检项目').tap();
  await page.getByRole('checkbox', { name: '色差' }).tap();
  await button(page, '确定').tap();
  // The instructions are moved out of the way, and open at a press only.
  const { x, y } = (await button(page, '工艺指示').boundingBox())!;
  await swipe(page, { x: x + 45, y: y + 45 }, { x: -60, y: -300 });
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, '工艺指示').tap();
  await expect(page.getByRole('dialog')).toContainText('裁剪要求');
  await button(page, '关闭').tap();
  await button(page, '自定义项目').tap();
  await page.getByPlaceholder('请输入项目名称').last().fill('气味');
  await page.getByRole('switch', { name: '是否合格' }).last().tap();
  await quantities(page, '不合格数').last().fill('9');
  await button(page, '下一步').tap();
  await choose(page, field(page, '质检结果'), '未通过');
  await page.getByPlaceholder('请输入备注描述').fill('重新整烫');

  await step(page, '质检详情').tap();
  await expect(quantities(page, '合格数').first()).toHaveValue('68');
  await expect(quantities(page, '不合格数').first()).toHaveValue('2');
  await button(page, '保存').tap();
  await expect(page.getByText('保存成功')).toBeVisible();
  expect(sent(platform, 'save-product-qc')).toEqual([
    {
      status: 1,
      originType: 1,
      originOrderId: order.id,
      originOrderCode: { label: order.code, value: order.code },
      orderTypeName: order.typeName,
      productId: line.style.id,
      supplierId: order.supplier.id,
      qcDate: expect.stringMatching(/Z$/),
      qcManId: userId(brand, '沈佳'),
      productQcType: 1,
      productQcDimension: 2,
      productQcMode: 1,
      qcSkus: [
        { skcCode: first, qcQuantity: 70, qualifiedQuantity: 68, unqualifiedQuantity: 2 },
        { skcCode: second, qcQuantity: '' },
        ...others.map((skcCode) => ({ skcCode, qcQuantity: 100 })),
      ].map((counted) => ({ productId: line.style.id, ...counted })),
      qcQualities: [
        {
          qcProjectGroupId: basicDataId('QcProjectGroup', '外观'),
          qcProjectGroupName: '外观',
          qcProjectId: basicDataId('QcProjectGroup', '色差'),
          qcProjectName: '色差',
          qcQualifiedStatus: 2,
          qcQualifiedStatusName: '不合格',
        },
        {
          qcProjectName: '气味',
          qcQualifiedStatus: 1,
          qcQualifiedStatusName: '合格',
          unqualifiedQuantity: 9,
        },
      ],
      qcSizes: [],
      qcResultId: basicDataId('QcResult', '未通过'),
      attachment: [],
      suggest: JSON.stringify([{ type: 'paragraph', children: [{ text: '重新整烫' }] }]),
    },
  ]);

  // Back never leads into the form again.
  const [{ code }] = platform.data(productQcOrders);
  await button(page, '查看详情').tap();
  await expect(page.getByRole('heading', { name: code })).toBeVisible();
  await button(page, '返回').last().tap();
  await expect(page.getByTestId('check').first()).toContainText(code);
});

test('an edit that nobody touches sends everything back as it was', async ({ page, platform }) => {
  const checks = platform.data(productQcOrders);
  const check = checks.find(
    ({ qcManId, qcSizes }) => qcManId === formerInspector.id && qcSizes!.length > 0,
  )!;
  check.status = 1;
  const before = structuredClone(check);
  const mend = platform.on(`GET ${qc}/<id>/product-qc-detail`, () => fail(500));
  await page.goto(`/finishProduct/edit/${check.id}?type=edit`);
  await expect(page.getByText('加载失败，点击重试')).toBeVisible();
  await expect(button(page, '保存')).toHaveCount(0);
  mend();
  await button(page, '加载失败，点击重试').tap();
  await expect(field(page, '质检员')).toContainText(formerInspector.nickName);
  for (const name of ['质检详情', '质检项目', '质检结果']) await step(page, name).tap();
  await button(page, '保存').tap();
  await expect(page.getByText('保存成功')).toBeVisible();

  const [body] = sent(platform, 'save-product-qc') as [typeof before & { attachment: string[] }];
  const withoutId = <Line extends { id?: string }>({ id: _, ...line }: Line) => line;
  expect(body).toMatchObject({
    id: before.id,
    code: before.code,
    qcManId: formerInspector.id,
    qcSizes: before.qcSizes,
    suggest: before.suggest,
    attachment: before.attachmentFileList!.map(({ id }) => id),
  });
  expect(body.qcSkus).toEqual(before.qcSkus!.map(withoutId));
  expect(body.qcQualities).toEqual(before.qcQualities!.map(withoutId));
});

test('another style takes no lines over from the one before', async ({ page, platform }) => {
  const checks = platform.data(productQcOrders);
  const check = checks.find(({ status, productQcDimension }) => {
    return status === 1 && productQcDimension === 2;
  })!;
  await page.goto(`/finishProduct/edit/${check.id}?type=edit`);
  await step(page, '质检详情').tap();
  await quantities(page, '质检数').first().fill('11');
  await step(page, '基本信息').tap();
  // The origin can't be cleared: choosing the same one again would then empty all that was filled in.
  await expect(button(page, '清除来源类型')).toHaveCount(0);
  await choose(page, field(page, '来源类型'), check.originType === 1 ? '其他' : '采购单');
  await choose(page, field(page, '来源类型'), '采购单');
  await button(page, '保存').tap();
  await expect(page.getByText('请选择来源单号')).toBeVisible();

  const place = orderedStyles(platform).findIndex(({ line }) => line.style.id !== check.productId);
  const { line } = await pickOrder(page, platform, place);
  await step(page, '质检详情').tap();
  await expect(page.getByText(line.style.name, { exact: true }).last()).toBeVisible();
  const colors = new Set(line.skus.map(({ sku }) => sku.colorCode));
  await expect(quantities(page, '质检数')).toHaveCount(colors.size);
  await expect(quantities(page, '质检数').first()).toHaveValue('');
  await quantities(page, '质检数').first().fill('5');
  await button(page, '保存').tap();
  await expect(page.getByText('保存成功')).toBeVisible();
  const [first] = colors;
  expect(sent(platform, 'save-product-qc')).toMatchObject([
    {
      productId: line.style.id,
      qcSkus: [...colors].map((skcCode) => ({
        productId: line.style.id,
        skcCode,
        ...(skcCode === first && { qcQuantity: 5 }),
      })),
      qcQualities: check.qcQualities!.map(({ qcProjectName }) => ({ qcProjectName })),
      suggest: check.suggest,
    },
  ]);
});

test('a new check has nothing of the one before', async ({ page, platform }) => {
  const checks = platform.data(productQcOrders);
  const bySku = checks.find(({ productQcDimension, originType }) => {
    return productQcDimension === 3 && originType === 1;
  })!;
  Object.assign(bySku, { status: 1, productQcType: 2 });
  await page.goto('/finishProduct');
  const card = page.getByTestId('check').filter({ hasText: bySku.code });
  await card.getByRole('button').tap();
  await button(page, '复制').tap();
  await expect(page.getByText('由系统生成')).toBeVisible();
  await button(page, '下一步').tap();
  await expect(quantities(page, '质检数')).toHaveCount(bySku.qcSkus!.length);
  await button(page, '保存').tap();
  await expect(page.getByText('保存成功')).toBeVisible();
  // Somebody deletes another one.
  checks.pop();
  await button(page, '继续新增成品质检单').tap();

  await pickOrder(page, platform, 0);
  await button(page, '下一步').tap();
  await expect(field(page, '质检维度')).toContainText('按款');
  await expect(quantities(page, '质检数')).toHaveCount(1);
  await expect(quantities(page, '质检数')).toHaveValue('');
  await button(page, '保存').tap();
  await expect(page.getByText('保存成功')).toBeVisible();
  await button(page, '返回列表').tap();
  await expect(page.getByTestId('check').first()).toContainText(checks[0].code);
  const [copy, fresh] = sent(platform, 'save-product-qc') as object[];
  expect(copy).not.toHaveProperty('id');
  expect(copy).toMatchObject({
    productId: bySku.productId,
    qcSizes: [],
    qcSkus: bySku.qcSkus!.map(({ id: _, ...line }) => line),
  });
  expect(fresh).toMatchObject({ qcSkus: [{ productId: expect.any(String) }], qcQualities: [] });
  expect(checks[0].code).not.toBe(checks[1].code);
});

test('a copied spot check that is made a full one inspects what is left, too', async ({
  page,
  platform,
}) => {
  const check = platform.data(productQcOrders).find(({ originType }) => originType === 1)!;
  const { productId, originOrderId } = check;
  const { line } = orderedStyles(platform).find(
    ({ order, line }) => order.id === originOrderId && line.style.id === productId,
  )!;
  for (const sku of line.skus) Object.assign(sku, { ordered: 25, inspected: 10 });
  const counted = { productId, qcQuantity: 7, qualifiedQuantity: 7 };
  Object.assign(check, { productQcType: 2, productQcDimension: 1, qcSkus: [counted] });
  await page.goto(`/finishProduct/edit/${check.id}?type=add`);
  await button(page, '下一步').tap();
  await expect(quantities(page, '质检数')).toHaveValue('7');
  await quantities(page, '质检数').fill('');
  await choose(page, field(page, '质检类型'), '全检');
  await expect(quantities(page, '质检数')).toHaveValue(String(15 * line.skus.length));
  // Back at a spot check, nothing that was counted is lost, and nothing else is counted.
  await choose(page, field(page, '质检类型'), '抽检');
  await expect(quantities(page, '质检数')).toHaveValue('7');
  await choose(page, field(page, '质检维度'), '按色');
  await expect(quantities(page, '质检数').first()).toHaveValue('');
});

test('a copied full check inspects what is left of the order by now', async ({
  page,
  platform,
}) => {
  const checks = platform.data(productQcOrders);
  const check = checks.find(({ originType }) => originType === 1)!;
  const { productId, originOrderId } = check;
  const { line } = orderedStyles(platform).find(
    ({ order, line }) => order.id === originOrderId && line.style.id === productId,
  )!;
  for (const sku of line.skus) Object.assign(sku, { ordered: 25, inspected: 10 });
  const counted = { productId, qcQuantity: 7, qualifiedQuantity: 6, unqualifiedQuantity: 1 };
  Object.assign(check, {
    productQcType: 1,
    productQcDimension: 1,
    qcSkus: [counted],
    productQcMode: 1,
    qcQualities: [{ qcProjectName: '色差', qcQualifiedStatus: 2, unqualifiedQuantity: 1 }],
  });
  await page.goto(`/finishProduct/edit/${check.id}?type=add`);
  await expect(field(page, '款式编码/名称')).toContainText(line.style.code);
  // Nobody has seen yet how many pieces are left. The first tap shows that instead of saving it, and a quick second
  // one doesn't save it either.
  const { x, y } = (await button(page, '保存').boundingBox())!;
  for (let tap = 0; tap < 2; tap += 1) await page.touchscreen.tap(x + 9, y + 9);
  await expect(page.getByText('请填写质检数')).toBeVisible();
  const left = 15 * line.skus.length;
  await expect(quantities(page, '质检数')).toHaveValue(String(left));
  // The copy doesn't take over the result of the check that it was made from.
  await expect(quantities(page, '合格数')).toHaveValue('');
  await expect(quantities(page, '不合格数')).toHaveValue('');

  await page.waitForTimeout(400);
  await button(page, '保存').tap();
  await expect(page.getByText('保存成功')).toBeVisible();
  expect(sent(platform, 'save-product-qc')).toMatchObject([
    { qcSkus: [{ productId, qcQuantity: left }] },
  ]);
});

test('a new quality item has nothing of a removed one', async ({ page, platform }) => {
  const check = platform.data(productQcOrders).find(({ status }) => status === 1)!;
  const item = { qcProjectName: '绱袖', qcQualifiedStatus: 2, unqualifiedQuantity: 2 };
  Object.assign(check, { productQcMode: 1, qcQualities: [{ ...item, remark: '按封样核对' }] });
  await page.goto(`/finishProduct/edit/${check.id}?type=edit`);
  await step(page, '质检项目').tap();
  await expect(quantities(page, '不合格数')).toHaveValue('2');
  await button(page, '删除项目').tap();
  await button(page, '自定义项目').tap();
  await expect(quantities(page, '不合格数')).toHaveValue('');
  await expect(quantities(page, '备注')).toHaveValue('');
});

test('unqualified pieces follow the quality items, until somebody counts them', async ({
  page,
  platform,
}) => {
  const check = platform.data(productQcOrders)[0];
  const item = { qcProjectName: '绱袖', qcQualifiedStatus: 2, unqualifiedQuantity: 2 };
  const line = { productId: check.productId, qcQuantity: 90, unqualifiedQuantity: 20 };
  Object.assign(check, { status: 1, productQcMode: 1, productQcDimension: 1 });
  Object.assign(check, { qcQualities: [item], qcSkus: [line] });
  await page.goto(`/finishProduct/edit/${check.id}?type=edit`);
  const unqualified = quantities(page, '不合格数');
  const expectCounted = async (count: string) => {
    await step(page, '质检详情').tap();
    await expect(unqualified.first()).toHaveValue(count);
    await step(page, '质检项目').tap();
  };
  await step(page, '质检项目').tap();
  await button(page, '删除项目').tap();
  await expectCounted('20');
  await button(page, '自定义项目').tap();
  await unqualified.last().fill('3');
  await expectCounted('3');
  await step(page, '质检详情').tap();
  await unqualified.first().fill('25');
  await step(page, '质检项目').tap();
  await button(page, '删除项目').tap();
  await expectCounted('25');
});

test('a full check inspects the pieces of its order, also when that is corrected', async ({
  page,
  platform,
}) => {
  const styles = orderedStyles(platform);
  const [{ line }] = styles;
  for (const sku of line.skus) Object.assign(sku, { ordered: 20, inspected: 0 });
  const other = styles.findIndex(({ order }) => order !== styles[0].order);
  styles[other].line.style = line.style;
  await openFullCheck(page, platform, { qcQuantity: 900, qualifiedQuantity: 7 });
  await pickOrder(page, platform, 0);
  await step(page, '质检详情').tap();
  await expect(quantities(page, '质检数')).toHaveValue(String(20 * line.skus.length));
  await expect(quantities(page, '合格数')).toHaveValue('7');
  await choose(page, field(page, '质检类型'), '抽检');
  await expect(quantities(page, '质检数')).toHaveValue(String(20 * line.skus.length));
  // A spot check of yet another order with this style hasn't counted all pieces.
  await step(page, '基本信息').tap();
  await pickOrder(page, platform, other);
  await step(page, '质检详情').tap();
  await expect(quantities(page, '质检数')).toHaveValue('');
});

for (const isReloaded of [false, true]) {
  test(`the list is still searched after a check${isReloaded ? ' and a reload' : ''}`, async ({
    page,
    platform,
  }) => {
    const check = platform.data(productQcOrders).find(({ status }) => status === 1)!;
    await page.goto('/finishProduct');
    await button(page, '搜索').tap();
    await page.getByRole('textbox').fill(check.code);
    await page.keyboard.press('Enter');
    for (const way of ['取消', '关闭', '返回列表']) {
      await expect(page).toHaveURL(/\/finishProduct\?/);
      await expect(page.getByTestId('check')).toHaveCount(1);
      await button(page, /更多操作/).tap();
      await button(page, '编辑').tap();
      if (way !== '取消') await button(page, '保存').tap();
      await expect(button(page, way)).toBeVisible();
      if (isReloaded) await page.reload();
      await button(page, way).tap();
    }
    await expect(button(page, '搜索')).toContainText(check.code);
    await expect(page.getByTestId('check')).toHaveCount(1);
    await page.goBack();
    await expect(page).toHaveURL('about:blank');
  });
}

test('an open sheet knows what the list has loaded since', async ({ page, platform }) => {
  const [check] = platform.data(productQcOrders);
  Object.assign(check, { status: 1, qcResultId: null, qcResultName: null });
  await page.goto('/finishProduct');
  const card = page.getByTestId('check').first();
  await card.tap();
  await expect(page.getByRole('heading', { name: check.code })).toBeVisible();
  Object.assign(check, { qcResultId: basicDataId('QcResult', '已通过'), qcResultName: '已通过' });
  const answer = hold(platform, `POST ${qc}/get-product-qc-list-paged`);
  await button(page, '返回').last().tap();
  await card.getByRole('button', { name: '更多操作' }).tap();
  answer();
  await expect(card).toContainText('已通过');
  await button(page, '审核').tap();
  await expect(page.getByText('成功审核1条')).toBeVisible();
});

test('several checks are audited, once all of them have a result', async ({ page, platform }) => {
  const checks = platform.data(productQcOrders);
  const [lacking, ...others] = checks.slice(0, 3);
  for (const check of others) Object.assign(check, { status: 1, qcResultId: now() });
  Object.assign(lacking, { status: 1, qcResultId: null });
  await page.goto('/finishProduct');
  const cards = page.getByTestId('check');
  await cards.nth(1).click({ delay: 700 });
  for (const { code } of [lacking, ...others]) {
    await page.getByRole('checkbox', { name: code }).tap();
  }
  await button(page, '审核').tap();
  await expect(page.getByText('请完善质检结果!')).toBeVisible();
  expect(sent(platform, 'product-qc-approval')).toEqual([]);
  await page.getByRole('checkbox', { name: lacking.code }).tap();
  await button(page, '审核').tap();
  await expect(page.getByText('成功审核2条')).toBeVisible();
  expect(sent(platform, 'product-qc-approval')).toEqual([others.map(({ id }) => id)]);
  await expect(cards.nth(1)).toContainText('已审核');
});

test('a check that can’t be loaded doesn’t show the one before', async ({ page, platform }) => {
  const [first, second] = platform.data(productQcOrders);
  await page.goto('/finishProduct');
  await page.getByTestId('check').first().tap();
  await expect(page.getByText(first.code).last()).toBeVisible();
  await expect(page.getByRole('heading', { name: first.code })).toBeVisible();
  await button(page, '返回').last().tap();
  platform.on(`GET ${qc}/<id>/product-qc-detail`, () => fail(500));
  await page.getByTestId('check').nth(1).tap();
  await expect(button(page, '加载失败，点击重试')).toBeVisible();
  await expect(page.getByRole('heading', { name: '成品质检详情' })).toBeVisible();
  await expect(page.getByRole('heading', { name: second.code })).toHaveCount(0);
});

test('choices can be asked for again without leaving the form', async ({ page, platform }) => {
  const [check] = platform.data(productQcOrders);
  const lost = [
    platform.on('POST /api/infrastructurecenter/basic-data/list-condition', () => fail(500)),
    platform.on('GET /api/permissioncenter/am-virtual-org/by-group', () => fail(500)),
  ];
  await page.goto(`/finishProduct/edit/${check.id}?type=edit`);
  await page.getByRole('textbox', { name: '备注' }).fill('已复检');
  const retry = button(page, '加载失败，点击重试');
  await expect(retry).toBeVisible();
  for (const mend of lost) mend();
  await retry.tap();
  await expect(retry).toHaveCount(0);
  await choose(page, field(page, '质检阶段'), '尾期检验');
  await expect(page.getByRole('textbox', { name: '备注' })).toHaveValue('已复检');
});

test('what is missing is asked for again where one is looking', async ({ page, platform }) => {
  const [check] = platform.data(productQcOrders);
  const retryIn = (place: Locator) => place.getByRole('button', { name: '加载失败，点击重试' });
  const mendStyle = platform.on('GET /api/developecenter/product/<id>/product-detail', () =>
    fail(500),
  );
  const mendStages = platform.on('POST /api/infrastructurecenter/basic-data/list-condition', () =>
    fail(500),
  );
  await page.goto(`/finishProduct/edit/${check.id}?type=edit`);
  const style = field(page, '款式编码/名称');
  await expect(retryIn(style)).toBeVisible();
  mendStyle();
  await retryIn(style).tap();
  await expect(style).toContainText(/\[.+\]/);

  await field(page, '质检阶段').tap();
  const sheet = page.getByRole('dialog', { name: '质检阶段' });
  await expect(retryIn(sheet)).toBeVisible();
  mendStages();
  await retryIn(sheet).tap();
  await expect(sheet.getByRole('slider')).toContainText('尾期检验');
});

test('quantities that failed to load are never saved as none', async ({ page, platform }) => {
  const mend = platform.on(`POST ${qc}/get-product-qc-quantity`, () => fail(500));
  await page.goto('/finishProduct');
  await button(page, '新增').tap();
  await pickOrder(page, platform, 0);
  await button(page, '下一步').tap();
  const retry = button(page, '加载失败，点击重试');
  await expect(retry).toBeVisible();
  await button(page, '下一步').tap();
  await button(page, '保存').tap();
  await expect(page.getByText('质检数量尚未加载')).toBeVisible();
  expect(sent(platform, 'save-product-qc')).toEqual([]);

  mend();
  await retry.tap();
  await quantities(page, '质检数').fill('5');
  await button(page, '保存').tap();
  await expect(page.getByText('保存成功')).toBeVisible();
  expect(sent(platform, 'save-product-qc')).toMatchObject([{ qcSkus: [{ qcQuantity: 5 }] }]);
});

test('a full check is never saved before the pieces of another order are known', async ({
  page,
  platform,
}) => {
  await openFullCheck(page, platform, { qcQuantity: 900 });
  const answer = hold(platform, `POST ${qc}/get-product-qc-quantity`);
  await pickOrder(page, platform, 0);
  await button(page, '保存').tap();
  await expect(page.getByText('质检数量尚未加载')).toBeVisible();
  answer();
  await expect(quantities(page, '质检数')).not.toHaveValue('');
  expect(sent(platform, 'save-product-qc')).toEqual([]);

  // They are known at once now, but nobody has seen them.
  await page.reload();
  await pickOrder(page, platform, 0);
  await expect(field(page, '来源单号')).toContainText(orderedStyles(platform)[0].order.code);
  await page.waitForLoadState('networkidle');
  await button(page, '保存').tap();
  await expect(page.getByText('请填写质检数')).toBeVisible();
  expect(sent(platform, 'save-product-qc')).toEqual([]);
});

test('a style without quantities is saved without them', async ({ page, platform }) => {
  platform.on(`POST ${qc}/get-product-qc-quantity`, () => null);
  await page.goto('/finishProduct');
  await button(page, '新增').tap();
  await pickOrder(page, platform, 0);
  await button(page, '下一步').tap();
  await expect(page.getByText('暂无数据')).toBeVisible();
  await button(page, '保存').tap();
  await expect(page.getByText('保存成功')).toBeVisible();
  expect(sent(platform, 'save-product-qc')).toMatchObject([{ qcSkus: [] }]);
});

test('a colour without a code goes by its name', async ({ page, platform }) => {
  const check = platform.data(productQcOrders).find(({ productQcDimension }) => {
    return productQcDimension === 2;
  })!;
  platform.on('GET /api/developecenter/product/<id>/product-detail', ({ params }) => ({
    id: params.id,
    productSkcs: [{ id: '1', productColorName: '米白' }],
  }));
  await page.goto(`/finishProduct/edit/${check.id}?type=edit`);
  await step(page, '质检详情').tap();
  await expect(page.getByTestId('quantity').first()).toContainText('米白');
});
