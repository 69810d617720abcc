import type { Locator, Page } from '@playwright/test';

import { notices } from '../gateway/data/notices';
import { fail } from '../gateway/platform';
import { enterAs, expect, test } from './fixtures';
import { dragCell } from './touch';

const query = 'POST /api/marketplacecenter/notification-manage/query';
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const tabs = (page: Page) => page.getByRole('tablist').first().getByRole('tab');
const card = (page: Page, title: string) =>
  page.getByRole('button', { name: new RegExp(`^${title} `) });

test.beforeEach(({ page }) => enterAs(page, 'linxiao'));

test('each tab has the notices of its kind, loaded to their end', async ({ page, platform }) => {
  const published = platform.data(notices).filter(({ status }) => status === 3);
  await page.goto('/more');
  await expect(card(page, published[0].title)).toContainText(published[0].typeName!);

  const last = published.at(-1)!;
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 3000);
    await expect(card(page, last.title)).toBeInViewport({ timeout: 300 });
  }).toPass();

  await tab(page, '培训学习').tap();
  const [first] = published.filter(({ typeName }) => typeName === '培训学习');
  await expect(card(page, first.title)).toBeInViewport();
  await expect(card(page, first.title)).not.toContainText('培训学习');
  expect(platform.received.at(-1)?.body).toEqual({
    pageIndex: 1,
    pageSize: 20,
    status: 3,
    typeId: first.typeId,
  });
});

test('a page that did not arrive is asked for again', async ({ page, platform }) => {
  const accept = platform.on(query, () => fail(500));
  await page.goto('/more');
  const retry = page.getByText('加载失败，点击重试');
  await expect(retry).toBeVisible();
  accept();
  await retry.tap();
  await expect(card(page, platform.data(notices)[0].title)).toBeVisible();
});

test('the user chooses the tabs and their order', async ({ page }) => {
  await page.goto('/more');
  await tab(page, '公司公告').tap();
  await page.getByRole('button', { name: '栏目管理' }).tap();
  await page.getByRole('button', { name: '移除公司公告' }).tap();
  await page.getByRole('button', { name: '添加版本更新' }).tap();

  const remove = (name: string) => page.getByRole('button', { name: `移除${name}` });
  // The grid measures its cells before it lets them be dragged.
  await expect(async () => {
    await dragCell(page, remove('版本更新'), remove('行业资讯'));
    const [moved, other] = [remove('版本更新'), remove('行业资讯')].map((cell) =>
      cell.boundingBox(),
    );
    expect((await moved)!.x).toBeLessThan((await other)!.x);
  }).toPass();
  await page.getByRole('button', { name: '保存' }).tap();

  await expect(tabs(page)).toHaveText(['全部', '版本更新', '行业资讯', '培训学习']);
  await expect(tab(page, '全部')).toHaveAttribute('aria-selected', 'true');
  // The line below it has its whole width.
  const line = page.getByRole('tablist').first().locator('> div > div > :last-child');
  const widthOf = async (part: Locator) => (await part.boundingBox())!.width;
  await expect.poll(() => widthOf(line)).toBeCloseTo((await widthOf(tab(page, '全部'))) - 24);
});

test('a hostile notice is shown and runs nothing', async ({ page, platform }) => {
  const [notice] = platform.data(notices);
  notice.content = `
    <p>正文<b>重点</b></p>
    <script>hacked = 1</script><svg onload="hacked = 2"><script>hacked = 3</script></svg>
    <img src="x" onerror="hacked = 4"><iframe src="javascript:parent.hacked = 5"></iframe>
    <a href="javascript:hacked = 6" onclick="hacked = 7">点我</a>
    <div style="position:fixed;top:0;left:0;width:100vw;height:100vh;opacity:0">遮罩</div>
    <img src="/pictures/banner-3.svg" alt="图">`;
  await page.goto('/more');
  await card(page, notice.title).tap();
  await expect(page.getByText('正文重点')).toBeVisible();
  await page.getByText('点我').tap();
  expect(await page.evaluate(() => 'hacked' in window)).toBe(false);
  await expect(page.locator('iframe, svg script')).toHaveCount(0);

  await page.getByRole('button', { name: '查看图片' }).tap();
  await expect(page.getByRole('dialog', { name: '图片' })).toBeVisible();
});

test('the reports open for the signed-in person', async ({ page, platform }) => {
  await page.goto('/manage');
  const frame = page.frameLocator('iframe');
  await expect(frame.getByText('设计师排行')).toBeVisible();
  const { headers } = platform.received.find(({ path }) => path.includes('reportcenter'))!;
  expect(headers.referer ?? '').not.toContain('token');
});
