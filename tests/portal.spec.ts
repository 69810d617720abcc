import type { Page } from '@playwright/test';
import { delay } from 'es-toolkit';

import type { DeliveryTaskQuery } from '@/services/oms/receiveOrderCenter';

import { fail, type Call } from '../gateway/platform';
import { button, enterAs, expect, test } from './fixtures';

const centre = '/api/oms/receive-order-center';
const dayOperation = `POST ${centre}/query-calendar-order-data` as const;
const monthOperation = `GET ${centre}/calendar-by-month-and-day` as const;

/** Goods that are called after what was asked. */
const taskOf = (body: DeliveryTaskQuery) => ({
  productionFollowUpId: '7',
  productImgUrl: null,
  productName: 'deliveryDate' in body ? `衬衫 ${body.deliveryDate}` : '亚麻衬衫',
  remainQuantity: 120,
  customerName: '南屿生活',
  expectDeliveryDate: '2027-03-08T16:00:00Z',
});

const openCalendar = async (page: Page) => {
  await page.clock.install({ time: new Date('2027-03-10T10:00:00+08:00') });
  await page.goto('/oms/calendar');
};

const heading = (page: Page) => page.getByRole('heading', { name: /交付任务$/ });
const tasks = (page: Page) => page.getByRole('link');

test.describe('the calendar', () => {
  // Suppliers are in many countries, and a day is the same one everywhere.
  test.use({ timezoneId: 'Asia/Ho_Chi_Minh' });
  test.beforeEach(({ page }) => enterAs(page, 'chenguodong'));

  test('shows the day that was tapped last, and keeps it in another month', async ({
    page,
    platform,
  }) => {
    const slow = '2027-03-10T16:00:00Z';
    platform.on(dayOperation, async ({ body }: Call<{ deliveryDate: string }>) => {
      if (body.deliveryDate === slow) await delay(600);
      return [taskOf(body)];
    });
    platform.on(monthOperation, ({ query }) => [
      { expectDeliveryDate: `2027-0${query.month}-08T16:00:00Z` },
      { expectDeliveryDate: `2027-0${query.month}-20` },
      { expectDeliveryDate: `2027-0${query.month}-24T00:00:00+08:00` },
      { expectDeliveryDate: `2027-0${query.month}-26T16:00:00.000+00:00` },
    ]);
    await openCalendar(page);
    await expect(heading(page)).toHaveText('今日交付任务');
    await expect(tasks(page)).toContainText('衬衫 2027-03-09T16:00:00Z');
    const asked = platform.received.filter(({ path }) => path.startsWith(centre));
    // Both leave at the same time, and either may arrive first.
    expect(new Set(asked.map(({ query, body }) => ({ ...query, ...(body as object) })))).toEqual(
      new Set([{ year: '2027', month: '3' }, { deliveryDate: '2027-03-09T16:00:00Z' }]),
    );

    await button(page, '2027-03-11').tap();
    await button(page, '2027-03-12').tap();
    await expect(heading(page)).toHaveText('2天后交付任务');
    await expect(tasks(page)).toContainText('衬衫 2027-03-11T16:00:00Z');
    await delay(700);
    await expect(tasks(page)).toContainText('衬衫 2027-03-11T16:00:00Z');

    await button(page, '下个月').tap();
    await expect(page.getByRole('heading', { name: '2027年 04月' })).toBeVisible();
    // A time at midnight in Shanghai belongs to the day that begins.
    await expect(page.getByTestId('due')).toHaveCount(4);
    await expect(button(page, '2027-04-09').getByTestId('due')).toBeVisible();
    await expect(button(page, '2027-04-24').getByTestId('due')).toBeVisible();
    await expect(button(page, '2027-04-27').getByTestId('due')).toBeVisible();
    await expect(button(page, '2027-04-20').getByTestId('due')).toBeVisible();
    await expect(heading(page)).toHaveText('2天后交付任务');
    expect(platform.received.filter(({ path }) => path.startsWith(centre))).toHaveLength(5);
  });

  test('offers to load a failed day again, and shows no other day there', async ({
    page,
    platform,
  }) => {
    let isDown = false;
    platform.on(dayOperation, ({ body }: Call<{ deliveryDate: string }>) =>
      isDown ? fail(500) : [taskOf(body)],
    );
    await openCalendar(page);
    await expect(tasks(page)).toHaveCount(1);
    isDown = true;
    await button(page, '2027-03-09').tap();
    await expect(heading(page)).toHaveText('1天前交付任务');
    const retry = button(page, '加载失败，点击重试');
    await expect(retry).toBeVisible();
    await expect(tasks(page)).toHaveCount(0);
    isDown = false;
    await retry.tap();
    await expect(tasks(page)).toContainText('衬衫 2027-03-08T16:00:00Z');
  });
});

