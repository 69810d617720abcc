import { conversations } from '../gateway/data/messages';
import { notices } from '../gateway/data/notices';
import { widestCheckId } from '../gateway/data/productQc';
import { caseOrders } from '../gateway/data/proofingCases';

const { own: order } = caseOrders();
const ofOrder = `${order.raId}?proofingOrderId=${order.id}&raId=${order.raId}`;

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
    '/finishProduct',
    `/finishProduct/detail/${widestCheckId}?type=detail`,
    `/finishProduct/edit/${widestCheckId}?type=edit`,
  ],
};
