import type { StatusOption } from '@/components/Status/StatusWrapper';
import { color } from '@/components/theme';

export type ReturnAction = 'remind' | 'track' | 'report' | 'confirm' | 'revoke';

type ReturnState = StatusOption<number> & { actions: readonly ReturnAction[] };

/** How far a return is, and what the supplier can do then. */
export const returnStates: ReturnState[] = [
  { value: 1, label: '待退货', status: 'warning', actions: ['remind'] },
  { value: 2, label: '待收货', status: 'info', actions: ['track', 'report', 'confirm'] },
  { value: 3, label: '退货异常', status: color.remove, actions: ['track', 'revoke'] },
  { value: 4, label: '退货成功', status: 'success', actions: ['track'] },
];

export const actionsOf = (status: number | string) =>
  returnStates.find(({ value }) => value === Number(status))?.actions ?? [];

export const actionLabels: { [action in ReturnAction]: string } = {
  remind: '提醒退货',
  track: '查看物流',
  report: '汇报异常',
  confirm: '确认收货',
  revoke: '撤销异常',
};
