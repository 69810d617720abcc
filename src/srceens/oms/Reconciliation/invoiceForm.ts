import dayjs from 'dayjs';
import { omit, pick, pickBy } from 'es-toolkit';

import type { FormFile, KeptFile } from '@/components/FilePicker/uploads';
import { bareAmount } from '@/components/Form/numberText';
import type { RecognizedInvoice, RecognizedInvoiceLine } from '@/services/aicenter/ocr';
import type {
  InvoiceInfoDetail,
  StatementInvoice,
  StatementInvoiceSaveRequest,
} from '@/services/oms/financialReconciliation';
import { asList } from '@/utils/asList';
import { DATE_FORMAT } from '@/utils/format';
import { phoneTime } from '@/utils/phoneTime';

type Text = string | null | undefined;
type Typed = number | Text;

const invoiceFields = [
  'invoiceNumber',
  'invoiceDate',
  'purchaserTaxNumber',
  'purchaserBankAccountInfo',
  'invoiceAmountPreTax',
  'invoiceTax',
  'totalAmount',
] as const;
/** The fields that the form shows, and those that `toRequest` sets itself. All others are `unseen`. */
const seenFields = [
  ...invoiceFields,
  'expressCompany',
  'expressNumber',
  'expressCode',
  'id',
  'filePaths',
  'fileIds',
] as const;

export type InvoiceForm = {
  invoiceNumber?: Text;
  /** A day, as "2024-03-05". */
  invoiceDate?: Text;
  purchaserTaxNumber?: Text;
  purchaserBankAccountInfo?: Text;
  invoiceAmountPreTax?: Typed;
  invoiceTax?: Typed;
  totalAmount?: Typed;
  expressCompany?: Text;
  expressNumber?: Text;
  files: FormFile[];
  /** All other fields of the invoice. The form doesn't show them, but they are saved with the rest. */
  unseen: { invoiceCode?: Text; invoiceInfoDetails?: InvoiceInfoDetail[] | null };
};

export const emptyInvoice: InvoiceForm = { files: [], unseen: {} };

export const formOfStored = (invoice: StatementInvoice): InvoiceForm => ({
  ...pickFields(invoice),
  expressCompany: invoice.expressCompany,
  expressNumber: invoice.expressNumber,
  files: asList(invoice.filePaths).map((url, i) => ({ url, id: invoice.fileIds?.[i] })),
  unseen: omit(invoice, seenFields),
});

/** For a picture of something else, the reply lacks the fields or has them empty. */
export const isRecognized = (invoice: RecognizedInvoice) =>
  Object.values(pickFields(invoice)).some(Boolean);

/**
 * Replaces the invoice in the form by the one in a picture. The courier stays as it was, and so does whatever was
 * typed since the picture was picked.
 */
export function withRecognized(
  form: InvoiceForm,
  invoice: RecognizedInvoice,
  before: InvoiceForm,
): InvoiceForm {
  const { invoiceDetails, ...others } = invoice;
  return {
    ...form,
    ...pickFields(invoice),
    ...pickBy(pick(form, [...invoiceFields]), (value, name) => value !== before[name]),
    unseen: {
      ...omit(others as typeof others & StatementInvoice, seenFields),
      invoiceInfoDetails: asList(invoiceDetails).map(lineOf),
    },
  };
}

type Seen = Pick<InvoiceForm, (typeof invoiceFields)[number]>;

/** Names every field, so that a missing one replaces what the form holds of another invoice. */
const pickFields = (invoice: Seen): Seen => ({
  invoiceNumber: invoice.invoiceNumber,
  invoiceDate: readDay(invoice.invoiceDate),
  purchaserTaxNumber: invoice.purchaserTaxNumber,
  purchaserBankAccountInfo: invoice.purchaserBankAccountInfo,
  invoiceAmountPreTax: invoice.invoiceAmountPreTax,
  invoiceTax: invoice.invoiceTax,
  totalAmount: invoice.totalAmount,
});

