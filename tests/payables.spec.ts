import type { Page } from '@playwright/test';

import { bankAccountsOf } from '../gateway/data/bankAccounts';
import { basicDataId } from '../gateway/data/basicData';
import { payableBills } from '../gateway/data/payableBills';
import { fail } from '../gateway/platform';
import { button, choose, enterAs, expect, hold, test, type Platform } from './fixtures';
import { doubleTap } from './touch';

const bills = '/api/financecenter/payable-bill';
const payment = '/api/financecenter/payable-payment/modify-payable-payment';

const payments = ({ received }: Platform) => received.filter(({ path }) => path === payment);

/** The first one isn't audited. The next two are, and agree in all that counts for a payment. */
const samples = (platform: Platform) => platform.data(payableBills);

const tick = (page: Page, index: number) => page.getByRole('checkbox').nth(index).tap();

const startSelection = (page: Page) => page.getByText('对账单号: ').first().click({ delay: 700 });

async function fillIn(page: Page, account: string, name: string) {
  await page.getByRole('textbox', { name: '银行账户' }).fill(account);
  await page.getByRole('textbox', { name: '开户名' }).fill(name);
}

const amount = (page: Page) => page.getByRole('textbox', { name: '本次付款金额' });

test.beforeEach(({ page }) => enterAs(page, 'linxiao'));

test('bills are audited in the order of ticking, also after a look at what else can be done', async ({
  page,
  platform,
}) => {
  const [first, second, third] = samples(platform);
  second.auditStatus = 1;
  third.auditStatus = 1;
  await page.goto('/reconciliationPayable');
  await startSelection(page);
  await button(page, '审核').last().tap();
  await expect(page.getByText('请选择一条数据')).toBeVisible();

  await tick(page, 2);
  await tick(page, 0);
  // The sheet of a card is for its bill alone.
  await button(page, /未审核/)
    .nth(1)
    .tap();
  await expect(button(page, '作废')).toBeInViewport({ ratio: 1 });
  await page.keyboard.press('Escape');
  await expect(button(page, '作废')).toHaveCount(0);
  await button(page, '审核').last().tap();
  await expect(page.getByText('审核成功')).toBeVisible();
  expect(platform.sent('batch-audit')).toEqual({ ids: [third.id, first.id], operate: 2 });
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await expect(page.getByText('已审核').nth(1)).toBeVisible();
});

test('a double tap on what else can be done with bills does nothing with them', async ({
  page,
  platform,
}) => {
  await page.goto('/reconciliationPayable');
  await startSelection(page);
  await tick(page, 0);
  await tick(page, 1);
  await doubleTap(button(page, '更多操作').last(), button(page, '作废'));
  expect(platform.received.filter(({ path }) => path.includes('/batch-'))).toHaveLength(0);
});

test('a bill is audited once, however long the list takes to show it', async ({
  page,
  platform,
}) => {
  await page.goto('/reconciliationPayable');
  const audit = button(page, '审核').first();
  await expect(audit).toBeVisible();
  const answer = hold(platform, `POST ${bills}/page-query-payable-bill`);
  await audit.tap();
  await expect(page.getByText('审核成功')).toBeVisible();
  await audit.tap();
  answer();
  await expect(button(page, '申请付款').first()).toBeVisible();
  expect(platform.received.filter(({ path }) => path.endsWith('/batch-audit'))).toHaveLength(1);
});

test('an audit that ends late leaves the filter that was chosen meanwhile', async ({
  page,
  platform,
}) => {
  const [unpaid, paid] = samples(platform);
  unpaid.paymentStatus = 1;
  paid.paymentStatus = 3;
  await page.goto('/reconciliationPayable');
  const answer = hold(platform, `POST ${bills}/batch-audit`);
  await button(page, '审核').first().tap();
  await button(page, '付款状态').tap();
  await page.getByRole('radio', { name: '已付款' }).tap();
  await expect(page.getByText(unpaid.billNum)).toHaveCount(0);
  const reload = page.waitForResponse(/page-query-payable-bill/);
  answer();
  await reload;
  await expect(page.getByText('审核成功')).toBeVisible();
  await expect(page.getByText(paid.billNum)).toBeVisible();
  await expect(page.getByText(unpaid.billNum)).toHaveCount(0);
});

