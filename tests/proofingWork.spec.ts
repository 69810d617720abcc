import type { Page } from '@playwright/test';

import { caseOrders } from '../gateway/data/proofingCases';
import { nodesOf } from '../gateway/data/proofingNodes';
import { button, enterAs, expect, hold, test, type Platform } from './fixtures';
import { openScanner } from './scanner';
import { doubleTap, swipe } from './touch';

const centre = '/api/developecenter/proofing-order';

const remark = (page: Page) => page.getByRole('textbox', { name: '备注' });

async function turnPage(page: Page, way: 1 | -1) {
  await swipe(page, { x: way > 0 ? 330 : 60, y: 240 }, { x: -250 * way });
  // While it turns, two pages are in sight.
  await expect(remark(page)).toHaveCount(1);
}

const reports = ({ received }: Platform) =>
  received.filter(({ path }) => path === `${centre}/proofing-order-node-report`);

/** What the platform was asked for, without the home's own questions. */
const asked = ({ received }: Platform) =>
  received.filter(({ path }) => path.startsWith('/api/developecenter')).length;

test.beforeEach(({ page }) => enterAs(page, 'linxiao'));

test('a task is continued, refused, paused and completed, and others keep their remarks', async ({
  page,
  platform,
}) => {
  const { own } = platform.data(caseOrders);
  const nodes = nodesOf(platform.data, own);
  const cutting = nodes[2];
  const act = async (name: string, toast: string) => {
    await button(page, name).tap();
    await expect(page.getByRole('alert').getByText(toast)).toBeVisible();
  };
  await page.goto(`/proofing/myTask/${own.proofingCode}`);
  await remark(page).fill('里料已到');
  await expect(page.getByText(/^剩\d+:\d\d:\d\d$/)).toBeVisible();

  await turnPage(page, 1);
  await expect(button(page, '继续')).toBeVisible();
  await expect(page.getByText('已暂停', { exact: true })).toBeInViewport();
  await expect(remark(page)).toHaveValue('');
  await remark(page).fill('先裁大身');
  const before = asked(platform);
  await act('继续', '已继续任务');
  await expect(button(page, '暂停')).toBeVisible();
  expect(asked(platform)).toBe(before + 2);
  expect(reports(platform).at(-1)?.body).toEqual({
    proofingOrderId: own.id,
    poNodeId: cutting.id,
    reportIds: [cutting.parts[0].id],
    progress: 1,
    remark: '先裁大身',
  });

  const finish = async () => {
    await button(page, '完成').tap();
    await button(page, '确定完成').tap();
  };
  await finish();
  const refusal =
    '暂不能完成【样衣裁剪】，因为前置任务【物料准备】,【纸样制作】尚未完成，您可以先暂停此任务';
  await expect(page.getByText(refusal)).toBeVisible();
  await act('立即暂停', '已暂停任务');
  await expect(button(page, '继续')).toBeVisible();

  for (const { parts } of nodes.slice(0, 2)) parts[0].progress = 3;
  await finish();
  await expect(page.getByText('已完成任务')).toBeVisible();
  await expect(button(page, '完成')).toHaveCount(0);
  expect(reports(platform).map(({ body }) => (body as { progress: number }).progress)).toEqual([
    1, 3, 2, 3,
  ]);

  await turnPage(page, -1);
  await expect(remark(page)).toHaveValue('里料已到');
});

test('a share that waits to be started says so, though others of its node are done', async ({
  page,
  platform,
}) => {
  const { own } = platform.data(caseOrders);
  for (const { parts } of nodesOf(platform.data, own).slice(0, 4)) parts[0].personId = undefined;
  await page.goto(`/proofing/myTask/${own.proofingCode}`);
  await expect(page.getByText('未开始', { exact: true }).first()).toBeVisible();
  await expect(page.getByText('未开始,点击开始')).toBeVisible();
});

test('a double tap pauses a task and doesn’t continue it at once', async ({ page, platform }) => {
  const { own } = platform.data(caseOrders);
  await page.goto(`/proofing/myTask/${own.proofingCode}`);
  await doubleTap(button(page, '暂停'), button(page, '继续'));
  expect(reports(platform)).toHaveLength(1);
});

