import { StyleSheet, Text, View } from 'react-native';

import { radius, space, text } from '@/components/theme';

import { colorOf, labelOf, type StatusLabel, type StatusOption } from './StatusWrapper';

type Props = { value: unknown; options?: StatusOption[] };

/** `StatusWrapper` as a tinted tag without a glyph. `StatusTag.Item` draws one that has no table. */
export function StatusTag({ value, options }: Props) {
  return <TagItem {...labelOf(value, options)} />;
}

function TagItem({ label, status }: Pick<StatusLabel, 'label' | 'status'>) {
  const color = colorOf(status);
  return (
    <View style={[styles.tag, { borderColor: color }]}>
      <View style={[styles.tint, { backgroundColor: color }]} />
      <Text style={[text.small, { color }]}>{label}</Text>
    </View>
  );
}

StatusTag.Item = TagItem;

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    paddingHorizontal: space.s,
    borderWidth: 1,
    borderRadius: radius.s,
  },
  tint: { ...StyleSheet.absoluteFill, opacity: 0.08 },
});
