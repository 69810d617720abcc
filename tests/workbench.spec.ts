import { userId, brand } from '../gateway/data/people';
import { nodesOf } from '../gateway/data/proofingNodes';
import { proofingOrders } from '../gateway/data/proofingOrders';
import { fail } from '../gateway/platform';
import type { MenuSystem } from '../src/store/menuStore';
import { button, enterAs, expect, hold, test } from './fixtures';
import { openScanner } from './scanner';
import { dragCell } from './touch';

for (const { user, tile, path } of [
  { user: 'linxiao', tile: '样衣档案', path: '/sample' },
  { user: 'chenguodong', tile: '接单中心', path: '/oms/takeOrder' },
]) {
  test(`${tile} opens from its tile`, async ({ page }) => {
    await enterAs(page, user);
    await page.goto('/apply');
    await page.getByRole('button', { name: tile }).first().tap();
    await expect(page).toHaveURL((url) => url.pathname === path);
  });
}

test('two systems of one product have their own apps', async ({ page, platform }) => {
  platform.on(
    'GET /api/permissioncenter/product-module/role-modules-for-mobile-platform',
    async (_, next) => {
      const [system] = (await next()) as MenuSystem[];
      const roleModules = [{ ...system.roleModules![0], moduleName: '海外仓' }];
      return [system, { ...system, systemProductName: '海外', roleModules }];
    },
  );
  await enterAs(page, 'linxiao');
  await page.goto('/apply');
  await page.getByRole('tab', { name: '海外' }).tap();
  await expect(page.getByText('海外仓')).toBeInViewport();
});

test('quick apps that were moved, removed and added stay so after a reload', async ({ page }) => {
  await enterAs(page, 'linxiao');
  await page.goto('/apply');
  const app = (name: string) => page.getByRole('button', { name, exact: true });
  const leftOf = async (name: string) => (await app(name).first().boundingBox())!.x;
  expect(await leftOf('打样需求')).toBeLessThan(await leftOf('样衣借还'));

  await page.goto('/menu');
  // The grid measures its cells before it lets them be dragged.
  await expect(async () => {
    await dragCell(page, app('移除打样需求'), app('移除样衣借还'));
    expect(await leftOf('移除打样需求')).toBeGreaterThan(await leftOf('移除样衣借还'));
  }).toPass();
  await app('移除应付对账').tap();
  await app('移除供应商档案').press('Enter');
  await app('添加内审会').tap();
  await expect(app('移除内审会')).toBeVisible();
  await app('确认').tap();
  await expect(page.getByText('保存成功')).toBeVisible();

  await page.goto('/apply');
  // Each stands in the catalogue, and a quick app in the strip before it as well.
  await expect(app('内审会')).toHaveCount(2);
  await expect(app('应付对账')).toHaveCount(1);
  await expect(app('供应商档案')).toHaveCount(1);
  expect(await leftOf('打样需求')).toBeGreaterThan(await leftOf('样衣借还'));
});

test('lost quick apps leave the catalogue, and no empty choice takes their place', async ({
  page,
  platform,
}) => {
  const repair = platform.on('GET /api/permissioncenter/user-home-page-module', () => fail(500));
  await enterAs(page, 'linxiao');
  await page.goto('/apply');
  const retry = button(page, '加载失败，点击重试');
  await expect(retry).toBeVisible();
  await expect(button(page, '内审会')).toBeVisible();
  await page.goto('/menu');
  await expect(retry).toBeVisible();
  await expect(button(page, '确认')).toBeDisabled();
  repair();
  await retry.tap();
  await expect(button(page, '移除打样需求')).toBeVisible();
  await expect(button(page, '确认')).toBeEnabled();
});

for (const { user, organization, chosen } of [
  { user: 'linxiao', organization: 'Varnelo未来', chosen: [/Varnelo未来/] },
  { user: 'chenguodong', organization: '锦程制衣', chosen: [] },
]) {
  test(`who taps on another organisation is told to be still in ${organization}`, async ({
    page,
  }) => {
    await enterAs(page, user);
    await page.goto('/apply');
    const openChoice = async () => {
      await button(page, '个人中心').tap();
      await button(page, organization).tap();
    };
    await openChoice();
    await page.getByRole('radio', { name: 'Dorvane科技' }).tap();
    await expect(page.getByText('还未有此功能...')).toBeVisible();
    await openChoice();
    await expect(page.getByRole('radio')).toHaveCount(2);
    await expect(page.getByRole('radio', { checked: true })).toHaveText(chosen);
  });
}

test('a scanned code leads to the own tasks, to the progress of the order, or nowhere', async ({
  page,
  platform,
}) => {
  await enterAs(page, 'linxiao');
  const isOwn = (order: ReturnType<typeof proofingOrders>[number]) =>
    nodesOf(platform.data, order).some(({ parts }) =>
      parts.some(({ personId }) => personId === userId(brand, '林晓')),
    );
  const orders = platform.data(proofingOrders);
  const own = orders.find(isOwn)!;
  // Printed by hand, this label would lead elsewhere if it were taken as a path.
  own.proofingCode = 'DY/1?a';
  const foreign = orders.find((order) => !isOwn(order))!;
  const scan = await openScanner(page);
  await page.goto('/');

  await scan('nobody knows');
  await expect(page.getByText('打样编码不存在')).toBeVisible();

  await scan(foreign.proofingCode);
  const sheet = page.getByRole('dialog', { name: '打样进度' });
  await expect(sheet.getByText(foreign.proofingCode)).toBeVisible();
  await expect(sheet.getByText('1.物料准备')).toBeVisible();
  await sheet.getByRole('button', { name: '关闭' }).tap();
  await expect(sheet).toHaveCount(0);

  await scan(own.proofingCode);
  await expect(page).toHaveURL(/\/proofing\/myTask\/DY%2F1%3Fa$/);

  // Whoever has gone elsewhere by the time of the answer stays there.
  await page.goBack();
  const release = hold(
    platform,
    'GET /api/developecenter/proofing-order/proofing-order-node-by-code',
  );
  await scan(own.proofingCode);
  await expect(page.getByText('查询中')).toBeVisible();
  await page.getByRole('tab', { name: '应用' }).tap();
  release();
  await expect(page.getByText('查询中')).toHaveCount(0);
  await expect(page).toHaveURL(/\/apply$/);
});
