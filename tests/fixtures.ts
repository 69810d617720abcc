import { test as base, expect, type Locator, type Page } from '@playwright/test';

import { accounts, tokenOf } from '../gateway/data/people';
import { startGateway } from '../gateway/gateway';

export type Platform = Awaited<ReturnType<typeof startGateway>>;

/** Every test has a sample platform of its own, which serves one of the two web builds. */
function withPlatform(dist: string) {
  return base.extend<{ platform: Platform }>({
    platform: async ({}, use) => {
      const platform = await startGateway({ port: 0, dist, log: false });
      await use(platform);
      await platform.close();
    },
    baseURL: async ({ platform }, use) => use(platform.url),
    // A tap waits until a new page listens, and until the sheet before it is gone. Otherwise it is tried again,
    // each time after the page was scrolled another way, and that turns a page of tabs.
    page: async ({ page }, use) => {
      const cover = page.locator('[data-testid=deaf], [data-testid=leaving]');
      const seen = cover.filter({ visible: true }).first();
      // Where a test holds the clock, a sheet never leaves.
      const pass = () => seen.waitFor({ state: 'hidden', timeout: 1000 }).catch(() => {});
      await page.addLocatorHandler(seen, pass, { noWaitAfter: true });
      slowDown(page);
      await use(page);
    },
  });
}

/**
 * Leaves as much time between two taps as a finger needs from one button to another. Quicker ones would count as a
 * double tap: to test that, use `page.touchscreen`.
 */
function slowDown(page: Page) {
  const locators: Locator & { isSlow?: true } = Object.getPrototypeOf(page.locator('html'));
  if (locators.isSlow) return;
  locators.isSlow = true;
  const { tap } = locators;
  let last = 0;
  locators.tap = async function (this: Locator, options) {
    if (options?.trial) return tap.call(this, options);
    await new Promise((resolve) => setTimeout(resolve, last + 400 - Date.now()));
    await tap.call(this, options);
    last = Date.now();
  };
}

// `LIVE_APP` is the address of the Expo server behind `npm run dev`, `LIVE_KIT` of one for the kit:
// no build is needed then.
const { env } = process;
const dist = env.DIST ?? 'dist';

/** The product. */
export const test = withPlatform(env.LIVE_APP ?? dist);

/** The page that shows the kit. */
export const kitTest = withPlatform(env.LIVE_KIT ?? `${dist}-kit`);

/** Lets the next page open with the session of a sample account. */
export async function enterAs(page: Page, userName: string) {
  const [userId] = accounts().find((account) => account.userName === userName)!.userIds;
  const session = { token: tokenOf(userId), isAgree: true, isAgreeShowed: true };
  await page.addInitScript((text) => {
    localStorage.persistStore ??= text;
  }, JSON.stringify(session));
}

/** Lets an operation answer only once the function that this returns is called. */
export function hold(platform: Platform, operation: Parameters<Platform['on']>[0]): () => void {
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  platform.on(operation, async (_call, next) => (await released, next()));
  return release;
}

/** Goes to a screen without a new start of the app: it is the only page that is open then. */
export async function open(page: Page, path: string) {
  await page.evaluate(async (to) => {
    history.replaceState({ place: 0 }, '', to);
    dispatchEvent(new PopStateEvent('popstate', { state: { place: 0 } }));
    await new Promise(requestAnimationFrame);
  }, path);
}

/** The button with this name, or with this in its name. */
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true });

/** Opens a field of a form, turns its wheel to an option and confirms that. */
export async function choose(page: Page, field: Locator, option: string) {
  await field.tap();
  const wheel = page.getByRole('slider');
  await expect(wheel).toBeInViewport({ ratio: 1 });
  await wheel.getByText(option, { exact: true }).evaluate((row) => {
    row.scrollIntoView({ block: 'center' });
  });
  await expect(wheel).toHaveAttribute('aria-valuetext', option);
  await button(page, '确定').tap();
  await expect(wheel).toHaveCount(0);
}

/**
 * The numbers that a page wants to dial, as "tel:…". They go no further: a desktop's browser would ask first,
 * and take no touches meanwhile.
 */
export async function dialledOn(page: Page): Promise<string[]> {
  const dialled: string[] = [];
  await page.exposeFunction('tellDialled', (address: string) => dialled.push(address));
  await page.addInitScript(() => {
    Reflect.get(window, 'navigation').addEventListener('navigate', (event: Event) => {
      const { url } = Reflect.get(event, 'destination');
      if (!url.startsWith('tel:')) return;
      event.preventDefault();
      Reflect.get(window, 'tellDialled')(url);
    });
  });
  return dialled;
}

/** Puts a picture into the form's field for pictures. */
export async function addPicture(page: Page, name: string) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, '添加').tap();
  const buffer = Buffer.from('<svg xmlns="http://www.w3.org/2000/svg"/>');
  await (await chooser).setFiles({ name, mimeType: 'image/svg+xml', buffer });
}

export { expect };
