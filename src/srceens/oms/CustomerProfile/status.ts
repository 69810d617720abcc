import type { StatusOption } from '@/components/Status/StatusWrapper';

export const profileStates: StatusOption[] = [
  { value: 1, label: '启动', status: 'success', icon: 'dui' },
  { value: 2, label: '禁用', status: 'warning', icon: 'tixing' },
];

/** The states of a `SwitchCard`. */
export const switchStates: StatusOption[] = [
  { value: true, label: '已启动', status: 'success', icon: 'dui' },
  { value: false, label: '已关闭', status: 'warning', icon: 'tixing' },
];
