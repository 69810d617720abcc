import type { Page } from '@playwright/test';

import { button } from './fixtures';

/**
 * Lets a page read labels: the function that this returns presses the button with this name and holds a
 * label before the camera.
 */
export async function openScanner(page: Page, name = '扫码') {
  let inView = '';
  await page.context().grantPermissions(['camera']);
  await page.exposeFunction('look', () => [{ rawValue: inView }]);
  await page.addInitScript(() => {
    const { look } = globalThis as unknown as { look: () => Promise<object[]> };
    Object.assign(globalThis, {
      BarcodeDetector: class {
        detect = look;
      },
    });
  });
  return async (code: string) => {
    inView = code;
    await button(page, name).tap();
  };
}
