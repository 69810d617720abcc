import type { Locator, Page } from '@playwright/test';

type Point = { x: number; y: number };

async function move(page: Page, from: Point, { x = 0, y = 0 }: Partial<Point>, hold = 0) {
  const touch = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', touchPoints: Point[]) =>
    touch.send('Input.dispatchTouchEvent', { type, touchPoints });
  await send('touchStart', [from]);
  if (hold) await page.waitForTimeout(hold);
  for (let step = 1; step <= 8; step += 1) {
    await send('touchMove', [{ x: from.x + (x * step) / 8, y: from.y + (y * step) / 8 }]);
    await page.waitForTimeout(16);
  }
  // The finger rests before it leaves. Otherwise the list glides on for a second, and a tap would only stop it.
  await page.waitForTimeout(100);
  await send('touchEnd', []);
  if (hold) await page.waitForTimeout(hold);
}

/** Moves a finger over the screen and lets it rest before it leaves. */
export const swipe = (page: Page, from: Point, way: Partial<Point>) => move(page, from, way);

/** Draws two fingers apart, to twice their distance. */
export async function spread(page: Page, { x, y }: Point) {
  const touch = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', distance?: number) =>
    touch.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: distance ? [-distance, distance].map((way, id) => ({ x: x + way, y, id })) : [],
    });
  await send('touchStart', 40);
  for (let distance = 50; distance <= 80; distance += 10) await send('touchMove', distance);
  await send('touchEnd');
}

/** Taps once more where a button has stood, as soon as something else has come, or has gone. */
export async function doubleTap(
  target: Locator,
  changed: Locator,
  state: 'visible' | 'detached' = 'visible',
) {
  const page = target.page();
  await target.waitFor();
  // Its sheet may still rise.
  await page.waitForTimeout(600);
  const { x, y } = (await target.boundingBox())!;
  // All events get the same time: the second tap counts as a quick one, however long the reply takes.
  await page.evaluate(() => Object.defineProperty(Event.prototype, 'timeStamp', { value: 1e9 }));
  await page.touchscreen.tap(x + 10, y + 10);
  await changed.waitFor({ state });
  // A sheet rises until it lies under the finger.
  await page.waitForTimeout(300);
  await page.touchscreen.tap(x + 10, y + 10);
  await page.waitForTimeout(500);
}

/** Holds a cell of a grid and drops it on another. Either is told by the glyph in its corner. */
export async function dragCell(page: Page, from: Locator, to: Locator) {
  await from.waitFor();
  const [start, end] = [(await from.boundingBox())!, (await to.boundingBox())!];
  const cell = { x: start.x - 20, y: start.y + 25 };
  await move(page, cell, { x: end.x - start.x, y: end.y - start.y }, 400);
}
