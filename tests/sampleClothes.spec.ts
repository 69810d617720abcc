import type { Locator, Page, Route } from '@playwright/test';
import { delay } from 'es-toolkit';

import { brand, userId } from '../gateway/data/people';
import { caseOrders } from '../gateway/data/proofingCases';
import { garmentLabels, garments } from '../gateway/data/sampleGarments';
import { warehouses } from '../gateway/data/warehouses';
import { fail } from '../gateway/platform';
import { button, enterAs, expect, hold, test, type Platform } from './fixtures';
import { openScanner } from './scanner';
import { doubleTap } from './touch';

const alert = (page: Page, text: string) => page.getByRole('alert').getByText(text);

/** A long press, as a thumb does it. */
async function longPress(page: Page, target: Locator) {
  await target.waitFor();
  const { x, y } = (await target.boundingBox())!;
  const touch = await page.context().newCDPSession(page);
  const at = { x: x + 5, y: y + 5 };
  await touch.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [at] });
  await page.waitForTimeout(700);
  await touch.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
}

test.beforeEach(({ page }) => enterAs(page, 'linxiao'));

test('pieces are lent from one place, and never more than lie there', async ({
  page,
  platform,
}) => {
  const { records, stock } = platform.data(garments);
  const record = records.find(({ status, uniqueCode }) => status === 0 && !uniqueCode)!;
  const places = stock.filter(({ garment }) => garment.skuCode === record.skuCode);
  const { quantity, warehouseId, location } = places[1];
  await page.goto(`/sampleClothes/detail?id=${record.id}`);
  await button(page, '借出').tap();
  await button(page, '确定').tap();
  await expect(alert(page, '请选择借出仓库/货位')).toBeVisible();

  await page.getByRole('radio').nth(1).tap();
  const count = page.getByRole('dialog').getByRole('textbox').nth(1);
  const lend = async (pieces: number, message: string) => {
    await count.fill(String(pieces));
    await button(page, '确定').tap();
    await expect(alert(page, message)).toBeVisible();
  };
  await lend(0, '数量必须是大于0的整数');
  await lend(quantity + 1, '借出数量超出库存数量');
  expect(platform.sent('batch-lend')).toBeUndefined();
  await lend(quantity, '借出成功');
  expect(platform.sent('batch-lend')).toEqual([
    expect.objectContaining({
      skuCode: record.skuCode,
      quantity,
      warehouseId,
      location,
      lengUserId: userId(brand, '林晓'),
      lengUserType: 1,
      lengUserName: '林晓',
    }),
  ]);
  expect(places[1].quantity).toBe(0);
});

test('a choice on its way stays until its reply, and the page knows of it without another', async ({
  page,
  platform,
}) => {
  const { records } = platform.data(garments);
  const record = records.find(({ status, uniqueCode }) => status === 0 && !uniqueCode)!;
  const release = hold(platform, 'POST /api/warehousecenter/sample-circulate/batch-lend');
  await page.goto(`/sampleClothes/detail?id=${record.id}`);
  await button(page, '借出').tap();
  const sheet = page.getByRole('dialog');
  await sheet.getByRole('radio').first().tap();
  await button(page, '确定').tap();
  await expect.poll(() => platform.sent('batch-lend')).toBeTruthy();

  await button(page, '取消').tap();
  await button(page, '关闭').tap();
  await page.touchscreen.tap(195, 40);
  await page.keyboard.press('Escape');
  await page.waitForTimeout(500);
  await expect(sheet).toBeVisible();

  platform.on('GET /api/warehousecenter/sample-circulate/<id>', () => fail(500));
  release();
  await expect(sheet).toHaveCount(0);
  await expect(page.getByText('待归还')).toBeVisible();
  await expect(button(page, '借出')).toHaveCount(0);
  await button(page, '归还').tap();
  await expect(page.getByText('已归还')).toBeVisible();
  await expect(button(page, '归还')).toHaveCount(0);
});

