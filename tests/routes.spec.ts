import { readdirSync } from 'node:fs';

import { enterAs, expect, test } from './fixtures';

/** The address of a route file: groups and a last "index" are no part of it. */
const toPath = (file: string) =>
  `/${file}`
    .replace(/\.tsx$/, '')
    .replace(/\/\([^)]*\)/g, '')
    .replace(/\/index$/, '')
    .replace('[id]', '123') || '/';

const routes = readdirSync('src/app', { recursive: true, encoding: 'utf8' })
  .filter((file) => file.endsWith('.tsx') && !/_layout|unmatched|\(auth\)/.test(file))
  .map(toPath);

test('every route opens a screen of its own', async ({ page }) => {
  test.setTimeout(120_000);
  const failures: string[] = [];
  page.on('pageerror', (error) => failures.push(`${page.url()}: ${error.message}`));
  await enterAs(page, 'linxiao');
  for (const path of routes) {
    await page.goto(path);
    await expect(page.locator('#root')).not.toBeEmpty();
    await expect(page.getByText('页面飞走了')).toHaveCount(0);
  }
  expect(failures).toEqual([]);
});
