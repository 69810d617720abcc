import type { ReactNode } from 'react';
import { Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { TextSlot } from '@/components/Layout/TextSlot';
import { text } from '@/components/theme';

type Props = {
  label: ReactNode;
  /** A text, or an element that is drawn as it is. 0 is a value, what is missing reads "-". */
  value?: ReactNode;
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
};

/** A small label above its value, as a cell of a row or a grid. */
export function StackedFact({ label, value, numberOfLines, style }: Props) {
  const isMissing = value === undefined || value === null || value === '';
  return (
    <View style={style}>
      <Text style={text.note}>{label}</Text>
      <TextSlot numberOfLines={numberOfLines} style={text.small}>
        {isMissing ? '-' : value}
      </TextSlot>
    </View>
  );
}
