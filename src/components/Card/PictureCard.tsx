import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BaseImage } from '@/components/Image/BaseImage';
import { color, radius, space } from '@/components/theme';

type Props = { url?: string | null; children: ReactNode };

/** A row that people find by its picture, with what they want to know beside it. */
export function PictureCard({ url, children }: Props) {
  return (
    <View style={styles.card}>
      <BaseImage url={url} width={128} height={128} style={styles.picture} />
      <View style={styles.texts}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: space.s, padding: space.m },
  picture: {
    width: 128,
    height: 128,
    borderRadius: radius.m,
    borderWidth: 1,
    borderColor: color.border,
  },
  texts: { flex: 1, gap: space.xs },
});
