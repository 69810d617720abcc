import { storedObjects } from '../../gateway/data/files';
import { enterAs, expect, kitTest as test } from '../fixtures';
import { swipe } from '../touch';

test('the gallery opens at the tapped picture, turns both ways, and closes at once', async ({
  page,
}) => {
  await page.goto('/pictures');
  await page.getByRole('button', { name: '尺寸表.PDF' }).tap();
  const gallery = page.getByRole('dialog', { name: '图片' });
  const thumb = (number: number) => gallery.getByRole('button', { name: `第${number}张` });
  const shown = (name: string) => gallery.locator(`img[src*="${name}"]`).first();
  await expect(thumb(3)).toHaveAttribute('aria-current', 'true');

  await swipe(page, { x: 80, y: 420 }, { x: 240 });
  await expect(thumb(2)).toHaveAttribute('aria-current', 'true');
  await expect(shown('coat-13')).toBeInViewport({ ratio: 1 });

  // Right after a swipe the browser takes a tap for a finger that stops the movement.
  await expect(async () => {
    await thumb(1).tap();
    await expect(thumb(1)).toHaveAttribute('aria-current', 'true', { timeout: 500 });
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

test('a slow upload joins the pictures that are there when it ends', async ({ page, platform }) => {
  await enterAs(page, 'linxiao');
  await page.goto('/pictures');
  let letGo = () => {};
  const late = new Promise<void>((resolve) => (letGo = resolve));
  await page.route('**/oss/**first.png*', async (route) => {
    await late;
    await route.continue();
  });

  const pick = async (name: string) => {
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', { name: '添加' }).first().tap();
    const buffer = Buffer.from(name);
    await (await chooser).setFiles({ name, mimeType: 'image/png', buffer });
  };
  await pick('first.png');
  await pick('second.png');
  await pick('third.png');
  await expect(page.getByText('上传图片 (2)')).toBeVisible();
  await page.getByRole('button', { name: '删除第1张' }).first().tap();
  await expect(page.getByText('上传图片 (1)')).toBeVisible();

  letGo();
  await expect(page.getByText('上传图片 (2)')).toBeVisible();
  const names = [...platform.data(storedObjects).keys()].map((key) => key.split('-').at(-1));
  expect(names.sort()).toEqual(['first.png', 'second.png', 'third.png']);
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
