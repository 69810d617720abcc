import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { TitleBox } from '@/components/Card/TitleBox';
import { panel, space } from '@/components/theme';

export type CardLayoutProps = {
  /** Without one there is no title row. */
  title?: string;
  /** At the right of the title: a text is a link, an element is drawn as it is. */
  detailText?: ReactNode;
  onDetailClick?: () => void;
  /** Draws the children alone. */
  noCard?: boolean;
  layoutCustomStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** A white card with a title, for the fields of a record. */
export function CardLayout({
  title,
  detailText,
  onDetailClick,
  noCard = false,
  layoutCustomStyle,
  children,
}: CardLayoutProps) {
  if (noCard) return children;
  return (
    <View style={[styles.card, layoutCustomStyle]}>
      {Boolean(title) && (
        <View style={styles.header}>
          <TitleBox
            title={title}
            isMore={Boolean(detailText)}
            moreText={detailText}
            onPress={onDetailClick}
          />
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, marginTop: space.s, marginHorizontal: space.m },
  header: { paddingHorizontal: space.m },
});
