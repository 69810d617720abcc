import type { Page } from '@playwright/test';
import { groupBy } from 'es-toolkit';

import { enterAs, expect, open, test } from './fixtures';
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
  ['null for fields', (data) => rewriteFields(data, (held) => (isPart(held) ? held : null))],
  ['null for all fields', (data) => rewriteFields(data, () => null)],
  [
    'texts for numbers',
    (data) => rewriteFields(data, (held) => (typeof held === 'number' ? String(held) : held)),
  ],
  ['a null row', (data) => rewrite(data, (part) => (Array.isArray(part) ? [null, ...part] : part))],
];

const isPart = (value: unknown) => typeof value === 'object' && value !== null;

/**
 * Alters the replies that the page gets, each operation's in a way of its own. In the next round it is the
 * next way: after as many rounds as there are ways, every reply was altered in each of them.
 */
async function alterReplies(page: Page, round: number) {
  const altered = new Set<string>();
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
    /** Resolves when the page has asked for nothing more for a moment. */
    async settle() {
      for (let quiet = 0; quiet < 3; quiet = pending === 0 ? quiet + 1 : 0) {
        await page.waitForTimeout(40);
      }
    },
  };
}

/**
 * Whether the page shows any text, within five seconds. Its tabs don't count, nor does the message that it couldn't
 * be loaded. A toast above the page doesn't either: it may be about the page before.
 */
const hasText = (page: Page) =>
  page
    .waitForFunction(
      () => {
        const read = (part?: HTMLElement | null) => part?.innerText.replace(/\s/g, '') ?? '';
        const page = document.querySelector<HTMLElement>('[role=main]');
        const tabs = page?.querySelectorAll<HTMLElement>('[role=tablist]') ?? [];
        const text = [...tabs].reduce((rest, bar) => rest.replace(read(bar), ''), read(page));
        // Icons are letters of a font of their own.
        return text && !/^[\uE000-\uF8FF]*加载失败，点击重试$/.test(text);
      },
      null,
      { timeout: 5000 },
    )
    .then(() => true)
    .catch(() => false);

/** What the page shows or says of a missing value: each text in which it stands as JavaScript calls it. */
const missingValues = (page: Page) =>
  page.evaluate(() => {
    const parts = [...document.querySelectorAll<HTMLElement>('[role=main], [role=main] *')];
    const texts = parts.flatMap((part) => [
      part.childElementCount === 0 && part.textContent,
      part.ariaLabel,
      (part as HTMLInputElement).value,
    ]);
    return texts.filter((text) => /null|undefined|NaN|\[object/.test(String(text || '')));
  });

/** Shows one tab after the other. What each of them asks for may come later. */
const showTabs = (page: Page) =>
  page.evaluate(async () => {
    const tabs = () => document.querySelectorAll<HTMLElement>('[role=tab]');
    for (let i = 0; i < tabs().length; i += 1) {
      tabs()[i].click();
      await new Promise((resolve) => setTimeout(resolve, 50));
    }
  });

/**
 * The screens that are opened in one run of the app, some eight each time. Neighbours are not among them:
 * they hand their records on to each other, and one that has a record doesn't ask for it.
 */
function walksThrough(addresses: string[]) {
  const count = Math.ceil(addresses.length / 8);
  return Object.values(groupBy(addresses, (address) => addresses.indexOf(address) % count));
}

const signedOut = ['/signAccount', '/phoneLogin', '/resetPassword'];

for (const [userName, addresses] of Object.entries({ ...screens, '': signedOut })) {
  for (const walk of walksThrough(addresses)) {
    for (const round of alterations.keys()) {
      test(`from ${walk[0]} on no screen is blank, round ${round + 1}`, async ({ page }) => {
        if (userName) await enterAs(page, userName);
        const { altered, settle } = await alterReplies(page, round);
        const errors: string[] = [];
        page.on('pageerror', ({ message }) => errors.push(message));
        page.on('console', (line) => {
          if (/^\w*Error:/.test(line.text())) errors.push(line.text());
        });
        let isRunning = false;
        for (const address of walk) {
          await (isRunning ? open(page, address) : page.goto(address));
          await hasText(page);
          await showTabs(page);
          await settle();
          isRunning = await hasText(page);
          expect.soft(isRunning, [address, ...errors, ...altered].join('\n')).toBe(true);
          expect.soft(await missingValues(page), [address, ...altered].join('\n')).toEqual([]);
        }
      });
    }
  }
}
