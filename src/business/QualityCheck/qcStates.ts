import type { StatusOption } from '@/components/Status/StatusWrapper';

export const QC_ORDER_STATUS = { ANTIAUDIT: 1, UNDERREVIEW: 2, AUDITED: 3, CANCEL: 4 } as const;

/** The states of every quality check. */
export const qcStates: StatusOption<number>[] = [
  { value: QC_ORDER_STATUS.CANCEL, label: '已作废', status: 'disabled', icon: 'a-shidia0shanchu' },
  { value: QC_ORDER_STATUS.AUDITED, label: '已审核', status: 'success', icon: 'dui' },
  { value: QC_ORDER_STATUS.UNDERREVIEW, label: '审核中', status: 'primary', icon: 'deng' },
  { value: QC_ORDER_STATUS.ANTIAUDIT, label: '未审核', status: 'disabled', icon: 'tixing' },
];
