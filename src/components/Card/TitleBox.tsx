import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { color, space, text } from '@/components/theme';

type Props = {
  title?: string;
  /** Whether there is a link to more. */
  isMore?: boolean;
  /** A text is the link, an element is drawn as it is. */
  moreText?: ReactNode;
  onPress?: () => void;
};

/** The title of a section, with a link to more of it. */
export function TitleBox({ title, isMore = true, moreText = '详细', onPress }: Props) {
  return (
    <View style={styles.row}>
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {isMore &&
        (typeof moreText === 'string' ? (
          <Pressable role="button" onPress={onPress} style={styles.link}>
            <Text style={text.note}>{moreText}</Text>
            <Icon name="youlayou" size={16} color={color.secondary} style={styles.arrow} />
          </Pressable>
        ) : (
          moreText
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
  },
  title: { ...text.strong, flexShrink: 1 },
  link: { flexDirection: 'row', alignItems: 'center', height: 48, paddingLeft: space.m },
  arrow: { top: 1 },
});
