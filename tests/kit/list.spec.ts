import type { Page } from '@playwright/test';

import { proofingOrders } from '../../gateway/data/proofingOrders';
import { fail } from '../../gateway/platform';
import type { SaveAssignRequest } from '../../src/services/developecenter/proofingOrder';
import type { PagedQuery } from '../../src/services/types';
import { button, enterAs, expect, hold, kitTest as test } from '../fixtures';
import { swipe } from '../touch';

const pageList = 'POST /api/developecenter/proofing-order/page-list';
const assign = 'POST /api/developecenter/proofing-order/save-assign';
const orders = proofingOrders();

const list = (page: Page) => page.getByTestId('list');
const row = (page: Page, code: string) => page.getByTestId('row').filter({ hasText: code });

async function search(page: Page, text: string) {
  await button(page, '搜索').tap();
  await page.getByRole('textbox').fill(text);
  await page.keyboard.press('Enter');
}

const often = { intervals: [50] };

/** Scrolls to the last row that is loaded. Returns the distance from the top. */
const scrollDown = (page: Page) =>
  list(page).evaluate((view) => {
    view.scrollTop = view.scrollHeight;
    return view.scrollTop;
  });

/** Scrolls past the first page, however long that takes. Returns the code of the last row. */
async function scrollFar(page: Page): Promise<string> {
  await expect.poll(() => scrollDown(page), often).toBeGreaterThan(7000);
  const text = await page.getByTestId('row').last().textContent();
  return text!.slice(0, 11);
}

/** The orders of each assignment that has reached the platform. */
const assigned = ({ received }: { received: { path: string; body: unknown }[] }) =>
  received
    .filter(({ path }) => assign.endsWith(path))
    .map(({ body }) => (body as SaveAssignRequest).proofingOrderIds);

/** The text that stands in the page's searches, and the number of conditions from its filters. */
function questionOf({ fuzzyQuery, filterQuery }: PagedQuery) {
  const [{ conditions: texts = [] }] = fuzzyQuery!.filters;
  const [{ conditions: filters = [] }] = filterQuery!.filters;
  return { text: texts[0]?.value[0], filters: filters.length };
}

test.beforeEach(async ({ page }) => {
  await enterAs(page, 'linxiao');
});

test('finds, filters and scrolls to the end, past a late reply and a failing page', async ({
  page,
  platform,
}) => {
  let isDown = true;
  let overtake = () => {};
  const isOvertaken = new Promise<void>((resolve) => (overtake = resolve));
  platform.on(pageList, async ({ body }: { body: PagedQuery }, next) => {
    const { text, filters } = questionOf(body);
    if (text && filters === 0) await isOvertaken;
    if (body.pageIndex === 3 && isDown) fail(500);
    return next();
  });
  await page.goto('/list');
  await expect(row(page, orders[0].proofingCode)).toBeVisible();

  await search(page, '垂感');
  await button(page, '单据状态').tap();
  await page.getByRole('radio', { name: '已拒绝' }).tap();
  const rejected = orders.filter((o) => o.sampleName?.includes('垂感') && o.auditState === 4);
  await expect(row(page, rejected[0].proofingCode)).toBeVisible();
  const late = page.waitForResponse(/page-list/);
  overtake();
  await late;
  await expect(row(page, rejected[0].proofingCode)).toBeVisible();

  await button(page, '已拒绝').tap();
  await page.getByRole('radio', { name: '已审核' }).tap();
  const audited = orders.filter((o) => o.sampleName?.includes('垂感') && o.auditState === 3);
  await expect(row(page, audited[0].proofingCode)).toBeVisible();

  const asked = platform.received.length;
  const retry = button(page, '加载失败，点击重试');
  await expect.poll(() => scrollDown(page).then(() => retry.isVisible()), often).toBe(true);
  // As long as the list still moves, it asks again by itself.
  await retry.tap({ trial: true });
  isDown = false;
  await retry.tap();
  const last = row(page, audited.at(-1)!.proofingCode);
  await expect.poll(() => scrollDown(page).then(() => last.isVisible()), often).toBe(true);
  await expect(page.getByText('已经到底了...')).toBeVisible();
  const pages = platform.received.slice(asked).map(({ body }) => (body as PagedQuery).pageIndex);
  expect([...new Set(pages)]).toEqual([2, 3, 4]);
});

