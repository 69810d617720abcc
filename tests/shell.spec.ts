import { fail } from '../gateway/platform';
import { enterAs, expect, test } from './fixtures';

test('without a session every address ends on the sign-in side', async ({ page }) => {
  for (const path of ['/', '/proofing/detail/123', '/oms/work', '/nowhere']) {
    await page.goto(path);
    await expect(page).toHaveURL(/\/Welcome$/);
  }
});

test('a stored session loads its modules before the tabs appear', async ({ page, platform }) => {
  await enterAs(page, 'linxiao');
  let answer = () => {};
  platform.on(
    'GET /api/permissioncenter/user-home-page-module',
    (_call, next) => new Promise((resolve) => (answer = () => resolve(next()))),
  );
  await page.goto('/');
  await expect
    .poll(() => platform.received.map(({ path }) => path))
    .toEqual([
      '/api/permissioncenter/product-module/role-modules-for-mobile-platform',
      '/api/permissioncenter/user-home-page-module',
    ]);
  await expect(page.getByRole('tab')).toHaveCount(0);
  expect(platform.received[0].headers).toMatchObject({
    authorization: expect.stringMatching(/^Bearer .+/),
    systemid: '',
    __system: '',
  });

  answer();
  for (const title of ['工作', '应用', '经营', '更多', '首页']) {
    await page.getByRole('tab', { name: title }).tap();
    await expect(page.getByRole('tab', { name: title })).toHaveAttribute('aria-selected', 'true');
  }
});

test('a session that the platform refuses at the start ends at the sign-in', async ({
  page,
  platform,
}) => {
  await enterAs(page, 'linxiao');
  platform.on('GET /api/permissioncenter/user-home-page-module', () => fail(401));
  await page.goto('/');
  await expect(page).toHaveURL(/\/login$/);
});

test('an address that no screen has says so and leads back', async ({ page }) => {
  await enterAs(page, 'linxiao');
  await page.goto('/');
  await page.getByRole('tab', { name: '首页' }).waitFor();
  await page.goto('/nowhere');
  await expect(page.getByText('页面飞走了')).toBeVisible();
  await page.getByRole('button', { name: '返回' }).tap();
  await expect(page.getByRole('tab', { name: '首页' })).toBeVisible();
});
