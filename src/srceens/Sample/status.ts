import type { StatusOption } from '@/components/Status/StatusWrapper';

/** Whether a sample has gone into bulk production. */
export const archiveStates: StatusOption<number>[] = [
  { value: 0, label: '未大货', status: 'disabled', icon: 'tixing' },
  { value: 1, label: '已大货', status: 'success', icon: 'dui' },
];
