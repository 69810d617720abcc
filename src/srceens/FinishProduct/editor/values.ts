import dayjs from 'dayjs';
import { omit } from 'es-toolkit';

import { readAdvice, writeAdvice } from '@/business/QualityCheck/advice';
import { held, idOf, type Held } from '@/business/QualityCheck/choices';
import { QC_ORDER_STATUS } from '@/business/QualityCheck/qcStates';
import type { FormFile } from '@/components/FilePicker/uploads';
import type {
  ProductQcOrder,
  ProductQcSave,
  QcQualityItem,
  QcSkuLine,
} from '@/services/productordercenter/productQc';
import { addressOf } from '@/utils/addressOf';
import { asList } from '@/utils/asList';
import { DATE_FORMAT, fieldDate } from '@/utils/format';
import { withCode } from '@/utils/text';

import { ORIGINTYPE, PRODUCTQC_MODE, PRODUCTQCDIMENSION, PRODUCTQCTYPE } from '../model';
import { linesOf, type Lines } from '../quantities';
import { pathTo, type InspectorGroup, type InspectorPath } from './inspectors';

/** A quality item with a switch for its outcome: on when it is qualified. */
export type ItemValues = Omit<QcQualityItem, 'id' | 'qcQualifiedStatus'> & {
  qcQualifiedStatus: boolean;
};

/** All four steps of the editor. What is undefined was never touched, and isn't sent. */
export type QcValues = {
  code?: string;
  qcStageId?: Held;
  originType: number;
  /** The purchase order, by its number and its id. */
  originOrder?: Held;
  orderTypeName?: string | null;
  supplierId?: Held;
  productId?: Held;
  /** The day, as the phone has it. */
  qcDate: string;
  qcSupplierId?: Held;
  inspector: InspectorPath;
  remark?: string | null;
  productQcType: number;
  productQcDimension: number;
  /** The lines of the record, until another origin is chosen. */
  stored: Lines;
  /** The quantities that were typed, for everything that had a row so far. */
  typed: Lines;
  productQcMode: number;
  qcQualities: ItemValues[];
  qcResultId?: Held;
  files: FormFile[];
  suggest: string;
};

export const newCheck = (): QcValues => ({
  originType: ORIGINTYPE.PURCHASE,
  qcDate: dayjs().format(DATE_FORMAT),
  inspector: [],
  productQcType: PRODUCTQCTYPE.SPOTCHECK,
  productQcDimension: PRODUCTQCDIMENSION.STYLE,
  stored: {},
  typed: {},
  productQcMode: PRODUCTQC_MODE.PROJECT,
  qcQualities: [],
  files: [],
  suggest: '',
});

/** A record as the form shows it, to be changed or, without its code, to be copied. */
export function toValues(
  record: ProductQcOrder,
  inspectors: InspectorGroup[],
  isCopy: boolean,
): QcValues {
  return {
    code: isCopy ? undefined : record.code,
    qcStageId: held(record.qcStageId, record.qcStageName),
    originType: record.originType,
    originOrder: held(record.originOrderId, record.originOrderCode),
    orderTypeName: record.orderTypeName,
    supplierId: held(
      record.supplierId,
      record.supplierName && withCode(record.supplierCode, record.supplierName),
    ),
    productId: record.productId,
    qcDate: fieldDate(record.qcDate),
    qcSupplierId: held(record.qcSupplierId, record.qcSupplierName),
    inspector: pathTo(inspectors, record.qcManId, record.qcManName),
    remark: record.remark,
    productQcType: record.productQcType,
    productQcDimension: record.productQcDimension,
    stored: isCopy ? linesToCopy(record) : linesOf(record),
    typed: {},
    productQcMode: record.productQcMode,
    qcQualities: asList(record.qcQualities).map((item) => ({
      ...omit(item, isCopy ? ['id', 'productQcId'] : ['id']),
      qcQualifiedStatus: item.qcQualifiedStatus === 1,
    })),
    qcResultId: held(record.qcResultId, record.qcResultName),
    files: asList(record.attachmentFileList).map((file) => ({ ...file, url: addressOf(file) })),
    suggest: readAdvice(record.suggest),
  };
}

/** A full check of an order inspects all pieces that are left. By now those are others, so a copy is counted anew. */
const linesToCopy = (record: ProductQcOrder): Lines =>
  record.productQcType === PRODUCTQCTYPE.ALLCHECK && record.originType === ORIGINTYPE.PURCHASE
    ? {}
    : linesOf(record);

/** What has to be filled in first. */
export function findMissing({ originType, originOrder, productId, qcDate }: QcValues) {
  if (originType === ORIGINTYPE.PURCHASE && !idOf(originOrder)) return '请选择来源单号';
  if (!originType) return '来源类型必填';
  if (!idOf(productId)) return '款式编码/名称必填';
  return qcDate ? undefined : '质检日期必填';
}

type Saved = {
  lines: QcSkuLine[];
  /** As the platform knows them. */
  files: { id?: string }[];
  /** The record that the form started from. */
  source?: ProductQcOrder;
  isEdit: boolean;
};

/** What is saved. A changed record goes back whole, with what nobody sees in the form. */
export function toBody(values: QcValues, { lines, files, source, isEdit }: Saved): ProductQcSave {
  const { originOrder } = values;
  const productId = idOf(values.productId) ?? '';
  const isOrdered = values.originType === ORIGINTYPE.PURCHASE;
  const orderCode = typeof originOrder === 'object' ? originOrder?.label : source?.originOrderCode;
  return {
    ...(isEdit && source),
    status: QC_ORDER_STATUS.ANTIAUDIT,
    qcStageId: idOf(values.qcStageId),
    originType: values.originType,
    originOrderId: isOrdered ? idOf(originOrder) : null,
    originOrderCode: isOrdered && orderCode ? { label: orderCode, value: orderCode } : null,
    orderTypeName: values.orderTypeName,
    supplierId: idOf(values.supplierId),
    productId,
    qcDate: values.qcDate,
    qcSupplierId: idOf(values.qcSupplierId),
    qcManId: values.inspector.at(-1)?.value ?? '',
    remark: values.remark,
    productQcType: values.productQcType,
    productQcDimension: values.productQcDimension,
    qcSkus: lines,
    productQcMode: values.productQcMode,
    qcQualities: values.qcQualities.map(({ qcQualifiedStatus: isQualified, ...item }) => ({
      ...item,
      qcQualifiedStatus: isQualified ? 1 : 2,
      qcQualifiedStatusName: isQualified ? '合格' : '不合格',
    })),
    // Sizes are measured elsewhere, and for one style.
    qcSizes: isEdit && source?.productId === productId ? asList(source.qcSizes) : [],
    qcResultId: idOf(values.qcResultId),
    attachment: files.flatMap(({ id }) => id ?? []),
    suggest: writeAdvice(values.suggest, source && (source.suggest ?? null)),
  };
}
