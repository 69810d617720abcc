import { jsonBody } from '@/services/operation';

/** A line keeps every field of the proofing order's SKU that it was made from. */
export type SampleInOrderLine = {
  quantity: number;
  location?: string | null;
  unitPrice?: number | null;
  orignType: 2;
  /** Always sent empty. */
  skuCode: '';
  [field: string]: unknown;
};

export type SampleInOrderRequest = {
  proofingOrderId: string;
  researchArchiveId: string;
  /** 1 audits the order in the same step, null only saves it. */
  auditOption: 1 | null;
  inOutOrder: {
    /** 1 bought, 2 developed in house, 3 back from a photo shoot, 4 other. */
    orderType: number;
    orderCategory: 1;
    warehouseInId: string;
    stakeholderId: string;
    stakeholderName?: string;
    /** When it was saved, as "YYYY-MM-DD HH:mm:ss". */
    markeDate: string;
    details: SampleInOrderLine[];
  };
};

export const postSampleWarehouseInOutOrderSaveAfterAudit = jsonBody<SampleInOrderRequest, void>(
  '/api/warehousecenter/sample-warehouse-in-out-order/save-after-audit',
  { oms: true, does: '入库' },
);
