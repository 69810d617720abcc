import type { Page } from '@playwright/test';

import { brand, userId } from '../gateway/data/people';
import { proofingOrders } from '../gateway/data/proofingOrders';
import { dayOf, now } from '../gateway/data/sample';
import { refuse } from '../gateway/platform';
import { button, choose, enterAs, expect, test } from './fixtures';

const operations = '/api/developecenter/proofing-order';

/** A field of a form, which shows what is chosen. */
const field = (page: Page, name: string) => page.getByRole('button', { name: `${name} *` });

test.beforeEach(({ page }) => enterAs(page, 'linxiao'));

test('orders are found by a text and by their states', async ({ page, platform }) => {
  const lastQuery = () => platform.sent('page-list');
  await page.goto('/proofing?searchValue=半身裙');
  await expect(page.getByText('半身裙').nth(3)).toBeVisible();

  await page.getByText('单据状态').tap();
  await page.getByRole('radio', { name: '审批中' }).tap();
  await page.getByText('打样进度').tap();
  await page.getByRole('radio', { name: '未开始' }).tap();
  const condition = { fieldType: 'integer', operator: 'in', type: 'select' };
  const words = { fieldType: 'string', operator: 'contains', relation: 'or', value: ['半身裙'] };
  await expect.poll(lastQuery).toEqual({
    pageIndex: 1,
    pageSize: 50,
    sorting: 'creationTime desc',
    searchType: 0,
    filterQuery: {
      filters: [
        {
          conditions: [
            { ...condition, fieldName: 'auditState', value: ['2'] },
            { ...condition, fieldName: 'proofingState', value: ['0'] },
          ],
        },
      ],
    },
    fuzzyQuery: {
      filters: [
        {
          conditions: [
            { ...words, fieldName: 'sampleName' },
            { ...words, fieldName: 'sampleCode' },
            { ...words, fieldName: 'proofingCode' },
          ],
        },
      ],
    },
  });
  // The filter and the tag call the same state by different names.
  await expect(page.getByText('审核中').first()).toBeVisible();
  await expect(page.getByText('已审核')).toHaveCount(0);
});

test('an order is shared by two, and delivered as it was shared', async ({ page, platform }) => {
  const order = platform
    .data(proofingOrders)
    .find(({ auditState, proofingState }) => auditState === 3 && proofingState === 1)!;
  await page.goto(`/proofing/detail/${order.id}`);
  await expect(page.getByText(order.proofingCode)).toBeVisible();
  await button(page, '交付').tap();
  await expect(page.getByText('订单未指派')).toBeVisible();

  await button(page, '指派').tap();
  await choose(page, field(page, '指派组'), '样衣工');
  await field(page, '员工').tap();
  await page.getByRole('checkbox', { name: '方圆' }).tap();
  await page.getByRole('checkbox', { name: '罗敏' }).tap();
  await button(page, '确定').tap();
  await page.getByRole('textbox', { name: '方圆' }).first().fill('3');
  await page
    .getByRole('button', { name: /^罗敏.*增加$/ })
    .first()
    .tap();
  const staff = [userId(brand, '方圆'), userId(brand, '罗敏')];
  const share = (linkId: string, qty: string) => ({
    linkId,
    orders: [
      {
        proofingOrderId: order.id,
        skuQtys: expect.arrayContaining([expect.objectContaining({ qty })]),
      },
    ],
  });
  const shares = [share(staff[0], '3'), share(staff[1], '1')];
  await button(page, '提交').tap();
  await expect(page.getByText('指派成功！')).toBeVisible();
  expect(platform.sent('save-assign')).toMatchObject({
    assignGroup: 5,
    linkIds: staff,
    proofingOrderIds: [order.id],
    assignSamples: shares,
  });

  await button(page, '交付').tap();
  await choose(page, field(page, '交付类型'), '样衣交付');
  await expect(page.getByRole('textbox', { name: '方圆' }).first()).toHaveValue('3');
  await button(page, '提交').tap();
  await expect(page.getByText('交付成功！')).toBeVisible();
  expect(platform.sent('save-deliver')).toMatchObject({ deliverType: 5, deliverSamples: shares });
  await page.reload();
  await expect(page.getByText('交付时间:').locator('..')).toContainText(dayOf(now()));
});

