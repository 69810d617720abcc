import type { Page } from '@playwright/test';

import { statements } from '../gateway/data/statements';
import { fail } from '../gateway/platform';
import { addPicture, button, choose, enterAs, expect, test, type Platform } from './fixtures';
import { doubleTap } from './touch';

const detail = '/oms/financialReconciliation/detail';

const statementIn = (platform: Platform, reconciliation: number, payment: number) =>
  platform
    .data(statements)
    .find(
      ({ financialReconciliationStatus, paymentStatus }) =>
        financialReconciliationStatus === reconciliation && paymentStatus === payment,
    )!;

const confirmation = (page: Page) => button(page, '确认对账无误，申请付款');
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

test.beforeEach(({ page }) => enterAs(page, 'chenguodong'));

test('a statement is confirmed on its page, and the confirmation undone in the list', async ({
  page,
  platform,
}) => {
  const { code } = statementIn(platform, 1, 1);
  await page.goto(`/oms/financialReconciliation?searchValue=${code}`);
  const card = page.getByRole('link').filter({ hasText: code });
  await card.getByText(code).tap();
  await expect(confirmation(page)).toBeVisible();
  // What was done is shown, though the statement can't be loaded again.
  const oneStatement = '**/financial-reconciliation/financial-reconciliation?*';
  await page.route(oneStatement, (route) => route.abort());
  await confirmation(page).tap();
  await expect(page.getByText('确认成功')).toBeVisible();
  await expect(page.getByText('待客户付款')).toBeVisible();
  await expect(confirmation(page)).toHaveCount(0);
  await page.unroute(oneStatement);

  await button(page, '返回').last().tap();
  await expect(card).toContainText('待客户付款');
  await button(page, '撤销对账').tap();
  await expect(page.getByText('撤销成功')).toBeVisible();
  await expect(card).toContainText('待对账');
  await expect(button(page, '撤销对账')).toHaveCount(0);
});

test('an undone confirmation is offered to nobody again, and a new one to be undone', async ({
  page,
  platform,
}) => {
  const { code } = statementIn(platform, 2, 1);
  await page.goto(`/oms/financialReconciliation?searchValue=${code}`);
  const card = page.getByRole('link').filter({ hasText: code });
  const undo = button(page, '撤销对账');
  await expect(undo).toBeVisible();
  const list = 'POST /api/oms/financial-reconciliation/query-paged-financial-reconciliation';
  const letLoad = platform.on(list, () => fail(500));
  await undo.tap();
  await expect(page.getByText(/刷新失败/)).toBeVisible();
  await expect(card).toContainText('待对账');
  await expect(undo).toHaveCount(0);

  letLoad();
  await card.getByText(code).tap();
  await confirmation(page).tap();
  await expect(page.getByText('确认成功')).toBeVisible();
  await button(page, '返回').last().tap();
  await expect(card).toContainText('待客户付款');
  await expect(undo).toBeVisible();
});

test('a disputed statement can only be confirmed again when the dispute is taken back', async ({
  page,
  platform,
}) => {
  const { id, code } = statementIn(platform, 1, 1);
  await page.goto(`/oms/financialReconciliation?searchValue=${code}`);
  const card = page.getByRole('link').filter({ hasText: code });
  await card.getByText(code).tap();
  await button(page, '申报异常').tap();
  await button(page, '保存').tap();
  await expect(page.getByText('请添加写异常类型')).toBeVisible();
  await choose(page, page.getByRole('combobox', { name: '异常类型' }), '金额问题');
  await field(page, '异常描述').fill('单价不对');
  await button(page, '保存').tap();

  await expect(page.getByText('已申报异常')).toBeVisible();
  expect(platform.sent('report-an-anomaly')).toEqual({
    orderId: id,
    orderModule: '3',
    operationContent: '2',
    exceptionDescription: '单价不对',
  });
  await expect(page.getByText('单价不对')).toBeVisible();
  await expect(confirmation(page)).toHaveCount(0);
  await button(page, '撤销申报').tap();
  await expect(page.getByText('撤销成功')).toBeVisible();
  await expect(confirmation(page)).toBeVisible();
  await expect(page.getByText('已申报异常')).toHaveCount(0);

  // There is one page of the statement, not another below it with the old answer.
  await button(page, '返回').last().tap();
  await expect(card).toContainText('待对账');
  await expect(page).toHaveURL(/financialReconciliation\?searchValue/);
});