test('a task is found by a suggestion, and what was typed is remembered', async ({
  page,
  platform,
}) => {
  await enterAs(page, 'chenguodong');
  const name = '衬衫A&B=1%#';
  platform.on(`GET ${centre}/product-by-conditions`, () => [
    { productName: null },
    { productName: name },
  ]);
  platform.on(dayOperation, ({ body }: Call<DeliveryTaskQuery>) => [taskOf(body)]);
  await page.clock.setFixedTime('2027-03-10T00:10:00+08:00');
  await page.goto('/oms/searchTask');
  await page.getByRole('textbox').pressSequentially('衬衫', { delay: 60 });
  await button(page, name).tap();

  await expect(tasks(page)).toContainText('亚麻衬衫');
  await expect(tasks(page)).toContainText('1 日前');
  expect(platform.sent('query-calendar-order-data')).toEqual({
    containsType: 0,
    containsKey: name,
  });
  const asked = platform.received.filter(({ path }) => path.endsWith('product-by-conditions'));
  expect(asked.map(({ query }) => query)).toEqual([{ containsKey: '衬衫' }]);

  await page.goBack();
  await page.reload();
  await expect(button(page, '衬衫')).toBeVisible();
  await button(page, '清空历史').tap();
  await button(page, '确定').tap();
  await expect(button(page, '衬衫')).toHaveCount(0);
  await page.reload();
  await expect(page.getByText('历史搜索')).toBeVisible();
  await expect(button(page, '衬衫')).toHaveCount(0);
});

test('who has chosen by what to search can type at once', async ({ page }) => {
  await enterAs(page, 'chenguodong');
  await page.goto('/oms/searchTask');
  await page.getByRole('textbox').fill('衬衫');
  for (const type of ['客户', '客户', '商品']) {
    await button(page, /^搜索./).tap();
    await button(page, type).tap();
    await expect(page.getByRole('textbox')).toBeFocused();
    await expect(page.getByRole('textbox')).toHaveValue('');
    await page.keyboard.type('南屿');
    await expect(page.getByRole('textbox')).toHaveValue('南屿');
  }
});

test('only the guide is open to people without an account', async ({ page }) => {
  for (const [address, words] of [
    ['/oms/guide', '已注册，去登录'],
    ['/oms/guide/invite', '接受邀请'],
    ['/oms/guide/download', '点击下载APP'],
  ]) {
    await page.goto(address);
    await expect(button(page, words)).toBeVisible();
  }
  await page.goto('/oms/calendar');
  await expect(page).toHaveURL(/\/Welcome$/);
});

test('a finger moves a table on the whole screen, and not the page around it', async ({ page }) => {
  await enterAs(page, 'chenguodong');
  await page.goto('/oms/returnGoods');
  await page.getByRole('link').first().tap();
  await button(page, '横屏查看退货明细').first().tap();
  await expect(button(page, '关闭')).toBeInViewport({ ratio: 1 });
  // A phone's browser makes room for what reaches beyond the screen.
  expect(await page.evaluate(() => innerWidth)).toBe(page.viewportSize()!.width);
});
