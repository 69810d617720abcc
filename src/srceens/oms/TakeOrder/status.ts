import type { StatusOption } from '@/components/Status/StatusWrapper';
import { color } from '@/components/theme';

export const TAKE_STATUS = { WAITING: 1, TAKEN: 2, REFUSED: 3, CLOSED: 4 } as const;

export const takeStates: StatusOption<number>[] = [
  { value: TAKE_STATUS.WAITING, label: '待接单', status: 'info', icon: 'deng' },
  { value: TAKE_STATUS.TAKEN, label: '已接单', status: 'success', icon: 'dui' },
  { value: TAKE_STATUS.REFUSED, label: '已拒绝', status: color.remove, icon: 'tixing' },
  { value: TAKE_STATUS.CLOSED, label: '已结案', status: 'success', icon: 'dui' },
];
