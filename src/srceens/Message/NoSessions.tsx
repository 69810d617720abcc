import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';

import { RetryLine } from '@/components/Empty/RetryLine';
import { color, text } from '@/components/theme';
import type { messageStore } from '@/store/messageStore';

export type ListStatus = ReturnType<typeof messageStore.getState>['messageListStatus'];

type Props = {
  status: ListStatus;
  load: () => Promise<void>;
  /** What is said once it is certain. */
  content: string;
};

/** In the place of conversations that aren't there: a wait, a way to try again, or that there are none. */
export function NoSessions({ status, load, content }: Props) {
  if (status === 'loading') return <ActivityIndicator color={color.primary} style={styles.page} />;
  if (status === 'failed') return <RetryLine onRetry={load} style={styles.page} />;
  return (
    <View style={styles.page}>
      <Text style={text.muted}>{content}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
