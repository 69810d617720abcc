import type { StatusOption } from '@/components/Status/StatusWrapper';

export const BILL_AUDIT_STATUS = { ANTI_AUDIT: 1, AUDITED: 2, CANCEL: 3 } as const;
export const BILL_CONFIRM_STATUS_ENUM = { UNCONFIRMED: 1, CONFIRMED: 2 } as const;
export const SETTLE_CASE_STATUS_ENUM = { CASE_NOT_CLOSED: 1, CASE_CLOSED: 2 } as const;

export const billStates: StatusOption<number>[] = [
  { value: 1, label: '未审核', status: 'disabled', icon: 'tixing' },
  { value: 2, label: '已审核', status: 'success', icon: 'dui' },
  { value: 3, label: '已作废', status: 'danger', icon: 'a-shidia0shanchu' },
  { value: 4, label: '已冻结', status: 'danger', icon: 'a-shidia0shanchu' },
  { value: 6, label: '审批中', status: 'disabled', icon: 'a-tongyonga2gengduo' },
  { value: 7, label: '已结案', status: 'info', icon: 'dui' },
];
