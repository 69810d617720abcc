import type { StatusOption } from './StatusWrapper';

/** Of records that can be switched off: suppliers, their accounts and contacts, colours. */
export const enabledStates: StatusOption<number>[] = [
  { value: 1, label: '启用', status: 'success', icon: 'dui' },
  { value: 0, label: '禁用', status: 'disabled', icon: 'tixing' },
];