test('a refusal is told to who has swiped on meanwhile', async ({ page, platform }) => {
  const { own } = platform.data(caseOrders);
  await page.goto(`/proofing/myTask/${own.proofingCode}`);
  await expect(button(page, '暂停')).toBeVisible();
  await turnPage(page, 1);
  const answer = hold(platform, `POST ${centre}/proofing-order-node-report`);
  await button(page, '完成').tap();
  await button(page, '确定完成').tap();
  await button(page, '取消').tap();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await turnPage(page, -1);
  await expect(button(page, '暂停')).toBeVisible();
  answer();
  await expect(page.getByRole('alert')).toContainText('暂不能完成【样衣裁剪】');
});

test('who comes back to the tasks of an order finds them, whatever was scanned since', async ({
  page,
  platform,
}) => {
  const { own, unclaimed } = platform.data(caseOrders);
  const scan = await openScanner(page);
  await page.goto('/');
  await scan(own.proofingCode);
  await expect(remark(page)).toBeVisible();
  await page.goBack();
  await scan(unclaimed.proofingCode);
  await page.getByRole('dialog', { name: '打样进度' }).getByRole('button', { name: '关闭' }).tap();

  // Nothing of the other order is shown meanwhile.
  const answer = hold(platform, `GET ${centre}/proofing-order-node-by-code`);
  await page.goForward();
  await expect(page.getByRole('progressbar')).toBeVisible();
  answer();
  await expect(page.getByText(own.proofingCode).first()).toBeVisible();
  await expect(remark(page)).toHaveValue(/里料还差/);
});

test('shares of a node are claimed in the progress sheet, and paused among the own tasks', async ({
  page,
  platform,
}) => {
  const { unclaimed } = platform.data(caseOrders);
  const sewing = nodesOf(platform.data, unclaimed)[3];
  const [first, second, third] = sewing.parts.map(({ id }) => id);
  const scan = await openScanner(page);
  await page.goto('/');
  await scan(unclaimed.proofingCode);
  await page.getByText('4.样衣缝制').tap();
  expect(asked(platform)).toBe(1);

  const box = page.getByRole('checkbox');
  await button(page, '领取开始').tap();
  await button(page, '开始任务').tap();
  await expect(page.getByText('请选择需要完成的任务')).toBeVisible();
  await box.nth(2).tap();
  await box.nth(0).tap();
  await button(page, '开始任务').tap();
  await expect(page.getByText('已开始任务')).toBeVisible();
  const report = { proofingOrderId: unclaimed.id, poNodeId: sewing.id };
  expect(reports(platform).map(({ body }) => body)).toEqual([
    { ...report, reportIds: [first, third], progress: 1 },
  ]);

  // Now that she has a task, the sheet gives way to it.
  await expect(page).toHaveURL(/\/proofing\/myTask\//);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  expect(asked(platform)).toBe(3);
  sewing.parts[1].personId = sewing.parts[0].personId;
  await button(page, '打样进度').tap();
  // The new task will stand before the one that is shown, which stays.
  await page.getByText('1.物料准备').tap();
  await button(page, '领取开始').tap();
  await expect(button(page, '领取开始')).toHaveCount(0);
  await page.getByText('4.样衣缝制').tap();
  await button(page, '暂停').last().tap();
  await expect
    .poll(() => reports(platform).at(-1)?.body)
    .toEqual({ ...report, reportIds: [], progress: 2 });
  await page.waitForTimeout(1200);
  await button(page, '关闭').tap();

  await button(page, '继续').tap();
  await box.nth(1).tap();
  await expect(page.getByRole('switch')).not.toBeChecked();
  await box.nth(0).tap();
  await expect(page.getByRole('switch')).toBeChecked();
  await button(page, '继续').last().tap();
  await expect(page.getByText('已继续任务')).toBeVisible();
  expect(reports(platform).at(-1)?.body).toEqual({
    ...report,
    reportIds: [first, third, second],
    progress: 1,
    remark: '',
  });
});

test('a choice of shares whose reply was lost closes, and the task shows what has come of it', async ({
  page,
  platform,
}) => {
  const { unclaimed } = platform.data(caseOrders);
  const scan = await openScanner(page);
  await page.goto('/');
  await scan(unclaimed.proofingCode);
  await page.getByText('4.样衣缝制').tap();
  await button(page, '领取开始').tap();
  await page.getByRole('checkbox').first().tap();
  await page.route(`**${centre}/proofing-order-node-report`, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await button(page, '开始任务').tap();
  await expect(page.getByText('没有收到回复，开始任务可能已经成功')).toBeVisible();
  await button(page, '确定').tap();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await expect(button(page, /^4.样衣缝制 林晓.*进行中/)).toBeVisible();
});
