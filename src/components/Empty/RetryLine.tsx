import { StyleSheet, Text, type StyleProp, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { RunningLabel } from '@/components/Button/RunningLabel';
import { color, text } from '@/components/theme';
import { useSubmit } from '@/utils/useSubmit';

type Props = { onRetry: () => unknown; style?: StyleProp<ViewStyle> };

/** `LoadFailed` in one line, for a place without room for its picture. */
export function RetryLine({ onRetry, style }: Props) {
  const retry = useSubmit(async () => onRetry());
  return (
    <Pressable role="button" onPress={retry} style={[styles.line, style]}>
      <RunningLabel isRunning={retry.isRunning} color={color.secondary}>
        <Text style={text.muted}>加载失败，点击重试</Text>
      </RunningLabel>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
