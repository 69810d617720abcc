import type { Page } from '@playwright/test';
import { delay } from 'es-toolkit';

import { samplePassword, sampleSecondFactor } from '../gateway/data/people';
import { smsCodes } from '../gateway/data/smsCodes';
import { fail } from '../gateway/platform';
import { button, expect, open, test } from './fixtures';

const codeField = (page: Page) => page.getByRole('textbox', { name: '验证码' });

/** A toast holds a glyph beside its text. */
const expectToast = (page: Page, text: string) =>
  expect(page.getByRole('alert')).toContainText(text);

async function consent(page: Page) {
  await page.goto('/');
  await button(page, '同意').tap();
}

async function logIn(page: Page, name: string, password = samplePassword) {
  await page.getByPlaceholder('用户名/手机号/邮箱').fill(name);
  await page.getByPlaceholder('请输入密码').fill(password);
  await button(page, '登录').tap();
}

test('a first start asks for consent once and leads to the home', async ({ page, platform }) => {
  await page.goto('/');
  await page.getByRole('link', { name: '《Varnelo隐私政策》' }).tap();
  await expect(page.getByText('《用户服务协议》')).toBeVisible();
  await button(page, '返回').tap();
  await button(page, '同意').tap();

  const agreement = page.getByRole('checkbox');
  await expect(agreement).toBeChecked();
  await agreement.tap();
  await button(page, '登录').tap();
  await expect(page.getByText('请输入用户名/手机号/邮箱')).toBeVisible();
  await logIn(page, 'linxiao', 'Wrong123');
  await expectToast(page, '请勾选服务协议');
  expect(platform.received).toEqual([]);

  await agreement.tap();
  await button(page, '登录').tap();
  await expectToast(page, '账号或密码错误');
  await expect(page.getByPlaceholder('请输入密码')).toHaveValue('Wrong123');

  await logIn(page, 'linxiao');
  await expectToast(page, '登录成功');
  await expect(page).toHaveURL('/');
  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  expect(stored).not.toContain(samplePassword);

  await page.goto('/login');
  await expect(page).toHaveURL('/');
});

test('a second factor leads on to the choice of an enterprise', async ({ page, platform }) => {
  await consent(page);
  await logIn(page, 'hesiyuan');
  await expect(codeField(page)).toBeFocused();
  await page.keyboard.type('012346');
  await expectToast(page, '验证码错误');

  // The digits are still there, so the last one alone is put right.
  await page.keyboard.press('Backspace');
  await page.keyboard.type('5');
  await button(page, '锦程制衣').tap();
  await expectToast(page, '登录成功');
  await expect(page).toHaveURL('/');

  const logins = platform.received.filter(({ path }) => path.endsWith('/m-login'));
  expect(logins.at(-1)?.body).toMatchObject({ Code: sampleSecondFactor, IsToken: 'true' });
});

test('of two SMS codes the later one signs in', async ({ page, platform }) => {
  let sendings = 0;
  platform.on('POST /api/am/message/send-sms-with-no-code', async (_call, next) => {
    const reply = next();
    sendings += 1;
    // The first SMS is answered after the second.
    if (sendings === 1) await delay(1500);
    return reply;
  });
  await consent(page);
  await page.getByRole('link', { name: '手机号登录' }).tap();
  await page.getByPlaceholder('请输入手机号').fill('1380000000');
  await button(page, '下一步').tap();
  await expect(page.getByText('请输入正确的手机号码')).toBeVisible();
  // As a phone fills it in.
  await page.getByPlaceholder('请输入手机号').fill('+86 138 0000 0001');
  await page.keyboard.press('Enter');

  await expect(page.getByText('已向138****0001发送了验证码')).toBeVisible();
  await expect.poll(() => sendings).toBe(1);
  const [{ code: firstCode }] = platform.data(smsCodes);
  await button(page, '重新发送').tap();
  await expect(page.getByText('60s 后重新获取')).toBeVisible();
  await delay(1600);

  await codeField(page).fill(firstCode);
  await expect(page.getByText('验证码错误或已失效')).toBeVisible();
  await codeField(page).fill(platform.data(smsCodes)[0].code);
  await expectToast(page, '登录成功');
  await expect(page).toHaveURL('/');
});

