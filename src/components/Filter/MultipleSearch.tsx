import { xor } from 'es-toolkit';
import { StyleSheet, Text, View } from 'react-native';

import type { FilterValue, MultipleFilter } from '@/components/BaseList/query';
import { space, text } from '@/components/theme';

import { Chip } from './Chip';
import { MissingOptions } from './MissingOptions';
import { useIsMissing, useOptions } from './options';

const shortLength = 8;

type Props = {
  filter: MultipleFilter;
  value?: FilterValue[];
  onChange: (value: FilterValue[]) => void;
  /** Shows all options, however many there are. */
  isExpanded: boolean;
  onExpand: () => void;
};

export function MultipleSearch({ filter, value = [], onChange, isExpanded, onExpand }: Props) {
  const options = useOptions(filter);
  const isMissing = useIsMissing(filter);
  const shown = isExpanded ? options : options.slice(0, shortLength);
  return (
    <View style={styles.group}>
      <Text style={text.body}>{filter.title}</Text>
      <View style={styles.chips}>
        {shown.map((option) => (
          <Chip
            key={String(option.value)}
            label={option.label}
            isChosen={value.includes(option.value)}
            onPress={() => onChange(xor(value, [option.value]))}
            style={styles.chip}
          />
        ))}
        {shown.length < options.length && (
          <Chip label="全部" isChosen={false} onPress={onExpand} style={styles.chip} />
        )}
      </View>
      {isMissing && <MissingOptions filter={filter} />}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: space.m },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
  // Three in a row; those of a last, shorter row keep their size.
  chip: { flexGrow: 1, flexBasis: '30%', maxWidth: '32%', height: 40 },
});
