import type { StatementInvoice } from '@/services/oms/financialReconciliation';

import {
  emptyInvoice,
  formOfStored,
  missingOf,
  readAmount,
  readDay,
  toRequest,
  withRecognized,
} from './invoiceForm';

// The tests run in Asia/Shanghai.
test.each([
  ['2024年3月5日', '2024-03-05'],
  ['2024-03-05', '2024-03-05'],
  ['2024-03-04T16:00:00Z', '2024-03-05'],
  ['2024-03-05T00:00:00+08:00', '2024-03-05'],
  ['20240305', '2024-03-05'],
  ['2024年2月31日', ''],
  ['2024年12月', ''],
  ['0001-01-01T00:00:00Z', ''],
  ['不清楚', ''],
  [null, ''],
])('the day of %p is %p', (date, day) => {
  expect(readDay(date)).toBe(day);
});

test.each([
  ['¥1,234.50', 1234.5],
  ['￥ 1,234,567元', 1234567],
  ['１，２３４．５０', 1234.5],
  ['-12.5', -12.5],
  ['0', 0],
  [0, 0],
  ['12.', 12],
  ['.5', 0.5],
  ['.', null],
  ['1,5', null],
  ['1.2.3', null],
  ['十二', null],
  ['', null],
  [undefined, null],
])('the amount of %p is %p', (text, amount) => {
  expect(readAmount(text)).toBe(amount);
});

const stored: StatementInvoice = {
  id: 'i1',
  purchaserName: '锦程制衣',
  invoiceCode: 'old',
  invoiceNumber: '1',
  invoiceDate: '2024-03-04T16:00:00Z',
  purchaserTaxNumber: 'T',
  purchaserBankAccountInfo: 'B',
  invoiceAmountPreTax: 10,
  invoiceTax: 1.3,
  totalAmount: 11.3,
  expressCompany: '顺丰速运',
  expressCode: 'SF',
  expressNumber: 'SF1',
  invoiceInfoDetails: [{ invoiceNumber: 'own', cargoName: '衬衫', tax: 13, taxAmount: 1.3 }],
  invoiceInfoRelations: [
    { orderType: 3, srcOrderId: 's1' },
    { orderType: 3, srcOrderId: 's2' },
  ],
};
const beside = { billId: 's1', before: stored, files: [] };

test('a stored invoice goes back as it came, with its day', () => {
  expect(toRequest(formOfStored(stored), beside)).toEqual({
    ...stored,
    invoiceDate: '2024-03-05',
    filePaths: [],
    fileIds: [],
    invoiceInfoDetails: [
      {
        invoiceCode: 'old',
        invoiceNumber: 'own',
        cargoName: '衬衫',
        qty: 0,
        price: 0,
        totalMey: 0,
        tax: 13,
        taxAmount: 1.3,
      },
    ],
  });
});

test('another picture changes the invoice, but not its id, its statements or how it is sent', () => {
  const form = { ...formOfStored(stored), expressNumber: 'typed' };
  const invoice = {
    invoiceNumber: '2',
    totalAmount: '¥1,234.50',
    invoiceDetails: [{ itemName: '裤', quantity: '2', taxRate: '13%', tax: '2.6' }],
  };
  const read = withRecognized(form, invoice, form);
  expect(missingOf(read)).toBe('请添加开票日期');
  expect(toRequest(read, beside)).toMatchObject({
    id: 'i1',
    invoiceNumber: '2',
    totalAmount: 1234.5,
    expressCompany: '顺丰速运',
    expressCode: 'SF',
    expressNumber: 'typed',
    invoiceInfoRelations: stored.invoiceInfoRelations,
    invoiceInfoDetails: [
      { invoiceNumber: '2', cargoName: '裤', qty: 2, price: 0, tax: 13, taxAmount: 2.6 },
    ],
  });
  expect(toRequest({ ...read, expressCompany: '中通快递' }, beside).expressCode).toBe('');
});

test('what was typed since a picture was picked is not read from it', () => {
  const before = formOfStored(stored);
  const form = { ...before, invoiceNumber: '24332', invoiceTax: '' };
  const invoice = { invoiceNumber: '2', invoiceTax: '3', totalAmount: '12' };
  const read = withRecognized(form, invoice, before);
  expect(read).toMatchObject({ invoiceNumber: '24332', invoiceTax: '', totalAmount: '12' });
});

test('an invoice without numbers for its amounts is not complete', () => {
  const form = { ...formOfStored(stored), invoiceTax: 0, totalAmount: '一百' };
  expect(missingOf(form)).toBe('请添加发票金额');
  expect(missingOf({ ...form, totalAmount: 0 })).toBeUndefined();
  expect(missingOf(emptyInvoice)).toBe('请添加发票号码');
});
