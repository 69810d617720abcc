import { createContext, use, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ButtonWrapper } from '@/components/Button/ButtonWrapper';
import { color, space } from '@/components/theme';

/** Whether the frame around a footer already keeps the phone's own bar free. */
export const IsAboveBar = createContext(false);

/** Stays at the foot of a page or of one of its tabs, below what scrolls, and holds `FooterButton`s. */
export function PageFooter({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.footer, !use(IsAboveBar) && { marginBottom: bottom }]}>{children}</View>
  );
}

/** Side by side they share the width. */
export function FooterButton({ style, btnStyle, ...button }: ComponentProps<typeof ButtonWrapper>) {
  return (
    <ButtonWrapper {...button} style={[styles.button, style]} btnStyle={[styles.face, btnStyle]} />
  );
}

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    height: 64,
    paddingHorizontal: space.m,
    backgroundColor: color.background,
  },
  // Not `flex: 1`: a phone would ignore the `flexBasis: 'auto'` of callers whose button is as wide as its label.
  button: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  face: { height: 40 },
});
