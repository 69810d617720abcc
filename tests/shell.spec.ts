import type { Route } from '@playwright/test';

import { notices } from '../gateway/data/notices';
import { proofingOrders } from '../gateway/data/proofingOrders';
import { fail } from '../gateway/platform';
import { button, enterAs, expect, hold, test } from './fixtures';
import { swipe } from './touch';

test('without a session every address ends on the sign-in side', async ({ page }) => {
  for (const path of ['/', '/proofing/detail/123', '/oms/work', '/nowhere']) {
    await page.goto(path);
    await expect(page).toHaveURL(/\/Welcome$/);
  }
});

test('a stored session loads its modules before the tabs appear', async ({ page, platform }) => {
  await enterAs(page, 'linxiao');
  const answer = hold(platform, 'GET /api/permissioncenter/user-home-page-module');
  await page.goto('/');
  // All leave at the same time, and any may arrive first.
  await expect
    .poll(() => platform.received.map(({ path }) => path).sort())
    .toEqual([
      '/api/messagecenter/instant-message/new',
      '/api/messagecenter/message-session',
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
  await expect(page).toHaveTitle('未找到页面');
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
  // Screens that ask for the window's width get that of the column.
  await page.goto('/apply');
  const quickApp = (await button(page, '样衣借还').first().boundingBox())!;
  expect(quickApp.width).toBeLessThan(430 / 5);
  await page.setViewportSize({ width: 844, height: 390 });
  await expect.poll(place).toEqual({ x: 0, width: 844 });
});

test('a font that hangs does not keep the start, and a lost one comes with the network', async ({
  page,
  context,
}) => {
  await enterAs(page, 'linxiao');
  const asked: Route[] = [];
  await page.route(/\.ttf/, (route) => void asked.push(route));
  await page.goto('/');
  await expect.poll(() => asked.length).toBe(2);
  await expect(page.getByRole('tab', { name: '首页' })).toBeVisible({ timeout: 8000 });

  await context.setOffline(true);
  await Promise.all(asked.map((route) => route.abort()));
  await page.unroute(/\.ttf/);
  await context.setOffline(false);
  const families = () => page.evaluate(() => [...document.fonts].map(({ family }) => family));
  await expect.poll(families).toHaveLength(2);
});

test('a lost picture comes with the network, and when its list is pulled down', async ({
  page,
  context,
}) => {
  await enterAs(page, 'linxiao');
  const pictures = /\.(svg|jpe?g|png|webp)/;
  const picture = page.getByTestId('list').locator('img').first();
  const findWays = [
    async () => {
      await context.setOffline(true);
      await context.setOffline(false);
    },
    () => swipe(page, { x: 200, y: 300 }, { y: 200 }),
  ];
  for (const findWay of findWays) {
    await page.route(pictures, (route) => route.abort());
    await page.goto('/sample');
    await expect(picture).toHaveCSS('visibility', 'hidden');
    await page.unroute(pictures);
    await findWay();
    await expect(picture).toBeVisible();
    await expect
      .poll(() => picture.evaluate((image) => Reflect.get(image, 'naturalWidth')))
      .toBeGreaterThan(0);
  }
});
