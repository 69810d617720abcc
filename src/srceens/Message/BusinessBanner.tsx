import { router, type Href } from 'expo-router';
import { StyleSheet, Text } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { color, space, text } from '@/components/theme';
import type { MessageObject } from '@/services/messagecenter/messageSession';

/** What the conversation is about, and the way there. */
export function BusinessBanner({ about }: { about: MessageObject['extraProperties'] }) {
  const route = about?.url && isRoute(about.url) ? (about.url as Href) : undefined;
  return (
    <Pressable
      role={route ? 'link' : undefined}
      disabled={!route}
      onPress={() => route && router.push(route)}
      style={styles.banner}
    >
      <Text numberOfLines={1} style={styles.name}>
        {about?.name}
      </Text>
      {route && <Icon name="a-jiantoua1youjiantou" size={14} color={color.primary} />}
    </Pressable>
  );
}

/** A screen of this app; anything with a scheme or a host would leave it. */
const isRoute = (url: string) => !/^([a-z][\w+.-]*:|\/\/)/i.test(url.trim());

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    height: 48,
    paddingHorizontal: space.m,
    backgroundColor: color.primaryTint,
  },
  name: { ...text.body, flex: 1, fontWeight: '600' },
});
