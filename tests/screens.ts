import { deliveries } from '../gateway/data/deliveries';
import { conversations } from '../gateway/data/messages';
import { notices } from '../gateway/data/notices';
import { suppliers } from '../gateway/data/partners';
import { widestCheckId } from '../gateway/data/productQc';
import { partnerProfiles } from '../gateway/data/partnerProfiles';
import { caseOrders } from '../gateway/data/proofingCases';
import { returns } from '../gateway/data/returns';
import { id } from '../gateway/data/sample';
import { statements } from '../gateway/data/statements';
import type { Data } from '../gateway/platform';

const { own: order } = caseOrders();
const ofOrder = `${order.raId}?proofingOrderId=${order.id}&raId=${order.raId}`;

const otherChecks = (path: string, prefix: string) => {
  const checkId = id('qc', prefix, 0);
  return [path, `${path}/detail/${checkId}`, `${path}/edit?type=edit&id=${checkId}&status=1`];
};

const data: Data = (make) => make(data);
const offeredId = id('purchase order', 0, 0);
const orderedId = id('ordered style', id('purchase order', 1, 14), 0);
const [delivery] = deliveries(data);
const [returned] = returns(data);
const billed = statements(data).find(({ invoices }) => invoices?.length)!;
const invoiceOf = `billId=${billed.id}&detailId=${billed.invoices![0].id}`;
const [customer] = partnerProfiles();
const [{ receiveOrderProductInfoId: followedId }] = delivery.scheduledReleaseReceiveOrderRelations!;
const [{ productCode }] = delivery.productInfos!;

/**
 * Every built screen, by who opens it. Tests look at each of them and its tabs with strange replies, and the
 * bench at what it costs while nobody touches it.
 */
export const screens = {
  linxiao: [
    '/',
    '/menu',
    '/menu/notice',
    `/menu/noticedetail?id=${notices()[0].id}`,
    `/messageInfo?id=${conversations()[0].id}`,
    '/company',
    '/setting',
    '/basicSetting',
    '/proofing',
    `/proofing/detail/${order.id}`,
    `/proofing/myTask/${order.proofingCode}`,
    `/proofing/reviewRecord/${ofOrder}`,
    `/proofing/sampleReview/${ofOrder}`,
    `/proofing/sampleStorage/${ofOrder}`,
    `/proofing/createMultiVersion/${ofOrder}`,
    '/sample',
    `/sample/detail?id=${order.raId}`,
    '/sampleClothes',
    `/sampleClothes/detail?id=${id('circulation', 0)}`,
    '/sampleClothes/edit/0?type=add',
    '/finishProduct',
    `/finishProduct/detail/${widestCheckId}?type=detail`,
    `/finishProduct/edit/${widestCheckId}?type=edit`,
    ...otherChecks('/prenatalQualityCheck', 'CQYZJ'),
    ...otherChecks('/sampleQuality', 'YYZJ'),
    '/planCenter',
    `/planCenterDetail?id=${id('review meeting', 0)}&name=样衣评审`,
    `/planCenter/sampleDetail?id=${id('reviewed sample', 0, 1)}`,
    '/reconciliationPayable',
    `/reconciliationPayable/detail/${id('payable bill', 1)}`,
    `/reconciliationPayable/applyForPayment/${id('payable bill', 1)}`,
    '/orderFollow',
    `/orderFollow/detail?id=${orderedId}`,
    `/orderFollow/report/${orderedId}?followUpId=${orderedId}`,
    '/supplier',
    `/supplier/detail/${suppliers()[0].id}`,
  ],
  chenguodong: [
    '/oms',
    '/oms/calendar',
    '/oms/searchTask',
    '/oms/searchTask/searchDetail?containsKey=衫&containsType=0&keyWord=衫',
    '/oms/takeOrder',
    `/oms/takeOrder/detail/${offeredId}`,
    `/oms/takeOrder/log/${offeredId}`,
    '/oms/appointDeliver',
    `/oms/appointDeliver/detail/${delivery.id}`,
    `/oms/appointDeliver/edit/${delivery.id}?type=edit`,
    '/oms/returnGoods',
    `/oms/returnGoods/detail/${returned.id}`,
    `/oms/returnGoods/report/${returned.id}`,
    '/oms/financialReconciliation',
    `/oms/financialReconciliation/detail?id=${billed.id}`,
    `/oms/financialReconciliation/edit?type=edit&${invoiceOf}`,
    `/oms/financialReconciliation/reportAnomaly?id=${billed.id}`,
    '/oms/supplier',
    `/oms/supplier/detail?type=detail&id=${customer.id}`,
    `/oms/supplier/detail?type=edit&id=${customer.id}`,
    '/oms/followOrder',
    `/oms/followOrder/detail/${followedId}`,
    `/oms/followOrder/progress/0?fid=${followedId}`,
    `/oms/followOrder/abnormal/${followedId}`,
    `/oms/takeOrder/material?purchaseOrderNo=${delivery.purchaseOrderNo}&productCode=${productCode}`,
  ],
};
