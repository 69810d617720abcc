import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { text } from '@/components/theme';
import type { InstantMessage } from '@/services/messagecenter/instantMessage';

import { Approval } from './Approval';
import { ChatBubble } from './ChatBubble';
import { MessageNotice } from './MessageNotice';
import { MESSAGE_TYPE_ENUM } from './messageTypes';
import type { Announcement } from './NoticeModal';
import { System } from './System';

type Props = {
  message: InstantMessage;
  /** The type of the conversation. */
  type: string;
  onPressAnnouncement: (announcement: Announcement) => void;
};

/** A message under its time. Only one that changes is drawn again, however long the list. */
export const MessageRow = memo(function MessageRow({ message, ...context }: Props) {
  return (
    <View testID="message">
      <Text style={styles.time}>{message.status.sendTimeLabel}</Text>
      <Message message={message} {...context} />
    </View>
  );
});

function Message({ message, type, onPressAnnouncement }: Props) {
  switch (type) {
    case MESSAGE_TYPE_ENUM.ORDINARY:
      return <System item={message} />;
    case MESSAGE_TYPE_ENUM.APPROVAL:
      return <Approval item={message} />;
    case MESSAGE_TYPE_ENUM.ANNOUNCEMENT:
      return <MessageNotice item={message} pressCheck={onPressAnnouncement} />;
    default:
      return <ChatBubble message={message} />;
  }
}

const styles = StyleSheet.create({
  time: { ...text.note, height: 48, lineHeight: 48, textAlign: 'center' },
});
