import type { ReactNode } from 'react';
import {
  KeyboardAvoidingView as PlatformView,
  Platform,
  StyleSheet,
  View,
  type KeyboardAvoidingViewProps,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { color } from '@/components/theme';

type Props = KeyboardAvoidingViewProps & {
  /** The page draws its own header, 56 high, under the status bar. */
  isStandardNavigator?: boolean;
  children?: ReactNode;
};

/**
 * A page that keeps its foot above the keyboard. Android no longer makes the window smaller when the
 * keyboard opens; where it still does, nothing overlaps and nothing is added.
 */
export function KeyboardAvoidingView({ isStandardNavigator = true, children, ...view }: Props) {
  const { top } = useSafeAreaInsets();
  return (
    <PlatformView
      behavior="padding"
      keyboardVerticalOffset={Platform.OS === 'ios' && isStandardNavigator ? top + 56 : 0}
      style={styles.frame}
      {...view}
    >
      <View style={styles.content}>{children}</View>
    </PlatformView>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: color.background },
  content: { flex: 1 },
});
