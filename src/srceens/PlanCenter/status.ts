import type { StatusOption } from '@/components/Status/StatusWrapper';

/** The states of a review meeting. */
export const INTERNAL_AUDIT_STATUS: StatusOption<number>[] = [
  { value: 1, label: '未审核', status: 'disabled', icon: 'tixing' },
  { value: 2, label: '待评审', status: 'warning', icon: 'deng' },
  { value: 3, label: '已作废', status: 'disabled', icon: 'a-shidia0shanchu' },
  { value: 4, label: '已确认', status: 'success', icon: 'dui' },
  { value: 5, label: '已结案', status: 'primary', icon: 'dui' },
  { value: 6, label: '审核中', status: 'primary', icon: 'deng' },
  { value: 7, label: '已冻结', status: 'disabled', icon: 'a-shidia0shanchu' },
  { value: 8, label: '已评审', status: 'success', icon: 'dui' },
];
