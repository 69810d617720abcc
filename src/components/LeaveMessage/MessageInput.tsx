import { StyleSheet, Text, View } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { NewTextInput } from '@/components/TextInput/NewTextInput';
import { color, fontSize, space, text } from '@/components/theme';

type Props = { value: string; onChangeText: (text: string) => void; onSend: () => void };

export function MessageInput({ value, onChangeText, onSend }: Props) {
  return (
    <View style={styles.field}>
      <Text style={text.note}>仅自己可见，离开本页后不保留</Text>
      <NewTextInput
        value={value}
        onChangeText={onChangeText}
        onSubmitEditing={onSend}
        submitBehavior="submit"
        returnKeyType="send"
        aria-label="留言"
        placeholder="请输入内容"
        right={
          <Pressable role="button" onPress={onSend} style={styles.send}>
            <Icon name="huichejian" size={16} color={color.faint} />
            <Text style={styles.sendText}>发送</Text>
          </Pressable>
        }
        containerStyle={styles.box}
        style={styles.input}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { gap: space.s },
  box: { backgroundColor: color.background },
  input: { height: 40, fontSize: fontSize.small, backgroundColor: 'transparent' },
  send: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    height: 40,
    paddingHorizontal: space.m,
  },
  sendText: { fontSize: fontSize.small, lineHeight: 14, color: color.primary },
});
