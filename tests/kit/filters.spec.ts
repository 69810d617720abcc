import type { Page } from '@playwright/test';

import { customers } from '../../gateway/data/partners';
import { fail } from '../../gateway/platform';
import { button, enterAs, expect, kitTest as test } from '../fixtures';

/** An entry of an open panel. */
const entry = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });

/** What the list is asked for, and how often it has been asked. */
async function expectQuery(page: Page, count: number, conditions: (string | RegExp)[]) {
  await expect(page.getByText(`第 ${count} 次查询的条件`)).toBeVisible();
  await expect(page.getByRole('listitem')).toHaveText(conditions);
}

/** The dimmed list, below the panel. */
const tapList = (page: Page) => page.touchscreen.tap(195, 800);

test.beforeEach(async ({ page }) => {
  await enterAs(page, 'linxiao');
  await page.goto('/filters');
  await expectQuery(page, 1, ['status1']);
});

test('an area is one condition for each chosen level', async ({ page }) => {
  await button(page, '所在地').tap();
  await entry(page, '河北省').tap();
  await entry(page, '石家庄市').tap();
  await tapList(page);
  await expect(entry(page, '河北省')).toBeHidden();
  await expectQuery(page, 1, ['status1']);

  await button(page, '所在地').tap();
  await entry(page, '长安区').tap();
  const province = 'officeProvinceCode130000';
  await expectQuery(page, 2, ['status1', province, 'officeCityCode130100', 'officeAreaCode130102']);

  await button(page, '河北省/石家庄市/长安区').tap();
  await entry(page, '北京市').tap();
  await entry(page, '东城区').tap();
  await expectQuery(page, 3, ['status1', 'officeProvinceCode110000', 'officeCityCode110101']);

  await button(page, '北京市/东城区').tap();
  await entry(page, '全部').tap();
  await expectQuery(page, 4, ['status1']);
  await expect(button(page, '所在地')).toBeVisible();
});

test('the related person is the one on the button', async ({ page, platform }) => {
  const [customer] = platform.data(customers);
  const condition = `LengUserId${customer.id}`;
  await button(page, '关联人员').tap();
  await entry(page, '客户').tap();
  await entry(page, customer.customerName).tap();
  await expectQuery(page, 2, ['status1', condition]);

  // Looking at others changes nothing but the button, and the same person can be chosen again.
  await button(page, customer.customerName).tap();
  await entry(page, '员工').tap();
  await expect(entry(page, '周敏')).toBeVisible();
  await entry(page, '客户').tap();
  await entry(page, customer.customerName).tap();
  await expect(button(page, customer.customerName)).toBeVisible();
  await expectQuery(page, 3, ['status1', condition]);

  await button(page, customer.customerName).tap();
  await entry(page, '不限').tap();
  await expectQuery(page, 4, ['status1']);
  await expect(button(page, '客户')).toBeVisible();
});

test('one drop-down is open at a time, and several options count once they are confirmed', async ({
  page,
}) => {
  await button(page, '待接单').tap();
  await expect(page.getByRole('radio')).toHaveText(['全部', '待接单', '已接单', '已拒绝']);
  await page.getByRole('radio', { name: '待接单' }).tap();
  await button(page, '订单类型').tap();
  await expect(page.getByRole('radio')).toHaveCount(0);

  await page.getByRole('checkbox', { name: '返单' }).tap();
  await tapList(page);
  await button(page, '订单类型').tap();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(0);
  await expectQuery(page, 1, ['status1']);

  for (const name of ['返单', '首单']) await page.getByRole('checkbox', { name }).tap();
  await button(page, '确定').tap();
  await expect(button(page, '返单等')).toBeVisible();
  await button(page, '返单等').tap();
  await button(page, '重置').tap();
  await expectQuery(page, 3, ['status1']);
});

test('"全部筛选" keeps what was chosen, and hands it over when asked to', async ({ page }) => {
  const sheet = page.getByRole('dialog', { name: '全部筛选' });
  const chip = (name: string) => sheet.getByRole('checkbox', { name, exact: true });
  await button(page, '全部筛选').tap();
  await expect(chip('卫衣')).toBeHidden();
  await chip('全部').tap();
  for (const name of ['卫衣', '衬衫', '风衣', '衬衫']) await chip(name).tap();
  await sheet.getByRole('button', { name: '关闭' }).tap();
  await expect(sheet).toBeHidden();
  await expectQuery(page, 1, ['status1']);

  await button(page, '全部筛选').tap();
  await sheet.getByRole('button', { name: '结束时间' }).tap();
  await page.getByRole('dialog', { name: '下单日期' }).getByText('确定').tap();
  await expect(sheet.getByText(/^\d{4}-\d\d-\d\d$/)).toHaveCount(1);
  await sheet.getByText('查询').tap();
  await expectQuery(page, 2, ['status1', 'category卫衣、风衣', /^creationTime、\d{4}-\d\d-\d\d$/]);

  await button(page, '全部筛选').tap();
  await sheet.getByText('重置').tap();
  await expectQuery(page, 3, ['status1']);
});

test('a panel opens at what is chosen', async ({ page }) => {
  const far = entry(page, '新疆维吾尔自治区');
  await button(page, '所在地').tap();
  await page.mouse.move(50, 300);
  await expect(async () => {
    await page.mouse.wheel(0, 500);
    await expect(far).toBeInViewport({ timeout: 100 });
  }).toPass();
  await far.tap();
  await entry(page, '不限').tap();
  await button(page, '新疆维吾尔自治区').tap();
  await expect(far).toBeInViewport({ ratio: 1 });
});

test('options that did not come with the screen are asked for again', async ({
  page,
  platform,
}) => {
  const recover = platform.on('POST /api/infrastructurecenter/basic-data/list-condition', () =>
    fail(500),
  );
  await page.reload();
  await button(page, '订单类型').tap();
  const retry = button(page, '加载失败，点击重试');
  await expect(retry).toBeVisible();
  recover();
  await retry.tap();
  await expect(page.getByRole('checkbox', { name: '返单' })).toBeVisible();
});
