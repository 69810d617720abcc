import type { Page } from '@playwright/test';

import { proofingOrders } from '../../gateway/data/proofingOrders';
import { fail } from '../../gateway/platform';
import { enterAs, expect, hold, kitTest as test } from '../fixtures';

const pageList = 'POST /api/developecenter/proofing-order/page-list';
const orders = proofingOrders();
const sheet = (page: Page) => page.getByRole('dialog', { name: '选择样衣' });
const open = (page: Page) => page.getByText('选择', { exact: true }).nth(1).tap();

test.beforeEach(async ({ page }) => {
  await enterAs(page, 'linxiao');
  await page.goto('/picklist');
});

test('what was picked before another search is handed over with the rest', async ({
  page,
  platform,
}) => {
  const [first] = orders;
  const other = orders.find(({ sampleName }) => sampleName !== first.sampleName)!;
  await open(page);
  await sheet(page).getByText(first.proofingCode).tap();

  const asked = platform.received.length;
  const answer = hold(platform, pageList);
  await sheet(page).getByRole('textbox').pressSequentially(other.proofingCode, { delay: 20 });
  await expect(sheet(page).getByText(first.proofingCode)).toBeHidden();
  await expect(sheet(page).getByRole('progressbar')).toBeVisible();
  answer();
  await sheet(page).getByText(other.proofingCode).tap();
  // The list isn't asked for at each key, however slowly the keys come.
  expect(platform.received.length - asked).toBeLessThan(other.proofingCode.length / 2);

  await sheet(page).getByRole('button', { name: '确定' }).tap();
  await expect(page.getByText(`${first.proofingCode}、${other.proofingCode}`)).toBeVisible();

  // Opened again, the sheet still says why it shows so little.
  await open(page);
  await expect(sheet(page).getByRole('textbox')).toHaveValue(other.proofingCode);
});

test('filters narrow the list, also on its later pages', async ({ page, platform }) => {
  await open(page);
  await sheet(page).getByRole('button', { name: '筛选' }).tap();
  await page.getByRole('dialog', { name: '全部筛选' }).getByText('产前样').tap();
  await page.getByRole('button', { name: '查询' }).tap();
  await expect(sheet(page).getByText('初样')).toHaveCount(0);

  const condition = {
    fieldName: 'templateType',
    fieldType: 'string',
    operator: 'in',
    type: 'select',
    value: ['产前样'],
  };
  const third = {
    pageIndex: 3,
    pageSize: 30,
    filterQuery: { filters: [{ conditions: [condition] }] },
  };
  await page.mouse.move(200, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    const bodies = platform.received.map(({ body }) => body);
    expect(bodies).toContainEqual(expect.objectContaining(third));
  }).toPass();
});

test('a list that could not be loaded can be asked for again', async ({ page, platform }) => {
  const recover = platform.on(pageList, () => fail(500));
  await page.reload();
  await open(page);
  await expect(sheet(page).getByText('暂无数据')).toHaveCount(0);
  recover();
  await sheet(page).getByRole('button', { name: '加载失败，点击重试' }).tap();
  await expect(sheet(page).getByText(orders[0].proofingCode)).toBeVisible();
});

test('a checkbox in a row counts once', async ({ page }) => {
  await page.getByRole('checkbox', { name: '广州样衣仓' }).getByLabel('选').tap();
  await page.getByText('上海陈列仓').tap();
  await page.getByRole('button', { name: '确定' }).tap();
  await expect(page.getByText('仓库 广州样衣仓、上海陈列仓')).toBeVisible();
});
