import type { Page } from '@playwright/test';

import { enterAs, expect, test } from './fixtures';
import { screens } from './screens';

/** Writes every record and list of a reply anew, from the outside to the inside. */
const rewrite = (value: unknown, how: (part: object) => object): unknown => {
  if (typeof value !== 'object' || value === null) return value;
  const part = how(value);
  if (Array.isArray(part)) return part.map((row) => rewrite(row, how));
  return Object.fromEntries(Object.entries(part).map(([key, held]) => [key, rewrite(held, how)]));
};

const rewriteFields = (data: unknown, how: (held: unknown) => unknown) =>
  rewrite(data, (part) => {
    if (Array.isArray(part)) return part;
    const fields = Object.entries(part).map(([key, held]) => [
      key,
      key === 'id' ? held : how(held),
    ]);
    return Object.fromEntries(fields);
  });

/** What may stand in a reply instead of its data. */
const alterations: [name: string, alter: (data: unknown) => unknown][] = [
  ['as it is', (data) => data],
  ['null', () => null],
  ['{}', () => ({})],
  ['[]', () => []],
  ['a text', () => '服务繁忙'],
  ['no fields', (data) => rewriteFields(data, (held) => (isPart(held) ? held : undefined))],
  ['null fields', (data) => rewriteFields(data, () => null)],
  ['a null row', (data) => rewrite(data, (part) => (Array.isArray(part) ? [null, ...part] : part))],
];

const isPart = (value: unknown) => typeof value === 'object' && value !== null;

/**
 * Alters the replies that the page gets, each operation's in a way of its own. In the next round it is the
 * next way: after as many rounds as there are ways, every reply was altered in each of them.
 */
async function alterReplies(page: Page) {
  const altered = new Set<string>();
  let round = 0;
  let pending = 0;
  await page.route('**/api/**', async (route) => {
    const { pathname } = new URL(route.request().url());
    const number = [...pathname].reduce((sum, letter) => sum + letter.charCodeAt(0), round);
    const [way, alter] = alterations[number % alterations.length];
    altered.add(`${pathname}: ${way}`);
    pending += 1;
    try {
      const response = await route.fetch();
      const body = await response.json();
      await route.fulfill({ response, json: { ...body, data: alter(body.data) } });
    } catch {
      // The page has been left.
    }
    pending -= 1;
  });
  return {
    altered,
    begin(next: number) {
      round = next;
      altered.clear();
    },
    /** Resolves when the page has asked for nothing more for a moment. */
    async settle() {
      for (let quiet = 0; quiet < 3; quiet = pending === 0 ? quiet + 1 : 0) {
        await page.waitForTimeout(40);
      }
    },
  };
}

/** Whether anything is to be read, after a moment at the latest. */
const hasText = (page: Page) =>
  page
    .waitForFunction(() => document.getElementById('root')?.innerText.trim(), null, {
      timeout: 5000,
    })
    .then(() => true)
    .catch(() => false);

/** Shows one tab after the other. What each of them asks for may come later. */
const showTabs = (page: Page) =>
  page.evaluate(async () => {
    const tabs = () => document.querySelectorAll<HTMLElement>('[role=tab]');
    for (let i = 0; i < tabs().length; i += 1) {
      tabs()[i].click();
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
  });

for (const [userName, addresses] of Object.entries(screens)) {
  for (const address of addresses) {
    test(`${address} is never blank`, async ({ page }) => {
      test.setTimeout(180_000);
      await enterAs(page, userName);
      const replies = await alterReplies(page);
      const errors: string[] = [];
      page.on('pageerror', ({ message }) => errors.push(message));
      for (const round of alterations.keys()) {
        replies.begin(round);
        await page.goto(address);
        await hasText(page);
        await showTabs(page);
        await replies.settle();
        expect.soft(await hasText(page), [...errors, ...replies.altered].join('\n')).toBe(true);
      }
    });
  }
}
