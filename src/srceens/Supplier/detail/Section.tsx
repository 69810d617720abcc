import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CardLayout } from '@/components/InfoCard/CardLayout';
import { space } from '@/components/theme';

type Props = { title: string; children: ReactNode };

export function Section({ title, children }: Props) {
  return (
    <CardLayout title={title}>
      <View style={styles.body}>{children}</View>
    </CardLayout>
  );
}

/** A title with the length of its list, once there is one. */
export const counted = (title: string, list?: readonly unknown[] | null) =>
  `${title}(${list?.length ?? ''})`;

const styles = StyleSheet.create({
  body: { gap: space.m, paddingHorizontal: space.m, paddingBottom: space.m },
});
