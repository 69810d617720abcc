import type { Page } from '@playwright/test';

import { conversations } from '../gateway/data/messages';
import { people } from '../gateway/data/people';
import { nodesOf } from '../gateway/data/proofingNodes';
import { proofingOrders } from '../gateway/data/proofingOrders';
import { fail } from '../gateway/platform';
import { button, enterAs, expect, test } from './fixtures';
import { openScanner } from './scanner';
import { swipe } from './touch';

const history = 'GET /api/messagecenter/instant-message/history';

const messages = (page: Page) => page.getByTestId('messages');

test.beforeEach(({ page }) => enterAs(page, 'linxiao'));

test('a conversation is read back to its start, and nothing jumps', async ({ page, platform }) => {
  const group = platform.data(conversations).find(({ name }) => name === '秋冬开发群')!;
  group.messages.splice(0, group.messages.length - 35);
  const [first] = group.messages;
  await page.goto('/');
  await button(page, /秋冬开发群/).tap();
  await expect(messages(page)).toContainText('面料已经到齐，今天可以全部开裁。');

  // Only scrolling may move a message: its place minus the distance scrolled is the same in every frame.
  await page.evaluate(() => {
    const places = new Map<string, number>();
    const moved: string[] = [];
    const list = document.querySelector('[data-testid=messages]')!;
    const look = () => {
      for (const message of list.querySelectorAll('[data-testid=message]')) {
        const text = message.textContent ?? '';
        const place = message.getBoundingClientRect().top - list.scrollTop;
        const before = places.get(text) ?? place;
        if (Math.abs(place - before) > 1) moved.push(`${text}: ${before} to ${place}`);
        places.set(text, place);
      }
      requestAnimationFrame(look);
    };
    look();
    Object.assign(window, { moved });
  });
  const start = messages(page).getByText(first.detail);
  await expect(async () => {
    await swipe(page, { x: 195, y: 200 }, { y: 500 });
    await expect(start).toBeInViewport({ timeout: 100 });
  }).toPass();
  await swipe(page, { x: 195, y: 200 }, { y: 500 });
  expect(await page.evaluate(() => (window as unknown as { moved: string[] }).moved)).toEqual([]);
  const pages = platform.received.filter(({ path }) => history.endsWith(path));
  expect(pages.map(({ query }) => query.count)).toEqual(['10', '20', '20']);

  await test.step('somebody writes meanwhile, and the reader stays where he is', async () => {
    const place = await start.boundingBox();
    const last = group.messages.at(-1)!;
    group.messages.push({ ...last, number: last.number + 5000, detail: '大家辛苦了' });
    await expect(messages(page)).toContainText('大家辛苦了');
    expect(await start.boundingBox()).toEqual(place);
  });
});

test('a conversation that is opened again asks for nothing', async ({ page, platform }) => {
  const asked = () => platform.received.filter(({ path }) => history.endsWith(path)).length;
  const read = async () => {
    await button(page, /秋冬开发群/).tap();
    await expect(messages(page)).toContainText('面料已经到齐，今天可以全部开裁。');
    await page.waitForTimeout(300);
  };
  await page.goto('/');
  await read();
  const first = asked();
  await button(page, '返回').tap();
  await read();
  expect(asked()).toBe(first);
});

test('what others write arrives by itself, and a conversation that failed to load can be used', async ({
  page,
  platform,
}) => {
  const repair = platform.on(history, () => fail(500));
  await page.goto('/');
  await button(page, /苏雨桐/).tap();
  await expect(button(page, /加载失败/)).toBeVisible();
  await page.getByRole('textbox', { name: '消息' }).fill('大衣的交期是什么时候？');
  await button(page, '发送').tap();
  await expect(messages(page)).toContainText('预计明天下午可以完成');
  repair();
  await button(page, /加载失败/).tap();
  await expect(messages(page)).toContainText('秋季那件西装外套的复样');
  await expect(page.getByTestId('message')).toHaveCount(7);
  await button(page, '返回').tap();
  await expect(button(page, /苏雨桐/)).toHaveText(/^苏雨桐目前进度正常/);
});

test('what is written right after a start is there too', async ({ page, platform }) => {
  const group = platform.data(conversations).find(({ name }) => name === '秋冬开发群')!;
  const last = group.messages.at(-1)!;
  await page.goto(`/messageInfo?id=${group.id}`);
  await expect(messages(page)).toContainText(last.detail);
  // From now on a start waits for nothing.
  await page.reload();
  await expect(messages(page)).toContainText(last.detail);
  group.messages.push({ ...last, number: last.number + 5000, detail: '裁床改到下午三点' });
  await expect(messages(page)).toContainText('裁床改到下午三点');
});

