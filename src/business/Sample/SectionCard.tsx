import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TitleBox } from '@/components/Card/TitleBox';
import { panel, space } from '@/components/theme';

type Props = {
  title: string;
  /** Opens the sheet with all of it. Without it there is no link. */
  onMore?: () => void;
  children: ReactNode;
};

/** A section of a sample's page. */
export function SectionCard({ title, onMore, children }: Props) {
  return (
    <View style={styles.card}>
      <TitleBox title={title} isMore={onMore !== undefined} onPress={onMore} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...panel,
    marginTop: space.s,
    marginHorizontal: space.m,
    paddingHorizontal: space.m,
    paddingBottom: space.m,
  },
});
