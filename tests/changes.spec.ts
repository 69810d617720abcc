import type { Page, Route } from '@playwright/test';

import { maker } from '../gateway/data/people';
import { purchaseOrders } from '../gateway/data/purchaseOrders';
import { button, enterAs, expect, hold, test, type Platform } from './fixtures';

const center = '/api/oms/receive-order-center';

const waiting = (platform: Platform) =>
  platform
    .data(purchaseOrders)
    .filter(({ supplier, status }) => supplier.id === maker.id && status === 1);

const code = (page: Page, text: string) => page.getByTestId('list').getByText(text);
const unsure = (page: Page, act: string) =>
  page.getByRole('dialog', { name: '提示' }).getByText(`没有收到回复，${act}可能已经成功`);

test.beforeEach(({ page }) => enterAs(page, 'chenguodong'));

test('who leaves while an order is being taken finds it taken in the list', async ({
  page,
  platform,
}) => {
  const [order] = waiting(platform);
  const release = hold(platform, `POST ${center}/${order.id}/receive`);
  await page.goto('/oms/takeOrder');
  await page.getByRole('link', { name: order.styles[0].style.code }).first().tap();
  await button(page, '接单').last().tap();
  await button(page, '确定').tap();
  await page.goBack();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.goBack();
  await expect(code(page, order.code)).toBeVisible();

  release();
  await expect(page.getByText('接单成功')).toBeVisible();
  await expect(code(page, order.code)).toHaveCount(0);
});

test('a list shows what has changed while the app was aside', async ({ page, platform }) => {
  const [order] = waiting(platform);
  await page.goto('/oms/takeOrder');
  await expect(code(page, order.code)).toBeVisible();
  order.status = 2;
  await page.evaluate(() => {
    const later = Date.now() + 70_000;
    Date.now = () => later;
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await expect(code(page, order.code)).toHaveCount(0);
});

const lost = [
  { name: 'is broken off', answer: (route: Route) => route.abort() },
  {
    name: 'is a gateway that waited in vain',
    answer: (route: Route) => route.fulfill({ status: 504 }),
  },
];

for (const { name, answer } of lost) {
  test(`a reply that ${name} leaves open what has come of it`, async ({ page, platform }) => {
    const [order, next] = waiting(platform);
    await page.route(`**${center}/*/receive`, async (route) => {
      await route.fetch();
      await answer(route);
    });
    await page.goto('/oms/takeOrder');
    await button(page, '接单').first().tap();
    await button(page, '确定').tap();
    await expect(unsure(page, '接单')).toBeVisible();
    await expect(page.getByRole('alert')).toHaveCount(0);
    // The list behind knows already.
    await expect(code(page, order.code)).toHaveCount(0);
    await expect(code(page, next.code)).toBeVisible();
  });
}

test('when the network goes with the reply, nothing sounds as if it had failed', async ({
  page,
  context,
}) => {
  await page.route(`**${center}/*/receive`, async (route) => {
    await route.fetch();
    await context.setOffline(true);
    await route.abort();
  });
  await page.goto('/oms/takeOrder');
  await button(page, '接单').first().tap();
  await button(page, '确定').tap();
  await expect(unsure(page, '接单')).toBeVisible();
  expect(await page.getByRole('alert').innerText()).toBe('刷新失败，显示的可能不是最新内容');
  // The question below the message has closed as well: nobody has to answer it a second time.
  await button(page, '确定').tap();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('what was typed stays after a lost reply, and can be sent again', async ({
  page,
  platform,
}) => {
  const [order] = waiting(platform);
  let isLost = true;
  await page.route(`**${center}/refused`, (route) => (isLost ? route.abort() : route.continue()));
  await page.goto('/oms/takeOrder');
  await button(page, '拒单').first().tap();
  const reason = page.getByRole('textbox', { name: '拒单原因' });
  await reason.fill('面料到不了');
  await button(page, '确定').tap();
  await expect(unsure(page, '拒单')).toBeVisible();
  await button(page, '确定').last().tap();
  await expect(unsure(page, '拒单')).toHaveCount(0);
  await expect(reason).toHaveValue('面料到不了');
  isLost = false;
  await button(page, '确定').tap();
  await expect(page.getByText('操作成功')).toBeVisible();
  expect(order.status).not.toBe(1);
});

test('who is found to have refused an order is not asked for the reason again', async ({
  page,
  platform,
}) => {
  const [order] = waiting(platform);
  await page.route(`**${center}/refused`, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await page.goto(`/oms/takeOrder/detail/${order.id}`);
  await button(page, '拒单').tap();
  await page.getByRole('textbox', { name: '拒单原因' }).fill('面料到不了');
  await button(page, '确定').tap();
  await expect(unsure(page, '拒单')).toBeVisible();
  await button(page, '确定').last().tap();
  await expect(page.getByText('拒单原因:')).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

const refusals = [
  { name: 'a fault', answer: { status: 500 }, text: '500: 访问服务失败' },
  { name: '"false"', answer: { json: { code: 200, data: false } }, text: '操作失败' },
];

for (const { name, answer, text } of refusals) {
  test(`${name} is an answer and is told as one`, async ({ page }) => {
    await page.route(`**${center}/*/receive`, (route) => route.fulfill(answer));
    await page.goto('/oms/takeOrder');
    await button(page, '接单').first().tap();
    await button(page, '确定').tap();
    await expect(page.getByRole('alert')).toHaveText(text);
    await expect(unsure(page, '接单')).toHaveCount(0);
  });
}
