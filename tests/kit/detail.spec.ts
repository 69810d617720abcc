import { expect, kitTest as test } from '../fixtures';
import { swipe } from '../touch';

test('a tab leads to its section and stays marked until the page is touched', async ({ page }) => {
  await page.goto('/detail?mode=base');
  const marked = page.getByRole('tab', { selected: true });
  await expect(marked).toHaveText('基本信息');
  const seen: string[] = [];
  await page.exposeFunction('see', (title: string) => seen.push(title));
  await marked.evaluate((tab) => {
    const tabs = tab.parentElement!;
    const titles = () => tabs.querySelector('[aria-selected=true]')!.textContent;
    new MutationObserver(() => Object(globalThis).see(titles())).observe(tabs, {
      subtree: true,
      attributeFilter: ['aria-selected'],
    });
  });

  const startOf = async (title: string) =>
    (await page.getByText(title, { exact: true }).last().boundingBox())!.y;
  const bar = 96;
  await page.getByRole('tab', { name: 'SKU' }).tap();
  await expect.poll(() => startOf('SKU（2色4码）')).toBeLessThan(bar + 30);
  expect(await startOf('SKU（2色4码）')).toBeGreaterThan(bar);

  // Too short to come up to the bar.
  await page.getByRole('tab', { name: '系统信息' }).tap();
  await expect(page.getByText('创建时间')).toBeInViewport();
  await page.waitForTimeout(300);
  expect(new Set(seen)).toEqual(new Set(['SKU', '系统信息']));

  await swipe(page, { x: 200, y: 400 }, { y: 40 });
  await expect(marked).toHaveText('SKU');
});

test('the bar fades in over the head of the page', async ({ page }) => {
  await page.goto('/detail');
  const title = page.getByRole('heading', { name: 'WC26-0312' });
  await expect(page.getByRole('button', { name: '返回' })).toHaveCount(1);
  await expect(title).toHaveCount(0);
  await swipe(page, { x: 200, y: 700 }, { y: -400 });
  await expect(title).toBeVisible();
  await expect(page.getByRole('button', { name: '返回' })).toHaveCount(1);
});

test('tabs open by the address, a swipe and the arrow keys; one that fails leaves the others alive', async ({
  page,
}) => {
  await page.goto('/pages?openTab=1');
  const opened = page.getByRole('tab', { selected: true }).first();
  await expect(opened).toHaveText('颜色');
  await expect(page.getByText('合计 1,080 件')).toBeAttached();
  // Nobody has seen that tab yet.
  await expect(page.getByText('PO270105003')).toHaveCount(0);

  await swipe(page, { x: 300, y: 500 }, { x: -250 });
  await expect(opened).toHaveText('异常数据');
  await expect(page.getByRole('button', { name: '加载失败，点击重试' })).toBeVisible();

  // While the page still glides, it may take the focus back.
  await expect(async () => {
    await opened.focus();
    await page.keyboard.press('ArrowRight');
    await expect(opened).toHaveText('汇报', { timeout: 3000 });
  }).toPass();
  await expect(page.getByText('日志', { exact: true })).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(page.getByRole('button', { name: '裁剪' })).toBeFocused();
});

test('an accordion opens one section at a time', async ({ page }) => {
  await page.goto('/pages');
  const contents = page.getByText(/交付|等待辅料/);
  await expect(contents).toHaveText([/驼色/]);
  await page.getByRole('button', { name: 'PO261230007' }).tap();
  await expect(page.getByText('黑色 90 件')).toBeVisible();
  await expect(contents.filter({ visible: true })).toHaveCount(1);
  await page.getByRole('button', { name: 'PO261230007' }).tap();
  await expect(contents.filter({ visible: true })).toHaveCount(0);
});