test('a forgotten password is replaced', async ({ page, platform }) => {
  await consent(page);
  await page.getByRole('link', { name: '忘记密码' }).tap();
  await page.getByPlaceholder('请输入手机号').fill('13800000002');
  await button(page, '下一步').tap();
  await expect.poll(() => platform.data(smsCodes)).toHaveLength(1);
  await expectToast(page, '验证码已发送');
  await codeField(page).fill(platform.data(smsCodes)[0].code);

  await page.getByPlaceholder('请输入登录密码').tap();
  await page.keyboard.type('newpass12');
  await expect(page.getByText('密码强度：')).toBeVisible();
  await page.keyboard.press('Enter');
  await expect(page.getByPlaceholder('请再次确认密码')).toBeFocused();
  await page.keyboard.type('NewPass12');
  await page.keyboard.press('Enter');
  await expect(page.getByText('至少包含大写字母、小写字母、数字').first()).toBeVisible();
  await expect(page.getByText('两次输入密码不一致')).toBeVisible();
  await page.getByPlaceholder('请输入登录密码').fill('NewPass12');
  await expect(page.getByText('两次输入密码不一致')).toBeHidden();

  // A code can run out while the password is thought up. What was typed stays.
  const [{ code }] = platform.data(smsCodes);
  platform.data(smsCodes)[0].code = '';
  await button(page, '确定').tap();
  await expectToast(page, '验证码错误或已失效');
  platform.data(smsCodes)[0].code = code;
  await button(page, '确定').tap();

  await button(page, '去登录').tap();
  await logIn(page, '13800000002', 'NewPass12');
  await expect(page).toHaveURL('/');
});

test('a company of a municipality signs up', async ({ page, platform }) => {
  const choose = async (row: string) => {
    await button(page, row).tap();
    await button(page, '确定').tap();
    await expect(button(page, '确定')).toBeHidden();
  };
  await consent(page);
  // The first reply is lost: a tap on the row asks again.
  const mend = platform.on(
    'GET /api/infrastructurecenter/language-text/localizations-by-resource',
    () => {
      mend();
      fail(500);
    },
  );
  // So is the table of areas, which is a file of its own.
  await page.route(/administrativeDivisions/, (route) => route.abort(), { times: 1 });
  await page.getByRole('link', { name: '注册企业账户' }).tap();
  await page.getByPlaceholder('请输入企业或组织名称').fill('云裳服饰');
  await choose('请选择行业类型');
  await choose('请选择人员规模');
  await button(page, '下一步').tap();
  await expect(page.getByText('请选择地区')).toHaveCount(2);
  await choose('请选择地区');
  await choose('中国');
  await expect(button(page, '北京市/东城区')).toBeVisible();
  await button(page, '下一步').tap();

  const account = page.getByRole('dialog', { name: '设置企业信息' });
  await account.getByPlaceholder('请输入你的账户（选填）').fill('linxiao');
  await account.getByPlaceholder('请输入手机号').fill('+86 139 1111 2222');
  await account.getByRole('button', { name: '下一步' }).tap();
  await expectToast(page, '帐号名重复，请修改');
  await account.getByPlaceholder('请输入你的账户（选填）').fill('yunshang');
  await account.getByRole('button', { name: '下一步' }).tap();
  await expectToast(page, '验证码已发送');
  await codeField(page).fill(platform.data(smsCodes)[0].code);
  await page.getByPlaceholder('请输入登录密码').fill('Yunshang1');
  await page.getByPlaceholder('请再次确认密码').fill('Yunshang1');
  await button(page, '确定').tap();
  await expectToast(page, '注册成功！');

  const registration = platform.received.at(-1)?.body;
  expect(registration).toMatchObject({
    provinceCode: '110000',
    city: '东城区',
    cityCode: '110101',
  });
  expect(registration).not.toHaveProperty('county');
  await button(page, '去登录').tap();
  await logIn(page, 'yunshang', 'Yunshang1');
  await expect(page).toHaveURL('/');
});

test('the next person on the phone sees nothing of the one before', async ({ page, platform }) => {
  const detail = 'GET /api/permissioncenter/am-user/user-detail';
  await consent(page);
  await logIn(page, 'linxiao');
  await expect(page).toHaveURL('/');
  await open(page, '/setting?currentIndex=1');
  await expect(page.getByText('林晓')).toBeVisible();
  await open(page, '/setting');
  await button(page, /^手机号 \+ 86/).tap();

  await open(page, '/basicSetting');
  await button(page, '退出登录').tap();
  await button(page, '确定').tap();
  await expect(page).toHaveURL('/login');

  platform.on(detail, async (_call, next) => {
    await delay(1000);
    return next();
  });
  await logIn(page, 'chenguodong');
  await expect(page).toHaveURL('/');
  await open(page, '/setting?currentIndex=1');
  await expect(page.getByText('部门')).toBeVisible();
  // At this very moment: the reply for the new person is still on its way.
  expect(await page.getByText('林晓').count()).toBe(0);
  await expect(page.getByText('陈国栋')).toBeVisible();

  // Otherwise the code for a new password would go to somebody else.
  await open(page, '/setting');
  await expect(button(page, /^手机号 \+ 86/)).toBeVisible();
  await button(page, /^密码/).tap();
  await expect(page.getByPlaceholder('请输入手机号')).toHaveValue('13800000002');
});
