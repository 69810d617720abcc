import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Checkbox } from '@/components/Checkbox/Checkbox';
import { ArrowsNumber } from '@/components/Form/ArrowsNumber';
import { Fact } from '@/components/Text/Fact';
import { color, space, text } from '@/components/theme';
import { formatText } from '@/utils/format';

import { CountBadge } from './CountBadge';

/** Where garments can come from: a place or a person. */
export type Choice = {
  key: string;
  title: string | null | undefined;
  picture?: ReactNode;
  facts: [label: string, value: string | number | null | undefined][];
  /** How many there are, if that is known. */
  max: number | null | undefined;
  /** There is one piece, and nothing to count. */
  isSingle?: boolean;
};

type Props = {
  choice: Choice;
  /** The field with the number of pieces, and what the number is called. */
  name: string;
  label: string;
  isChosen: boolean;
  onChoose: () => void;
};

export function QuantityChoice({ choice, name, label, isChosen, onChoose }: Props) {
  const { title, picture, facts, isSingle } = choice;
  return (
    <View style={styles.row}>
      <Pressable role="radio" aria-checked={isChosen} onPress={onChoose} style={styles.choice}>
        <Checkbox value={isChosen} isRound />
        {picture}
        <View style={styles.texts}>
          <Text numberOfLines={1} style={text.strong}>
            {formatText(title)}
          </Text>
          {facts.map(([factLabel, value]) => (
            <Fact key={factLabel} label={factLabel} value={value} numberOfLines={1} />
          ))}
        </View>
      </Pressable>
      <View style={styles.quantity}>
        <Text style={text.note}>{label}</Text>
        {isSingle ? (
          <CountBadge count={1} />
        ) : (
          <ArrowsNumber name={name} title={`${title ?? ''}${label}`} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.m,
    borderTopWidth: 1,
    borderTopColor: color.background,
  },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingVertical: space.m,
  },
  texts: { flex: 1 },
  quantity: { alignItems: 'flex-end', gap: space.s },
});
