import { router } from 'expo-router';
import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { color, fontSize, space, text } from '@/components/theme';
import type { MessageSession } from '@/services/messagecenter/messageSession';
import { messageStore } from '@/store/messageStore';
import { previewText } from '@/utils/messageBody';

import { PersonAvatar } from './PersonAvatar';

export const sessionRowHeight = 64;

type Props = {
  session: MessageSession;
  /** Shows how many messages are unread, if any. */
  hasBadge: boolean;
};

export function SessionRow({ session, hasBadge }: Props) {
  const { object, latestMessageTitle, latestMessageTimeLabel, unReadCount } = session;
  const open = () => {
    messageStore.getState().changeChatInfo(session);
    router.push({ pathname: '/messageInfo', params: { id: object.id } });
  };
  return (
    <Pressable
      testID="session"
      role="button"
      onPress={open}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View>
        <PersonAvatar url={object.avatar} name={object.displayName} size={48} />
        {hasBadge && !!unReadCount && (
          <View style={styles.badge}>
            <Text allowFontScaling={false} style={styles.count}>
              {unReadCount}
            </Text>
          </View>
        )}
      </View>
      <View style={styles.lines}>
        <Text numberOfLines={1} style={text.body}>
          {object.displayName}
        </Text>
        <Text numberOfLines={1} style={text.note}>
          {previewText(latestMessageTitle)}
        </Text>
      </View>
      <Text style={styles.time}>{latestMessageTimeLabel}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    height: sessionRowHeight,
    paddingHorizontal: space.m,
  },
  pressed: { opacity: 0.8 },
  badge: {
    position: 'absolute',
    top: -4,
    right: -4,
    minWidth: 18,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.xs,
    borderRadius: 9,
    backgroundColor: color.danger,
  },
  count: { fontSize: fontSize.small, lineHeight: 18, color: color.white },
  lines: { flex: 1, gap: space.xs },
  time: { ...text.note, alignSelf: 'flex-start', minWidth: 80, marginTop: 10, textAlign: 'right' },
});
