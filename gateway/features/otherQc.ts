import type {
  postResearchArchiveSaveResearchArchiveQc,
  SampleQcOrder,
  SampleQcRow,
} from '@/services/developecenter/researchArchive';
import type {
  postPreProductSampleQcSavePreProductSampleQc,
  PreProductSampleQcOrder,
  PreProductSampleQcRow,
  QcInstructionFlags,
} from '@/services/productordercenter/preProductSampleQc';
import type {
  QcAuditResult,
  QcOrder,
  QcOrderRow,
  QcOrderSave,
  QcSkuLine,
} from '@/services/productordercenter/productQc';
import type { PagedQuery } from '@/services/types';

import { basicData } from '../data/basicData';
import { filesOf } from '../data/files';
import { sizeInstruction } from '../data/instructions';
import {
  prenatalQcOrders,
  prenatalQcOrdersOf,
  sampleQcOrders,
  sampleQcOrdersOf,
  supplierFields,
} from '../data/otherQc';
import { agencies } from '../data/partners';
import type { User } from '../data/people';
import { proofingOrdersOf } from '../data/proofingOrders';
import { ordersOf } from '../data/purchaseOrders';
import { archivesOf } from '../data/sampleArchives';
import { id, now } from '../data/sample';
import { skusOfStyle, type StyleSku } from '../data/styleSkus';
import { styles } from '../data/styles';
import { pagedList } from '../pagedList';
import { refuse, type Call, type Data, type Feature, type Sent } from '../platform';
import { found, moveOn, nextCode } from '../records';

type Check = QcOrder & QcInstructionFlags & { qcSkus?: QcSkuLine[] | null };

type Kind<Order extends Check, Save extends QcOrderSave> = {
  /** The operations are named alike. */
  centre: string;
  name: string;
  prefix: string;
  all: (data: Data) => Order[];
  ofUser: (data: Data, user: User) => Order[];
  toRow: (data: Data, order: Order) => QcOrderRow;
  /** What only this kind of check has, looked up for what was sent. */
  fieldsOf: (data: Data, user: User, sent: Save) => Omit<Order, keyof Omit<Check, 'qcSkus'>>;
};

type PrenatalSave = Sent<typeof postPreProductSampleQcSavePreProductSampleQc>;
type SampleSave = Sent<typeof postResearchArchiveSaveResearchArchiveQc>;

const sum = ({ qcSkus }: Check, field: 'qcQuantity' | 'qualifiedQuantity') =>
  (qcSkus ?? []).reduce((total, line) => total + (Number(line[field]) || 0), 0);

const rowOf = (order: Check): QcOrderRow & { creationTime?: string | null } => ({
  id: order.id,
  code: order.code,
  status: order.status,
  qcResultId: order.qcResultId,
  qcResultName: order.qcResultName,
  qcManName: order.qcManName,
  qcDate: order.qcDate,
  creationTime: order.creationTime,
});

/** Each line with its SKU, if the style still has it. */
const withSkus = <Codes extends object>(
  lines: QcSkuLine[],
  skus: StyleSku[],
  codesOf: (sku: StyleSku) => Codes,
) =>
  lines.map((line, i) => {
    const sku = skus.find((one) => one.id === line.skuId);
    return { ...line, id: line.id ?? id('qc sku', i, now()), ...(sku && codesOf(sku)) };
  });

const prenatal: Kind<PreProductSampleQcOrder, PrenatalSave> = {
  centre: '/api/productordercenter/pre-product-sample-qc',
  name: 'pre-product-sample-qc',
  prefix: 'CQYZJ',
  all: prenatalQcOrders,
  ofUser: prenatalQcOrdersOf,
  toRow: (data, order): PreProductSampleQcRow => {
    const style = data(styles).find((one) => one.id === order.productId);
    return {
      ...rowOf(order),
      imgUrl: style?.imgUrl,
      productName: style?.name,
      productCode: style?.code,
      purchaseOrderCode: order.purchaseOrderCode,
      qualifiedQuantity: sum(order, 'qualifiedQuantity'),
      qcQuantity: sum(order, 'qcQuantity'),
    };
  },
  fieldsOf: (data, user, sent) => {
    const style = found(data(styles), sent.productId, '款式');
    const isOrdered = sent.originType === 1;
    const order = isOrdered ? found(ordersOf(data, user), sent.purchaseOrderId, '采购单') : null;
    return {
      originTypeName: order ? '采购单' : '其他',
      purchaseOrderId: order && order.id,
      purchaseOrderCode: order && order.code,
      productId: style.id,
      orderTypeName: sent.orderTypeName,
      qcSkus: withSkus(sent.qcSkus, skusOfStyle(style), (sku) => ({
        productColorCode: sku.colorCode,
        productSizeCode: sku.sizeCode,
        productShapeCode: sku.shapeCode,
      })),
    };
  },
};

