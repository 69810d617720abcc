import type { Page } from '@playwright/test';

import { proofingOrders } from '../../gateway/data/proofingOrders';
import { fail } from '../../gateway/platform';
import type { PagedQuery } from '../../src/services/types';
import { button, enterAs, expect, kitTest as test } from '../fixtures';
import { swipe } from '../touch';

const pageList = 'POST /api/developecenter/proofing-order/page-list';
const orders = proofingOrders();

const list = (page: Page) => page.getByTestId('list');
const row = (page: Page, code: string) => page.getByTestId('row').filter({ hasText: code });

async function search(page: Page, text: string) {
  await button(page, '搜索').tap();
  await page.getByRole('textbox').fill(text);
  await page.keyboard.press('Enter');
}

const patiently = { timeout: 20_000, intervals: [50] };

/** As far as there are rows. Gives how far that is. */
const scrollDown = (page: Page) =>
  list(page).evaluate((view) => {
    view.scrollTop = view.scrollHeight;
    return view.scrollTop;
  });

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
  platform.on(pageList, async ({ body }: { body: PagedQuery }, next) => {
    const { text, filters } = questionOf(body);
    if (text && filters === 0) await page.waitForTimeout(1000);
    if (body.pageIndex === 3 && isDown) fail(500);
    return next();
  });
  await page.goto('/list');
  await expect(row(page, orders[0].proofingCode)).toBeVisible();

  await search(page, '衬衫');
  await button(page, '单据状态').tap();
  await page.getByRole('radio', { name: '已拒绝' }).tap();
  const rejected = orders.filter((o) => o.sampleName?.includes('衬衫') && o.auditState === 4);
  await expect(row(page, rejected[0].proofingCode)).toBeVisible();
  await page.waitForTimeout(1000);
  await expect(row(page, rejected[0].proofingCode)).toBeVisible();

  await button(page, '已拒绝').tap();
  await page.getByRole('radio', { name: '已审核' }).tap();
  const audited = orders.filter((o) => o.sampleName?.includes('衬衫') && o.auditState === 3);
  await expect(row(page, audited[0].proofingCode)).toBeVisible();

  const asked = platform.received.length;
  const retry = button(page, '加载失败，点击重试');
  await expect.poll(() => scrollDown(page).then(() => retry.isVisible())).toBe(true);
  isDown = false;
  await retry.tap();
  const end = page.getByText('已经到底了...');
  await expect.poll(() => scrollDown(page).then(() => end.isVisible()), patiently).toBe(true);
  await expect(row(page, audited.at(-1)!.proofingCode)).toBeVisible();
  const pages = platform.received.slice(asked).map(({ body }) => (body as PagedQuery).pageIndex);
  expect([...new Set(pages)]).toEqual([2, 3, 4, 5, 6, 7, 8, 9, 10]);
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
  await expect.poll(() => scrollDown(page)).toBeGreaterThan(8000);
  const last = await page.getByTestId('row').last().textContent();
  const place = row(page, last!.slice(0, 11));
  await place.tap();
  await expect(page).toHaveURL(/detail/);
  await page.waitForTimeout(300);
  expect(await page.locator('*').count()).toBeLessThan(5000);
  await page.goBack();
  // The list takes a moment to find out where it stands.
  await page.waitForTimeout(500);
  await expect(place).toBeInViewport();
});

test('is loaded anew on the way back, and by pulling it down', async ({ page, platform }) => {
  const [newest] = platform.data(proofingOrders);
  await page.goto('/meeting');
  await row(page, newest.proofingCode).tap();
  await expect(page).toHaveURL(/detail/);
  newest.proofingCode = 'DY000000001';
  await page.goBack();
  await expect(row(page, 'DY000000001')).toBeVisible();

  newest.proofingCode = 'DY000000002';
  await swipe(page, { x: 200, y: 300 }, { y: 200 });
  await expect(row(page, 'DY000000002')).toBeVisible();
});

test('selects several rows after a long press, and each by one tap', async ({ page }) => {
  await page.goto('/meeting');
  const [first, second] = [1, 2].map((index) => row(page, orders[index].proofingCode));
  await first.click({ delay: 700 });
  await first.getByRole('checkbox').tap();
  await second.getByRole('checkbox').tap();
  await expect(second.getByRole('checkbox')).toBeChecked();
  await first.tap({ position: { x: 200, y: 20 } });
  await expect(page).toHaveURL(/meeting/);

  await button(page, '批量操作').tap();
  await button(page, '反审核').tap();
  await expect(page.getByText('成功反审核2条')).toBeVisible();
  await expect(page.getByRole('checkbox')).toHaveCount(0);

  await first.click({ delay: 700 });
  await button(page, '全选').tap();
  await expect(second.getByRole('checkbox')).toBeChecked();
  await button(page, '取消全选').tap();
  await expect(second.getByRole('checkbox')).not.toBeChecked();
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
