import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { panel, space } from '@/components/theme';

import { TitleBox } from './TitleBox';

type Props = {
  title: string;
  moreText?: string;
  /** Opens the sheet with all of it. Without it there is no link. */
  onMore?: () => void;
  children: ReactNode;
};

/** A section of a record's page, with its title. */
export function SectionCard({ title, moreText, onMore, children }: Props) {
  return (
    <View style={styles.card}>
      <TitleBox title={title} moreText={moreText} isMore={onMore !== undefined} onPress={onMore} />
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
