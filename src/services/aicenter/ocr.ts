import { jsonBody } from '@/services/operation';

/** Read from a picture, a figure may be a number or a text. */
type Figure = number | string | null;

export type RecognizedInvoiceLine = {
  itemName?: string | null;
  specification?: string | null;
  unit?: string | null;
  quantity?: Figure;
  unitPrice?: Figure;
  amount?: Figure;
  taxRate?: Figure;
  /** The amount of the tax. In a stored invoice line, `tax` is the rate. */
  tax?: Figure;
};

export type RecognizedInvoice = {
  invoiceCode?: string | null;
  invoiceNumber?: string | null;
  /** As printed: "2024年3月5日". */
  invoiceDate?: string | null;
  purchaserTaxNumber?: string | null;
  purchaserBankAccountInfo?: string | null;
  invoiceAmountPreTax?: Figure;
  invoiceTax?: Figure;
  totalAmount?: Figure;
  invoiceDetails?: RecognizedInvoiceLine[] | null;
};

/** Takes the public address of the picture. The reply has no data when nothing was recognised. */
export const postOcrRecognizeInvoice = jsonBody<{ url: string }, RecognizedInvoice>(
  '/api/aicenter/ocr/recognize-invoice',
  { oms: true },
);
