import { test as base } from '@playwright/test';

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

/** The product. */
export const test = withPlatform('dist');

/** The page that shows the kit. */
export const kitTest = withPlatform('dist-kit');

export { expect } from '@playwright/test';
