import { expect, kitTest as test } from '../fixtures';

test('a card folds its body away and back', async ({ page }) => {
  await page.goto('/basics');
  const remark = page.getByText('袖口加宽 0.5 cm，领标改用织唛。');
  await expect(remark).toBeHidden();
  await page.getByRole('button', { name: '备注' }).tap();
  await expect(remark).toBeVisible();
  await page.getByRole('button', { name: '备注' }).tap();
  await expect(remark).toBeHidden();
});