test('two bills are paid together into the chosen account, and then a third one alone', async ({
  page,
  platform,
}) => {
  const [, second, third, , fifth] = samples(platform);
  const [, account] = bankAccountsOf(second.settleAccountId!);
  await page.goto('/reconciliationPayable');
  await startSelection(page);
  const pay = button(page, '申请付款').last();
  await pay.tap();
  await expect(page.getByText('请至少选择一条数据')).toBeVisible();
  await tick(page, 2);
  await tick(page, 0);
  await pay.tap();
  await expect(page.getByText('请选择已审核的相关数据')).toBeVisible();
  await tick(page, 0);
  await tick(page, 1);
  await pay.tap();

  await expect(page.getByText('已选账单(2)')).toBeVisible();
  expect(platform.sent('get-payable-bill-by-num')).toEqual([third.billNum, second.billNum]);
  await button(page, '提交').tap();
  await expect(page.getByText('银行账号必填')).toBeVisible();
  await button(page, '选择银行账号').tap();
  await page.getByRole('radio', { name: account.bankAccount! }).tap();
  await button(page, '确定').tap();
  await amount(page).fill('0.05');
  await amount(page).fill('1000.5');
  await choose(page, page.getByRole('combobox', { name: '分配方式' }), '顺序分配');
  await button(page, '提交').tap();
  await expect(page.getByText('申请付款成功')).toBeVisible();
  const lines = [...third.lines, ...second.lines];
  expect(platform.sent('modify-payable-payment')).toEqual({
    mainCompanyId: third.mainCompanyId,
    settleAccountId: third.settleAccountId,
    settleAccountFullName: '锦程制衣有限公司',
    paymentMode: 2,
    businessType: 1,
    payablePaymentInfo: {
      bankAccountNum: account.bankAccount,
      openAccountName: '锦程制衣有限公司',
      openAccountBank: account.bank,
      dotName: account.bankWebsiteName,
      lineNum: account.bankNumber,
    },
    paymentAmount: 1000.5,
    distributionMode: '1',
    payablePaymentBills: lines.map(({ billNum }, i) => ({
      sourceNum: billNum,
      paymentAmount: i === 0 ? 1000.5 : 0,
    })),
  });

  await button(page, '返回列表').tap();
  await expect(page.getByRole('checkbox')).toHaveCount(0);
  await button(page, '申请付款').nth(3).tap();
  await expect(page.getByText(fifth.billNum).last()).toBeVisible();
  await fillIn(page, '6222', '锦程');
  await amount(page).fill('10');
  await button(page, '提交').tap();
  await expect(page.getByText('申请付款成功')).toBeVisible();
  expect(platform.sent('modify-payable-payment')).toMatchObject({
    mainCompanyId: basicDataId('PrincipalCompany', '上海未来品牌管理有限公司'),
    payablePaymentBills: [{ sourceNum: fifth.billNum, paymentAmount: '10.00' }],
  });
  await page.goBack();
  await expect(page.getByText('应付对账')).toBeVisible();
});

test('a choice of bills outlives reloads, also of the bill that was opened above it', async ({
  page,
  platform,
}) => {
  const [, second, third] = samples(platform);
  second.billNum = 'YF-1,2&3%25';
  await page.goto('/reconciliationPayable');
  await startSelection(page);
  await tick(page, 1);
  await tick(page, 2);
  await button(page, '申请付款').last().tap();
  const choice = page.getByText(`${second.billNum} 、 ${third.billNum}`);
  await choice.tap();
  await expect(page.getByRole('tab', { name: '对账明细' })).toBeVisible();
  await page.reload();
  await button(page, '申请付款').tap();
  await expect(choice).toBeVisible();
  await page.reload();
  await expect(choice).toBeVisible();
  expect(platform.sent('get-payable-bill-by-num')).toEqual([second.billNum, third.billNum]);
  await page.goBack();
  await expect(page.getByText('应付对账')).toBeVisible();
  await page.goForward();
  await expect(choice).toBeVisible();
});

