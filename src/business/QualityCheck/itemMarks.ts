import { xor } from 'es-toolkit';

import type { BasicDataItem } from '@/services/infrastructurecenter/basicData';
import type { QcQualityItem } from '@/services/productordercenter/productQc';
import { asList } from '@/utils/asList';

/** Quality items that belong together, as the dictionary has them. */
export type ItemGroup = { id: string; name: string; items: { id: string; name: string }[] };

export const toItemGroups = (rows: BasicDataItem[] | null | undefined): ItemGroup[] =>
  asList(rows).map(({ id, basicDataName, attachedBasicData }) => ({
    id,
    name: basicDataName,
    items: asList(attachedBasicData).flatMap(({ attachedBasicData: item }) =>
      item ? { id: item.id, name: item.basicDataName } : [],
    ),
  }));

export type ItemMarks = {
  /** The marked items, each with the group under which it was tapped: it may stand in several. */
  groupOf: Record<string, string>;
  /** The groups whose switch is on. */
  whole: string[];
};

export const noMarks: ItemMarks = { groupOf: {}, whole: [] };

export function toggleItem(marks: ItemMarks, group: ItemGroup, itemId: string): ItemMarks {
  const { [itemId]: marked, ...others } = marks.groupOf;
  return { ...marks, groupOf: marked ? others : { ...others, [itemId]: group.id } };
}

/** The switch of a group marks all of its items, or none. Single taps don't turn it. */
export function toggleGroup({ groupOf, whole }: ItemMarks, group: ItemGroup): ItemMarks {
  const isOn = whole.includes(group.id);
  const ids = group.items.map(({ id }) => id);
  const others = Object.entries(groupOf).filter(([id]) => !ids.includes(id));
  return {
    groupOf: Object.fromEntries(isOn ? others : [...others, ...ids.map((id) => [id, group.id])]),
    whole: xor(whole, [group.id]),
  };
}

export type PickedItem = Pick<
  QcQualityItem,
  'qcProjectGroupId' | 'qcProjectGroupName' | 'qcProjectId' | 'qcProjectName'
>;

/** What is marked, each item once, in the order of the groups. */
export const markedItems = (groups: ItemGroup[], { groupOf }: ItemMarks): PickedItem[] =>
  groups.flatMap((group) =>
    group.items
      .filter(({ id }) => groupOf[id] === group.id)
      .map(({ id, name }) => ({
        qcProjectGroupId: group.id,
        qcProjectGroupName: group.name,
        qcProjectId: id,
        qcProjectName: name,
      })),
  );
