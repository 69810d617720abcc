import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Checkbox } from '@/components/Checkbox/Checkbox';
import { Fact } from '@/components/Text/Fact';
import { color, space, text } from '@/components/theme';
import { formatText } from '@/utils/format';

type Props = {
  isChecked: boolean;
  picture?: ReactNode;
  title: string | null | undefined;
  subtitle?: string;
  facts: [label: string, value: string | number | null | undefined][];
};

/** A row of a pick list, with its facts two to a line. */
export function ChoiceRow({ isChecked, picture, title, subtitle, facts }: Props) {
  return (
    <View style={styles.row}>
      <Checkbox value={isChecked} isRound />
      {picture}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={text.strong}>
          {formatText(title)}
        </Text>
        {subtitle !== undefined && (
          <Text numberOfLines={1} style={text.small}>
            {subtitle}
          </Text>
        )}
        <View style={styles.facts}>
          {facts.map(([label, value], index) => (
            <Fact
              key={label}
              label={label}
              value={value}
              numberOfLines={1}
              style={index % 2 === 0 && index === facts.length - 1 ? styles.alone : styles.fact}
            />
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    marginHorizontal: space.m,
    paddingVertical: space.m,
    borderBottomWidth: 1,
    borderBottomColor: color.background,
  },
  texts: { flex: 1 },
  facts: { flexDirection: 'row', flexWrap: 'wrap' },
  fact: { width: '50%', paddingRight: space.s },
  alone: { width: '100%' },
});