test('shares outlive a look at the bill, and what was typed by hand outlives another amount', async ({
  page,
  platform,
}) => {
  const [, bill] = samples(platform);
  bill.lines.forEach((line, i) => (line.unPaidAmount = [300, 100][i]));
  await page.goto(`/reconciliationPayable/applyForPayment/${bill.id}`);
  await fillIn(page, '6222', '锦程');
  await amount(page).fill('￥1,234.50');
  await amount(page).fill('元');
  await expect(amount(page)).toHaveValue('1234.50');
  await amount(page).fill('');
  await amount(page).pressSequentially('12.055');
  await expect(amount(page)).toHaveValue('12.05');
  await expect(page.getByRole('textbox', { name: '本次付款比例' })).toHaveValue('3.01');
  await expect(page.getByText('9.04')).toBeVisible();

  const share = page.getByRole('textbox', { name: '本次付款', exact: true });
  await choose(page, page.getByRole('combobox', { name: '分配方式' }), '手动选择');
  await expect(share.first()).toHaveValue('9.04');
  await share.nth(1).fill('20');
  await amount(page).fill('50');
  await expect(page.getByText('29.04')).toBeVisible();
  // Without a way to spread the amount, each line shows what it will get.
  await button(page, '清除分配方式').tap();
  await expect(page.getByText('20', { exact: true })).toBeVisible();
  await choose(page, page.getByRole('combobox', { name: '分配方式' }), '手动选择');

  await page.getByText(bill.billNum).tap();
  await expect(page.getByRole('tab', { name: '对账明细' })).toBeVisible();
  // The application is still there, and no second one is needed.
  await button(page, '申请付款').tap();
  await button(page, '提交').tap();
  await expect(page.getByText('申请付款成功')).toBeVisible();
  expect(platform.sent('modify-payable-payment')).toMatchObject({
    paymentAmount: 50,
    distributionMode: '2',
    payablePaymentBills: [{ paymentAmount: '9.04' }, { paymentAmount: 20 }],
  });
});

test('nothing is paid without its bill and its lines', async ({ page, platform }) => {
  const [, bill] = samples(platform);
  let isBroken = true;
  platform.on(`POST ${bills}/get-payable-bill-by-num`, (_call, next) =>
    isBroken ? fail(500) : next(),
  );
  await page.goto(`/reconciliationPayable/applyForPayment/${bill.id}`);
  const retry = button(page, '加载失败，点击重试');
  await expect(retry).toBeVisible();
  await expect(button(page, '提交')).toHaveCount(0);
  isBroken = false;
  await retry.tap();
  await expect(button(page, '提交')).toBeVisible();
  expect(payments(platform)).toHaveLength(0);
});

test('a payment starts from the amounts of now, and its reply finds who has looked away', async ({
  page,
  platform,
}) => {
  const [, bill] = samples(platform);
  await page.goto(`/reconciliationPayable/detail/${bill.id}`);
  await expect(page.getByText('对账明细').last()).toBeVisible();
  bill.lines.forEach((line) => (line.unPaidAmount = 7));
  await button(page, '申请付款').tap();
  await expect(page.getByText('14.00')).toBeVisible();

  const answer = hold(platform, `POST ${payment}`);
  await fillIn(page, '6222', '锦程');
  // The lines of the bill now come in another order and with other ids. The amounts are the same, so the
  // application stays as it was filled in.
  bill.lines[0].attachmentUrl = null;
  bill.lines.reverse().forEach((line, i) => (line.id = `line ${i}`));
  await page.getByText(bill.billNum).last().tap();
  await expect(page.getByRole('tab', { name: '对账明细' })).toBeVisible();
  await page.goBack();
  await button(page, '提交').tap();
  await page.goForward();
  await expect(page.getByRole('tab', { name: '对账明细' })).toBeVisible();
  answer();
  await expect(page.getByText('申请付款成功')).toBeVisible();
  await page.goBack();
  await expect(button(page, '返回列表')).toBeVisible();
  expect(payments(platform)).toHaveLength(1);
});

