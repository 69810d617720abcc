import { xor } from 'es-toolkit';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import type {
  FilterValue,
  FilterValues,
  MultipleFilter,
  SelectFilter,
} from '@/components/BaseList/query';
import { SheetFooter } from '@/components/Sheet/SheetFooter';
import { space } from '@/components/theme';

import { Chip } from './Chip';
import { Column } from './Column';
import { DropDownPanel } from './DropDownPanel';
import { MissingOptions } from './MissingOptions';
import { useIsMissing, useOptions, type FilterOption } from './options';

type Props = {
  filter: SelectFilter | MultipleFilter;
  value: FilterValues[string];
  onChange: (value: FilterValue | FilterValue[]) => void;
  onClose: () => void;
};

/** The open panel of a filter with options: one to choose, or several. */
export function UseDropDown({ filter, value, onChange, onClose }: Props) {
  const options = useOptions(filter);
  if (useIsMissing(filter)) {
    return (
      <DropDownPanel onClose={onClose}>
        <MissingOptions filter={filter} />
      </DropDownPanel>
    );
  }
  if (options.length === 0) return null;
  if (filter.type === 'multiple') {
    return (
      <DropDownPanel onClose={onClose}>
        <SeveralOptions options={options} value={[value ?? []].flat()} onChange={onChange} />
      </DropDownPanel>
    );
  }
  const entries = options.map((option, index) => ({
    ...option,
    id: `${index}`,
    name: option.label,
  }));
  const chosen = entries.find((entry) => entry.value === value);
  return (
    <DropDownPanel hasColumns onClose={onClose}>
      <Column
        isAlone
        entries={entries}
        markedId={chosen?.id}
        onPress={(entry) => entry.id !== chosen?.id && onChange(entry.value)}
      />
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
  const list = useRef<ScrollView>(null);
  const showChosen = () => {
    const first = options.findIndex((option) => value.includes(option.value));
    list.current?.scrollTo({ y: (first >> 1) * (chipHeight + space.s), animated: false });
  };
  return (
    <>
      <ScrollView
        ref={list}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.chips}
        onContentSizeChange={showChosen}
      >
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

const chipHeight = 48;

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s, padding: space.m },
  // Two in a row; a last one alone keeps its size.
  chip: { flexGrow: 1, flexBasis: '45%', maxWidth: '49%', height: chipHeight },
});
