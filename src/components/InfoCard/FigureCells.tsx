import { clamp } from 'es-toolkit';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { color, fontSize, radius, space, text } from '@/components/theme';

export type FigureCell = {
  title: string;
  /** Written as it is given. What is missing reads "0". */
  value?: number | string | null;
  color?: string;
};

type Props = { data?: readonly FigureCell[]; style?: StyleProp<ViewStyle> };

/** Figures beside one another in equal boxes, each above its title. */
export function FigureCells({ data, style }: Props) {
  const size = data && { fontSize: sizeFor(data) };
  return (
    <View style={[styles.row, style]}>
      {data?.map((figure) => (
        <View key={figure.title} style={styles.cell}>
          <Text style={[styles.value, size, figure.color && { color: figure.color }]}>
            {figure.value || 0}
          </Text>
          <Text style={styles.title}>{figure.title}</Text>
        </View>
      ))}
    </View>
  );
}

/** An amount stays on its line. On a narrow phone, 32 signs of the usual size stand beside one another. */
function sizeFor(data: readonly FigureCell[]): number {
  const lengths = data.map(({ value }) => /^-?[\d.]+万?$/.exec(String(value))?.[0].length ?? 0);
  const signs = data.length * Math.max(...lengths);
  return clamp(Math.floor((fontSize.body * 32) / signs), 10, fontSize.body);
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.s },
  cell: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: space.s,
    paddingHorizontal: 2,
    borderRadius: radius.m,
    backgroundColor: color.background,
  },
  // A name may stand here too: it breaks its words rather than leave the box.
  value: { ...text.body, maxWidth: '100%', textAlign: 'center' },
  title: { ...text.note, textAlign: 'center' },
});
