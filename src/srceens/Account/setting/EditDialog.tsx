import { useState } from 'react';
import { StyleSheet, Text, View, type KeyboardTypeOptions } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { CenterModal } from '@/components/Sheet/CenterModal';
import { NewTextInput } from '@/components/TextInput/NewTextInput';
import { color, space, text } from '@/components/theme';
import { Toast } from '@/components/Toast/Toast';
import { userStore } from '@/store/userStore';
import { useSubmit } from '@/utils/useSubmit';

export type Edit = {
  title: string;
  hint?: string;
  keyboardType?: KeyboardTypeOptions;
  save: (text: string) => Promise<unknown>;
  /** What is said after the save. */
  done?: string;
};

/** Asks for one new text of the account. It stays open, with what was typed, until that is saved. */
export function EditDialog({
  title,
  hint,
  keyboardType,
  save,
  done,
  onClose,
}: Edit & { onClose: () => void }) {
  const [text, setText] = useState('');
  const submit = useSubmit(async () => {
    await save(text);
    onClose();
    if (done) Toast.success(done);
    userStore.getState().getLoginInfo().catch(console.error);
  });
  return (
    <CenterModal visible title={title} onClose={onClose} handleConfirm={submit}>
      <View style={styles.body}>
        {hint && (
          <View style={styles.hint}>
            <Icon name="tixing" size={16} color={color.warning} />
            <Text style={styles.hintText}>{hint}</Text>
          </View>
        )}
        <NewTextInput
          autoFocus
          value={text}
          onChangeText={setText}
          onSubmitEditing={submit}
          returnKeyType="done"
          aria-label={title}
          placeholder="请输入"
          keyboardType={keyboardType}
          autoCapitalize="none"
          autoCorrect={false}
          containerStyle={styles.input}
        />
      </View>
    </CenterModal>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.s, paddingHorizontal: space.m },
  hint: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  hintText: { ...text.muted },
  input: { borderWidth: 1, borderColor: color.border },
});
