import type { Page } from '@playwright/test';

import { people, samplePassword } from '../gateway/data/people';
import { fail, refuse } from '../gateway/platform';
import { button, enterAs, expect, hold, test } from './fixtures';

const send = 'POST /api/messagecenter/instant-message/send';

const field = (page: Page) => page.getByRole('textbox', { name: '消息' });

async function open(page: Page, conversation: string) {
  await button(page, new RegExp(conversation)).first().tap();
  await expect(field(page)).toBeVisible();
}

/** Types an "@" and picks somebody; typing can go on behind the name. */
async function mention(page: Page, name: string) {
  await page.keyboard.type('@');
  await page.getByRole('dialog').getByRole('button', { name }).tap();
  await expect(field(page)).toBeFocused();
}

test.beforeEach(async ({ page }) => {
  await enterAs(page, 'linxiao');
  await page.goto('/');
});

test('a message with mentions is written, edited and sent', async ({ page, platform }) => {
  const idOf = (name: string) =>
    platform.data(people).find(({ nickName }) => nickName === name)!.id;
  const span = (name: string) => `<span class="mention" data-id="${idOf(name)}">@${name}</span>`;
  await open(page, '秋冬开发群');
  await field(page).tap();
  for (const name of ['江一帆', '罗敏', '唐悦']) await mention(page, name);
  await page.keyboard.type('<明天>见');
  await expect(field(page)).toHaveValue('@江一帆 @罗敏 @唐悦 <明天>见');

  await test.step('one backspace removes a name, and typing goes on in its place', async () => {
    for (let i = 0; i < 10; i += 1) await page.keyboard.press('ArrowLeft');
    await page.keyboard.press('Backspace');
    await expect(field(page)).toHaveValue('@江一帆  @唐悦 <明天>见');
    await page.keyboard.type('和');
    await expect(field(page)).toHaveValue('@江一帆 和 @唐悦 <明天>见');
  });
  await test.step('a selection takes a name as a whole', async () => {
    await page.keyboard.press('ArrowRight');
    await page.keyboard.press('Shift+ArrowRight');
    await expect.poll(() => page.evaluate(() => getSelection()?.toString())).toBe('@唐悦');
  });

  await button(page, '发送').tap();
  await expect(field(page)).toHaveValue('');
  await expect(page.getByTestId('messages')).toContainText('@江一帆 和 @唐悦 <明天>见');
  expect(platform.sent('instant-message/send')).toMatchObject({
    receiver: { displayName: '秋冬开发群' },
    content: { detail: `${span('江一帆')} 和 ${span('唐悦')} &lt;明天&gt;见`, type: 2 },
    instructObjects: [idOf('江一帆'), idOf('唐悦')],
  });
});

test('a refused message is given back to its own conversation', async ({ page, platform }) => {
  let answer = () => {};
  const answered = new Promise<void>((resolve) => (answer = resolve));
  const accept = platform.on(send, async () => {
    await answered;
    refuse(500, '消息服务繁忙');
  });
  await open(page, '秋冬开发群');
  await field(page).tap();
  await mention(page, '江一帆');
  await page.keyboard.type('请看');
  await page.keyboard.press('Enter');
  await expect(page.getByTestId('messages')).toContainText('请看');
  await page.keyboard.type('急');
  await button(page, '返回').tap();

  await open(page, '苏雨桐');
  answer();
  await expect(page.getByRole('alert')).toHaveText('消息服务繁忙');
  await expect(field(page)).toHaveValue('');
  await button(page, '返回').tap();

  await open(page, '秋冬开发群');
  await expect(field(page)).toHaveValue('@江一帆 请看 急');
  await expect(page.getByTestId('messages')).not.toContainText('请看');
  accept();
  await button(page, '发送').tap();
  await expect(page.getByTestId('messages')).toContainText('@江一帆 请看 急');
  expect(platform.sent('instant-message/send')).toHaveProperty('instructObjects.length', 1);
});

