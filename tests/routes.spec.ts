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

test('every route opens a screen of its own', async ({ context, baseURL }) => {
  test.setTimeout(300_000);
  const failures: string[] = [];
  context.on('weberror', (failure) => failures.push(String(failure.error())));
  // What a page throws while it is drawn goes no further.
  context.on('console', (line) => {
    if (/^\w*Error:/.test(line.text())) failures.push(`${line.page()?.url()}: ${line.text()}`);
  });
  const waiting = [...routes];
  const look = async () => {
    const page = await context.newPage();
    await enterAs(page, 'linxiao');
    for (let path = waiting.pop(); path; path = waiting.pop()) {
      await page.goto(baseURL + path);
      await expect(page.locator('#root')).not.toBeEmpty();
      await expect(page.getByText('页面飞走了')).toHaveCount(0);
    }
  };
  await Promise.all([look(), look(), look()]);
  expect(failures).toEqual([]);
});
