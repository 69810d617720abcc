import { expect, kitTest as test } from '../fixtures';

test('a sheet keeps its place among toasts, dialogs and routes', async ({ page }) => {
  await page.goto('/sheets');
  await page.getByRole('button', { name: '填写备注' }).tap();
  const sheet = page.getByRole('dialog', { name: '填写备注' });
  const remark = sheet.getByRole('textbox', { name: '备注' });

  // The text belongs to the owner of the sheet: the cursor stays where it was put.
  await remark.tap();
  await page.keyboard.type('袖口加 cm');
  for (let step = 0; step < 3; step += 1) await page.keyboard.press('ArrowLeft');
  await page.keyboard.type('宽 2');
  await expect(remark).toHaveValue('袖口加宽 2 cm');

  await sheet.getByRole('button', { name: '检查' }).tap();
  const toast = page.getByRole('alert');
  await expect(toast).toHaveText(/请输入备注/);
  const isAbove = await toast.evaluate(
    (element, below) =>
      Boolean(below!.compareDocumentPosition(element) & Node.DOCUMENT_POSITION_FOLLOWING),
    await sheet.elementHandle(),
  );
  expect(isAbove).toBe(true);

  await sheet.getByRole('button', { name: '查看款式' }).tap();
  await expect(page.getByText('样衣借还')).toBeVisible();
  await expect(remark).toBeHidden();
  await page.goBack();
  await expect(remark).toHaveValue('袖口加宽 2 cm');

  await sheet.getByRole('button', { name: '提交' }).tap();
  const question = page.getByText('确定提交备注吗？');
  await expect(question).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(question).toBeHidden();
  await expect(remark).toBeVisible();
  // Also from the first page, which has nothing of the app behind it.
  await page.goBack();
  await expect(sheet).toBeHidden();
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('a confirmation asks once, tells the refusal and stays open', async ({ page }) => {
  await page.goto('/sheets');
  await page.getByRole('button', { name: '填写备注' }).tap();
  await page.getByRole('button', { name: '提交' }).tap();
  const confirm = page.getByRole('button', { name: '确定' });
  await confirm.evaluate((answer: HTMLElement) => {
    answer.click();
    answer.click();
  });
  await expect(page.getByRole('alert')).toHaveText('单据已被他人修改');
  await expect(confirm).toBeVisible();
  await expect(page.getByText('提交 1 次')).toBeAttached();
});

test('a tap on another entry of a wheel chooses it', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  await page.goto('/forms');
  await page.getByRole('combobox', { name: '质检日期' }).tap();
  const month = page.getByRole('slider', { name: '月' });
  await expect(month).toBeInViewport({ ratio: 1 });
  await expect(month).toHaveAttribute('aria-valuetext', '2月');
  await month.getByText('4月', { exact: true }).tap();
  await expect(month).toHaveAttribute('aria-valuetext', '4月');
  await page.getByRole('button', { name: '确定' }).tap();
  await expect(page.getByText('2024-04-29')).toBeVisible();
});

test('a list scrolls in a sheet that the row of another one has opened', async ({ page }) => {
  await page.goto('/rowSheet');
  await page.getByRole('button', { name: '选择款式' }).tap();
  await page.getByText('款式 2', { exact: true }).hover();
  // The rows are drawn little by little.
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    await expect(page.getByText('款式 50', { exact: true })).toBeInViewport({ timeout: 100 });
  }).toPass();
});
