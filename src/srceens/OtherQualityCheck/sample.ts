import { idOf } from '@/business/QualityCheck/choices';
import { postProofingOrderBasicData } from '@/services/developecenter/proofingOrder';
import {
  getResearchArchiveIdResearchArchiveDetail,
  getResearchArchiveIdResearchArchiveQcDetail,
  postResearchArchiveSaveResearchArchiveQc,
} from '@/services/developecenter/researchArchive';
import { asList } from '@/utils/asList';
import { dataOf } from '@/utils/request';
import { withCode } from '@/utils/text';

import { FROM_ORDER, isOrder, type QcKind, type Sku } from './kind';
import { ProofingOrderSheet, SampleSheet } from './sampleSheets';

const toSku = ({ qty, ...sku }: Omit<Sku, 'quantity'> & { qty?: number | null }): Sku => ({
  ...sku,
  quantity: qty,
});

/** The check of a designed sample. */
export const sample: QcKind = {
  name: '样衣质检',
  path: '/sampleQuality',
  subject: { title: '样衣编码/名称', missing: '请选择样衣编码/名称' },
  order: { title: '打样单号', missing: '请选择打样单号' },
  orderType: { title: '样板类型' },
  origins: [
    { label: '打样需求', value: FROM_ORDER },
    { label: '其他', value: 2 },
  ],
  hasFixedSupplier: false,
  isStyle: false,
  keepsStatus: true,
  sizeTitle: '尺寸质检',
  supplierOf: ({ supplierCode, supplierName }) =>
    supplierCode && withCode(supplierCode, supplierName),

  loadCheck: async (question) => {
    const check = dataOf(await getResearchArchiveIdResearchArchiveQcDetail(question));
    return (
      check && {
        ...check,
        subjectId: check.researchArchiveId,
        orderId: isOrder(check.proofingOrderId) ? check.proofingOrderId : null,
        orderCode: check.proofingOrderCode,
        orderType: check.templateTypeName,
        counted: asList(check.qcSkus),
      }
    );
  },
  loadSubject: async (question) => {
    const archive = dataOf(await getResearchArchiveIdResearchArchiveDetail(question));
    return (
      archive && {
        id: archive.id,
        code: archive.sampleCode,
        name: archive.sampleName,
        files: archive.files,
        skus: asList(archive.researchArchiveSkus).map(toSku),
        sizes: asList(archive.sizes),
      }
    );
  },
  loadOrdered: async ({ orderId: proofingOrderId }) => {
    const order = await postProofingOrderBasicData({ proofingOrderId, researchArchiveId: '' });
    return asList(dataOf(order)?.qtys).map(toSku);
  },
  save: (body, { order, orderId, subjectId, orderType }) =>
    postResearchArchiveSaveResearchArchiveQc({
      ...body,
      proofingOrderId: orderId,
      proofingCode: order || null,
      researchArchiveId: idOf(subjectId) ?? '',
      templateType: orderType,
    }),

  OrderSheet: ProofingOrderSheet,
  SubjectSheet: SampleSheet,
};
