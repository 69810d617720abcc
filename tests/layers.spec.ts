import type { Locator, Page } from '@playwright/test';

import { brand, userId } from '../gateway/data/people';
import { proofingOrders } from '../gateway/data/proofingOrders';
import { button, choose, enterAs, expect, test } from './fixtures';

/** Presses the key until the target has the focus. With the few controls on the screen, six times are enough. */
async function tabTo(target: Locator, key = 'Tab') {
  for (let step = 0; step < 6; step += 1) {
    await target.page().keyboard.press(key);
    if (await target.evaluate((element) => element === document.activeElement)) return;
  }
  await expect(target).toBeFocused({ timeout: 1 });
}

test('an order is assigned by keys alone', async ({ page, platform }) => {
  const order = platform.data(proofingOrders).find(({ auditState }) => auditState === 3)!;
  const { keyboard } = page;
  await enterAs(page, 'linxiao');
  await page.goto(`/proofing/detail/${order.id}`);
  await expect(page.getByText(order.proofingCode)).toBeVisible();
  await button(page, '指派').focus();
  await keyboard.press('Enter');

  const group = button(page, /^指派组/);
  await tabTo(group);
  await keyboard.press('Enter');
  const wheel = page.getByRole('slider');
  await tabTo(wheel);
  await keyboard.press('End');
  await keyboard.press('ArrowUp');
  await expect(wheel).toHaveAttribute('aria-valuetext', '裁剪师');
  await tabTo(button(page, '确定'), 'Shift+Tab');
  await keyboard.press('Enter');
  await expect(group).toBeFocused();

  const staff = button(page, /^员工/);
  await tabTo(staff);
  await keyboard.press('Enter');
  const person = page.getByRole('checkbox', { name: '郑凯' });
  await person.waitFor();
  await tabTo(person);
  await keyboard.press('Space');
  await tabTo(button(page, '确定'), 'Shift+Tab');
  await keyboard.press('Enter');
  await expect(staff).toBeFocused();

  await tabTo(button(page, '提交'), 'Shift+Tab');
  await keyboard.press('Enter');
  await expect(page.getByText('指派成功！')).toBeVisible();
  expect(platform.sent('save-assign')).toMatchObject({ linkIds: [userId(brand, '郑凯')] });
});

