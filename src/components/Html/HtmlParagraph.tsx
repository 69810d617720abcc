import { Linking, StyleSheet, Text, View } from 'react-native';

import { color, radius, space } from '@/components/theme';

import type { Paragraph } from './types';

const headingSizes = { h1: 1.5, h2: 1.3, h3: 1.15, h4: 1, h5: 1, h6: 1 };

export function HtmlParagraph({
  runs,
  tag,
  align,
  depth,
  marker,
  fontSize,
}: Paragraph & { fontSize: number }) {
  const isHeading = !!tag && tag in headingSizes;
  const size = isHeading ? fontSize * headingSizes[tag as keyof typeof headingSizes] : fontSize;
  const largest = Math.max(...runs.map(({ style }) => style.fontSize ?? size));
  const text = (
    <Text
      style={[
        styles.text,
        { fontSize: size, lineHeight: Math.round(largest * 1.5), textAlign: align },
        isHeading && styles.heading,
        depth > 0 && styles.besideMarker,
      ]}
    >
      {runs.map(({ text: part, style, href }, index) =>
        href ? (
          <Text key={index} role="link" style={style} onPress={() => void Linking.openURL(href)}>
            {part}
          </Text>
        ) : (
          <Text key={index} style={style}>
            {part}
          </Text>
        ),
      )}
    </Text>
  );
  if (tag === 'blockquote' || tag === 'pre') return <View style={styles[tag]}>{text}</View>;
  if (depth === 0) return text;
  return (
    <View style={[styles.entry, { paddingLeft: (depth - 1) * space.l }]}>
      <Text style={[styles.text, styles.marker, { fontSize: size, lineHeight: size * 1.5 }]}>
        {marker}
      </Text>
      {text}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { color: color.text },
  heading: { marginVertical: space.xs, fontWeight: 'bold' },
  entry: { flexDirection: 'row' },
  marker: { minWidth: 20 },
  besideMarker: { flexShrink: 1 },
  blockquote: { paddingLeft: space.m, borderLeftWidth: 3, borderLeftColor: color.faint },
  pre: { padding: space.s, borderRadius: radius.s, backgroundColor: color.border },
});
