import { fail } from '../../gateway/platform';
import { button, choose, dialledOn, enterAs, expect, kitTest as test } from '../fixtures';

const trackOperation = 'POST /api/oms/express-bird-appservice/fetch-logistics-track';

test('a parcel is followed, and never shown with the way of another', async ({
  page,
  context,
  platform,
}) => {
  await enterAs(page, 'chenguodong');
  await context.grantPermissions(['clipboard-read', 'clipboard-write']);
  const dialled = await dialledOn(page);
  let isDown = false;
  platform.on(trackOperation, (_, next) => (isDown ? fail(500) : next()));
  await page.goto('/portalSheets');
  await button(page, 'SF1300000001').tap();
  const sheet = page.getByRole('dialog', { name: '物流轨迹' });
  const events = sheet.getByText('【');
  await expect(events.last()).toContainText('已收件');
  await expect(events.first()).not.toContainText('已收件');
  await sheet
    .getByRole('link', { name: /^\d{4}-?\d{7,8}$|^1\d{10}$/ })
    .last()
    .tap();
  await expect.poll(() => dialled).toEqual([expect.stringMatching(/^tel:[\d-]{11,}$/)]);
  await button(page, '复制').tap();
  await expect.poll(() => page.evaluate(() => navigator.clipboard.readText())).toBe('SF1300000001');

  await page.keyboard.press('Escape');
  await expect(sheet).toHaveCount(0);
  isDown = true;
  await button(page, 'SF1300000002').tap();
  await expect(sheet).toContainText('SF1300000002');
  await expect(button(page, '加载失败，点击重试')).toBeVisible();
  await expect(events).toHaveCount(0);
});

test('a table lies on its side until it is left, by whatever way', async ({ page }) => {
  // Without a session nothing is left of a table after a restart.
  await enterAs(page, 'chenguodong');
  await page.addInitScript(() => {
    const turns: string[] = [];
    const orientation = {
      lock: async (to: string) => void turns.push(to),
      unlock: () => turns.push('free'),
    };
    Object.defineProperty(window, 'turns', { value: turns });
    Object.defineProperty(screen, 'orientation', { value: orientation });
  });
  const turns = () => page.evaluate(() => (window as unknown as { turns: string[] }).turns);
  await page.goto('/portalSheets');
  await button(page, '横屏查看SKU').tap();
  await expect(page).toHaveURL(/acrossTable/);
  const cells = page.getByRole('cell', { name: '【驼色】' });
  await expect(cells.last()).toBeVisible();
  await expect.poll(turns).toEqual(['landscape']);
  await page.goBack();
  await expect.poll(turns).toEqual(['landscape', 'free']);

  await page.goto('/oms/acrossTable');
  await expect(page.getByRole('heading', { name: '数据表格' })).toBeVisible();
  await expect(page.getByRole('table')).toHaveCount(0);

  // What draws the cells can't be kept: after a restart they show the plain fields.
  await page.goto('/portalSheets');
  await button(page, '横屏查看SKU').tap();
  await expect(page).toHaveURL(/acrossTable/);
  await page.reload();
  await expect(page.getByRole('cell', { name: '驼色', exact: true })).toHaveCount(4);
});

test('late in the evening a range can be today, or the rest of it', async ({ page }) => {
  await page.clock.install({ time: new Date('2027-03-10T23:40:00+08:00') });
  await page.goto('/portalSheets');
  await button(page, '期望交期').tap();
  await button(page, '确定').tap();
  await expect(button(page, '2027.03.10-2027.03.10')).toBeVisible();

  await button(page, '预约时间段').tap();
  await page.getByRole('radio', { name: '结束时间 00:00' }).tap();
  const hours = page.getByRole('slider', { name: '时' });
  const turnTo = async (hour: string) => {
    await hours.getByText(hour, { exact: true }).evaluate((row) => {
      row.scrollIntoView({ block: 'center' });
    });
    await expect(hours).toHaveAttribute('aria-valuetext', hour);
  };
  await turnTo('10时');
  await button(page, '确定').tap();
  await expect(page.getByText('结束时间必须大于开始时间')).toBeVisible();
  await turnTo('0时');
  await button(page, '确定').tap();
  await expect(button(page, '23:30-00:00')).toBeVisible();
});

test('a report that is done tells every opener, and the back button none', async ({ page }) => {
  await page.goto('/portalSheets');
  await button(page, '再打开一页').tap();
  await button(page, '汇报异常 0').last().tap();
  await button(page, '保存').tap();
  await expect(page.getByText('请添加写异常类型')).toBeVisible();
  await page.goBack();
  await expect(button(page, '汇报异常 0').last()).toBeVisible();

  await button(page, '汇报异常 0').last().tap();
  await choose(page, page.getByRole('combobox', { name: '异常类型' }), '自然灾害');
  await page.getByRole('textbox').fill('台风停电');
  await button(page, '保存').tap();
  await expect(page.getByText('{"type":"1","reason":"台风停电","files":0}')).toBeVisible();
  await expect(button(page, '汇报异常 1').last()).toBeVisible();
  await page.goBack();
  await expect(button(page, '汇报异常 1')).toBeVisible();
});

test('a tap on a card opens it, but not one on its nodes or buttons', async ({ page }) => {
  await page.goto('/portal');
  const tapped = page.getByTestId('tapped');
  await page.getByText('车缝').tap();
  await page.getByText('1020').tap();
  await expect(tapped).toHaveText('');
  await button(page, '接单').tap();
  await expect(tapped).toHaveText('接单');
  await page.getByText('CG260301101').tap();
  await expect(tapped).toHaveText('卡片');
  await page.getByRole('button', { name: /后整/ }).tap();
  await expect(tapped).toHaveText('后整0');
});
