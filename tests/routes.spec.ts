import { readdirSync } from 'node:fs';

import { enterAs, expect, test } from './fixtures';

/** The address of a route file: groups and a last "index" are no part of it. */
const toPath = (file: string) =>
  `/${file}`
    .replace(/\.tsx$/, '')
    .replace(/\/\([^)]*\)/g, '')
    .replace(/\/index$/, '')
    .replace('[id]', '123') || '/';

const files = readdirSync('src/app', { recursive: true, encoding: 'utf8' }).filter(
  (file) => file.endsWith('.tsx') && !/_layout|unmatched/.test(file),
);
const routes = files.filter((file) => !file.includes('(auth)')).map(toPath);

test('no address stands in two groups of routes', () => {
  const addresses = files.map(toPath);
  expect(addresses.filter((address, i) => addresses.indexOf(address) !== i)).toEqual([]);
});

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
