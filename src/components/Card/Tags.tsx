import { StyleSheet, Text, View } from 'react-native';

import { color, fontSize, space } from '@/components/theme';

export type TagLabel = {
  id: string | number;
  name: string;
  /** A key of the palette, or the colour of the chip. */
  rgb: string;
};

type Colors = { text: string; ground: string };

const palette = new Map<string, Colors>([
  ['red', { text: '#c90623', ground: '#ffe7e6' }],
  ['gold', { text: '#d97b00', ground: '#fff9e6' }],
  ['green', { text: '#12b083', ground: '#f0fff8' }],
  ['blue', { text: '#0045d9', ground: '#e6f3ff' }],
  ['D7DBEC', { text: '#7E84A3', ground: '#e2e6f2' }],
]);

export function Tags({ labels }: { labels?: TagLabel[] | null }) {
  return (
    <View style={styles.row}>
      {labels?.map(({ id, name, rgb }) => {
        const { text, ground } = palette.get(rgb) ?? { text: color.white, ground: rgb };
        return (
          <View key={id} style={[styles.chip, { backgroundColor: ground }]}>
            <Text style={[styles.name, { color: text }]}>{name}</Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.s },
  chip: { marginRight: space.s, padding: space.s, borderRadius: 6 },
  name: { fontSize: fontSize.small, fontWeight: '700' },
});
