import type { StatusOption } from '@/components/Status/StatusWrapper';
import { color } from '@/components/theme';

export const FOLLOW_STATUS = { RUNNING: 1, COMPLETED: 2, DELAYED: 3 } as const;

/** How far the making of a style is. */
export const followStates: StatusOption<number>[] = [
  { value: FOLLOW_STATUS.RUNNING, label: '生产中', status: 'success', icon: 'deng' },
  { value: FOLLOW_STATUS.COMPLETED, label: '已完成', status: 'info', icon: 'dui' },
  { value: FOLLOW_STATUS.DELAYED, label: '已延期', status: color.remove, icon: 'tixing' },
];

/** Whether the customer has agreed to an appointment. */
export const approvalStates: StatusOption<number>[] = [
  { value: 1, label: '审批中', status: 'info', icon: 'deng' },
  { value: 2, label: '已审核', status: 'success', icon: 'dui' },
  { value: 3, label: '已驳回', status: color.remove, icon: 'tixing' },
  { value: 4, label: '已取消', status: 'disabled', icon: 'tixing' },
];

export const receivedStates: StatusOption<number>[] = [
  { value: 1, label: '未收货', status: 'warning' },
  { value: 2, label: '已收货', status: 'success' },
  { value: 3, label: '已拒绝', status: color.remove },
];

export const EXCEPTION_STATUS = { OPEN: 1, SOLVED: 2 } as const;

export const exceptionStates: StatusOption<number>[] = [
  { value: EXCEPTION_STATUS.OPEN, label: '待处理', status: 'warning' },
  { value: EXCEPTION_STATUS.SOLVED, label: '已解决', status: 'success' },
];
