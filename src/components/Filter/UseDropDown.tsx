import { xor } from 'es-toolkit';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';

import type {
  FilterValue,
  FilterValues,
  MultipleFilter,
  SelectFilter,
} from '@/components/BaseList/query';
import { SheetFooter } from '@/components/Sheet/SheetFooter';
import { color, space, text } from '@/components/theme';

import { Chip } from './Chip';
import { DropDownPanel } from './DropDownPanel';
import { useOptions, type FilterOption } from './options';

type Props = {
  filter: SelectFilter | MultipleFilter;
  value: FilterValues[string];
  onChange: (value: FilterValue | FilterValue[]) => void;
  onClose: () => void;
};

/** The open panel of a filter with options: one to choose, or several. */
export function UseDropDown({ filter, value, onChange, onClose }: Props) {
  const options = useOptions(filter);
  if (options.length === 0) return null;
  return (
    <DropDownPanel onClose={onClose}>
      {filter.type === 'multiple' ? (
        <SeveralOptions options={options} value={[value ?? []].flat()} onChange={onChange} />
      ) : (
        <ScrollView showsVerticalScrollIndicator={false}>
          {options.map((option) => {
            const isChosen = option.value === value;
            return (
              <Pressable
                key={String(option.value)}
                role="radio"
                aria-checked={isChosen}
                onPress={isChosen ? undefined : () => onChange(option.value)}
                style={[styles.row, isChosen && styles.chosen]}
              >
                <Text numberOfLines={1} style={[styles.label, isChosen && styles.chosenLabel]}>
                  {option.label}
                </Text>
              </Pressable>
            );
          })}
        </ScrollView>
      )}
    </DropDownPanel>
  );
}

type SeveralProps = {
  options: readonly FilterOption[];
  value: FilterValue[];
  onChange: (value: FilterValue[]) => void;
};

/** Nothing counts until "确定" is pressed. */
function SeveralOptions({ options, value, onChange }: SeveralProps) {
  const [chosen, setChosen] = useState(value);
  return (
    <>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.chips}>
        {options.map((option) => (
          <Chip
            key={String(option.value)}
            label={option.label}
            isChosen={chosen.includes(option.value)}
            onPress={() => setChosen(xor(chosen, [option.value]))}
            style={styles.chip}
          />
        ))}
      </ScrollView>
      <SheetFooter
        cancelText="重置"
        onCancel={() => onChange([])}
        confirmText="确定"
        onConfirm={() => onChange(chosen)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { height: 48, justifyContent: 'center', paddingHorizontal: space.m },
  chosen: { backgroundColor: color.primaryTint },
  label: { ...text.body, textAlign: 'center' },
  chosenLabel: { color: color.primary },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s, padding: space.m },
  // Two in a row; a last one alone keeps its size.
  chip: { flexGrow: 1, flexBasis: '45%', maxWidth: '49%', height: 48 },
});