test('comes back from the search with the parameters of its own route', async ({
  page,
  platform,
}) => {
  const term = '100%25 &a=b#';
  await page.goto('/frames');
  await page.getByRole('link', { name: '批量操作' }).tap();
  const title = page.getByRole('heading', { name: '春季评审 50% & #1' });
  await expect(title).toBeVisible();
  await search(page, term);
  await expect(title).toBeVisible();
  await expect(page.getByText('未搜索到相关内容')).toBeVisible();
  expect(questionOf(platform.received.at(-1)!.body as PagedQuery).text).toBe(term);

  await button(page, '搜索').tap();
  await expect(page.getByRole('textbox')).toHaveValue(term);
  await button(page, '清空').tap();
  await expect(row(page, orders[0].proofingCode)).toBeVisible();
  await button(page, '搜索').tap();
  await button(page, term).tap();
  await expect(page.getByText('未搜索到相关内容')).toBeVisible();

  // The list was there only once.
  await button(page, '返回').tap();
  await expect(page.getByRole('link', { name: '批量操作' })).toBeVisible();
});

test('keeps its place below a detail, and costs little there', async ({ page }) => {
  await page.goto('/list');
  const place = row(page, await scrollFar(page));
  await place.tap();
  await expect(page).toHaveURL(/detail/);
  await expect.poll(() => page.locator('*').count()).toBeLessThan(5000);
  await page.goBack();
  // The list takes a moment to find out where it stands.
  await page.waitForTimeout(500);
  await expect(place).toBeInViewport();
});

test('is loaded anew on the way back without moving, and by pulling it down', async ({
  page,
  platform,
}) => {
  const current = platform.data(proofingOrders);
  await page.goto('/meeting');
  const code = await scrollFar(page);
  await row(page, code).tap();
  await expect(page).toHaveURL(/detail/);
  current.find(({ proofingCode }) => proofingCode === code)!.sampleName = '改过的名称';
  await page.goBack();
  await expect(row(page, '改过的名称')).toBeInViewport();

  await list(page).evaluate((view) => (view.scrollTop = 0));
  await expect(row(page, current[0].proofingCode)).toBeInViewport();
  current[0].proofingCode = 'DY000000002';
  await swipe(page, { x: 200, y: 300 }, { y: 200 });
  await expect(row(page, 'DY000000002')).toBeVisible();
});

test('keeps its title and its way back when the page is reloaded', async ({ page }) => {
  await page.goto('/list');
  await expect(page.getByRole('heading', { name: '打样需求' })).toBeVisible();
  await button(page, '返回').tap();
  await expect(page.getByRole('link', { name: 'frames' })).toBeVisible();
});

test('opens with one question, which an operation without conditions gets in plain fields', async ({
  page,
  platform,
}) => {
  const questions = () =>
    platform.received.filter(({ path }) => pageList.endsWith(path)).map(({ body }) => body);
  const always = { pageIndex: 1, sorting: 'creationTime desc', searchType: 0 };
  await page.goto('/ownHeader?searchValue=衬衫');
  await expect(row(page, orders[0].proofingCode)).toBeVisible();
  await button(page, '期望交期').tap();
  await button(page, '单据状态').tap();
  await page.getByRole('radio', { name: '审核中' }).tap();
  const days = { searchDateStart: '2027-02-28T16:00:00Z', searchDateEnd: '2027-05-30T16:00:00Z' };
  await expect.poll(questions).toEqual([
    { ...always, pageSize: 30, searchKey: '衬衫' },
    { ...always, pageSize: 50, searchKey: '衬衫', ...days },
    { ...always, pageSize: 50, searchKey: '衬衫', ...days, auditState: '2' },
  ]);
});

