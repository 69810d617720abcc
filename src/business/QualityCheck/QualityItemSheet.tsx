import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Empty } from '@/components/Empty/Empty';
import { Loaded } from '@/components/Empty/Loaded';
import { Switch } from '@/components/Form/Switch';
import { BottomSheetModal } from '@/components/Sheet/BottomSheetModal';
import { SheetFooter } from '@/components/Sheet/SheetFooter';
import { color, radius, space, text } from '@/components/theme';

import { useDictionary, useQcDictionary } from './choices';
import {
  markedItems,
  toggleGroup,
  toggleItem,
  toItemGroups,
  type ItemMarks,
  type PickedItem,
} from './itemMarks';

type Props = {
  visible: boolean;
  onClose: () => void;
  /** `noMarks` at first. Their owner decides how long they stay. */
  marks: ItemMarks;
  onMark: (marks: ItemMarks) => void;
  /** Gets all that is marked. */
  onConfirm: (items: PickedItem[]) => void;
};

/** From so many items on, a group has a switch for all of them. */
const many = 8;

/** Picks quality items of the dictionary. */
export function QualityItemSheet({ visible, onClose, marks, onMark, onConfirm }: Props) {
  const dictionary = useDictionary();
  const groups = toItemGroups(useQcDictionary().QcProjectGroup);
  return (
    <BottomSheetModal title="选择质检项目" visible={visible} onClose={onClose}>
      <ScrollView contentContainerStyle={styles.groups}>
        {groups.length === 0 && <Loaded load={dictionary}>{() => <Empty />}</Loaded>}
        {groups.map((group) => (
          <View key={group.id}>
            <View style={styles.head}>
              <Text style={styles.name}>{group.name}</Text>
              {group.items.length >= many && (
                <>
                  <Text style={text.note}>全选</Text>
                  <Switch
                    aria-label={`${group.name}全选`}
                    value={marks.whole.includes(group.id)}
                    onValueChange={() => onMark(toggleGroup(marks, group))}
                  />
                </>
              )}
            </View>
            <View style={styles.chips}>
              {group.items.map(({ id, name }) => {
                const isMarked = id in marks.groupOf;
                return (
                  <Pressable
                    key={id}
                    role="checkbox"
                    aria-checked={isMarked}
                    onPress={() => onMark(toggleItem(marks, group, id))}
                    style={[styles.chip, isMarked && styles.marked]}
                  >
                    <Text numberOfLines={2} style={[styles.label, isMarked && styles.markedLabel]}>
                      {name}
                    </Text>
                  </Pressable>
                );
              })}
            </View>
          </View>
        ))}
      </ScrollView>
      <SheetFooter
        cancelText="取消"
        onCancel={onClose}
        confirmText="确定"
        confirmIcon="a-tongyongaHduigou"
        onConfirm={() => {
          onConfirm(markedItems(groups, marks));
          onClose();
        }}
      />
    </BottomSheetModal>
  );
}

const styles = StyleSheet.create({
  groups: { paddingHorizontal: space.m, paddingBottom: space.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s, height: 44 },
  name: { ...text.strong, flex: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 80,
    minHeight: 40,
    paddingHorizontal: space.xs,
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
  marked: { backgroundColor: '#e8f0fe' },
  label: { ...text.small, lineHeight: 16, textAlign: 'center' },
  markedLabel: { color: color.primary },
});
