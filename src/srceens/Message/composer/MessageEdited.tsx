import { useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { color, fontSize, space } from '@/components/theme';
import { messageStore } from '@/store/messageStore';

import { AttachmentPanel } from './AttachmentPanel';
import { Editor } from './Editor';
import { sendPicture } from './outbox';
import { PictureStrip } from './PictureStrip';
import { sendText } from './send';

type Props = {
  /** A message has been added to the conversation and is on its way. */
  sendMessageCallback: () => void;
};

/** The foot of a conversation, where its messages are written. */
export function MessageEdited({ sendMessageCallback }: Props) {
  const conversation = useStore(messageStore, (state) => state.chatIngInfo);
  const [isPanelOpen, setPanelOpen] = useState(false);
  if (!conversation) return null;

  const send = () => sendText(conversation, sendMessageCallback);
  const togglePanel = () => {
    if (!isPanelOpen) Keyboard.dismiss();
    setPanelOpen(!isPanelOpen);
  };
  return (
    <View style={styles.composer}>
      <PictureStrip conversation={conversation} onShown={sendMessageCallback} />
      <View style={styles.row}>
        <Editor
          // Another conversation has a caret of its own.
          key={conversation.object.id}
          objectId={conversation.object.id}
          onFocus={() => setPanelOpen(false)}
          onSubmit={send}
          right={
            <Pressable role="button" onPress={send} style={styles.send}>
              <Text style={styles.sendText}>发送</Text>
            </Pressable>
          }
        />
        <Pressable
          role="button"
          aria-label="添加图片"
          aria-expanded={isPanelOpen}
          onPress={togglePanel}
          style={styles.add}
        >
          <Icon name="a-tongyonga0xinzeng" size={20} />
        </Pressable>
      </View>
      {isPanelOpen && (
        <AttachmentPanel onPick={(file) => sendPicture(conversation, file, sendMessageCallback)} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  composer: { borderTopWidth: 1, borderTopColor: color.border },
  row: { flexDirection: 'row', alignItems: 'center', height: 64, paddingLeft: space.m },
  send: { justifyContent: 'center', height: 40, paddingHorizontal: space.m },
  sendText: { fontSize: fontSize.small, color: color.primary },
  add: { alignItems: 'center', justifyContent: 'center', width: 48, height: 64 },
});
