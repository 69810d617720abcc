import { router, type Href } from 'expo-router';

import type { ListOperation, ListOperations } from '@/components/BaseList/listOperations';
import type { QcAuditResult, QcOrderRow } from '@/services/productordercenter/productQc';
import { dataOf, type NoData } from '@/utils/request';

import { QC_ORDER_STATUS } from './qcStates';

/** An operation of the platform that takes the ids of checks. */
type Ask<Reply = unknown> = (ids: string[]) => Promise<Reply | NoData>;

type Options<Row> = {
  audit: Ask<QcAuditResult>;
  antiAudit: Ask<QcAuditResult>;
  cancel: Ask;
  remove: Ask;
  /** Where a check is changed. */
  editAt: (row: Row) => Href;
  /** Where a new check is written that starts as a copy of this one. */
  copyAt: (row: Row) => Href;
  /**
   * Offers the same four operations for any selection, and also for a check under review, which has none otherwise.
   * Lets every check be deleted. The platform refuses what can't be done.
   */
  offersMore?: boolean;
};

/** What can be done with the checks of a list. */
export function qcOperations<Row extends QcOrderRow>({
  editAt,
  copyAt,
  offersMore = false,
  ...ask
}: Options<Row>): ListOperations<Row> {
  const { ANTIAUDIT, AUDITED, CANCEL } = QC_ORDER_STATUS;
  const countOf = (reply: QcAuditResult | NoData) => dataOf(reply)?.successfulCount ?? 0;

  const edit: ListOperation<Row> = { label: '编辑', open: ([row]) => router.push(editAt(row)) };
  const copy: ListOperation<Row> = { label: '复制', open: ([row]) => router.push(copyAt(row)) };
  const audit: ListOperation<Row, QcAuditResult | NoData> = {
    label: '审核',
    checks: [
      [({ status }) => status === ANTIAUDIT, '已勾选的数据中，不包含状态未审核的数据!'],
      [({ qcResultId }) => qcResultId, '请完善质检结果!'],
    ],
    call: (ids) => ask.audit(ids),
    done: (reply) => `成功审核${countOf(reply)}条`,
  };
  const antiAudit: ListOperation<Row, QcAuditResult | NoData> = {
    label: '反审核',
    checks: [[({ status }) => status === AUDITED, '已勾选的数据中，不包含状态反审核的数据!']],
    call: (ids) => ask.antiAudit(ids),
    done: (reply) => `成功反审核${countOf(reply)}条`,
  };
  const cancel: ListOperation<Row> = { label: '作废', call: (ids) => ask.cancel(ids) };
  const remove: ListOperation<Row> = {
    label: '删除',
    checks: [
      [
        ({ status }) => offersMore || status === ANTIAUDIT || status === CANCEL,
        '当前选中数据不可删除!',
      ],
    ],
    call: (ids) => ask.remove(ids),
  };

  const several = [audit, antiAudit, cancel, remove];
  const byState: { [status: number]: ListOperation<Row>[] | undefined } = {
    [ANTIAUDIT]: [edit, audit, copy, cancel, remove],
    [AUDITED]: [antiAudit, copy],
    [CANCEL]: [remove],
  };
  const forRow = ({ status }: Row) => byState[status] ?? (offersMore ? several : []);
  return {
    nameOf: ({ code }) => code,
    forRow,
    forSelection: (rows) => (rows.length === 1 && !offersMore ? forRow(rows[0]) : several),
    buttons: [antiAudit, audit],
  };
}
