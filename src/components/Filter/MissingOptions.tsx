import { ActivityIndicator, StyleSheet, Text } from 'react-native';

import { RetryLine } from '@/components/Empty/RetryLine';
import { color, text } from '@/components/theme';
import { useLoad } from '@/utils/useLoad';

import { loadGroups } from './options';

/** Stands in for options that haven't come with the screen, and asks for them once more. */
export function MissingOptions({ groupCode }: { groupCode: string }) {
  const { isLoading, failure, reload } = useLoad(loadGroups, [groupCode]);
  if (isLoading) return <ActivityIndicator color={color.primary} style={styles.line} />;
  if (failure) return <RetryLine onRetry={reload} />;
  return <Text style={styles.line}>暂无数据</Text>;
}

const styles = StyleSheet.create({
  line: { ...text.muted, height: 48, lineHeight: 48, textAlign: 'center' },
});
