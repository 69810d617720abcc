import { useFormState } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { space } from '@/components/theme';

type Props = { onPress: () => void; children: string };

/** Sends the form around it. */
export function SubmitButton({ onPress, children }: Props) {
  const { isSubmitting } = useFormState();
  return (
    <ButtonWrapper
      isRunning={isSubmitting}
      onPress={onPress}
      style={styles.place}
      btnStyle={styles.face}
    >
      {children}
    </ButtonWrapper>
  );
}

const styles = StyleSheet.create({
  place: { marginTop: space.s },
  face: { height: 48 },
});
