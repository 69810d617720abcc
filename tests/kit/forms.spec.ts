import type { Page } from '@playwright/test';

import { expect, kitTest as test } from '../fixtures';

test.beforeEach(({ page }) => page.goto('/forms'));

async function turn(page: Page, wheel: string, rows: number) {
  await page.getByRole('slider', { name: wheel }).hover();
  await page.mouse.wheel(0, rows * 44);
}

test('a decimal is typed key by key, and one above the maximum is refused', async ({ page }) => {
  const price = page.getByRole('textbox', { name: '单价' });
  await price.pressSequentially('1000.05');
  await expect(price).toHaveValue('1000.05');
  await expect(page.getByText('合计 ¥3000.15')).toBeVisible();

  await price.fill('');
  await price.pressSequentially('5001');
  await expect(page.getByText('允许最大输入值为5000')).toBeVisible();
  await expect(price).toHaveValue('500');
});

test('the day stays within the month when the year is turned', async ({ page }) => {
  await page.getByRole('combobox', { name: '质检日期' }).tap();
  await turn(page, '年', -1);
  await expect(page.getByRole('slider', { name: '日' })).toHaveAttribute('aria-valuetext', '28日');
  await page.getByRole('button', { name: '确定' }).tap();
  await expect(page.getByText('2023-02-28')).toBeVisible();
});

test('a wheel that still turns is read as it stands', async ({ page }) => {
  await page.getByRole('combobox', { name: '质检日期' }).tap();
  await expect(page.getByRole('slider', { name: '月' })).toBeInViewport({ ratio: 1 });
  // Less time than a wheel needs to come to rest.
  await page.getByRole('slider', { name: '月' }).evaluate(async (wheel) => {
    wheel.firstElementChild?.scrollBy(0, 44);
    await new Promise((resolve) => setTimeout(resolve, 50));
    const buttons = [...document.querySelectorAll('button, [role=button]')];
    (buttons.find(({ textContent }) => textContent === '确定') as HTMLElement).click();
  });
  await expect(page.getByText('2024-03-29')).toBeVisible();
});

test('a choice opens where it stands and can be cleared', async ({ page }) => {
  await page.getByRole('combobox', { name: '工厂地区' }).tap();
  const district = page.getByRole('slider', { name: '第2列' });
  await turn(page, '第1列', 1);
  await expect(district).toHaveAttribute('aria-valuetext', '黄浦区');
  await turn(page, '第2列', 1);
  await page.getByRole('button', { name: '确定' }).tap();
  const region = page.getByRole('combobox', { name: '工厂地区' });
  await expect(region).toContainText('上海市  /  松江区');

  await region.tap();
  await expect(district).toHaveAttribute('aria-valuetext', '松江区');
  await page.getByRole('button', { name: '取消' }).tap();

  await page.getByRole('button', { name: '清除检验类型' }).tap();
  await expect(page.getByText('中期检验')).toBeHidden();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('from five messages on, more are sent from the sheet', async ({ page }) => {
  const input = page.getByRole('textbox', { name: '留言' });
  for (const text of ['一', '二', '三', '四', '五']) {
    await input.fill(text);
    await page.getByRole('button', { name: '发送' }).tap();
  }
  await expect(input).toBeHidden();

  await page.getByRole('button', { name: '更多' }).tap();
  await input.fill('六');
  await input.press('Enter');
  await expect(page.getByRole('dialog').getByText('六')).toBeVisible();
  await page.getByRole('button', { name: '关闭' }).tap();
  await expect(page.getByText('留言 (6)')).toBeVisible();
  await expect(page.getByText('六', { exact: true })).toBeHidden();
});
