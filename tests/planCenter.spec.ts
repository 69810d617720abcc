import type { Page } from '@playwright/test';
import { delay } from 'es-toolkit';

import { people } from '../gateway/data/people';
import { ownReview, reviewMeetings, sampleRow } from '../gateway/data/reviewMeetings';
import { fail } from '../gateway/platform';
import { button, enterAs, expect, test, type Platform } from './fixtures';
import { swipe } from './touch';

const path = '/api/developecenter/internal-audit';
const reviewer = people().find(({ nickName }) => nickName === '林晓')!;

test.beforeEach(({ page }) => enterAs(page, 'linxiao'));

/** The samples of a meeting as the reviewer sees them in the pages. */
const pagesOf = (platform: Platform, place: number) => {
  const meeting = platform.data(reviewMeetings)[place];
  return meeting.samples
    .map((sample) => ({ sample, ...sampleRow(meeting, sample, reviewer) }))
    .filter(({ isAllowComment }) => isAllowComment);
};

const next = (page: Page) => swipe(page, { x: 330, y: 560 }, { x: -250 });

/** The samples whose reviews were asked for. */
const loaded = (platform: Platform) =>
  platform.received
    .filter((call) => call.method === 'GET' && call.path.startsWith(`${path}/result/`))
    .map((call) => call.path.split('/').at(-1));

test('stars and words belong to the sample on which they were entered', async ({
  page,
  platform,
}) => {
  const [first, second, third] = pagesOf(platform, 0);
  expect([first, second, third].map((row) => row.currentIsAudit)).toEqual([false, true, false]);
  platform.on(`POST ${path}/result`, async (_call, answer) => (await delay(500), answer()));
  await page.goto('/planCenter');
  await page.getByText('2027春夏第二轮样衣评审').tap();
  await button(page, '评审').first().tap();

  await button(page, /^4星/).tap();
  await button(page, '版型').tap();
  await page.getByRole('textbox', { name: '版型' }).fill('肩宽收 1cm');
  await button(page, '颜色').tap();
  await page.getByRole('textbox', { name: '颜色' }).fill('偏灰');
  await button(page, '颜色').tap();
  await button(page, '提交').dblclick();
  // What is typed meanwhile is not sent, and stays.
  await page.getByRole('textbox', { name: '评价内容' }).fill('下摆再看');
  await expect(page.getByText('评审成功')).toBeVisible();
  const words = { colorComment: '', designComment: '', technologyComment: '' };
  expect(platform.sent('internal-audit/result')).toEqual({
    ...words,
    result: 4,
    patternComment: '肩宽收 1cm',
    comprehensiveComment: '',
    internalAuditProductId: first.id,
  });
  await expect(button(page, '重新提交')).toBeVisible();
  await expect(page.getByRole('textbox', { name: '评价内容' })).toHaveValue('下摆再看');
  // The next sample waits beside this one, where no key finds it.
  await button(page, '重新提交').press('Tab');
  await expect(button(page, '关闭')).toBeFocused();

  await next(page);
  const { result, comprehensiveComment } = ownReview(second.sample, reviewer);
  await expect(page.getByText(`${result}.0`, { exact: true }).last()).toBeVisible();
  await expect(page.getByRole('textbox', { name: '评价内容' })).toHaveValue(comprehensiveComment!);

  await next(page);
  await button(page, '提交').tap();
  await expect(page.getByText('请选择评审结果')).toBeVisible();
  await button(page, /^2星/).tap();
  await button(page, '提交').tap();
  await expect(button(page, '删除评审')).toBeVisible();
  expect(platform.sent('internal-audit/result')).toEqual({
    ...words,
    result: 2,
    patternComment: '',
    comprehensiveComment: '',
    internalAuditProductId: third.id,
  });
  expect(platform.received.filter((call) => call.path === `${path}/result`)).toHaveLength(2);
});

test('stars that were not sent end with the window, words stay, and a look at the sample ends nothing', async ({
  page,
  platform,
}) => {
  const { sample, ...row } = pagesOf(platform, 0).find(({ currentIsAudit }) => currentIsAudit)!;
  const { result } = ownReview(sample, reviewer);
  const other = result === 1 ? '2星：待改进' : '1星：垃圾';
  const words = page.getByRole('textbox', { name: '评价内容' });
  await page.goto(`/planCenter/sampleDetail?id=${row.id}`);
  await button(page, '修改评审').tap();
  await button(page, other).tap();
  await words.fill('下摆再看');
  await button(page, '详情').tap();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await button(page, '修改评审').last().tap();
  await expect(button(page, other)).toHaveAttribute('aria-pressed', 'true');

  await button(page, '关闭').tap();
  await button(page, '修改评审').last().tap();
  await expect(words).toHaveValue('下摆再看');
  await button(page, '重新提交').tap();
  await expect(page.getByText('评审成功')).toBeVisible();
  expect(ownReview(sample, reviewer)).toMatchObject({ result, comprehensiveComment: '下摆再看' });
});

test('stars that were not sent outlive a look at the sample, but not the meeting', async ({
  page,
  platform,
}) => {
  const { sample, productCode } = pagesOf(platform, 0).find((row) => row.currentIsAudit)!;
  const { result } = ownReview(sample, reviewer);
  const other = button(page, result === 1 ? '2星：待改进' : '1星：垃圾');
  const meeting = page.getByText('2027春夏第二轮样衣评审');
  const card = page.getByText(productCode!).locator('..');
  const review = card.getByRole('button', { name: '修改评审' });
  const look = async () => {
    await button(page, '详情').tap();
    await expect(page).toHaveURL(/sampleDetail/);
    await page.goBack();
  };
  await page.goto('/planCenter');
  await meeting.tap();
  await review.tap();
  await other.tap();
  await look();
  await review.tap();
  await expect(other).toHaveAttribute('aria-pressed', 'true');
  await look();
  await page.goBack();

  await meeting.tap();
  await review.tap();
  await page.getByRole('textbox', { name: '评价内容' }).fill('下摆再看');
  await button(page, '重新提交').tap();
  await expect(page.getByText('评审成功')).toBeVisible();
  expect(ownReview(sample, reviewer)).toMatchObject({ result, comprehensiveComment: '下摆再看' });
});

