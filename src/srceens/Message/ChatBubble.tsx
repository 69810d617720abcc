import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';

import { Html } from '@/components/Html/Html';
import { color, fontSize, radius, space, text } from '@/components/theme';
import type { InstantMessage } from '@/services/messagecenter/instantMessage';

import { PersonAvatar } from './PersonAvatar';

/** What somebody has written: others at the left, the user at the right. */
export function ChatBubble({ message: { sender, content } }: { message: InstantMessage }) {
  const { width } = useWindowDimensions();
  const { isMySelf } = sender;
  return (
    <View style={[styles.row, isMySelf && styles.ownRow]}>
      <PersonAvatar url={sender.avatar} name={sender.displayName} size={40} />
      <View style={[styles.column, isMySelf && styles.ownColumn]}>
        <Text numberOfLines={1} style={text.note}>
          {isMySelf ? '我' : sender.displayName}
        </Text>
        <View style={[styles.bubble, { maxWidth: width - 100 }]}>
          <Html
            keepsLines
            html={content.detail}
            mediaWidth={width - 120}
            pictureHeight={200}
            fontSize={fontSize.body}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: space.s },
  ownRow: { flexDirection: 'row-reverse' },
  column: { flex: 1, alignItems: 'flex-start', gap: space.xs },
  ownColumn: { alignItems: 'flex-end' },
  bubble: { padding: space.s, borderRadius: radius.m, backgroundColor: color.border },
});
