import type { Page } from '@playwright/test';
import { delay } from 'es-toolkit';

import { returns } from '../gateway/data/returns';
import { fail, refuse } from '../gateway/platform';
import { addPicture, button, choose, enterAs, expect, test, type Platform } from './fixtures';

const returned = '/api/oms/product-return';

/** A return on its way, with several products. */
const onItsWay = (platform: Platform) =>
  platform
    .data(returns)
    .find(({ status, productInfos }) => status === 2 && productInfos!.length > 1)!;

const dialog = (page: Page) => page.getByRole('dialog', { name: '汇报异常' });

test.beforeEach(({ page }) => enterAs(page, 'chenguodong'));

test('each product is reported with its own fault and pictures, and every screen knows it', async ({
  page,
  platform,
}) => {
  const record = onItsWay(platform);
  // The newest, and so the first of the list.
  record.creationTime = new Date().toISOString();
  const [first, second] = record.productInfos!;
  await page.goto('/oms/returnGoods');
  const card = page.getByRole('link').first();
  await expect(card).toContainText('待收货');
  await card.getByText('退货数量').first().tap();
  await button(page, '汇报异常').last().tap();

  const quantity = page.getByRole('textbox', { name: '异常数量' });
  const save = () => dialog(page).getByRole('button', { name: '保存' }).tap();
  await button(page, '去填写').first().tap();
  await save();
  await expect(page.getByText('请填写异常数量')).toBeVisible();
  await quantity.fill('2');
  await save();
  await expect(page.getByText('请选择异常类型')).toBeVisible();
  await choose(page, page.getByRole('combobox', { name: '异常类型' }), '质量问题');
  await addPicture(page, 'seam.svg');
  await save();
  await expect(page.getByText('已填写，请再保存本页')).toBeVisible();
  await expect(dialog(page)).toHaveCount(0);

  // Another product starts with what was entered last, and the first one keeps its own.
  await button(page, '去填写').first().tap();
  await expect(quantity).toHaveValue('2');
  await quantity.fill('1');
  await page.getByRole('textbox', { name: '异常说明' }).fill('少一件');
  await button(page, '删除第1张').tap();
  await addPicture(page, 'box.svg');
  await save();
  await expect(dialog(page)).toHaveCount(0);
  await button(page, '已填写').first().tap();
  await expect(quantity).toHaveValue('2');
  await expect(page.getByRole('textbox', { name: '异常说明' })).toHaveValue('');
  await dialog(page).getByRole('button', { name: '关闭' }).tap();
  await expect(dialog(page)).toHaveCount(0);

  await button(page, '保存').last().tap();
  await expect(page.getByText('操作成功')).toBeVisible();
  expect(platform.sent('save-return-report-exception')).toEqual({
    productReturnId: record.id,
    exceptions: [
      {
        productInfoId: first.id,
        quantity: 2,
        exceptionType: 1,
        filePaths: [expect.stringMatching(/seam\.svg$/)],
      },
      {
        productInfoId: second.id,
        quantity: 1,
        exceptionType: 1,
        reason: '少一件',
        filePaths: [expect.stringMatching(/box\.svg$/)],
      },
    ],
  });
  await expect(button(page, '撤销异常').last()).toBeVisible();
  await expect(page.getByText('退货异常').last()).toBeVisible();
  await button(page, '返回').last().tap();
  await expect(card).toContainText('退货异常');
});

test('goods are received once for two taps, and a refusal keeps the question', async ({
  page,
  platform,
}) => {
  const accept = platform.on(`POST ${returned}/confirm-receipt/<id>`, () =>
    refuse(400, '物流尚未签收'),
  );
  await page.goto('/oms/returnGoods');
  await button(page, '确认收货').first().tap();
  const question = page.getByText('是否需要确认收货');
  await button(page, '确定').tap();
  await expect(page.getByText('物流尚未签收')).toBeVisible();
  await expect(question).toBeVisible();
  accept();
  platform.received.length = 0;
  await button(page, '确定').dblclick();
  await expect(page.getByText('确认成功')).toBeVisible();
  await expect(question).toHaveCount(0);
  await expect(page.getByRole('link').first()).toContainText('退货成功');
  const calls = platform.received.filter(({ path }) => path.includes('/confirm-receipt/'));
  expect(calls).toHaveLength(1);
});

test('who leaves a report that is being sent is not led on', async ({ page, platform }) => {
  platform.on(`POST ${returned}/save-return-report-exception`, async (_call, next) => {
    await delay(1500);
    return next();
  });
  const detail = `/oms/returnGoods/detail/${onItsWay(platform).id}`;
  await page.goto(detail);
  await button(page, '汇报异常').tap();
  await button(page, '去填写').first().tap();
  await page.getByRole('textbox', { name: '异常数量' }).fill('1');
  await choose(page, page.getByRole('combobox', { name: '异常类型' }), '其他');
  await dialog(page).getByRole('button', { name: '保存' }).tap();
  await expect(dialog(page)).toHaveCount(0);
  await button(page, '保存').tap();
  await button(page, '关闭').tap();
  await expect(page.getByText('操作成功')).toBeVisible();
  await expect(page).toHaveURL(detail);
});

test('a received return offers nothing more, though it can’t be loaded again', async ({
  page,
  platform,
}) => {
  await page.goto(`/oms/returnGoods/detail/${onItsWay(platform).id}`);
  const receive = button(page, '确认收货');
  await expect(receive).toBeVisible();
  // The return fails to load only after a while, so that this message doesn't cover the one about the success.
  platform.on(`GET ${returned}`, async () => {
    await delay(1000);
    fail(500);
  });
  await receive.tap();
  await expect(page.getByText('操作成功')).toBeVisible();
  await expect(receive).toHaveCount(0);
  await expect(page.getByText('退货成功')).toBeVisible();
});

test('a return that is gone says so, and leads back', async ({ page, platform }) => {
  platform.on(`GET ${returned}`, () => null);
  await page.goto('/oms/returnGoods');
  const card = page.getByRole('link').first();
  await card.getByText('退货数量').first().tap();
  await expect(page.getByText('暂无数据')).toBeInViewport();
  await button(page, '返回').last().tap();
  await expect(card).toBeInViewport();
});

test('a state that comes as a text is the same state', async ({ page, platform }) => {
  const record = onItsWay(platform);
  record.creationTime = new Date().toISOString();
  record.status = '2';
  await page.goto('/oms/returnGoods');
  const card = page.getByRole('link').first();
  await expect(card).toContainText('待收货');
  await card.getByText('退货数量').first().tap();
  await expect(button(page, '确认收货').last()).toBeInViewport();
});

test('the list asks in plain fields', async ({ page, platform }) => {
  await page.goto('/oms/returnGoods?searchValue=衬衫');
  await button(page, '退货进度').tap();
  await page.getByRole('radio', { name: '退货异常' }).tap();
  const question = {
    pageIndex: 1,
    pageSize: 50,
    sorting: 'creationTime desc',
    searchType: 0,
    searchKey: '衬衫',
  };
  await expect.poll(() => platform.sent('query')).toEqual({ ...question, status: '3' });
  await button(page, '退货异常').tap();
  await page.getByRole('radio', { name: '全部' }).tap();
  await expect.poll(() => platform.sent('query')).toEqual(question);
});
