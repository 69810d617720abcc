import { StyleSheet, Text } from 'react-native';

import { RetryLine } from '@/components/Empty/RetryLine';
import { text } from '@/components/theme';

type Props = { hasNextPage: boolean; hasFailed: boolean; loadMore: () => void };

/** Stands below the rows that are there, and says what comes next. */
export function ListFooter({ hasNextPage, hasFailed, loadMore }: Props) {
  if (hasFailed) return <RetryLine onRetry={loadMore} style={styles.footer} />;
  return (
    <Text style={[styles.footer, styles.text]}>
      {hasNextPage ? '正在加载中...' : '已经到底了...'}
    </Text>
  );
}

const styles = StyleSheet.create({
  footer: { height: 48 },
  text: { ...text.muted, lineHeight: 48, textAlign: 'center' },
});
