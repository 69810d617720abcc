import { StyleSheet } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';

import { Empty } from './Empty';

/** In the place of what could not be loaded; a tap tries again. */
export function LoadFailed({ onRetry }: { onRetry: () => unknown }) {
  return (
    <Pressable role="button" onPress={() => void onRetry()} style={styles.fill}>
      <Empty content="加载失败，点击重试" />
    </Pressable>
  );
}

const styles = StyleSheet.create({ fill: { flexGrow: 1 } });
