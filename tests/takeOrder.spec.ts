import type { Page } from '@playwright/test';

import type { ReceiveOrderQuery, ReceiveOrderQueryResult } from '@/services/oms/receiveOrderCenter';

import { maker } from '../gateway/data/people';
import { purchaseOrders } from '../gateway/data/purchaseOrders';
import type { Call } from '../gateway/platform';
import { button, enterAs, expect, hold, test, type Platform } from './fixtures';

const query = '/api/oms/receive-order-center/query';

const waiting = (platform: Platform) =>
  platform
    .data(purchaseOrders)
    .filter(({ supplier, status }) => supplier.id === maker.id && status === 1);

const queries = ({ received }: Platform) =>
  received.filter(({ path }) => path === query).map(({ body }) => body);

/** The number of an order in the list. */
const code = (page: Page, text: string) => page.getByTestId('list').getByText(text);

const filterBy = async (page: Page, name: string, choice: string) => {
  await button(page, name).tap();
  await page.getByRole('radio', { name: choice }).tap();
};

test.beforeEach(({ page }) => enterAs(page, 'chenguodong'));

test('an order is taken on its card and another one refused on its page', async ({
  page,
  platform,
}) => {
  const [first, second] = waiting(platform);
  const total = waiting(platform).length;
  await page.goto('/oms/takeOrder');
  await expect(page.getByText(String(total), { exact: true })).toBeVisible();
  expect(queries(platform)).toHaveLength(1);

  // Its card knows of it before the list does.
  const answer = hold(platform, `POST ${query}`);
  await button(page, '接单').first().tap();
  await button(page, '确定').tap();
  await expect(page.getByText('接单成功')).toBeVisible();
  await expect(page.getByTestId('list').getByText('已接单')).toBeVisible();
  answer();
  await expect(code(page, first.code)).toHaveCount(0);
  await expect(page.getByText(String(total - 1), { exact: true })).toBeVisible();

  await page.getByRole('link', { name: second.styles[0].style.code }).first().tap();
  await button(page, '拒单').last().tap();
  const reason = page.getByRole('textbox', { name: '拒单原因' });
  await reason.fill('面料到不了');
  platform.on('POST /api/oms/receive-order-center/refused', (_call, next) => {
    second.purchaseOrderStatus = second.purchaseOrderStatus === 2 ? 1 : 2;
    return next();
  });
  await button(page, '确定').tap();
  await expect(page.getByText('订单状态异常，请联系客户处理')).toBeVisible();
  await expect(reason).toHaveValue('面料到不了');
  await button(page, '确定').tap();
  await expect(page.getByRole('textbox', { name: '拒单原因' })).toHaveCount(0);
  await expect(page.getByText('拒单原因:')).toBeVisible();
  await expect(page.getByText('面料到不了')).toBeVisible();
  await expect(button(page, '接单').last()).toBeHidden();

  await button(page, '返回').last().tap();
  await expect(code(page, second.code)).toHaveCount(0);
  await filterBy(page, '待接单', '已拒绝');
  await expect(code(page, second.code)).toBeVisible();
  await filterBy(page, '已拒绝', '已接单');
  await expect(code(page, first.code)).toBeVisible();
});

test('an order whose state comes as a text can be taken', async ({ page, platform }) => {
  platform.on(`POST ${query}`, async (_call, next) => {
    const reply = (await next()) as ReceiveOrderQueryResult;
    for (const order of reply.pageList!.items!) order.status = String(order.status);
    return reply;
  });
  await page.goto('/oms/takeOrder');
  await button(page, '接单').first().tap();
  await button(page, '确定').tap();
  await expect(page.getByText('接单成功')).toBeVisible();
});

test('an order that its customer has stopped opens no dialog', async ({ page, platform }) => {
  for (const order of waiting(platform)) order.purchaseOrderStatus = 2;
  await page.goto('/oms/takeOrder');
  await button(page, '接单').first().tap();
  await expect(page.getByText('订单状态异常，请联系客户处理~')).toBeVisible();
  await expect(button(page, '确定')).toHaveCount(0);
});

