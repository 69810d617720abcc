import { notices } from '../gateway/data/notices';
import { proofingOrders } from '../gateway/data/proofingOrders';
import { fail } from '../gateway/platform';
import { button, enterAs, expect, test } from './fixtures';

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

test('a page that cannot be drawn says so and leads back, and the rest lives', async ({
  page,
  platform,
}) => {
  await enterAs(page, 'linxiao');
  const [{ title }] = platform.data(notices);
  const operation = 'POST /api/marketplacecenter/notification-manage/fetch-read-content';
  let odd: object = { title: {} };
  platform.on(operation, async (_call, next) => ({ ...((await next()) as object), ...odd }));
  await page.goto('/more');
  const notice = page.getByText(title, { exact: true });
  await notice.tap();
  const failure = button(page, '加载失败，点击重试');
  await expect(failure).toBeVisible();
  await button(page, '返回').tap();
  await expect(notice).toBeVisible();

  await notice.tap();
  await expect(failure).toBeVisible();
  odd = {};
  await failure.tap();
  await expect(notice.filter({ visible: true })).toBeVisible();
  await expect(failure).toHaveCount(0);
});

test('a quick second tap does not reach the page that the first has opened', async ({
  page,
  platform,
}) => {
  await enterAs(page, 'linxiao');
  const [order] = platform.data(proofingOrders);
  await page.goto('/proofing');
  await page.getByText(order.proofingCode).waitFor();
  const pressed = await page.evaluate(async () => {
    // A card of the list, and then a button of the order that it opens.
    const press = () => {
      const target = document.elementFromPoint(60, 812) as HTMLElement;
      target.click();
      return target.textContent;
    };
    const first = press();
    while (!document.body.innerText.includes('打样单详情')) {
      await new Promise(requestAnimationFrame);
    }
    return [first, press()];
  });
  expect(pressed[1]).not.toBe('评审');
  await button(page, '评审').tap();
  await expect(page).toHaveURL(/sampleReview/);
});

test('a wide window has the app in its middle, and a phone on its side is full of it', async ({
  page,
}) => {
  await enterAs(page, 'linxiao');
  await page.setViewportSize({ width: 1280, height: 800 });
  await page.goto('/');
  const app = page.getByRole('main');
  const tab = page.getByRole('tab', { name: '更多' });
  await tab.tap();
  const place = async () => {
    const { x, width } = (await app.boundingBox())!;
    return { x, width };
  };
  expect(await place()).toEqual({ x: 425, width: 430 });
  await page.setViewportSize({ width: 844, height: 390 });
  await expect.poll(place).toEqual({ x: 0, width: 844 });
});