test('a choice whose reply was lost is not offered again with its old stock', async ({
  page,
  platform,
}) => {
  const [counted] = garmentLabels(platform.data);
  await page.route('**/batch-lend', async (route) => {
    await route.fetch();
    await route.abort();
  });
  const scan = await openScanner(page);
  await page.goto('/');
  await scan(counted);
  await expect(page.getByText('5', { exact: true })).toBeVisible();
  await button(page, '借出').tap();
  await page.getByRole('radio').first().tap();
  await button(page, '确定').tap();
  await expect(page.getByText('没有收到回复，借出可能已经成功')).toBeVisible();
  await button(page, '确定').last().tap();
  await expect(page.getByRole('radio')).toHaveCount(0);
  await expect(page.getByText('4', { exact: true })).toBeVisible();
});

test('a garment that is back does not count as lent again when an earlier reply comes late', async ({
  page,
  platform,
}) => {
  const [, inStock] = garmentLabels(platform.data);
  const scan = await openScanner(page);
  await page.goto('/');
  await scan(inStock);
  await button(page, '借出').waitFor();
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  const holdReply = async (route: Route) => {
    const response = await route.fetch();
    await released;
    await route.fulfill({ response });
  };
  await page.route('**/by-bar-code**', holdReply, { times: 1 });
  await button(page, '借出').tap();
  await button(page, '归还').waitFor();
  const latest = page.waitForResponse(/by-bar-code/);
  await button(page, '归还').tap();
  await latest;

  const late = page.waitForResponse(/by-bar-code/);
  release();
  await late;
  await button(page, '借出').tap();
  await expect(button(page, '归还')).toBeVisible();
  expect(platform.received.filter(({ path }) => path.endsWith('batch-lend'))).toHaveLength(2);
});

const returns = ({ received }: Platform) =>
  received.filter(({ path }) => path.includes('/batch-returned'));

test('a double tap lends a garment and doesn’t return it at once', async ({ page, platform }) => {
  const [, inStock] = garmentLabels(platform.data);
  const scan = await openScanner(page);
  await page.goto('/');
  await scan(inStock);
  await doubleTap(button(page, '借出'), button(page, '归还'));
  expect(returns(platform)).toHaveLength(0);
});

test('who taps on until a garment is lent doesn’t return it', async ({ page, platform }) => {
  const [, inStock] = garmentLabels(platform.data);
  const answer = hold(platform, 'POST /api/warehousecenter/sample-circulate/batch-lend');
  const scan = await openScanner(page);
  await page.goto('/');
  await scan(inStock);
  await button(page, '借出').tap();
  await button(page, '借出').tap();
  answer();
  await button(page, '归还').tap();
  await page.waitForTimeout(1000);
  expect(returns(platform)).toHaveLength(0);
  await button(page, '归还').tap();
  await expect(button(page, '借出')).toBeVisible();
});

test('who taps on until the locations of a warehouse are there chooses none of them', async ({
  page,
  platform,
}) => {
  const { records } = platform.data(garments);
  const record = records.find(({ status, warehouseStatus }) => status === 1 && !warehouseStatus)!;
  const answer = hold(platform, 'GET /api/warehousecenter/warehouse-archives/<id>');
  await page.goto(`/sampleClothes/detail?id=${record.id}`);
  await button(page, '归还').tap();
  const [{ id, name }] = platform.data(warehouses);
  const warehouse = button(page, name);
  await warehouse.tap();
  await warehouse.tap();
  answer();
  // The first location appears where the warehouse was. A tap on it right now still means the warehouse.
  await button(page, 'A-01').tap();
  await page.waitForTimeout(1000);
  expect(returns(platform)).toHaveLength(0);
  expect(platform.received.filter(({ path }) => path.endsWith(id))).toHaveLength(1);
  await button(page, 'A-02').tap();
  await expect(alert(page, '归还成功')).toBeVisible();
});

test('a double tap on a choice doesn’t send the form behind it', async ({ page, platform }) => {
  await page.goto('/sampleClothes/edit/0?type=add');
  await button(page, '选择样衣').tap();
  await page.getByRole('checkbox').first().tap();
  await doubleTap(button(page, '确定'), page.getByRole('dialog'), 'detached');
  await expect(page.getByText('借出:1件')).toBeVisible();
  expect(platform.sent('batch-lend')).toBeUndefined();
});

test('a double tap brings back one garment, and not the next that moves up', async ({
  page,
  platform,
}) => {
  const [counted] = garmentLabels(platform.data);
  const scan = await openScanner(page);
  await page.goto('/');
  await scan(counted);
  await page.getByText('借还记录').tap();
  const changed = page.getByRole('tab', { name: '已归还2' });
  await doubleTap(button(page, '归还').first(), changed);
  expect(returns(platform)).toHaveLength(1);
});

