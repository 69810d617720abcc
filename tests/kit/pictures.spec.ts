import { addPicture, button, enterAs, expect, kitTest as test } from '../fixtures';
import { swipe } from '../touch';

test('the gallery opens at the tapped picture, turns both ways, and closes at once', async ({
  page,
}) => {
  await page.goto('/pictures');
  await page.getByRole('button', { name: '尺寸表.PDF' }).tap();
  const gallery = page.getByRole('dialog', { name: '图片' });
  const thumb = (number: number) => gallery.getByRole('button', { name: `第${number}张` });
  const shown = (name: string) => gallery.locator(`img[src*="${name}"]`).first();
  await expect(thumb(3)).toHaveAttribute('aria-pressed', 'true');

  await swipe(page, { x: 80, y: 420 }, { x: 240 });
  await expect(thumb(2)).toHaveAttribute('aria-pressed', 'true');
  await expect(shown('coat-13')).toBeInViewport({ ratio: 1 });

  // Right after a swipe the browser takes a tap for a finger that stops the movement.
  await expect(async () => {
    await thumb(1).tap();
    await expect(thumb(1)).toHaveAttribute('aria-pressed', 'true', { timeout: 500 });
  }).toPass();
  await expect(shown('coat-12')).toBeInViewport({ ratio: 1 });

  await gallery.getByRole('button', { name: '关闭' }).tap();
  await expect(page.getByRole('dialog')).toHaveCount(0);
});

test('a tap beside the picture closes the gallery, a tap on it does not', async ({ page }) => {
  await page.goto('/pictures');
  await page.getByRole('button', { name: '查看图片' }).first().tap();
  const gallery = page.getByRole('dialog', { name: '图片' });
  await expect(gallery.locator('img[src*="coat-12"]').first()).toBeInViewport();
  await page.touchscreen.tap(195, 420);
  await page.waitForTimeout(700);
  await expect(gallery).toBeVisible();
  await page.touchscreen.tap(195, 160);
  await expect(gallery).toHaveCount(0);
});

test('pages turn by way as well as by speed, and only those around are drawn', async ({ page }) => {
  await page.goto('/pictures');
  await expect(page.getByText('1/3')).toBeVisible();
  // Until the part that turns them is loaded, the first picture stands alone.
  await expect(async () => {
    // Past the middle, and then held still.
    await page.mouse.move(320, 200);
    await page.mouse.down();
    await page.mouse.move(80, 200, { steps: 8 });
    await page.waitForTimeout(200);
    await page.mouse.up();
    await expect(page.getByText('2/3')).toBeVisible({ timeout: 5000 });
  }).toPass();
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.goto('/carousel');
  const samples = page.getByText(/^样衣 \d+$/);
  await expect(samples).toHaveText(['样衣 54', '样衣 55', '样衣 56']);
  for (let turn = 0; turn < 3; turn += 1) await swipe(page, { x: 320, y: 300 }, { x: -260 });
  await expect(page.getByTestId('rests')).toHaveText(/ 58$/);
  await button(page, '第 3 件').tap();
  await expect(page.getByTestId('rests')).toHaveText(/ 58 3$/);
  await expect(samples).toHaveText(['样衣 2', '样衣 3', '样衣 4']);
});

test('photos still on their way are part of the saved form, and a failed one stops it', async ({
  page,
}) => {
  await enterAs(page, 'linxiao');
  await page.goto('/exception');
  let letGo = () => {};
  const late = new Promise<void>((resolve) => (letGo = resolve));
  let isBroken = true;
  await page.route('**/oss/**', async (route) => {
    if (route.request().method() !== 'PUT') return route.continue();
    const address = route.request().url();
    if (address.includes('slow')) await late;
    if (address.includes('broken') && isBroken) return route.fulfill({ status: 403 });
    await route.continue();
  });
  const pick = (name: string) => addPicture(page, name);
  const sent = page.getByTestId('sent');
  const sentFiles = async () => {
    const text = await sent.textContent();
    return JSON.parse(text!).filePaths.map((path: string) => path.split(/[-/]/).at(-1));
  };

  await pick('slow.svg');
  await pick('removed.svg');
  await pick('quick.svg');
  await expect(page.getByRole('progressbar')).toHaveCount(1);
  await button(page, '删除第3张').tap();
  await button(page, '保存').tap();
  await expect(sent).toBeEmpty();
  letGo();
  await expect(sent).toContainText('slow');
  expect(await sentFiles()).toEqual(['12.svg', 'slow.svg', 'quick.svg']);

  await pick('broken.svg');
  await expect(button(page, '重新上传第4张')).toBeVisible();
  await button(page, '保存').tap();
  await expect(page.getByRole('alert')).toHaveText('有文件未上传成功，请重试或删除');
  await expect(sent).not.toContainText('broken');
  isBroken = false;
  await button(page, '重新上传第4张').tap();
  await button(page, '保存').tap();
  await expect(sent).toContainText('broken');
  expect(await sentFiles()).toEqual(['12.svg', 'slow.svg', 'quick.svg', 'broken.svg']);
});

test.describe(() => {
  test.use({ permissions: ['camera'] });

  test('a code that stays in view is reported once', async ({ page }) => {
    await page.addInitScript(() => {
      Object.assign(globalThis, {
        BarcodeDetector: class {
          detect = async () => [{ rawValue: 'DY-2026-0012' }];
        },
      });
    });
    await page.goto('/pictures');
    await page.getByRole('button', { name: '扫一扫' }).tap();
    await expect(page.getByText('DY-2026-0012 (1)')).toBeVisible();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(page.getByText('DY-2026-0012 (1)')).toBeVisible();
  });
});
