import type { Page } from '@playwright/test';

import { accounts, people } from '../gateway/data/people';
import { smsCodes } from '../gateway/data/smsCodes';
import { refuse } from '../gateway/platform';
import { button, enterAs, expect, hold, test } from './fixtures';

/** A line of the account, found by the beginning of what it says. */
const row = (page: Page, text: string) =>
  page.getByRole('button', { name: new RegExp(`^${text}`) });
const confirm = (page: Page) => page.getByRole('button', { name: '确定' }).tap();

test.beforeEach(({ page }) => enterAs(page, 'linxiao'));

test('a refused account name can be corrected', async ({ page }) => {
  await page.goto('/setting');
  await row(page, '账号 linxiao').tap();
  const text = page.getByRole('textbox', { name: '账号' });
  await text.fill('wushan');
  await confirm(page);
  await expect(page.getByRole('alert')).toHaveText('帐号名重复，请修改');
  await expect(text).toHaveValue('wushan');

  await text.fill('linxiao2');
  await confirm(page);
  await expect(page.getByRole('alert')).toHaveText(/修改账号成功/);
  await expect(row(page, '账号 linxiao2')).toBeVisible();
});

test('a new address leaves the rest of the record, however early it is sent', async ({
  page,
  platform,
}) => {
  const own = platform.data(people).find(({ nickName }) => nickName === '林晓')!;
  const { phone, email, nickName } = own;
  const load = hold(platform, 'GET /api/permissioncenter/am-user/user-detail');
  await page.goto('/setting?currentIndex=1');
  await row(page, '地址').tap();
  await page.getByRole('textbox', { name: '地址' }).fill('上海市徐汇区龙腾大道2600号');
  await confirm(page);
  load();
  await expect(row(page, '地址 上海市')).toBeVisible();
  expect(own).toMatchObject({ phone, email, nickName });
});

test('several departments are told apart', async ({ page, platform }) => {
  platform.on('GET /api/permissioncenter/am-user/user-detail', async (_call, next) => ({
    ...((await next()) as object),
    orgList: ['设计部', null, '研发部'],
  }));
  await page.goto('/setting?currentIndex=1');
  await expect(page.getByText('设计部、研发部')).toBeVisible();
});

test('a new avatar is shown once the platform has taken it, and after a failure another can be picked', async ({
  page,
  platform,
}) => {
  await page.goto('/setting');
  const picture = row(page, '头像').locator('img');
  await expect(picture).toHaveAttribute('src', /portrait/);
  const pick = async () => {
    const chooser = page.waitForEvent('filechooser');
    await row(page, '头像').tap();
    const buffer = Buffer.from('<svg xmlns="http://www.w3.org/2000/svg"/>');
    await (await chooser).setFiles({ name: '工牌.svg', mimeType: 'image/svg+xml', buffer });
  };

  await page.route('**/oss/**', (route) => route.abort());
  await pick();
  await expect(page.getByRole('alert')).toHaveText(/未上传成功/);
  await page.unroute('**/oss/**');

  const accept = platform.on(
    'POST /api/permissioncenter/am-user/update-head-img-url/<userId>',
    () => refuse(400, '头像未通过审核'),
  );
  await pick();
  await expect(page.getByRole('alert')).toHaveText('头像未通过审核');
  await expect(picture).toHaveAttribute('src', /portrait/);

  accept();
  await pick();
  await expect(page.getByRole('alert')).toHaveText(/修改头像成功/);
  await expect(picture).toHaveAttribute('src', /\/oss\//);
});

test('a new login phone is proved by a code and used from the next sign-in', async ({
  page,
  platform,
}) => {
  await page.goto('/setting');
  await row(page, '手机号 \\+ 86').tap();
  const phone = page.getByPlaceholder('请输入手机号');
  const password = page.getByPlaceholder('请输入登录密码');
  await expect(phone).toHaveValue('13800000001');
  const prove = async () => {
    await page.getByRole('button', { name: '下一步' }).tap();
    await expect(page.getByRole('alert')).toHaveText(/验证码已发送/);
    await page.getByLabel('验证码', { exact: true }).fill(platform.data(smsCodes)[0].code);
  };

  await phone.fill('13800001111');
  await password.fill('Sample124');
  await prove();
  await expect(page.getByRole('alert')).toHaveText('登录密码错误');
  await page.getByRole('dialog').getByRole('button', { name: '返回' }).tap();
  await expect(phone).toHaveValue('13800001111');

  await password.fill('Sample123');
  await prove();
  await expect(page.getByText('更换手机号成功')).toBeVisible();
  expect(platform.data(accounts)[0].phone).toBe('13800001111');
  await page.getByRole('button', { name: '去登录' }).tap();
  await expect(page).toHaveURL(/\/login$/);
});

test('a new login phone can be typed before the present one is there', async ({
  page,
  platform,
}) => {
  hold(platform, 'GET /api/permissioncenter/am-user/current-user-base-info-aysnc');
  await page.goto('/setting');
  await row(page, '手机号').tap();
  await expect(button(page, '区号 +86')).toBeVisible();
});

test('who leaves before a new password is taken reads of it and is led nowhere', async ({
  page,
  platform,
}) => {
  const release = hold(platform, 'POST /api/permissioncenter/am-user/change-pwd');
  await page.goto('/setting/settingPassWord');
  await page.getByPlaceholder('请输入登录密码').fill('Sample123');
  await page.getByPlaceholder('请输入新密码').fill('Sample123456');
  await page.getByPlaceholder('请再次确认密码').fill('Sample123456');
  await button(page, '确定').tap();
  await expect.poll(() => platform.sent('change-pwd')).toBeTruthy();
  await button(page, '关闭').tap();
  await expect(page).toHaveURL(/editPassWord$/);
  release();
  await expect(page.getByText('密码设置成功')).toBeVisible();
  await expect(page).toHaveURL(/editPassWord$/);
});

test('only a granted deletion signs out', async ({ page, platform }) => {
  const operation = 'POST /api/permissioncenter/am-user/edit-save-change-is-enabled';
  const grant = platform.on(operation, () => refuse(400, '尚有未完成的订单'));
  await page.goto('/setting/logOutAccount');
  await page.getByRole('button', { name: '申请注销账号' }).tap();
  await confirm(page);
  await expect(page.getByRole('alert')).toHaveText('尚有未完成的订单');

  grant();
  await confirm(page);
  await expect(page).toHaveURL(/\/login$/);
  const closed = platform.data(people).filter(({ isEnabled }) => !isEnabled);
  expect(closed.map(({ nickName }) => nickName)).toEqual(['林晓', '陆川']);
});

test('signs out', async ({ page }) => {
  await page.goto('/basicSetting');
  await page.getByRole('button', { name: '退出登录' }).tap();
  await confirm(page);
  await expect(page).toHaveURL(/\/login$/);
  expect(await page.evaluate(() => localStorage.getItem('persistStore'))).toContain('"token":""');
});
