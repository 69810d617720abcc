import type { StaffOption } from '@/services/permissioncenter/amVirtualOrg';

export const namesOf = (staff: StaffOption[]) => staff.map(({ userName }) => userName).join('、');
