import { Pressable, StyleSheet, Text } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { color, space, text } from '@/components/theme';
import { goBack } from '@/utils/goBack';

/** Leads back, wherever it is pressed. */
export function ConversationHeader({ title }: { title?: string }) {
  return (
    <Pressable role="button" aria-label="返回" onPress={goBack} style={styles.header}>
      <Icon name="a-jiantoua0zuojiantou" size={20} color={color.secondary} />
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    height: 56,
    paddingHorizontal: space.m,
  },
  title: { ...text.heading, flex: 1 },
});