/** In a picture `tax` is the amount of the tax, in a stored line its rate. */
const lineOf = ({
  itemName: cargoName,
  specification: specDesc,
  quantity,
  unitPrice,
  amount,
  taxRate,
  tax,
  ...others
}: RecognizedInvoiceLine): InvoiceInfoDetail => ({
  ...others,
  cargoName,
  specDesc,
  qty: readAmount(quantity),
  price: readAmount(unitPrice),
  totalMey: readAmount(amount),
  tax: readAmount(typeof taxRate === 'string' ? taxRate.replace('%', '') : taxRate),
  taxAmount: readAmount(tax),
});

/** "2024年3月5日", or a time of the platform, as "2024-03-05". Empty for anything that is no day. */
export function readDay(date: Text): string {
  const parts = /(\d{4})\D*(\d\d|\d(?=\D))\D*(\d\d?)/.exec(phoneTime(date));
  if (!parts) return '';
  const [, year, month, day] = parts;
  const text = `${year}-${month.padStart(2, '0')}-${day.padStart(2, '0')}`;
  // There is no 31st of February: it would be taken for a day in March.
  return dayjs(text).format(DATE_FORMAT) === text ? text : '';
}

/** "¥1,234.50" is 1234.5. Null for what is no number. */
export function readAmount(value: Typed): number | null {
  const digits = bareAmount(String(value ?? ''));
  const isNumber = /^-?(\d+|\d{1,3}(,\d{3})+|(?=\.\d))(\.\d*)?$/.test(digits);
  return isNumber ? Number(digits.replaceAll(',', '')) : null;
}

const required: [(typeof invoiceFields)[number], string][] = [
  ['invoiceNumber', '请添加发票号码'],
  ['invoiceDate', '请添加开票日期'],
  ['purchaserTaxNumber', '请添加纳税人识别号'],
  ['purchaserBankAccountInfo', '请添加开户行及账号'],
  ['invoiceAmountPreTax', '请添加不含税金额'],
  ['invoiceTax', '请添加发票税额'],
  ['totalAmount', '请添加发票金额'],
];
const amounts = ['invoiceAmountPreTax', 'invoiceTax', 'totalAmount'];

/** What is said when the invoice can't be saved yet. */
export const missingOf = (form: InvoiceForm) =>
  required.find(([name]) =>
    amounts.includes(name) ? readAmount(form[name]) === null : !form[name],
  )?.[1];

type Beside = {
  /** The statement. */
  billId: string;
  /** The stored invoice that is changed. */
  before: StatementInvoice | null;
  files: KeptFile[];
};

export function toRequest(
  { unseen, ...form }: InvoiceForm,
  { billId, before, files }: Beside,
): StatementInvoiceSaveRequest {
  const invoiceNumber = form.invoiceNumber ?? '';
  const isSameCourier = before?.expressCompany === form.expressCompany;
  const relations = asList(before?.invoiceInfoRelations);
  return {
    ...unseen,
    // A stored invoice may be for several statements. `unseen` lacks them once another picture has been read.
    invoiceInfoRelations: relations.length > 0 ? relations : [{ orderType: 3, srcOrderId: billId }],
    ...(before && { id: before.id }),
    invoiceNumber,
    invoiceDate: form.invoiceDate ?? '',
    purchaserTaxNumber: form.purchaserTaxNumber ?? '',
    purchaserBankAccountInfo: form.purchaserBankAccountInfo ?? '',
    invoiceAmountPreTax: readAmount(form.invoiceAmountPreTax) ?? 0,
    invoiceTax: readAmount(form.invoiceTax) ?? 0,
    totalAmount: readAmount(form.totalAmount) ?? 0,
    expressCompany: form.expressCompany ?? '',
    expressNumber: form.expressNumber ?? '',
    expressCode: (isSameCourier && before?.expressCode) || '',
    filePaths: files.map(({ url }) => url ?? ''),
    fileIds: files.flatMap(({ id }) => id ?? []),
    invoiceInfoDetails: asList(unseen.invoiceInfoDetails).map((line) => ({
      // Only defaults: a line may name an invoice of its own.
      invoiceCode: unseen.invoiceCode,
      invoiceNumber,
      ...line,
      qty: line.qty ?? 0,
      price: line.price ?? 0,
      totalMey: line.totalMey ?? 0,
      tax: line.tax ?? 0,
      taxAmount: line.taxAmount ?? 0,
    })),
  };
}
