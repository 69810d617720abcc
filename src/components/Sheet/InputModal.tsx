import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { RemarkTextArea } from '@/components/Form/RemarkTextArea';
import { NewTextInput } from '@/components/TextInput/NewTextInput';
import { color, space } from '@/components/theme';
import { useSubmit } from '@/utils/useSubmit';

import { DialogFrame } from './DialogFrame';

type Props = FieldProps & {
  /** "提示" unless given. */
  title?: string;
  visible: boolean;
  /** Asks the owner to set `visible` to false. */
  onClose: (visible: false) => void;
};

type FieldProps = {
  /** What the field holds when the dialog opens. */
  value?: string;
  placeholder?: string;
  /** For a reason or a remark: four lines with a counter. */
  isLong?: boolean;
  /**
   * Gets the text, even an empty one. The dialog closes when this is done; after a failure it is still there,
   * with what was typed.
   */
  onOk: (text: string) => unknown;
};

/** Asks for one text of up to 200 characters. */
export function InputModal({ title, visible, onClose, ...field }: Props) {
  return (
    <DialogFrame
      title={title || '提示'}
      isTitleCentred
      margin={30}
      visible={visible}
      onClose={onClose}
    >
      {(close) => <Field title={title || '提示'} close={close} {...field} />}
    </DialogFrame>
  );
}

type InnerProps = FieldProps & { title: string; close: () => void };

function Field({ title, value = '', placeholder, isLong = false, onOk, close }: InnerProps) {
  const [text, setText] = useState(value);
  const confirm = useSubmit(async () => {
    await onOk(text);
    close();
  });
  return (
    <View style={styles.body}>
      {isLong ? (
        <RemarkTextArea
          value={text}
          onChangeValue={setText}
          title={title}
          placeholder={placeholder || '请输入'}
        />
      ) : (
        <NewTextInput
          autoFocus
          value={text}
          onChangeText={setText}
          onSubmitEditing={confirm}
          maxLength={200}
          aria-label={title}
          placeholder={placeholder || '请输入'}
          autoCapitalize="none"
          autoCorrect={false}
          returnKeyType="done"
          containerStyle={styles.line}
          style={styles.input}
        />
      )}
      <ButtonWrapper style={styles.place} btnStyle={styles.button} onPress={confirm}>
        确定
      </ButtonWrapper>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: space.l, paddingHorizontal: space.m, paddingBottom: space.l },
  line: { flexGrow: 0 },
  input: { backgroundColor: color.background },
  place: { alignSelf: 'center' },
  button: { width: 160, height: 40 },
});