test('state and days narrow the orders together, on every page', async ({ page, platform }) => {
  await page.clock.install({ time: new Date('2027-03-10T10:00:00+08:00') });
  platform.on(`POST ${query}`, async ({ body }: Call<ReceiveOrderQuery>, next) => {
    const reply = (await next()) as { pageList: { items: { id: string }[] } };
    const { pageIndex, pageSize } = body;
    const [order] = waiting(platform);
    const items = Array.from({ length: pageSize }, (_, i) => ({
      id: `${pageIndex}-${i}`,
      purchaseOrderNo: `${order.code}-${pageIndex}-${i}`,
      status: body.status,
      customerName: '南屿生活',
    }));
    return { ...reply, pageList: { items, hasNextPage: pageIndex < 3 } };
  });
  await page.goto('/oms/takeOrder');
  await filterBy(page, '待接单', '已接单');
  await button(page, '期望交期').tap();
  await button(page, '确定').tap();
  await expect(button(page, '2027.03.10-2027.03.10')).toBeVisible();

  const common = {
    pageSize: 50,
    sorting: 'creationTime desc',
    status: 2,
    searchDateStart: '2027-03-09T16:00:00Z',
    searchDateEnd: '2027-03-09T16:00:00Z',
  };
  await expect.poll(() => queries(platform).at(-1)).toEqual({ pageIndex: 1, ...common });
  await page.getByTestId('list').hover();
  // The rows are drawn little by little.
  await expect(async () => {
    await page.mouse.wheel(0, 5000);
    expect(queries(platform)).toContainEqual({ pageIndex: 2, ...common });
  }).toPass();
  expect(queries(platform)[0]).toEqual({
    pageIndex: 1,
    pageSize: 30,
    sorting: 'creationTime desc',
    status: 1,
  });
});

test('a late reply to a former filter leaves the totals of the present one', async ({
  page,
  platform,
}) => {
  let answer = () => {};
  const isAnswered = new Promise<void>((resolve) => (answer = resolve));
  platform.on(`POST ${query}`, async ({ body }: Call<ReceiveOrderQuery>, next) => {
    if (body.status === 1) await isAnswered;
    return { ...((await next()) as object), nonReceievdTotalOrders: body.status === 1 ? 71 : 62 };
  });
  await page.goto('/oms/takeOrder');
  await filterBy(page, '待接单', '已接单');
  await expect(page.getByText('62', { exact: true })).toBeVisible();
  const late = page.waitForResponse(/query/);
  answer();
  await late;
  await page.waitForTimeout(300);
  await expect(page.getByText('62', { exact: true })).toBeVisible();
});

test('an order that is gone says so, and leads back', async ({ page, platform }) => {
  const [order] = waiting(platform);
  platform.on('GET /api/oms/receive-order-center/<id>', () => null);
  await page.goto('/oms/takeOrder');
  await page.getByRole('link', { name: order.styles[0].style.code }).first().tap();
  await expect(page.getByText('暂无数据')).toBeInViewport();
  await button(page, '返回').last().tap();
  await expect(code(page, order.code)).toBeInViewport();
});

test('an order that is being taken in the list can not be refused on its page', async ({
  page,
  platform,
}) => {
  const [order] = waiting(platform);
  const answer = hold(platform, 'POST /api/oms/receive-order-center/<id>/receive');
  await page.goto('/oms/takeOrder');
  await button(page, '接单').first().tap();
  await button(page, '确定').tap();
  await button(page, '取消').tap();
  await page.getByRole('link', { name: order.styles[0].style.code }).first().tap();
  await button(page, '拒单').last().tap();
  const reason = page.getByRole('textbox', { name: '拒单原因' });
  await reason.fill('面料到不了');
  await button(page, '确定').tap();
  await expect(page.getByText('订单正在处理中，请稍候')).toBeVisible();
  await expect(reason).toHaveValue('面料到不了');
  answer();
  await expect(page.getByText('接单成功')).toBeVisible();
  await expect(button(page, '查看生产进度')).toBeVisible();
  expect(platform.received.filter(({ path }) => path.endsWith('/refused'))).toEqual([]);
});

test('a style is called by what it has of code and name', async ({ page, platform }) => {
  let name = '';
  platform.on(`POST ${query}`, async (_call, next) => {
    const reply = (await next()) as ReceiveOrderQueryResult;
    const [first, second] = reply.pageList!.items!.flatMap((order) => order.productInfos ?? []);
    name = first.productName!;
    first.productCode = null!;
    Object.assign(second, { productCode: null, productName: null });
    return reply;
  });
  await page.goto('/oms/takeOrder');
  const styles = page.getByTestId('list').getByRole('link');
  await expect(styles.nth(0).getByText(name, { exact: true })).toBeVisible();
  await expect(styles.nth(1).getByText('-', { exact: true }).first()).toBeVisible();
});

test('what waits stays in view when a state is chosen by keys', async ({ page }) => {
  await page.goto('/oms/takeOrder');
  await expect(page.getByText('待接总件数')).toBeInViewport();
  await button(page, '待接单').press('Enter');
  const choice = page.getByRole('radio', { name: '已拒绝' });
  await expect(choice).toBeVisible();
  const isChosen = () => choice.evaluate((radio) => radio === document.activeElement);
  while (!(await isChosen())) await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(button(page, '已拒绝')).toBeFocused();
  await expect(page.getByText('待接总件数')).toBeInViewport();
});
