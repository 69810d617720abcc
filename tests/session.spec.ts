import type { Page } from '@playwright/test';

import { accounts, tokenOf } from '../gateway/data/people';
import { fail } from '../gateway/platform';
import { enterAs, expect, test } from './fixtures';

const roleModules =
  'GET /api/permissioncenter/product-module/role-modules-for-mobile-platform' as const;
const never = () => new Promise(() => {});

const app = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).first();

test('a start that lost the role modules says so and heals by itself', async ({
  page,
  platform,
}) => {
  const mend = platform.on(roleModules, () => fail(500));
  await enterAs(page, 'linxiao');
  await page.goto('/apply');
  await expect(page.getByText('加载失败，点击重试')).toBeVisible();
  mend();
  await expect(async () => {
    // As for somebody who comes back from another tab. A load that is still failing then isn't started again.
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await expect(app(page, '样衣档案')).toBeVisible({ timeout: 2000 });
  }).toPass();
});

test('what belongs to a system asks for the lost role modules first', async ({
  page,
  platform,
}) => {
  const mend = platform.on(roleModules, () => {
    mend();
    fail(500);
  });
  await enterAs(page, 'linxiao');
  await page.goto('/proofing');
  const list = () =>
    platform.received.find(({ path }) => path.endsWith('/proofing-order/page-list'));
  await expect.poll(list).toMatchObject({ headers: { systemid: expect.stringMatching(/./) } });
});

test('a silent platform holds no start back', async ({ page, platform }) => {
  await enterAs(page, 'linxiao');
  const answer = platform.on(roleModules, never);
  await page.goto('/apply');
  await expect(page.getByRole('tab', { name: '应用' })).toBeVisible();
  await expect(app(page, '样衣档案')).toHaveCount(0);

  answer();
  await page.reload();
  await expect(app(page, '样衣档案')).toBeVisible();
  // From now on the last start's modules stand in, but for nobody else.
  platform.on(roleModules, never);
  await page.reload();
  await expect(app(page, '样衣档案')).toBeVisible();
  await signIn(page, 'chenguodong');
  await page.reload();
  await expect(page.getByRole('tab', { name: '应用' })).toBeVisible();
  await expect(app(page, '样衣档案')).toHaveCount(0);
});

test('a refused session says so on the login', async ({ page, platform }) => {
  await enterAs(page, 'linxiao');
  platform.on(roleModules, () => fail(401));
  await page.goto('/');
  await expect(page.getByRole('alert')).toHaveText('401: 访问令牌无效或已过期');
  await expect(page).toHaveURL(/\/login$/);
});

test('no table that was read on the whole screen outlasts its session', async ({
  page,
  platform,
}) => {
  const table = JSON.stringify({ title: '对账明细', columns: [], list: [{ price: '128.50' }] });
  const leave = () => page.evaluate((text) => (localStorage.acrossTableStore = text), table);
  const held = () => page.evaluate(() => localStorage.acrossTableStore);
  await enterAs(page, 'linxiao');
  await page.goto('/setting');
  await leave();
  await page.reload();
  await expect(page.getByText('林晓')).toBeVisible();
  expect(await held()).toContain('128.50');

  platform.on(roleModules, () => fail(401));
  await page.goto('/');
  await expect(page).toHaveURL(/\/login$/);
  expect(await held()).not.toContain('128.50');
  // Left behind by a run that didn't see the session end.
  await leave();
  await page.reload();
  await expect.poll(held).not.toContain('128.50');
});

test('a tab whose browser has signed somebody else in starts anew as that person', async ({
  page,
  context,
}) => {
  await page.goto('/privacyAgreement');
  await signIn(page, 'linxiao');
  await page.goto('/setting');
  await expect(page.getByText('林晓')).toBeVisible();

  const other = await context.newPage();
  await other.goto('/privacyAgreement');
  await signIn(other, 'chenguodong');
  await expect(page.getByText('陈国栋')).toBeVisible();
  await expect(page.getByText('林晓')).toHaveCount(0);
});

test('the next person on the same phone sees conversations of their own', async ({ page }) => {
  await page.goto('/privacyAgreement');
  await signIn(page, 'linxiao');
  await page.goto('/');
  await expect(page.getByText('秋冬开发群')).toBeVisible();
  await signIn(page, 'chenguodong');
  await page.goto('/');
  await expect(page.getByText('生产协调群')).toBeVisible();
  await expect(page.getByText('秋冬开发群')).toHaveCount(0);
});

test('a session that ends while a list is refreshed is told, and nothing else', async ({
  page,
  platform,
}) => {
  await enterAs(page, 'linxiao');
  await page.goto('/proofing');
  await page.getByTestId('list').getByRole('link').first().tap();
  await expect(page).toHaveURL(/detail/);
  platform.on('POST /api/developecenter/proofing-order/page-list', () => fail(401));
  await page.goBack();
  await expect(page.getByRole('alert')).toHaveText('401: 访问令牌无效或已过期');
  await page.waitForTimeout(2300);
  expect(await page.getByText('刷新失败').count()).toBe(0);
});

/** Leaves the session of a sample account in the browser, as a sign-in does. */
function signIn(page: Page, userName: string) {
  const [userId] = accounts().find((account) => account.userName === userName)!.userIds;
  const session = { token: tokenOf(userId), isAgree: true, isAgreeShowed: true };
  return page.evaluate((text) => (localStorage.persistStore = text), JSON.stringify(session));
}
