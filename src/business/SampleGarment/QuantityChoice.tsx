import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { ArrowsNumber } from '@/components/Form/ArrowsNumber';
import { Checkbox } from '@/components/TextInput/Checkbox';
import { color, space, text } from '@/components/theme';
import { formatText } from '@/utils/format';

import { CountBadge } from './CountBadge';

type Props = {
  /** The field with the number. */
  name: string;
  title: string | null | undefined;
  /** What the number is about. */
  label: string;
  isChosen: boolean;
  onChoose: () => void;
  /** There is one piece, and nothing to count. */
  isSingle?: boolean;
  /** Stands before the texts. */
  picture?: ReactNode;
  children: ReactNode;
};

/** One of several places or people from which garments can come, and how many come from there. */
export function QuantityChoice({
  name,
  title,
  label,
  isChosen,
  onChoose,
  isSingle = false,
  picture,
  children,
}: Props) {
  return (
    <View style={styles.row}>
      <Pressable role="radio" aria-checked={isChosen} onPress={onChoose} style={styles.choice}>
        <Checkbox
          value={isChosen}
          imageSource={require('../../../assets/checkbox_icon.png')}
          uncheckedStyle={styles.round}
        />
        {picture}
        <View style={styles.texts}>
          <Text numberOfLines={1} style={text.strong}>
            {formatText(title)}
          </Text>
          {children}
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
  round: { borderRadius: 8 },
  texts: { flex: 1 },
  quantity: { alignItems: 'flex-end', gap: space.s },
});