test('an invoice is typed by hand, and its courier picked on the way', async ({
  page,
  platform,
}) => {
  const { id } = statementIn(platform, 1, 1);
  await page.goto(`${detail}?id=${id}&activeTab=1`);
  await button(page, '添加发票').tap();
  const typed = {
    发票号码: '24330001',
    纳税人识别号: '91330109MA2H0000X1',
    开户行及账号: '杭州银行 3301',
    不含税金额: '100.10',
    发票税额: '0',
    发票金额: '一百',
  };
  for (const [name, text] of Object.entries(typed)) await field(page, name).fill(text);
  await page.getByRole('combobox', { name: '开票日期' }).tap();
  await button(page, '确定').tap();
  await button(page, '保存').tap();
  await expect(page.getByText('请添加发票金额')).toBeVisible();
  await field(page, '发票金额').fill('¥1,100.10');

  await page.getByRole('combobox', { name: '物流公司' }).tap();
  await button(page, '安能物流').tap();
  await expect(page.getByRole('combobox', { name: '物流公司' })).toContainText('安能物流');
  await expect(field(page, '发票号码')).toHaveValue(typed.发票号码);
  await button(page, '保存').tap();
  await expect(page.getByText('保存成功')).toBeVisible();
  await expect(page.getByText('24330001')).toBeVisible();
  expect(platform.sent('invoice-save')).toMatchObject({
    invoiceAmountPreTax: 100.1,
    invoiceTax: 0,
    totalAmount: 1100.1,
    expressCompany: '安能物流',
    expressCode: '',
    invoiceInfoDetails: [],
    invoiceInfoRelations: [{ orderType: 3, srcOrderId: id }],
  });
});

test('a reload brings back the stored courier with its tracking number', async ({
  page,
  platform,
}) => {
  const { id } = platform.data(statements).find(({ invoices }) => (invoices ?? []).length === 1)!;
  const courier = page.getByRole('combobox', { name: '物流公司' });
  await page.goto(`${detail}?id=${id}&activeTab=1`);
  await button(page, '编辑发票').tap();
  for (const chosen of ['安能物流', '安捷快递']) {
    await courier.tap();
    await button(page, chosen).tap();
    await expect(courier).toContainText(chosen);
  }
  await field(page, '物流单号').fill('AJ01');
  await page.reload();
  await expect(field(page, '物流单号')).toHaveValue('SF1400002026');
  await expect(courier).toContainText('顺丰速运');
});

test.describe('in Lisbon', () => {
  test.use({ timezoneId: 'Europe/Lisbon' });

  test('an invoice of New Year’s Day stays in its year', async ({ page, platform }) => {
    const { id, invoices } = platform
      .data(statements)
      .find((statement) => (statement.invoices ?? []).length === 1)!;
    const [invoice] = invoices!;
    invoice.invoiceDate = '2026-12-31T16:00:00Z';
    await page.goto(`${detail}?id=${id}&activeTab=1`);
    await button(page, '编辑发票').tap();
    await expect(page.getByRole('combobox', { name: '开票日期' })).toContainText('2027-01-01');
    await button(page, '保存').tap();
    await expect(page.getByText('保存成功')).toBeVisible();
    expect(invoice.invoiceDate).toBe('2026-12-31T16:00:00Z');
  });
});

test('a stored invoice is saved as it was, and changes by no picture that nobody can read', async ({
  page,
  platform,
}) => {
  const statement = platform
    .data(statements)
    .find(({ invoices }) => (invoices ?? []).length === 1)!;
  const [invoice] = statement.invoices!;
  const filePaths = invoice.filePaths!.map(
    (path) => platform.url + path.replace('/pictures', '/pictures.oss'),
  );
  const before = { ...structuredClone(invoice), filePaths };
  await page.goto(`${detail}?id=${statement.id}&activeTab=1`);
  await button(page, '编辑发票').tap();
  await button(page, '保存').tap();
  await expect(page.getByText('保存成功')).toBeVisible();
  expect(invoice).toEqual(before);

  await button(page, '编辑发票').tap();
  await button(page, '删除第1张').tap();
  await field(page, '发票号码').fill('typed');
  const ownAnswer = platform.on('POST /api/aicenter/ocr/recognize-invoice', () => ({
    invoiceNumber: null,
    invoiceDetails: [],
  }));
  await addPicture(page, '合影.svg');
  await expect(page.getByText('识别失败')).toBeVisible();
  ownAnswer();
  await button(page, '删除第1张').tap();
  await addPicture(page, '模糊.svg');
  await expect(page.getByText('识别中…')).toBeVisible();
  // The form still holds the figures of the picture before.
  await expect(page.getByText('未能识别图片，请核对下方信息')).toBeVisible();
  await button(page, '保存').tap();
  await expect(button(page, '编辑发票')).toBeVisible();
  expect(invoice).toEqual({
    ...before,
    invoiceNumber: 'typed',
    filePaths: [expect.stringMatching(/模糊\.svg$/)],
    fileIds: [expect.any(String)],
  });
});