test('every conversation can be reached, and only those near the screen are drawn', async ({
  page,
  platform,
}) => {
  const all = platform.data(conversations);
  const oldest = all.at(-1)!;
  const more = Array.from({ length: 200 }, (_, i) => ({ ...oldest, id: `more ${i}` }));
  all.push(...more, { ...oldest, id: 'last', name: '最早的会话' });
  await page.goto('/');
  const last = button(page, /最早的会话/);
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 5000);
    await expect(last).toBeInViewport({ timeout: 300 });
  }).toPass();
  expect(await page.getByTestId('session').count()).toBeLessThan(100);
});

test('a home that could not load says so, and a conversation that does not exist as well', async ({
  page,
  platform,
}) => {
  const repair = platform.on('GET /api/messagecenter/message-session', () => fail(500));
  platform.on('GET /api/messagecenter/instant-message/new', () => fail(500));
  await page.goto('/');
  const retry = button(page, '加载失败，点击重试');
  await expect(retry).toBeVisible();
  await expect(page.getByText('暂无消息')).toHaveCount(0);
  repair();
  await retry.tap();
  await expect(button(page, /秋冬开发群/)).toBeVisible();
  await page.goto('/messageInfo?id=__proto__');
  await expect(page.getByText('会话不存在', { exact: true }).last()).toBeVisible();
});

test('a browser without the newest list methods shows a conversation', async ({ page }) => {
  await page.addInitScript(() => {
    for (const name of ['toReversed', 'toSorted', 'toSpliced', 'with']) {
      Reflect.deleteProperty(Array.prototype, name);
    }
  });
  await page.goto('/');
  await button(page, /秋冬开发群/).tap();
  await expect(messages(page)).toContainText('面料已经到齐，今天可以全部开裁。');
});

test('an approval is explained until that has been read', async ({ page, platform }) => {
  const talk = platform.data(conversations).find(({ name }) => name === '审批通知')!;
  const { title, extraData } = talk.messages.at(-1)!;
  // More than the card has room for.
  extraData!.ui = Object.fromEntries([...'一二三四五六七八'].map((name) => [name, name]));
  await page.goto('/');
  await button(page, /审批通知/).tap();
  await expect(messages(page).getByText(title!)).toBeVisible();
  await button(page, '审核').tap();
  const alert = page.getByRole('dialog');
  await expect(alert).toContainText('请到PC端进行审批');
  await button(page, '确定').tap();
  await expect(alert).toHaveCount(0);
});

test('a hostile message runs nothing', async ({ page, platform }) => {
  const talk = platform.data(conversations).find(({ name }) => name === '秋冬开发群')!;
  talk.messages.at(-1)!.detail = `
    <script>window.hit = 1</script>
    <img src="/pictures/none" onerror="window.hit = 2">
    <svg onload="window.hit = 3"><a href="javascript:hit = 4">一</a></svg>
    <iframe srcdoc="<script>parent.hit = 5</script>"></iframe>
    <p onclick="window.hit = 6" style="position: fixed; inset: 0">第一句</p>
    <a href="javascript:window.hit = 7">第二句</a>
    <a href=" java&#10;script:window.hit = 8">第三句</a>
    <style>* { display: none }</style><form action="/"><button>第四句</button></form>`;
  await page.goto('/');
  await button(page, /秋冬开发群/).tap();
  for (const text of ['第一句', '第二句', '第三句', '第四句']) {
    await messages(page).getByText(text).tap();
  }
  await expect(messages(page).locator('script, iframe, svg, form, style, a')).toHaveCount(0);
  expect(await page.evaluate(() => 'hit' in window)).toBe(false);
  await expect(page).toHaveURL(/messageInfo/);
});

test('a scanned code leads to the own tasks, to the progress of the order, or nowhere', async ({
  page,
  platform,
}) => {
  const own = platform.data(people).find(({ nickName }) => nickName === '林晓')!;
  const isOwn = (order: ReturnType<typeof proofingOrders>[number]) =>
    nodesOf(platform.data, order).some(({ parts }) =>
      parts.some((part) => part.personId === own.id),
    );
  const orders = platform.data(proofingOrders);
  const known = orders.find(isOwn)!.proofingCode;
  const foreign = orders.find((order) => !isOwn(order))!.proofingCode;
  const scan = await openScanner(page);
  await page.goto('/');

  await scan('不存在/1');
  await expect(page.getByRole('alert')).toHaveText(/打样编码不存在/);
  await scan(foreign);
  const progress = page.getByRole('dialog', { name: '打样进度' });
  await expect(progress).toContainText(foreign);
  await progress.getByRole('button', { name: '关闭' }).tap();
  await scan(known);
  await expect(page).toHaveURL(new RegExp(`/proofing/myTask/${known}$`));
});
