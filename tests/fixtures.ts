import { test as base, type Page } from '@playwright/test';

import { accounts, tokenOf } from '../gateway/data/people';
import { startGateway } from '../gateway/gateway';

type Platform = Awaited<ReturnType<typeof startGateway>>;

/** Every test has a sample platform of its own, which serves one of the two web builds. */
function withPlatform(dist: string) {
  return base.extend<{ platform: Platform }>({
    platform: async ({}, use) => {
      const platform = await startGateway({ port: 0, dist, log: false });
      await use(platform);
      await platform.close();
    },
    baseURL: async ({ platform }, use) => use(platform.url),
  });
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

export { expect } from '@playwright/test';
