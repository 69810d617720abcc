import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { SectionCard } from '@/components/Card/SectionCard';
import { PopUp } from '@/components/Sheet/PopUp';
import { space } from '@/components/theme';

import { MessageInput } from './MessageInput';
import { LeaveMessageRow, type LeaveMessageItem } from './LeaveMessageRow';

/** How many messages the card shows. From then on, more are sent from the sheet. */
const cardLength = 5;

/** A message box for as long as it is shown: its messages are neither loaded nor sent anywhere. */
export function LeaveMessage() {
  const [messages, setMessages] = useState<LeaveMessageItem[]>([]);
  const [cardText, setCardText] = useState('');
  const [sheetText, setSheetText] = useState('');
  const [isOpen, setOpen] = useState(false);
  const list = useRef<ScrollView>(null);

  const send = (content: string, setText: (text: string) => void) => {
    if (!content) return;
    setMessages((sent) => [...sent, { name: '超级管理员', day: '刚刚', content }]);
    setText('');
  };

  return (
    <SectionCard
      title={`留言 (${messages.length})`}
      moreText="更多"
      onMore={messages.length > 0 ? () => setOpen(true) : undefined}
    >
      <View style={styles.rows}>
        {messages.slice(0, cardLength).map((message, index) => (
          <LeaveMessageRow key={index} {...message} />
        ))}
      </View>
      {messages.length < cardLength && (
        <MessageInput
          value={cardText}
          onChangeText={setCardText}
          onSend={() => send(cardText, setCardText)}
        />
      )}
      <PopUp title="留言" visible={isOpen} closeModal={setOpen}>
        <View style={styles.sheet}>
          <ScrollView
            ref={list}
            keyboardShouldPersistTaps="handled"
            showsVerticalScrollIndicator={false}
            onContentSizeChange={() => list.current?.scrollToEnd()}
            contentContainerStyle={styles.rows}
          >
            {messages.map((message, index) => (
              <LeaveMessageRow key={index} {...message} />
            ))}
          </ScrollView>
          <MessageInput
            value={sheetText}
            onChangeText={setSheetText}
            onSend={() => send(sheetText, setSheetText)}
          />
        </View>
      </PopUp>
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  rows: { gap: space.m, paddingBottom: space.m },
  // Gives way to the keyboard.
  sheet: { height: 500, flexShrink: 1, paddingHorizontal: space.m, paddingBottom: 20 },
});
