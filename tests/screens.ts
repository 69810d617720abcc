import { conversations } from '../gateway/data/messages';
import { notices } from '../gateway/data/notices';
import { suppliers } from '../gateway/data/partners';
import { widestCheckId } from '../gateway/data/productQc';
import { caseOrders } from '../gateway/data/proofingCases';
import { id } from '../gateway/data/sample';

const { own: order } = caseOrders();
const ofOrder = `${order.raId}?proofingOrderId=${order.id}&raId=${order.raId}`;

const otherChecks = (path: string, prefix: string) => {
  const checkId = id('qc', prefix, 0);
  return [path, `${path}/detail/${checkId}`, `${path}/edit?type=edit&id=${checkId}&status=1`];
};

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
    '/reconciliationPayable',
    `/reconciliationPayable/detail/${id('payable bill', 1)}`,
    `/reconciliationPayable/applyForPayment/${id('payable bill', 1)}`,
    '/supplier',
    `/supplier/detail/${suppliers()[0].id}`,
  ],
};
