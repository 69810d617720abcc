import type { StatusOption } from '@/components/Status/StatusWrapper';

/** How far an appointment is. */
export const APPROVAL = { WAITING: 1, PASSED: 2, REJECTED: 3, CANCELLED: 4 } as const;

export const approvalStates: StatusOption<number>[] = [
  { value: APPROVAL.WAITING, label: '审批中', status: 'lightPrimary', icon: 'deng' },
  { value: APPROVAL.PASSED, label: '已审核', status: 'success', icon: 'dui' },
  { value: APPROVAL.REJECTED, label: '已驳回', status: 'danger', icon: 'tixing' },
  { value: APPROVAL.CANCELLED, label: '已取消', status: 'disabled', icon: 'tixing' },
];

/** How the goods of an appointment are chosen. */
export const GOODS_BY = { ORDER: 0, STYLE: 1 } as const;

export const goodsTypes = [
  { value: GOODS_BY.ORDER, label: '按单发货' },
  { value: GOODS_BY.STYLE, label: '按款发货' },
];

export const scheduledTypes = [
  { value: 0, label: '正品' },
  { value: 1, label: '尾货' },
  { value: 2, label: '返修' },
];

export const receivedStates = [
  { value: 1, label: '未收货' },
  { value: 2, label: '已收货' },
  { value: 3, label: '已拒绝' },
];
