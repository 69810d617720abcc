import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useHasBeen } from '@/utils/useHasBeen';

type Props = { isOpen: boolean; style?: StyleProp<ViewStyle>; children?: ReactNode };

/** Made at the first opening. What was typed into it is still there when it opens again. */
export function FoldingPanel({ isOpen, style, children }: Props) {
  const hasBeenOpen = useHasBeen(isOpen);
  return <View style={[style, !isOpen && styles.folded]}>{hasBeenOpen && children}</View>;
}

const styles = StyleSheet.create({ folded: { display: 'none' } });