/** The pieces of an SKU that are lent: three with one person, then one with another. */
const heldOf = (platform: Platform, skuCode: string) =>
  platform.data(garments).records.filter((one) => one.skuCode === skuCode && one.status === 1);

test('garments come back in a batch: chosen in the list, scanned, and some left out again', async ({
  page,
  platform,
}) => {
  const [lent, closed, others] = ['27BQ125001S', '27BQ125001M', '27DK124701S'].map((skuCode) =>
    heldOf(platform, skuCode),
  );
  const scan = await openScanner(page, '扫码添加');
  await page.goto('/sampleClothes?searchValue=27BQ1250');
  await button(page, '借还状态').tap();
  await page.getByRole('radio', { name: '待归还' }).tap();
  await expect(page.getByText('已转借')).toHaveCount(0);
  await longPress(page, page.getByText('27BQ125001S').first());
  await button(page, '全选').tap();
  await button(page, '归还').tap();

  // The warehouse of one of them has closed.
  await page.getByRole('button', { name: '归还仓位:旧样衣仓' }).tap();
  await button(page, '设计中心样衣间').tap();
  await expect(page.getByText('归还仓位:设计中心样衣间/-')).toBeVisible();
  await scan('27DK124701S');
  const line = (code: string) => page.getByRole('button', { name: new RegExp(`^移除.*${code}`) });
  await expect(line('27DK1247')).toHaveCount(2);
  for (const { lengUserName } of [others[0], others[3]]) {
    await expect(page.getByText(`持有人:${lengUserName}`)).toBeVisible();
  }
  await page
    .getByRole('button', { name: /^27DK1247.*增加$/ })
    .first()
    .tap();
  await line('27DK1247').last().tap();
  await line('27BQ1250.*,L,').tap();
  await expect(page.getByText('归还:7件')).toBeVisible();
  await button(page, '确定归还').tap();
  await expect(alert(page, '归还成功')).toBeVisible();
  await expect(page).toHaveURL(/\/sampleClothes\?/);

  const place = { warehouseId: expect.any(String), location: expect.any(String) };
  const [studio] = platform.data(warehouses).filter(({ name }) => name === '设计中心样衣间');
  const lineOf = (records: { id: string }[], where: object = place) => ({
    ids: records.map(({ id }) => id),
    quantity: records.length,
    ...where,
    returnedUserId: userId(brand, '林晓'),
    returnedUserType: 1,
    returnedUserName: '林晓',
    remark: null,
  });
  expect(platform.sent('batch-returned')).toEqual([
    lineOf(lent.slice(0, 3)),
    lineOf(closed, { warehouseId: studio.id, location: null }),
    lineOf(lent.slice(3, 4)),
    lineOf(others.slice(0, 2)),
  ]);
});

test('part of what somebody has is passed on, and not to the same person', async ({
  page,
  platform,
}) => {
  const lent = heldOf(platform, '27BQ125001S');
  const scan = await openScanner(page, '扫码添加');
  await page.goto('/sampleClothes/edit/0?type=add');
  await page.getByRole('tab', { name: '批量转借' }).tap();
  await scan('27BQ125001S');
  const sheet = page.getByRole('dialog');
  await expect(sheet.getByRole('radio')).toHaveCount(2);
  await sheet.getByRole('radio', { name: '周敏' }).tap();
  await sheet.getByRole('button', { name: '周敏转借数量增加' }).tap();
  await button(page, '确定').tap();

  const choose = async (group: string, name: string) => {
    await page.getByRole('combobox', { name: '转借人' }).tap();
    await page.getByRole('tab', { name: group }).tap();
    await page.getByRole('radio', { name }).tap();
    await button(page, '确定').tap();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  };
  await choose('员工', '周敏');
  await button(page, '确定转借').tap();
  await expect(alert(page, '27BQ1250借出人是自己，无需转借')).toBeVisible();
  expect(platform.sent('batch-lending')).toBeUndefined();

  await choose('供应商', '盛元针织');
  await page.getByRole('textbox', { name: '备注' }).fill('外拍');
  await button(page, '确定转借').tap();
  await expect(alert(page, '转借成功')).toBeVisible();
  expect(platform.sent('batch-lending')).toEqual([
    {
      ids: lent.slice(0, 2).map(({ id }) => id),
      quantity: 2,
      lengingUserId: expect.any(String),
      lengingUserType: 3,
      lengingUserName: '盛元针织',
      remark: '外拍',
    },
  ]);

  // A supplier's piece comes back like anybody's.
  await page.goto(`/sampleClothes/detail?id=${lent[0].id}`);
  await button(page, '归还').tap();
  await expect(alert(page, '归还成功')).toBeVisible();
});

