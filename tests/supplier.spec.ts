import type { Route } from '@playwright/test';

import { suppliers } from '../gateway/data/partners';
import { supplierRecords } from '../gateway/data/supplierRecords';
import { fail } from '../gateway/platform';
import { button, dialledOn, enterAs, expect, test } from './fixtures';
import { spread, swipe } from './touch';

const hangzhou = { latitude: 30.25, longitude: 120.2 };

test.beforeEach(({ page }) => enterAs(page, 'linxiao'));

test.describe('in Hangzhou', () => {
  test.use({ permissions: ['geolocation'], geolocation: hangzhou });

  test('suppliers have distances, and the nearest come first on the map', async ({
    page,
    platform,
  }) => {
    await page.goto('/supplier');
    await expect(page.getByText(/^距您[\d.]+公里$/).first()).toBeVisible();
    await expect.poll(() => platform.sent('mobile-map-query-supplier')).toMatchObject(hangzhou);

    await button(page, '切换显示方式').tap();
    const shown = page
      .getByText(/^距您[\d.]+公里$/)
      .and(page.locator(':not([aria-hidden=true] *)'));
    await expect(shown).toHaveCount(1);
    const distance = async () => Number(/[\d.]+/.exec((await shown.textContent())!)?.[0]);
    const nearest = await distance();
    await swipe(page, { x: 320, y: 640 }, { x: -250 });
    await expect.poll(distance).toBeGreaterThan(nearest);

    // A filter is asked for from the same place, and the map stays on the chosen card.
    const map = (await page.getByText('示意地图').elementHandle())!;
    const chosen = await distance();
    await button(page, '默认排序').tap();
    await page.getByText('距离近到远').tap();
    await expect
      .poll(() => platform.sent('mobile-map-query-supplier'))
      .toMatchObject({
        ...hangzhou,
        supplierOrderByWay: '1',
      });
    await expect(page.getByRole('progressbar')).toHaveCount(0);
    expect(await map.evaluate(({ isConnected }) => isConnected)).toBe(true);
    expect(await distance()).toBe(chosen);
  });

  test('two fingers zoom the map, and a key chooses a supplier there', async ({ page }) => {
    await page.goto('/supplier');
    await button(page, '切换显示方式').tap();
    const map = page.getByText('示意地图').locator('..');
    const pins = map.getByRole('button');
    await expect(pins.first()).toBeVisible();
    const distance = async () => {
      const [a, b] = [(await pins.nth(1).boundingBox())!, (await pins.nth(2).boundingBox())!];
      return Math.hypot(a.x - b.x, a.y - b.y);
    };
    const before = await distance();
    await spread(page, { x: 195, y: 300 });
    await expect.poll(async () => (await distance()) / before).toBeCloseTo(2, 1);

    const name = (await pins.nth(2).getAttribute('aria-label'))!;
    await pins.nth(1).focus();
    await page.keyboard.press('Tab');
    await page.keyboard.press('Enter');
    // The name of the chosen supplier stands below its pin and on its card.
    await expect(map.getByText(name)).toBeInViewport({ ratio: 1 });
    await expect(page.getByText(name)).toHaveCount(2);
  });

  test('a supplier that is chosen before the cards are there has its card', async ({ page }) => {
    const late: Route[] = [];
    await page.route(/gestureParts/, (route) => void late.push(route));
    await page.goto('/supplier');
    await button(page, '切换显示方式').tap();
    const map = page.getByText('示意地图').locator('..');
    const pin = map.getByRole('button').nth(2);
    const name = (await pin.getAttribute('aria-label'))!;
    await pin.press('Enter');
    await expect(page.getByText(name)).toHaveCount(1);
    for (const route of late) await route.continue();
    await expect(page.getByText(name)).toHaveCount(2);
  });
});

test('without a position the list works, calls, and hands the whole address to a map app', async ({
  page,
  platform,
}) => {
  const dialled = await dialledOn(page);
  const opened: string[] = [];
  await page.exposeFunction('tellOpened', (address: string) => opened.push(address));
  await page.addInitScript(() => {
    const tell = (address: string) => Reflect.get(window, 'tellOpened')(address);
    window.open = (address) => tell(String(address));
  });
  const [supplier] = suppliers();
  await page.goto(`/supplier?searchValue=${supplier.supplierCode}`);
  await expect(page.getByText('暂无地址信息')).toBeVisible();
  expect(platform.sent('mobile-map-query-supplier')).not.toHaveProperty('latitude');

  await button(page, '导航').tap();
  await button(page, '高德地图').tap();
  await expect
    .poll(() => opened.at(-1))
    .toContain(`&poiname=${encodeURIComponent('浙江省杭州市萧山区A&B产业园#2楼')}&`);
  // The same app listens to another address on an iPhone.
  await page.evaluate(() => {
    const value = 'Mozilla/5.0 (iPhone; CPU iPhone OS 26_1 like Mac OS X)';
    Object.defineProperty(navigator, 'userAgent', { value });
  });
  await button(page, '高德地图').tap();
  await expect.poll(() => opened.at(-1)).toMatch(/^iosamap:/);
  await button(page, '关闭').tap();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await button(page, '拨打电话').tap();
  const contact = page.getByRole('dialog').getByRole('button', { name: /138/ }).first();
  await expect(contact).toBeInViewport({ ratio: 1 });
  const number = /\d{11}/.exec((await contact.textContent())!)![0];
  await contact.tap();
  await expect.poll(() => dialled).toEqual([`tel:${number}`]);
  await button(page, '关闭').tap();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.getByText(supplier.supplierName).tap();
  await expect(page.getByText('银行信息(3)')).toBeVisible();
  await expect(page.getByText('仅自己可见，离开本页后不保留')).toBeVisible();
  await button(page, '查看身份证2').tap();
  // The picture stands behind the licence and the front of the card.
  await expect(button(page, '第3张')).toHaveAttribute('aria-pressed', 'true');
});

test('a supplier that cannot be loaded has no tabs for what is missing', async ({
  page,
  platform,
}) => {
  const [supplier] = platform.data(supplierRecords);
  supplier.trackTime = '2026-01-07T02:20:00Z';
  const mend = platform.on('POST /api/developecenter/supplier/<id>/detail', () => fail(500));
  await page.goto(`/supplier/detail/${supplier.id}`);
  const retry = button(page, '加载失败，点击重试');
  await expect(retry).toBeVisible();
  await expect(page.getByRole('tab')).toHaveText(['基本信息', '留言', '日志']);

  mend();
  await retry.tap();
  await expect(page.getByRole('tab')).toHaveCount(10);
  // In the phone's own time, as the log above it.
  await expect(page.getByText('2026-01-07 10:20:00')).toBeVisible();
});
