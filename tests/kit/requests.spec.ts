import { fail, refuse } from '../../gateway/platform';
import { button, enterAs, expect, hold, kitTest as test } from '../fixtures';

const operation = 'GET /api/permissioncenter/user-home-page-module';

const cases = [
  { name: 'a refusal', answer: () => refuse(1001, '模块已停用'), text: '模块已停用', toast: true },
  {
    name: 'a silent refusal',
    answer: () => refuse(500, ''),
    text: '500: 访问服务失败',
    toast: true,
  },
  { name: 'HTTP 500', answer: () => fail(500), text: '500: 访问服务失败' },
  { name: 'HTTP 401', answer: () => fail(401), text: '401: 访问令牌无效或已过期' },
  { name: 'a platform that never answers', answer: () => new Promise(() => {}), isLate: true },
  { name: 'no network' },
];

for (const { name, answer, text = '连接错误', toast, isLate } of cases) {
  test(`${name} ends in "${text}"`, async ({ page, platform, context }) => {
    await page.clock.install();
    await enterAs(page, 'linxiao');
    await page.goto('/requests');
    await page.getByRole('button', { name: '读取' }).waitFor();
    if (answer) platform.on(operation, answer);
    else await context.setOffline(true);

    await page.getByRole('button', { name: '读取' }).tap();
    if (toast) await expect(page.getByRole('alert')).toHaveText(text);
    if (isLate) await page.clock.runFor(15_000);
    await expect(page.getByText(`失败：${text}`)).toBeVisible();
    await expect(page.getByRole('alert')).toBeHidden();
    if (name === 'HTTP 401') {
      expect(await page.evaluate(() => localStorage.persistStore)).toContain('"token":""');
    }

    // What a person has started never ends in silence.
    await page.getByRole('button', { name: '保存', exact: true }).tap();
    if (isLate) await page.clock.runFor(15_000);
    await expect(page.getByRole('alert')).toHaveText(text);
  });
}

test('a long submit shows that it runs, and goes out once for all taps', async ({
  page,
  platform,
}) => {
  const answer = hold(platform, operation);
  await enterAs(page, 'linxiao');
  await page.goto('/requests');
  const save = button(page, '保存');
  await save.tap();
  await save.tap();
  // The other button saves the same form.
  await button(page, '保存并提交').tap();
  await expect(save).toHaveAttribute('aria-busy', 'true');
  await expect(page.getByRole('progressbar', { name: '正在提交' })).toBeVisible();

  answer();
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(save).not.toHaveAttribute('aria-busy', 'true');
  const calls = platform.received.filter(({ path }) => operation.endsWith(path));
  expect(calls).toHaveLength(1);
});