test('what is done with a garment is done with the one on the screen', async ({
  page,
  platform,
}) => {
  const [late, shown] = heldOf(platform, '27BQ125001S');
  platform.on('GET /api/warehousecenter/sample-circulate/<id>', async ({ params }, next) => {
    if (params.id === late.id) await delay(1500);
    return next();
  });
  await page.goto('/sampleClothes?searchValue=27BQ1250');
  const cards = page.getByRole('link').filter({ hasText: /27BQ125001S.*周敏/ });
  await cards.nth(0).tap();
  await expect(page).toHaveURL(/detail/);
  await button(page, '返回').last().tap();
  await cards.nth(1).tap();
  await expect(page.getByText('流转记录').first()).toBeVisible();
  await page.waitForTimeout(1500);
  await button(page, '归还').tap();
  await expect(alert(page, '归还成功')).toBeVisible();
  expect(platform.sent('batch-returned')).toMatchObject([{ ids: [shown.id] }]);
  // What is back can't be passed on or returned once more.
  await expect(page.getByText('已归还').last()).toBeVisible();
  await expect(button(page, '归还')).toHaveCount(0);
});

test('a garment goes into the tab in which it was scanned, however late its reply', async ({
  page,
  platform,
}) => {
  const [, inStock] = garmentLabels(platform.data);
  platform.on('GET /api/warehousecenter/sample-circulate/by-bar-code', async (_call, next) => {
    await delay(1000);
    return next();
  });
  const scan = await openScanner(page, '扫码添加');
  await page.goto('/sampleClothes/edit/0?type=add');
  const question = page.waitForRequest(/by-bar-code/);
  await scan(inStock);
  await question;
  await page.getByRole('tab', { name: '批量归还' }).tap();
  await page.waitForTimeout(1200);
  await expect(page.getByText('归还:0件')).toBeVisible();
  await page.getByRole('tab', { name: '批量借出' }).tap();
  await expect(page.getByText('借出:1件')).toBeVisible();
});

test('a batch goes on with what it is for when its page is loaded anew, and so does the next', async ({
  page,
}) => {
  const shown = page.getByRole('tab', { name: '批量归还', selected: true });
  await page.goto('/sampleClothes');
  await button(page, '新增').tap();
  await page.getByRole('tab', { name: '批量归还' }).tap();
  await expect(shown).toBeVisible();
  await page.reload();
  await expect(shown).toBeVisible();
  await button(page, '取消').tap();
  await button(page, '新增').tap();
  await expect(shown).toBeVisible();
});

test('garments that are chosen by hand come in once, and stay away when they are left out', async ({
  page,
}) => {
  await page.goto('/sampleClothes/edit/0?type=add');
  const chooseRow = async (index: number) => {
    await button(page, '选择样衣').tap();
    await page.getByRole('checkbox').nth(index).tap();
    await button(page, '确定').tap();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  };
  await chooseRow(0);
  await button(page, /^移除/).tap();
  await chooseRow(1);
  await chooseRow(2);
  await expect(page.getByText('借出:2件')).toBeVisible();
});

test('of many scanned garments, the last one is in view, and none counts twice', async ({
  page,
  platform,
}) => {
  const pieces = platform
    .data(garments)
    .stock.filter(({ garment, quantity }) => garment.uniqueCode && quantity === 1)
    .slice(0, 7)
    .map(({ garment }) => garment);
  const scan = await openScanner(page, '扫码添加');
  await page.goto('/sampleClothes/edit/0?type=add');
  const line = ({ sampleCode, colorName, sizeName }: (typeof pieces)[number]) =>
    page.getByRole('button', { name: `移除${sampleCode} ${colorName},${sizeName}` }).last();
  for (const [index, piece] of pieces.entries()) {
    await scan(piece.uniqueCode!);
    await expect(page.getByText(`借出:${index + 1}件`)).toBeVisible();
    await expect(line(piece)).toBeInViewport({ ratio: 1 });
  }
  await scan(pieces[1].uniqueCode!);
  await expect(alert(page, '样衣已在明细中')).toBeVisible();
  await expect(line(pieces[1])).toBeInViewport({ ratio: 1 });
  await expect(page.getByText('借出:7件')).toBeVisible();
});

