import { Pressable, StyleSheet, Text } from 'react-native';

import { text } from '@/components/theme';

type Props = { hasNextPage: boolean; hasFailed: boolean; loadMore: () => void };

/** Stands below the rows that are there, and says what comes next. */
export function ListFooter({ hasNextPage, hasFailed, loadMore }: Props) {
  if (!hasFailed) {
    return <Text style={styles.footer}>{hasNextPage ? '正在加载中...' : '已经到底了...'}</Text>;
  }
  return (
    <Pressable role="button" onPress={loadMore}>
      <Text style={styles.footer}>加载失败，点击重试</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  footer: { ...text.muted, height: 48, lineHeight: 48, textAlign: 'center' },
});