test('what a new picture of an invoice lacks is asked for, and shown as missing', async ({
  page,
  platform,
}) => {
  const { id } = platform.data(statements).find(({ invoices }) => (invoices ?? []).length === 1)!;
  platform.on('POST /api/aicenter/ocr/recognize-invoice', () => ({ invoiceNumber: '24330001' }));
  await page.goto(`${detail}?id=${id}&activeTab=1`);
  await button(page, '编辑发票').tap();
  await expect(field(page, '开户行及账号')).not.toHaveValue('');
  await button(page, '删除第1张').tap();
  await addPicture(page, '发票.svg');
  await expect(field(page, '发票号码')).toHaveValue('24330001');
  for (const name of ['开户行及账号', '发票税额']) await expect(field(page, name)).toHaveValue('');
});

test('a double tap deletes one invoice, and not the next that moves up', async ({
  page,
  platform,
}) => {
  const statement = platform
    .data(statements)
    .find(({ invoices }) => (invoices ?? []).length === 2)!;
  await page.goto(`${detail}?id=${statement.id}&activeTab=1`);
  await doubleTap(button(page, '删除发票').first(), page.getByText('发票张数：1'));
  expect(statement.invoices).toHaveLength(1);
});

test('a stored invoice with another picture is still one invoice, with its id and courier', async ({
  page,
  platform,
}) => {
  const statement = platform
    .data(statements)
    .find(({ invoices }) => (invoices ?? []).length === 2)!;
  const [{ id }] = statement.invoices!;
  await page.goto(`${detail}?id=${statement.id}&activeTab=1`);
  await button(page, '编辑发票').first().tap();
  await expect(field(page, '物流单号')).toHaveValue('SF1400002026');

  // Of two pictures, the one that is shown counts, though the other is read later.
  await button(page, '删除第1张').tap();
  platform.on('POST /api/aicenter/ocr/recognize-invoice', async ({ body }, next) => {
    const isFirst = (body as { url: string }).url.includes('first');
    if (!isFirst) return next();
    await new Promise((resolve) => setTimeout(resolve, 1500));
    return { invoiceNumber: 'first' };
  });
  const firstRead = page.waitForRequest('**/recognize-invoice');
  await addPicture(page, 'first.svg');
  await firstRead;
  // The form still holds the figures of the picture before.
  await button(page, '保存').tap();
  await expect(page.getByText('发票识别中，请稍候')).toBeVisible();
  expect(platform.sent('invoice-save')).toBeUndefined();
  await button(page, '删除第1张').tap();
  // A picture is read when it has reached the platform, after another try as well.
  const repair = platform.on('GET /api/filecenter/oss/oss-short-link', () => fail(500));
  await addPicture(page, 'second.svg');
  const retry = button(page, '重新上传第1张');
  await expect(retry).toBeVisible();
  repair();
  await retry.tap();
  await expect(field(page, '发票金额')).toHaveValue('¥1,234.50');
  await field(page, '发票号码').fill('corrected');
  await page.waitForTimeout(1500);
  await button(page, '保存').tap();
  await expect(page.getByText('保存成功')).toBeVisible();
  await expect(page.getByText('corrected')).toBeVisible();
  await expect(page.getByText('发票张数：2')).toBeVisible();
  expect(platform.sent('invoice-save')).toMatchObject({
    id,
    invoiceNumber: 'corrected',
    totalAmount: 1234.5,
    expressCompany: '顺丰速运',
    expressCode: 'SF',
    filePaths: [expect.stringMatching(/second\.svg$/)],
    invoiceInfoDetails: [
      { tax: 13, taxAmount: 103.02, totalMey: 792.48, invoiceNumber: 'corrected' },
      { tax: 13, taxAmount: 39, totalMey: 300 },
    ],
  });
});
