import { useFormState } from 'react-hook-form';
import { StyleSheet } from 'react-native';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { space } from '@/components/theme';

type Props = { onPress: () => void; children: string };

/** Sends the form around it, and is pale while that is under way. */
export function SubmitButton({ onPress, children }: Props) {
  const { isSubmitting } = useFormState();
  return (
    <ButtonWrapper
      aria-busy={isSubmitting}
      onPress={onPress}
      style={styles.place}
      btnStyle={[styles.face, isSubmitting && styles.busy]}
    >
      {children}
    </ButtonWrapper>
  );
}

const styles = StyleSheet.create({
  place: { marginTop: space.s },
  face: { height: 48 },
  busy: { opacity: 0.5 },
});
