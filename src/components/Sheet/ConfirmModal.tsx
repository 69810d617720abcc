import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { color, space, text } from '@/components/theme';
import { lostReplies } from '@/utils/changes';
import { useSubmit } from '@/utils/useSubmit';

import { Action, ActionRow } from './ActionRow';
import { DialogFrame, type DialogProps } from './DialogFrame';

type Props = DialogProps & {
  /** Asks `message` beside a red "删除", in place of the children. */
  type?: 'delete';
  message?: string;
  cancelText?: string;
  confirmText?: string;
  /** Stand in for the two actions. */
  leftRender?: ReactNode;
  rightRender?: ReactNode;
};

/** The question with two answers. A text as its child stands under the word "提示". */
export function ConfirmModal({
  type,
  message = '是否需要删除该数据',
  cancelText = '取消',
  confirmText = '确定',
  leftRender,
  rightRender,
  handleConfirm,
  children,
  ...frame
}: Props) {
  const confirm = useSubmit(() => answer(async () => handleConfirm?.(), frame.onClose));
  const isDelete = type === 'delete';
  return (
    <DialogFrame margin={60} label="提示" {...frame}>
      {() => (
        <>
          {isDelete && (
            <View style={styles.body}>
              <Icon name="tixing" size={25} color={color.warning} />
              <Text style={styles.message}>{message}</Text>
            </View>
          )}
          {!isDelete && (typeof children === 'string' ? <Question text={children} /> : children)}
          <ActionRow
            left={
              leftRender ?? (
                <Action
                  label={cancelText}
                  color={color.secondary}
                  onPress={() => frame.onClose(false)}
                />
              )
            }
            right={
              rightRender ?? (
                <Action
                  label={isDelete ? '删除' : confirmText}
                  color={isDelete ? color.remove : color.primary}
                  onPress={confirm}
                />
              )
            }
          />
        </>
      )}
    </DialogFrame>
  );
}

/** Closes the question when no reply came: it may be done, and the page behind shows whether it is. */
async function answer(act: () => Promise<unknown>, close: (isOpen: false) => void) {
  try {
    await act();
  } finally {
    if (lostReplies.getState().names.length > 0) close(false);
  }
}

function Question({ text }: { text: string }) {
  return (
    <View style={styles.body}>
      <Text style={styles.hint}>提示</Text>
      <Text style={styles.question}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: space.s, padding: space.xl },
  message: { ...text.body, textAlign: 'center' },
  hint: { ...text.strong },
  question: { ...text.muted, textAlign: 'center' },
});
