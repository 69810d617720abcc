import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { color, panel, space, text } from '@/components/theme';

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
          <Text role="heading" numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          {detailText && typeof detailText === 'string' ? (
            <Pressable role="button" onPress={onDetailClick} style={styles.link}>
              <Text style={text.note}>{detailText}</Text>
              <Icon name="youlayou" size={16} color={color.secondary} />
            </Pressable>
          ) : (
            detailText
          )}
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, margin: space.m },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    paddingHorizontal: space.m,
  },
  title: { ...text.strong, flexShrink: 1 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 2, height: 48, paddingLeft: space.m },
});
