import { expect, kitTest as test } from '../fixtures';

test('a log shows its five newest entries, and all from the beginning in a sheet', async ({
  page,
}) => {
  const items = [7, 6, 5, 4, 3, 2, 1].map((number) => ({
    id: String(number),
    operationTime: `2026-03-0${number} 09:30:00`,
    operatorName: '林晓',
    content: `第 ${number} 次修改`,
  }));
  await page.route('**/get-business-log-paged', (route) =>
    route.fulfill({ json: { code: 200, data: { items } } }),
  );
  await page.goto('/records');
  await expect(page.getByText('日志 (7)')).toBeVisible();
  const entries = page.getByText(/第 \d 次修改/);
  await expect(entries).toHaveText([7, 6, 5, 4, 3].map((number) => `第 ${number} 次修改`));

  await page.getByRole('button', { name: '更多' }).tap();
  await expect(page.getByRole('dialog', { name: '日志' }).getByText(/第 \d 次修改/)).toHaveText(
    [1, 2, 3, 4, 5, 6, 7].map((number) => `第 ${number} 次修改`),
  );
});
