import { xorBy } from 'es-toolkit';

import type { StaffOption } from '@/services/permissioncenter/amVirtualOrg';

/** The groups that work on an order. `code` is what the platform calls their staff. */
export const assignGroups = [
  { value: '0', label: '物料开发员', code: 'MaterialDeveloper' },
  { value: '1', label: '版师', code: 'VersionDivision' },
  { value: '2', label: '唛架师', code: 'MarkCarrier' },
  { value: '3', label: '纸样师', code: 'PatternPeople' },
  { value: '4', label: '裁剪师', code: 'Cutter' },
  { value: '5', label: '样衣工', code: 'SampleDresser' },
];

export type AssignGroup = (typeof assignGroups)[number];

/** What each group delivers, under the group's number. Materials aren't delivered here. */
export const deliverTypes = [
  { value: '1', label: '版交付' },
  { value: '2', label: '唛架交付' },
  { value: '3', label: '纸样交付' },
  { value: '4', label: '裁剪交付' },
  { value: '5', label: '样衣交付' },
];

export type DeliverType = (typeof deliverTypes)[number];

/** Those who sew share an order; every other group has one person on it. */
export const isShared = (group: { value: string } | undefined) => group?.value === '5';

/** The selection after a tap on somebody. A single choice can be changed, not taken back. */
export const tick = (
  selection: StaffOption[],
  person: StaffOption,
  group: AssignGroup,
): StaffOption[] => (isShared(group) ? xorBy(selection, [person], ({ value }) => value) : [person]);