test('a payment whose reply was lost is not made twice', async ({ page, platform }) => {
  const [, bill] = samples(platform);
  await page.goto(`/reconciliationPayable/applyForPayment/${bill.id}`);
  await fillIn(page, '6222', '锦程');
  await amount(page).fill('10');
  let arrives = false;
  platform.on(`POST ${payment}`, async (_call, next) => {
    if (arrives) await next();
    return fail(504);
  });
  const understood = button(page, '确定');
  // A refusal is a reply.
  let isRefused = true;
  await page.route(`**${payment}`, (route) =>
    isRefused ? route.fulfill({ status: 403 }) : route.fallback(),
  );
  await button(page, '提交').tap();
  await expect(page.getByRole('alert')).toHaveText('403: 拒绝访问');
  isRefused = false;
  await button(page, '提交').tap();
  await expect(page.getByText(/没有收到回复/)).toBeVisible();
  await understood.tap();
  await expect(understood).toHaveCount(0);
  // Nothing has happened to the bill: the second try is sent.
  arrives = true;
  await button(page, '提交').tap();
  await expect(page.getByText(/没有收到回复/)).toBeVisible();
  await understood.tap();
  await expect(understood).toHaveCount(0);
  await button(page, '提交').tap();
  await expect(page.getByText(/对账单已有变化/)).toBeVisible();
  expect(payments(platform)).toHaveLength(2);
  expect(bill.paidAmount).toBe(10);
});

test('a lost reply finds who has left the payment', async ({ page, platform }) => {
  const [, bill] = samples(platform);
  await page.goto(`/reconciliationPayable/detail/${bill.id}`);
  await button(page, '申请付款').tap();
  await fillIn(page, '6222', '锦程');
  platform.on(`POST ${payment}`, () => fail(504));
  const answer = hold(platform, `POST ${payment}`);
  await button(page, '提交').tap();
  await expect.poll(() => payments(platform)).toHaveLength(1);
  await page.goBack();
  await expect(page.getByRole('tab', { name: '对账明细' })).toBeVisible();
  answer();
  await expect(page.getByRole('dialog')).toContainText('没有收到回复，申请付款可能已经成功');
});

test('a bill that somebody has paid meanwhile is not paid again', async ({ page, platform }) => {
  const [, bill] = samples(platform);
  await page.goto(`/reconciliationPayable/applyForPayment/${bill.id}`);
  await fillIn(page, '6222', '锦程');
  bill.lines.forEach((line) => (line.unPaidAmount = 0));
  await button(page, '提交').tap();
  await expect(page.getByText(/对账单已有变化/)).toBeVisible();
  expect(payments(platform)).toHaveLength(0);
});

test('what is done with a bill shows on it and in the list', async ({ page, platform }) => {
  const [, , bill] = samples(platform);
  bill.accountingDate = '2099-12-31T04:00:00Z';
  bill.auditTime = '2100-01-04T04:00:00Z';
  await page.goto('/reconciliationPayable');
  await expect(page.getByText('会计日期: 2099-12-31')).toBeVisible();
  await page.getByText(bill.billNum).tap();
  await expect(page.getByText('月结', { exact: true })).toBeVisible();
  await expect(page.getByText('审核日期').locator('..')).toHaveText('审核日期2100-01-04');
  await button(page, '反审核').tap();
  await expect(page.getByText('反审核成功')).toBeVisible();
  await expect(page.getByText('未审核').last()).toBeVisible();
  // The lines have moved the log since the page was opened.
  await page.getByRole('tab', { name: '日志' }).tap();
  await expect(page.getByText('反审核了对账单')).toBeInViewport();
  await button(page, '返回').tap();
  await expect(button(page, /未审核/).nth(1)).toBeVisible();
});