test('the first review counts at once, though there was no record of it', async ({
  page,
  platform,
}) => {
  const { id } = pagesOf(platform, 0).find(({ currentIsAudit }) => !currentIsAudit)!;
  let isSent = false;
  platform.on(`GET ${path}/result/<internalAuditResultId>`, () => (isSent ? fail(500) : null));
  await page.goto(`/planCenter/sampleDetail?id=${id}`);
  await button(page, '评审').tap();
  await expect(page.getByText('0人已评')).toBeVisible();
  isSent = true;
  await button(page, /^4星/).tap();
  await button(page, '提交').tap();
  await expect(page.getByText('评审成功')).toBeVisible();
  await expect(page.getByText('1人已评')).toBeVisible();
});

test('a review that was stored without a reply is changed by the next tap, not sent again', async ({
  page,
  platform,
}) => {
  const { sample, ...row } = pagesOf(platform, 0).find(({ currentIsAudit }) => !currentIsAudit)!;
  await page.route(`**${path}/result`, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await page.goto(`/planCenter/sampleDetail?id=${row.id}`);
  await button(page, '评审').tap();
  await button(page, /^4星/).tap();
  await button(page, '提交').tap();
  await page.getByRole('dialog', { name: '提示' }).getByRole('button', { name: '确定' }).tap();
  await button(page, /^5星/).tap();
  await button(page, '重新提交').tap();
  await expect(page.getByText('评审成功')).toBeVisible();
  expect(ownReview(sample, reviewer)).toMatchObject({ result: 5 });
});

test('a sample is rejected, passed after all, and left without a verdict', async ({
  page,
  platform,
}) => {
  const sample = pagesOf(platform, 1).find(({ currentIsAudit }) => !currentIsAudit)!;
  await page.goto('/planCenter');
  await page.getByText('A&B#1').tap();
  await expect(page.getByRole('heading', { name: 'A&B#1' }).last()).toBeVisible();
  // The address says that this meeting gives no stars.
  await page.reload();
  await expect(page.getByRole('heading', { name: 'A&B#1' })).toBeVisible();
  await button(page, '评审').first().tap();

  await button(page, '通过').tap();
  await button(page, '驳回').tap();
  await button(page, '提交').tap();
  await expect(button(page, '重新提交')).toBeVisible();
  expect(platform.sent('internal-audit/result')).toMatchObject({
    result: 0,
    internalAuditProductId: sample.id,
  });
  await expect(button(page, '驳回')).toHaveAttribute('aria-pressed', 'true');

  await button(page, '通过').tap();
  await button(page, '重新提交').tap();
  await expect.poll(() => ownReview(sample.sample, reviewer)).toMatchObject({ result: 1 });

  await button(page, '删除评审').tap();
  await expect(button(page, '提交')).toBeVisible();
  await expect(button(page, '通过')).toHaveAttribute('aria-pressed', 'false');
  expect(ownReview(sample.sample, reviewer)).not.toHaveProperty('result');
});

test('the 55th of 60 samples opens at once, and no review is loaded but its own', async ({
  page,
  platform,
}) => {
  const pages = pagesOf(platform, 2);
  const { samples, id, name } = platform.data(reviewMeetings)[2];
  const place = pages.findIndex((row) => row.id === samples[54].id);
  const slowly = async (_call: unknown, answer: () => unknown) => (await delay(700), answer());
  platform.on(`POST ${path}/get-product-paged`, slowly);
  await page.goto(`/planCenterDetail?id=${id}&name=${name}`);
  const code = page.getByText(pages[place].productCode!);
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 1500);
    await expect(code).toBeInViewport({ timeout: 300 });
  }).toPass();
  await code.locator('..').getByRole('button', { name: '评审' }).last().tap();
  await expect(page.getByRole('dialog').getByText(pages[place].productCode!)).toBeVisible();
  await expect.poll(() => loaded(platform)).toEqual([pages[place].id]);

  await next(page);
  await next(page);
  await expect.poll(() => loaded(platform).at(-1)).toBe(pages[place + 2].id);
});

test('a review that could not be loaded is not replaced by an empty one', async ({
  page,
  platform,
}) => {
  const { sample, ...row } = pagesOf(platform, 0).find(({ currentIsAudit }) => currentIsAudit)!;
  let isBroken = true;
  platform.on(`GET ${path}/result/<internalAuditResultId>`, (_call, answer) =>
    isBroken ? fail(500) : answer(),
  );
  await page.goto(`/planCenter/sampleDetail?id=${row.id}`);
  await button(page, '修改').tap();
  const retry = page.getByText('加载失败，点击重试');
  await expect(retry).toBeVisible();
  await expect(button(page, '重新提交')).toHaveCount(0);
  isBroken = false;
  await retry.tap();
  await button(page, /^1星/).tap();
  await button(page, '重新提交').tap();

  // Opened from a review, the window leads back to it.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByText('1.0分')).toBeVisible();
  expect(ownReview(sample, reviewer)).toMatchObject({ result: 1 });
});
