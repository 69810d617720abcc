import type { Page } from '@playwright/test';

import { expect, kitTest as test } from '../fixtures';
import { swipe } from '../touch';

/** Where the cells of a table stand that show one of these texts, all at the same moment. */
function places(page: Page, table: number, texts: string[]) {
  return page
    .getByRole('table')
    .nth(table)
    .evaluate((element, wanted) => {
      const cells = [...element.querySelectorAll('[role=cell], [role=columnheader]')];
      return wanted.map((text) => {
        const cell = cells.find(({ textContent }) => textContent === text)!;
        const { x, y, width, height } = cell.getBoundingClientRect();
        return { x, y, width, height };
      });
    }, texts);
}

test('pinned columns, merged cells and the header stay level', async ({ page }) => {
  await page.goto('/table');
  await expect(page.getByRole('table')).toHaveCount(3);
  const texts = ['颜色', '[101]驼色', '质检数', '40', 'WC26101S', 'WC26101X'];
  const [title, shade, , , first, last] = await places(page, 0, texts);
  expect(shade.y).toBe(first.y);
  expect(shade.y + shade.height).toBe(last.y + last.height);

  await swipe(page, { x: 300, y: 300 }, { x: -200 });
  await expect.poll(async () => (await places(page, 0, ['质检数']))[0].x).toBeLessThan(300);
  const [titleAfter, shadeAfter, count, forty] = await places(page, 0, texts);
  // Pinned columns reach one point beyond the edge.
  expect([titleAfter, shadeAfter]).toEqual(
    [title, shade].map((cell) => ({ ...cell, x: cell.x - 1 })),
  );
  expect([count.x, count.width]).toEqual([forty.x, forty.width]);

  // This one is higher than its box: its rows scroll under the header.
  const before = await places(page, 1, ['尺码', '合格数', '38']);
  await swipe(page, { x: 200, y: 700 }, { x: -80 });
  await swipe(page, { x: 200, y: 700 }, { y: -80 });
  await expect.poll(async () => (await places(page, 1, ['38']))[0].y).toBeLessThan(before[2].y);
  const [size, passed] = before;
  expect(await places(page, 1, ['尺码', '合格数'])).toEqual([{ ...size, x: size.x - 1 }, passed]);
});

test('a long table shows its rows down to the last, and a list that replaces it appears whole', async ({
  page,
}) => {
  await page.goto('/table');
  const table = page.getByRole('table').first();
  await page.getByRole('button', { name: '订单大' }).tap();
  await page.mouse.move(200, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    await expect(table.getByText('WC26175X')).toBeInViewport({ timeout: 100 });
  }).toPass();
  await page.getByRole('button', { name: '订单二' }).tap();
  await expect(table.getByText('第二单')).toHaveCount(11);
  await expect(table.getByText('WC26104S')).toHaveCount(0);
  await page.getByRole('button', { name: '订单空' }).tap();
  await expect(table.getByText('暂无数据')).toBeVisible();
  await expect(table.getByRole('columnheader')).toHaveCount(7);
});
