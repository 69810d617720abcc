import type { Page } from '@playwright/test';

type Point = { x: number; y: number };

/** Moves a finger over the screen. What it moves may go on for a moment. */
export async function swipe(page: Page, from: Point, { x = 0, y = 0 }: Partial<Point>) {
  const touch = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: Point[]) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints });
  await send('touchStart', [from]);
  for (let step = 1; step <= 8; step += 1) {
    await send('touchMove', [{ x: from.x + (x * step) / 8, y: from.y + (y * step) / 8 }]);
  }
  await send('touchEnd', []);
}