const sample: Kind<SampleQcOrder, SampleSave> = {
  centre: '/api/developecenter/research-archive',
  name: 'research-archive-qc',
  prefix: 'YYZJ',
  all: sampleQcOrders,
  ofUser: sampleQcOrdersOf,
  toRow: (data, order): SampleQcRow => {
    const style = data(styles).find((one) => one.id === order.researchArchiveId);
    const qcQuantity = sum(order, 'qcQuantity');
    const qualifiedQuantity = sum(order, 'qualifiedQuantity');
    return {
      ...rowOf(order),
      imgUrl: style?.imgUrl,
      researchArchiveName: style?.name,
      researchArchiveCode: style?.code,
      supplierCode: order.supplierCode,
      supplierName: order.supplierName,
      qualifiedQuantity,
      qcQuantity,
      qualifiedRate: qcQuantity && Math.round((100 * qualifiedQuantity) / qcQuantity),
    };
  },
  fieldsOf: (data, user, sent) => {
    const archive = found(archivesOf(data, user), sent.researchArchiveId, '样衣档案');
    const isOrdered = sent.originType === 1;
    const order = isOrdered
      ? found(proofingOrdersOf(data, user), sent.proofingOrderId, '打样单')
      : null;
    const sizes = (order && sizeInstruction(order).sizeInstructeDatas) ?? [];
    const cells = sizes.flatMap(({ instructeDataDetails }) => instructeDataDetails ?? []);
    const style = found(data(styles), archive.id, '样衣');
    return {
      originTypeName: order ? '打样需求' : '其他',
      proofingOrderId: order && order.id,
      proofingOrderCode: order && order.proofingCode,
      researchArchiveId: archive.id,
      templateTypeName: sent.templateType,
      qcSkus: withSkus(sent.qcSkus, skusOfStyle(style), ({ colorCode, sizeCode, shapeCode }) => ({
        colorCode,
        sizeCode,
        shapeCode,
      })),
      qcSizes: sent.qcSizes.map((size) => ({
        ...size,
        sizeData: cells.find((cell) => cell.id === size.id)?.sizeData ?? size.sizeData,
      })),
    };
  },
};

/** Quality checks of pre-production samples and of designed samples. */
export const otherQc: Feature = ({ data }) => ({
  ...operationsOf(data, prenatal),
  ...operationsOf(data, sample),
});

function operationsOf<Order extends Check, Save extends QcOrderSave & QcInstructionFlags>(
  data: Data,
  { centre, name, prefix, all, ofUser, toRow, fieldsOf }: Kind<Order, Save>,
) {
  const chosen = ({ user, body }: Call<string[]>) =>
    body.map((checkId) => found(ofUser(data, user), checkId, '质检单'));

  function save({ user, body }: Call<Save>): string {
    const checks = data(all);
    const before = body.id ? found(ofUser(data, user), body.id, '质检单') : null;
    if (before && before.status !== 1) refuse(400, '只能修改未审核的质检单');
    const result = body.qcResultId
      ? found(data(basicData), body.qcResultId, '质检结果').basicDataName
      : null;
    const agency = data(agencies).find((one) => one.id === body.qcSupplierId);
    const code = before?.code ?? nextCode(checks, prefix);
    const checkId = before?.id ?? id('new qc', code, now());
    const files = checks.flatMap(({ attachmentFileList }) => attachmentFileList ?? []);
    const head: Check = {
      id: checkId,
      code,
      status: 1,
      originType: body.originType,
      ...supplierFields(body.supplierId),
      qcDate: body.qcDate,
      qcSupplierId: body.qcSupplierId || null,
      qcSupplierCode: agency?.supplierCode,
      qcSupplierName: agency?.supplierName,
      qcManName: before ? before.qcManName : user.nickName,
      qcStageName: before?.qcStageName,
      remark: body.remark,
      bOMQualified: body.bOMQualified,
      cuttingRequirementQualified: body.cuttingRequirementQualified,
      subsequentProcessQualified: body.subsequentProcessQualified,
      otherTechnologyQualified: body.otherTechnologyQualified,
      qcQualities: body.qcQualities.map((item, i) => ({
        ...item,
        id: item.id ?? id('qc quality', checkId, i, now()),
        qcQualifiedStatusName: item.qcQualifiedStatus === 1 ? '合格' : '不合格',
      })),
      qcSizes: body.qcSizes,
      qcResultId: body.qcResultId || null,
      qcResultName: result,
      suggest: body.suggest,
      // Without the field the files stay as they are.
      attachmentFileList: body.attachment
        ? filesOf(data, body.attachment, files)
        : before?.attachmentFileList,
      creatorName: before ? before.creatorName : user.nickName,
      creationTime: before ? before.creationTime : now(),
      lastModifierName: before && user.nickName,
      lastModificationTime: before && now(),
    };
    const check = { ...head, ...fieldsOf(data, user, body) } as Order;
    if (before) checks.splice(checks.indexOf(before), 1, check);
    else checks.unshift(check);
    return checkId;
  }

  return {
    [`POST ${centre}/get-${name}-list-paged`]: ({ user, body }: Call<PagedQuery>) =>
      pagedList(
        ofUser(data, user).map((order) => toRow(data, order)),
        body,
      ),
    [`GET ${centre}/<id>/${name}-detail`]: ({ user, params }: Call) =>
      found(ofUser(data, user), params.id, '质检单'),
    [`POST ${centre}/save-${name}`]: save,

    [`POST ${centre}/${name}-approval`]: (call: Call<string[]>): QcAuditResult => {
      const checks = chosen(call);
      if (!checks.every(({ qcResultId }) => qcResultId)) refuse(400, '质检单没有质检结果');
      moveOn(checks, 'status', [1], 3);
      return { successfulCount: checks.length };
    },
    [`POST ${centre}/${name}-de-approval`]: (call: Call<string[]>): QcAuditResult => {
      const checks = chosen(call);
      moveOn(checks, 'status', [3], 1);
      return { successfulCount: checks.length };
    },
    [`POST ${centre}/${name}-void`]: (call: Call<string[]>) =>
      moveOn(chosen(call), 'status', [1], 4, '只能作废未审核的质检单'),
    [`POST ${centre}/${name}-delete`]: (call: Call<string[]>) => {
      const checks = chosen(call);
      if (!checks.every(({ status }) => status === 1 || status === 4)) {
        refuse(400, '当前质检单不可删除');
      }
      const others = data(all);
      for (const check of checks) others.splice(others.indexOf(check), 1);
    },
  };
}
