import dayjs from 'dayjs';
import { isEqual, omit } from 'es-toolkit';

import { readAdvice, writeAdvice } from '@/business/QualityCheck/advice';
import { held, idOf, type Held } from '@/business/QualityCheck/choices';
import { QC_ORDER_STATUS } from '@/business/QualityCheck/qcStates';
import type { FormFile } from '@/components/FilePicker/uploads';
import type { QcInstructionFlags } from '@/services/productordercenter/preProductSampleQc';
import type {
  QcOrderSave,
  QcQualityItem,
  QcSizeValue,
  QcSkuLine,
} from '@/services/productordercenter/productQc';
import type { Option } from '@/services/types';
import { addressOf } from '@/utils/addressOf';
import { asList } from '@/utils/asList';
import { DATE_FORMAT, fieldDate } from '@/utils/format';
import { withCode } from '@/utils/text';

import { FROM_ORDER, type Check, type QcKind } from '../kind';

/** A quality item with a switch for its outcome: on when it is qualified. */
export type ItemValues = Omit<QcQualityItem, 'qcQualifiedStatus'> & { qcQualifiedStatus: boolean };

/** A check while it is written. What is undefined was never touched, and isn't sent. */
export type QcValues = QcInstructionFlags & {
  code?: string | null;
  originType: number;
  /** The order with its number, as the platform wants it back. */
  order?: Option | '' | null;
  orderId?: string | null;
  orderType?: string | null;
  subjectId?: Held;
  supplierId?: Held;
  /** The day, as the phone has it. */
  qcDate: string;
  qcSupplierId?: Held;
  remark?: string | null;
  qcSkus: QcSkuLine[];
  qcQualities: ItemValues[];
  qcSizes: QcSizeValue[];
  qcResultId?: Held;
  files: FormFile[];
  suggest: string;
};

export const newCheck = (): QcValues => ({
  originType: FROM_ORDER,
  qcDate: dayjs().format(DATE_FORMAT),
  bOMQualified: false,
  cuttingRequirementQualified: false,
  subsequentProcessQualified: false,
  otherTechnologyQualified: false,
  qcSkus: [],
  qcQualities: [],
  qcSizes: [],
  files: [],
  suggest: '',
});

/** A check as the form shows it, to be changed or copied. Nothing in a copy points back to it. */
export const toValues = (check: Check, isCopy: boolean): QcValues => ({
  code: isCopy ? null : check.code,
  originType: check.originType,
  order: check.orderId ? { label: check.orderCode ?? '', value: check.orderId } : null,
  orderId: check.orderId,
  orderType: check.orderType,
  subjectId: check.subjectId,
  supplierId: held(
    check.supplierId,
    check.supplierName && withCode(check.supplierCode, check.supplierName),
  ),
  qcDate: fieldDate(check.qcDate),
  qcSupplierId: held(check.qcSupplierId, check.qcSupplierName),
  remark: check.remark,
  bOMQualified: check.bOMQualified,
  cuttingRequirementQualified: check.cuttingRequirementQualified,
  subsequentProcessQualified: check.subsequentProcessQualified,
  otherTechnologyQualified: check.otherTechnologyQualified,
  qcSkus: asList(check.qcSkus).map((line) => (isCopy ? omit(line, ['id']) : line)),
  qcQualities: asList(check.qcQualities).map((item) => ({
    ...(isCopy ? omit(item, ['id', 'productQcId']) : item),
    qcQualifiedStatus: item.qcQualifiedStatus === 1,
  })),
  qcSizes: asList(check.qcSizes).map((size) =>
    isCopy ? { ...size, preProductSampleQcId: null } : size,
  ),
  qcResultId: held(check.qcResultId, check.qcResultName),
  files: asList(check.attachmentFileList).map((file) => ({ ...file, url: addressOf(file) })),
  suggest: readAdvice(check.suggest),
});

/** A message for each thing that is still missing. The form shows the last one. */
export const findMissing = (
  { originType, order, subjectId, qcDate }: QcValues,
  kind: Pick<QcKind, 'order' | 'subject'>,
): string[] => [
  ...(originType ? [] : ['请选择来源类型']),
  ...(originType === FROM_ORDER && !order ? [kind.order.missing] : []),
  ...(idOf(subjectId) ? [] : [kind.subject.missing]),
  ...(qcDate ? [] : ['请选择质检日期']),
];

type Saved = {
  /** As the platform knows them. */
  files: { id?: string }[];
  /** The check that the form started from. */
  source?: Check;
  isCopy: boolean;
  /** The state in which the check is saved. By default it still has to be audited. */
  status?: string;
};

/** What both kinds of checks are saved with. */
export function toBody(
  values: QcValues,
  { files, source, isCopy, status }: Saved,
): QcOrderSave & QcInstructionFlags {
  const attachment = files.flatMap(({ id }) => id ?? []);
  const own = isCopy ? undefined : source;
  const isUntouched = isEqual(
    attachment,
    asList(own?.attachmentFileList).map(({ id }) => id),
  );
  return {
    id: own?.id,
    code: values.code,
    status: status ?? QC_ORDER_STATUS.ANTIAUDIT,
    originType: values.originType,
    supplierId: idOf(values.supplierId),
    qcDate: values.qcDate,
    qcSupplierId: idOf(values.qcSupplierId),
    remark: values.remark,
    bOMQualified: values.bOMQualified,
    cuttingRequirementQualified: values.cuttingRequirementQualified,
    subsequentProcessQualified: values.subsequentProcessQualified,
    otherTechnologyQualified: values.otherTechnologyQualified,
    qcSkus: values.qcSkus,
    qcQualities: values.qcQualities.map(({ qcQualifiedStatus: isQualified, ...item }) => ({
      ...item,
      qcQualifiedStatus: isQualified ? 1 : 2,
      ...(item.qcQualifiedStatusName && { qcQualifiedStatusName: isQualified ? '合格' : '不合格' }),
    })),
    qcSizes: values.qcSizes,
    qcResultId: idOf(values.qcResultId),
    suggest: writeAdvice(values.suggest, source?.suggest || undefined),
    // The platform keeps the files of a check that is saved without them.
    ...(!isUntouched && { attachment }),
  };
}