for (const { reply, answer } of [
  { reply: 'is lost', answer: () => fail(500) },
  { reply: 'has no data', answer: () => null },
]) {
  test(`a message whose reply ${reply} is shown and sent once`, async ({ page, platform }) => {
    const isPulled = ({ path }: { path: string }) => path.endsWith('instant-message/new');
    await open(page, '秋冬开发群');
    await field(page).fill('样布周五到');
    await expect.poll(() => platform.received.filter(isPulled).length).toBeGreaterThan(1);
    const repairs = [
      platform.on(send, async (_call, next) => {
        await next();
        return answer();
      }),
      platform.on('GET /api/messagecenter/instant-message/new', () => fail(500)),
    ];
    await button(page, '发送').tap();
    await expect(page.getByRole('alert')).toHaveText('500: 访问服务失败');
    repairs.forEach((repair) => repair());
    await button(page, '发送').tap();
    await expect(field(page)).toHaveValue('');
    await expect(page.getByTestId('messages').getByText('样布周五到')).toHaveCount(1);
    expect(platform.received.filter(({ path }) => send.endsWith(path))).toHaveLength(1);
  });
}

test('a text that a refused session could not send waits for its writer', async ({
  page,
  platform,
}) => {
  platform.on(send, () => fail(401));
  await open(page, '秋冬开发群');
  await field(page).fill('样布周五到');
  await button(page, '发送').tap();
  await page.getByPlaceholder('用户名/手机号/邮箱').fill('linxiao');
  await page.getByPlaceholder('请输入密码').fill(samplePassword);
  await button(page, '登录').tap();
  await open(page, '秋冬开发群');
  await expect(field(page)).toHaveValue('样布周五到');
});

test('a picture goes where it was picked, and the typed text stays', async ({ page, platform }) => {
  const upload = hold(platform, 'GET /api/filecenter/oss/aliyun-oss-sts-token');
  await open(page, '秋冬开发群');
  await field(page).fill('领子照这张改');
  await button(page, '添加图片').tap();
  const chooser = page.waitForEvent('filechooser');
  await button(page, '图片').last().tap();
  const buffer = Buffer.from('<svg xmlns="http://www.w3.org/2000/svg"/>');
  await (await chooser).setFiles({ name: '领子.svg', mimeType: 'image/svg+xml', buffer });
  await button(page, '返回').tap();
  await open(page, '苏雨桐');
  upload();
  await expect
    .poll(() => platform.sent('instant-message/send'))
    .toMatchObject({
      receiver: { displayName: '秋冬开发群' },
      content: { detail: expect.stringMatching(/^<p><img src="http.+" alt="领子.svg" \/><\/p>$/) },
      instructObjects: [],
    });
  await button(page, '返回').tap();
  await expect(button(page, /秋冬开发群/)).toContainText('[图片]');
  await open(page, '秋冬开发群');
  await expect(field(page)).toHaveValue('领子照这张改');
});

test('a picture that was not sent waits in its conversation for another try', async ({
  page,
  platform,
}) => {
  const repair = platform.on('GET /api/filecenter/oss/oss-short-link', () =>
    refuse(500, '存储服务繁忙'),
  );
  await open(page, '秋冬开发群');
  await button(page, '添加图片').tap();
  const chooser = page.waitForEvent('filechooser');
  await button(page, '图片').last().tap();
  const buffer = Buffer.from('<svg xmlns="http://www.w3.org/2000/svg"/>');
  await (await chooser).setFiles({ name: '领子.svg', mimeType: 'image/svg+xml', buffer });
  await expect(page.getByRole('alert')).toHaveText('存储服务繁忙');
  await button(page, '返回').tap();
  repair();

  await open(page, '秋冬开发群');
  const refuseMessage = platform.on(send, () => refuse(500, '消息服务繁忙'));
  const retry = button(page, '重新上传第1张');
  await retry.tap();
  await expect(page.getByRole('alert')).toHaveText('消息服务繁忙');
  refuseMessage();
  await retry.tap();
  await expect(retry).toBeHidden();
  await expect(page.getByTestId('messages').locator('img[alt="领子.svg"]')).toHaveCount(1);
});