test('a scan at home leads to an order, to a garment or nowhere', async ({ page, platform }) => {
  const [counted, inStock, lent] = garmentLabels(platform.data);
  const { own } = platform.data(caseOrders);
  const asked = () => platform.received.filter(({ path }) => path.endsWith('/by-bar-code')).length;
  const scan = await openScanner(page);
  await page.goto('/');
  await scan('没有这个编码');
  await expect(alert(page, '打样编码不存在')).toBeVisible();

  await scan(lent);
  await expect(page.getByText(`唯一码:${lent}`)).toBeVisible();
  await button(page, '转借').tap();
  await expect(alert(page, '转借成功')).toBeVisible();
  await button(page, '转借').tap();
  await expect(alert(page, '借出人是自己，无需转借')).toBeVisible();
  await button(page, '归还').tap();
  await expect(alert(page, '归还成功')).toBeVisible();
  await expect(button(page, '借出')).toBeVisible();
  await button(page, '关闭').tap();

  await scan(inStock);
  await button(page, '借出').tap();
  await expect(alert(page, '借出成功')).toBeVisible();
  await button(page, '关闭').tap();

  await scan(counted);
  await expect(page.getByText('5', { exact: true })).toBeVisible();
  await page.getByText('借还记录').tap();
  const back = button(page, '归还').first();
  // Wait until the sheet has risen. A tap that misses the button is tried again after scrolling, and that turns the
  // tabs.
  await (await back.elementHandle())!.waitForElementState('stable');
  await back.tap();
  await expect(page.getByRole('tab', { name: '已归还2' })).toBeVisible();
  await button(page, '关闭').last().tap();
  await expect(page.getByText('6', { exact: true })).toBeVisible();
  await button(page, '借出').tap();
  await page.getByRole('radio').first().tap();
  // The garment is lent, whether its stock can be shown or not.
  platform.on('GET /api/warehousecenter/sample-circulate/by-bar-code', () => fail(500));
  await button(page, '确定').tap();
  await expect(button(page, '确定')).toHaveCount(0);
  await button(page, '关闭').tap();

  const before = asked();
  await scan(own.proofingCode);
  await expect(page).toHaveURL(/\/proofing\/myTask\//);
  expect(asked()).toBe(before);
});

test('of two garments that are scanned on a slow network, none is forgotten', async ({
  page,
  platform,
}) => {
  const codes = ['27BQ125001S', '27DK124701S'];
  const asked = () => platform.received.filter(({ path }) => path.endsWith('/by-bar-code')).length;
  platform.on('GET /api/warehousecenter/sample-circulate/by-bar-code', async (_call, next) => {
    while (asked() < codes.length) await delay(50);
    return next();
  });
  const scan = await openScanner(page, '扫码添加');
  await page.goto('/sampleClothes');
  await button(page, '新增').tap();
  for (const [index, code] of codes.entries()) {
    await scan(code);
    await expect.poll(asked).toBe(index + 1);
  }
  const sheet = page.getByRole('dialog');
  const takeOne = async () => {
    await sheet.getByRole('radio').first().tap();
    await sheet.getByRole('button', { name: '确定' }).tap();
  };
  await takeOne();
  await takeOne();
  await expect(page.getByText('2个款,2个SKU')).toBeVisible();

  // Whoever leaves before the reply isn't led away from where they are by then.
  platform.on('POST /api/warehousecenter/sample-circulate/batch-lend', async (_call, next) => {
    await delay(1000);
    return next();
  });
  await button(page, '确定借出').tap();
  await button(page, '取消').tap();
  await expect(alert(page, '借出成功')).toBeVisible();
  await page.waitForTimeout(500);
  await expect(page).toHaveURL('/sampleClothes');
});