test('does with one row what its state allows, once for two taps', async ({ page, platform }) => {
  const [other] = orders;
  const pending = orders.find(({ auditState }) => auditState === 2)!;
  const audited = orders.find(({ proofingState }) => proofingState === 1)!;
  const sheet = (title: string) => page.getByRole('dialog', { name: title });
  const more = (code: string) => row(page, code).getByRole('button', { name: '更多操作' });
  await page.goto('/meeting');
  await more(pending.proofingCode).tap();
  await expect(sheet(pending.proofingCode)).not.toContainText('指派');
  await sheet(pending.proofingCode).getByText('查看').tap();
  await expect(page).toHaveURL(/detail/);
  await page.goBack();

  // The platform refuses it, and the sheet is still there for another choice.
  await more(audited.proofingCode).tap();
  await sheet(audited.proofingCode).getByText('交付').tap();
  await expect(page.getByText('打样单未指派')).toBeVisible();
  await sheet(audited.proofingCode).getByText('指派').tap();
  await expect(page.getByText('指派成功')).toBeVisible();
  await expect(sheet(audited.proofingCode)).toHaveCount(0);

  const answer = hold(platform, assign);
  for (const { proofingCode } of [other, other, audited]) {
    await row(page, proofingCode).getByText('指派', { exact: true }).tap();
  }
  answer();
  await expect.poll(() => assigned(platform)).toEqual([[audited.id], [other.id], [audited.id]]);
});

test('does it with the rows that are ticked on the screen', async ({ page, platform }) => {
  const [first, second, third] = orders.filter(
    ({ auditState, designer }) => auditState === 3 && designer === orders[0].designer,
  );
  const pending = orders.find(({ auditState }) => auditState === 2)!;
  const box = ({ proofingCode }: typeof first) =>
    page.getByRole('checkbox', { name: proofingCode });
  await page.goto('/meeting');
  await row(page, first.proofingCode).click({ delay: 700 });
  await button(page, '指派').last().tap();
  await expect(page.getByText('请选择一条数据')).toBeVisible();

  for (const order of [third, pending, first]) await box(order).tap();
  await button(page, '指派').last().tap();
  await expect(page.getByText('数据未审核')).toBeVisible();
  await box(pending).tap();
  await box(second).tap();
  await expect(page).toHaveURL(/meeting/);

  // Somebody else has taken one away meanwhile.
  const current = platform.data(proofingOrders);
  current.splice(
    current.findIndex(({ id }) => id === first.id),
    1,
  );
  await swipe(page, { x: 200, y: 300 }, { y: 200 });
  await expect(row(page, first.proofingCode)).toHaveCount(0);
  await button(page, '指派').last().tap();
  await expect(page.getByText('指派成功')).toBeVisible();
  expect(assigned(platform)).toEqual([[third.id, second.id]]);
  await expect(page.getByRole('checkbox')).toHaveCount(0);
});

test('a selection ends with a search', async ({ page }) => {
  await page.goto('/meeting?name=评审');
  await row(page, orders[0].proofingCode).click({ delay: 700 });
  await button(page, '全选').tap();
  await expect(button(page, '取消全选')).toBeVisible();
  await search(page, '大衣');
  await expect(row(page, '大衣').first()).toBeVisible();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await expect(button(page, '全选')).toHaveCount(0);
});

test('the search page opens from any address', async ({ page }) => {
  await page.goto('/search?back=__proto__');
  await page.getByRole('textbox').fill('衬衫');
  await page.keyboard.press('Enter');
  await expect(page.getByText('历史搜索')).toBeVisible();
});

test('an express company is handed to the screen that asked, each time anew', async ({ page }) => {
  await page.goto('/frames');
  await page.getByRole('link', { name: '快递公司' }).tap();
  await button(page, '物流公司 请选择').tap();
  await button(page, '转到 Y').tap();
  await button(page, '圆通速递').tap();
  await button(page, '物流公司 圆通速递').tap();
  await page.getByRole('textbox').fill('顺');
  await page.keyboard.press('Enter');
  await expect(button(page, '圆通速递')).toBeHidden();
  await button(page, '顺丰速运').tap();
  await expect(button(page, '物流公司 顺丰速运')).toBeVisible();
  await button(page, '返回').tap();
  await expect(page.getByRole('link', { name: '快递公司' })).toBeVisible();
});
