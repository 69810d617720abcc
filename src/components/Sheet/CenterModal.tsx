import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { SmallPressable } from '@/components/Button/SmallPressable';
import { color, fontSize, space } from '@/components/theme';
import { useSubmit } from '@/utils/useSubmit';

import { DialogFrame, type DialogProps } from './DialogFrame';

type Props = DialogProps & {
  /** Takes the place of "取消" and "确定" when it is given, even if it is empty. */
  footer?: ReactNode;
};

export function CenterModal({ handleConfirm, footer, children, ...frame }: Props) {
  const confirm = useSubmit(async () => handleConfirm?.());
  return (
    <DialogFrame margin={10} {...frame}>
      {(close) => (
        <>
          {children}
          {footer === undefined ? (
            <View style={styles.footer}>
              <SmallPressable role="button" onPress={close} style={styles.cancel}>
                <Text style={styles.cancelText}>取消</Text>
              </SmallPressable>
              <ButtonWrapper style={styles.confirm} onPress={confirm}>
                确定
              </ButtonWrapper>
            </View>
          ) : (
            footer
          )}
        </>
      )}
    </DialogFrame>
  );
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center' },
  cancel: { marginRight: space.m },
  cancelText: { fontSize: fontSize.body, lineHeight: 32, color: color.primary },
  confirm: { margin: space.m },
});