test('back closes what is on top, one by one, and then leads back', async ({ page, platform }) => {
  const order = platform.data(proofingOrders).find(({ auditState }) => auditState === 3)!;
  await enterAs(page, 'linxiao');
  // Opened by its address, there is nothing of the app behind it.
  await page.goto('/proofing');
  const group = button(page, /^指派组/);
  const wheel = page.getByRole('slider');
  const fill = async () => {
    await button(page, '指派').tap();
    await choose(page, group, '样衣工');
    await group.tap();
    await expect(wheel).toBeInViewport({ ratio: 1 });
  };

  await page.getByText(order.proofingCode).tap();
  await fill();
  await page.goBack();
  await expect(wheel).toHaveCount(0);
  await expect(group).toContainText('样衣工');
  await page.goBack();
  await expect(group).toHaveCount(0);
  await page.goBack();
  await expect(page).toHaveURL(/\/proofing$/);

  // Forward still leads to the page, and a closed sheet leaves nothing to go back from.
  await page.goForward();
  await fill();
  await button(page, '取消').tap();
  await expect(wheel).toHaveCount(0);
  await button(page, '返回').last().tap();
  await expect(group).toHaveCount(0);
  await page.goBack();
  await expect(page).toHaveURL(/\/proofing$/);
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('who taps on and on at the arrow goes back page by page', async ({ page }) => {
  await enterAs(page, 'linxiao');
  await page.goto('/apply');
  await button(page, '打样需求').first().tap();
  await page.getByRole('link').first().tap();
  await expect(page).toHaveURL(/detail/);
  const arrow = button(page, '返回').last();
  // All events get the same time: the taps count as quick ones, however long the pages take to open.
  await arrow.evaluate(() => Object.defineProperty(Event.prototype, 'timeStamp', { value: 1e9 }));
  await arrow.tap();
  await expect(page).toHaveURL(/proofing$/);
  await arrow.tap();
  await expect(page).toHaveURL(/apply$/);
});

test('a double tap on the arrow of a choice leaves the form below it open', async ({ page }) => {
  await enterAs(page, 'linxiao');
  await page.goto('/proofing');
  await page.getByRole('link').first().tap();
  await button(page, '指派').tap();
  await choose(page, button(page, /^指派组/), '样衣工');
  await button(page, /^员工/).tap();
  const arrow = button(page, '返回').last();
  await expect(page.getByRole('checkbox').first()).toBeInViewport({ ratio: 1 });
  await arrow.evaluate(() => Object.defineProperty(Event.prototype, 'timeStamp', { value: 1e9 }));
  await arrow.tap();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await arrow.tap();
  await button(page, /^员工/).tap();
  await expect(page.getByRole('checkbox').first()).toBeInViewport({ ratio: 1 });
});

test('keys lead through a filter and from a list into a record, and back to the same place', async ({
  page,
  platform,
}) => {
  const [, order] = platform.data(proofingOrders);
  await enterAs(page, 'linxiao');
  await page.goto('/proofing');
  const row = page.getByRole('link', { name: order.proofingCode });
  const filter = button(page, '单据状态');
  await filter.focus();
  await page.keyboard.press('Enter');
  await tabTo(page.getByRole('radio').first());
  // The dimmed list behind it takes no keys.
  await row.focus();
  await expect(row).not.toBeFocused();
  await page.keyboard.press('Escape');
  await expect(filter).toBeFocused();
  await tabTo(row);
  await page.keyboard.press('Enter');
  await expect(page.getByRole('group', { name: '打样单详情' })).toBeFocused();
  await expect(page).toHaveTitle('打样单详情');
  await page.keyboard.press('Tab');
  await expect(button(page, '返回').last()).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(row).toBeFocused();
  await expect(page).toHaveTitle('打样需求');
});

test('after a reload the page still leads back to the one below', async ({ page, platform }) => {
  const [order] = platform.data(proofingOrders);
  await enterAs(page, 'linxiao');
  await page.goto('/proofing');
  const open = () => page.getByText(order.proofingCode).tap();
  const leave = () => button(page, '返回').last().tap();
  await open();
  await expect(page).toHaveURL(/detail/);
  await page.reload();
  await leave();
  await expect(page).toHaveURL(/\/proofing$/);

  // The list is there only once.
  await open();
  await expect(page).toHaveURL(/detail/);
  await leave();
  await expect(page).toHaveURL(/\/proofing$/);
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('a page that leads back to a certain one leaves it there only once after a reload', async ({
  page,
}) => {
  await enterAs(page, 'linxiao');
  await page.goto('/setting');
  const phone = page.getByRole('button', { name: /^手机号/ });
  await phone.tap();
  await expect(page).toHaveURL(/editPhone$/);
  await page.reload();
  await button(page, '返回').last().tap();
  await expect(page).toHaveURL(/\/setting$/);
  await expect(phone).toBeVisible();
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('a search that is loaded anew leads back to its list, which is there once', async ({
  page,
  platform,
}) => {
  const [, order] = platform.data(proofingOrders);
  await enterAs(page, 'linxiao');
  await page.goto('/apply');
  await button(page, '打样需求').first().tap();
  await button(page, '搜索').tap();
  await expect(page).toHaveURL(/\/search/);
  await page.reload();
  await page.getByRole('textbox').fill(order.proofingCode);
  await page.keyboard.press('Enter');
  const rows = page.getByTestId('list').getByRole('link');
  await expect(rows).toHaveCount(1);
  await expect(page).toHaveURL(new RegExp(`proofing\\?.*${order.proofingCode}`));
  await page.reload();
  await expect(rows).toHaveCount(1);
  await button(page, '返回').last().tap();
  await expect(page).toHaveURL(/\/apply$/);
});

test('a quick second tap leaves open what the first has opened', async ({ page, platform }) => {
  const order = platform.data(proofingOrders).find(({ auditState }) => auditState === 3)!;
  await enterAs(page, 'linxiao');
  await page.goto(`/proofing/detail/${order.id}`);
  await button(page, '指派').tap();
  const group = button(page, /^指派组/);
  await expect(group).toBeInViewport();
  await page.waitForTimeout(400);
  const { x, y } = (await group.boundingBox())!;
  await page.touchscreen.tap(x + 10, y + 10);
  await page.waitForTimeout(150);
  await page.touchscreen.tap(x + 10, y + 10);
  await page.waitForTimeout(600);
  await expect(page.getByRole('slider')).toBeInViewport();
});

const waysBack = [
  { name: 'the arrow', goBack: (page: Page) => button(page, '返回').last().tap() },
  { name: 'the browser', goBack: (page: Page) => page.goBack() },
];

for (const { name, goBack } of waysBack) {
  test(`from the home to a record and back by ${name}, with a reload at each depth`, async ({
    page,
    platform,
  }) => {
    const [order] = platform.data(proofingOrders);
    const home = page.getByRole('tab', { name: '首页', selected: true });
    const workbench = page.getByRole('tab', { name: '应用', selected: true });
    const row = page.getByRole('link', { name: order.proofingCode });
    await enterAs(page, 'linxiao');
    await page.goto('/');
    const reload = async (address: string | RegExp, shown: Locator) => {
      await expect(page).toHaveURL(address);
      await expect(shown).toBeVisible();
      await page.reload();
      await expect(shown).toBeVisible();
    };
    await reload('/', home);
    await page.getByRole('tab', { name: '应用' }).tap();
    await reload('/apply', workbench);
    await button(page, '打样需求').first().tap();
    await reload('/proofing', row);
    await row.tap();
    await reload(/detail/, page.getByText('打样指示'));

    await goBack(page);
    await reload('/proofing', row);
    await expect(page).toHaveTitle('打样需求');
    await goBack(page);
    await reload('/apply', workbench);
    await expect(page).toHaveTitle('应用');
    await page.goBack();
    await expect(home).toBeVisible();
    await expect(page).toHaveTitle('首页');
  });
}
