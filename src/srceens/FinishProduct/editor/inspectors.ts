import {
  getAmVirtualOrgByGroup,
  getAmVirtualOrgUserByGroup,
  type GroupMember,
} from '@/services/permissioncenter/amVirtualOrg';
import type { Option } from '@/services/types';
import { asList } from '@/utils/asList';

export type InspectorGroup = Option & { children: GroupMember[] };

/** The platform doesn't say who belongs to which group: everybody stands in each. */
export async function loadInspectors(): Promise<InspectorGroup[]> {
  const question = { group: 'QcGroup' };
  const [groups, members] = await Promise.all([
    getAmVirtualOrgByGroup(question),
    getAmVirtualOrgUserByGroup(question),
  ]);
  return asList(groups).map((group) => ({ ...group, children: asList(members) }));
}

/** A group and one of its members, or only a person who is in no group any more. Empty if nobody was chosen. */
export type InspectorPath = Option[];

export function pathTo(
  groups: InspectorGroup[],
  id: string | null | undefined,
  name: string | null | undefined,
): InspectorPath {
  if (!id) return [];
  for (const { label, value, children } of groups) {
    const member = children.find((one) => one.value === id);
    if (member)
      return [
        { label, value },
        { label: member.label, value: id },
      ];
  }
  return [{ label: name ?? '', value: id }];
}

/** Who can be chosen: those who still inspect, and whoever did for this record. */
export const inspectorChoices = (groups: InspectorGroup[], own: InspectorPath): InspectorGroup[] =>
  groups
    .map((group) => ({
      ...group,
      children: group.children.filter(
        ({ isEnabled, value }) => isEnabled || value === own.at(-1)?.value,
      ),
    }))
    .filter(({ children }) => children.length > 0);
