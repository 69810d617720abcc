import { StyleSheet, Text, View } from 'react-native';

import { color, space, text } from '@/components/theme';

import { Action } from './ActionRow';
import { DialogFrame } from './DialogFrame';

type Props = { message: string; visible: boolean; onClose: () => void };

/** Tells something that stays until it has been read. */
export function AlertModal({ message, ...frame }: Props) {
  return (
    <DialogFrame margin={60} label="提示" {...frame}>
      {(close) => (
        <>
          <Text style={styles.message}>{message}</Text>
          <View style={styles.footer}>
            <Action label="确定" color={color.primary} onPress={close} />
          </View>
        </>
      )}
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  message: { ...text.body, padding: space.xl, textAlign: 'center' },
  footer: { height: 56, borderTopWidth: 1, borderTopColor: color.background },
});
