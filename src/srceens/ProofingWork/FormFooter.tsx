import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ButtonWrapper, type Press } from '@/components/Button/ButtonWrapper';
import { color, space } from '@/components/theme';

type Button = { label: string; onPress: Press };

type Props = {
  minor: Button;
  major: Button;
  /** What is in the form is saved already. */
  isResting: boolean;
  /** Stands before the buttons. */
  children?: ReactNode;
};

/** The two ways to save a form, at the foot of its page. */
export function FormFooter({ minor, major, isResting, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  const draw = ({ label, onPress }: Button, type: 'default' | 'primary') => (
    <ButtonWrapper
      type={isResting ? 'disabled' : type}
      aria-disabled={isResting}
      onPress={isResting ? undefined : onPress}
      style={!children && styles.wide}
      btnStyle={styles.face}
    >
      {label}
    </ButtonWrapper>
  );
  return (
    <View style={[styles.footer, { paddingBottom: bottom + space.m }]}>
      {children}
      {draw(minor, 'default')}
      {draw(major, 'primary')}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    padding: space.m,
    backgroundColor: color.white,
  },
  wide: { flex: 1 },
  face: { height: 40 },
});