test('quantities that could not be loaded are never delivered as none', async ({
  page,
  platform,
}) => {
  const order = platform.data(proofingOrders).find(({ proofingState }) => proofingState === 8)!;
  const mend = platform.on(`POST ${operations}/get-assign-sample-detail`, () =>
    refuse(500, '服务繁忙'),
  );
  await page.goto(`/proofing/detail/${order.id}`);
  await button(page, '交付').tap();
  await expect(page.getByText('服务繁忙')).toBeVisible();
  await choose(page, field(page, '交付类型'), '样衣交付');
  await button(page, '提交').tap();
  await expect(page.getByText('打样数量尚未加载')).toBeVisible();
  await button(page, '返回').last().tap();

  mend();
  await button(page, '交付').tap();
  await choose(page, field(page, '交付类型'), '样衣交付');
  await button(page, '提交').tap();
  await expect(page.getByText('交付成功！')).toBeVisible();
  const saves = platform.received.filter(({ path }) => path === `${operations}/save-deliver`);
  expect(saves).toHaveLength(1);
  expect((saves[0].body as { deliverSamples: [] }).deliverSamples.length).toBeGreaterThan(0);
});

test('another group has staff of its own, however late the first one answers', async ({
  page,
  platform,
}) => {
  const order = platform.data(proofingOrders).find(({ auditState }) => auditState === 3)!;
  let answerFirst = () => {};
  const isAnswered = new Promise<void>((resolve) => (answerFirst = resolve));
  platform.on(
    'GET /api/permissioncenter/am-virtual-org/user-select-group-code',
    async ({ query }, next) => {
      if (query.code === 'VersionDivision') await isAnswered;
      return next();
    },
  );
  await page.goto(`/proofing/detail/${order.id}`);
  await expect(page.getByText(order.proofingCode)).toBeVisible();
  await button(page, '指派').tap();
  await choose(page, field(page, '指派组'), '版师');
  await choose(page, field(page, '指派组'), '裁剪师');
  await field(page, '员工').tap();
  await expect(page.getByRole('checkbox', { name: '郑凯' })).toBeVisible();
  const reply = page.waitForResponse(/VersionDivision/);
  answerFirst();
  await reply;
  await expect(page.getByRole('checkbox')).toHaveCount(1);
});

test('a late reply for one order never shows in the next', async ({ page, platform }) => {
  const [first, second] = platform
    .data(proofingOrders)
    .filter(({ auditState }) => auditState === 3);
  let answerFirst = () => {};
  const isAnswered = new Promise<void>((resolve) => (answerFirst = resolve));
  platform.on(`POST ${operations}/basic-data`, async ({ body }, next) => {
    if ((body as { proofingOrderId: string }).proofingOrderId === first.id) await isAnswered;
    return next();
  });
  await page.goto('/proofing');
  await page.getByText(first.proofingCode).tap();
  await button(page, '指派').tap();
  await expect(page.getByText('数据未审核')).toBeVisible();
  await button(page, '返回').last().tap();

  await page.getByText(second.proofingCode).tap();
  const demand = page.getByText('打样单号:').locator('xpath=../..');
  await expect(demand).toContainText(second.proofingCode);
  answerFirst();
  await page.waitForTimeout(300);
  await expect(demand).toContainText(second.proofingCode);
});

test('each tab asks once, when it is first shown', async ({ page, platform }) => {
  const order = platform.data(proofingOrders).find(({ proofingState }) => proofingState === 12)!;
  const asked = () => platform.received.filter(({ path }) => path.startsWith(operations)).length;
  /** How often it has been asked, once nothing new comes. */
  const askedInAll = async () => {
    let count = -1;
    while (count !== asked()) {
      count = asked();
      await page.waitForTimeout(500);
    }
    return count;
  };
  await page.goto(`/proofing/detail/${order.id}`);
  await expect(page.getByText(order.proofingCode)).toBeVisible();
  expect(await askedInAll()).toBe(1);

  const tabs = page.getByRole('tab');
  await expect(tabs).toHaveCount(11);
  const showAll = async () => {
    for (const tab of await tabs.all()) {
      await tab.tap();
      await expect(tab).toHaveAttribute('aria-selected', 'true');
      await page.waitForTimeout(400);
    }
  };
  await showAll();
  const afterFirst = await askedInAll();
  expect(afterFirst).toBeGreaterThan(8);
  await showAll();
  expect(await askedInAll()).toBe(afterFirst);
});

test('an order of which little is known is shown as far as it goes', async ({ page, platform }) => {
  const [{ id }] = platform.data(proofingOrders);
  platform.on(`POST ${operations}/basic-data`, () => ({
    id,
    proofingOrder: { auditState: 3, supplierCode: 'GYS1001' },
    qtys: [{ colorName: '藏青', qty: 0 }],
  }));
  await page.goto(`/proofing/detail/${id}`);
  await expect(page.getByText('GYS1001', { exact: true })).toBeVisible();
  await expect(page.getByText('藏青', { exact: true })).toBeVisible();
  await expect(page.getByText('0', { exact: true })).toBeVisible();
  // Without the archive of the sample there is nothing to review.
  await button(page, '评审').tap();
  await expect(page).toHaveURL(new RegExp(id));
});
