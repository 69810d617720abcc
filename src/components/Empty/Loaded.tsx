import type { ReactNode } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';

import { color } from '@/components/theme';
import type { Load } from '@/utils/useLoad';

import { LoadFailed } from './LoadFailed';

type Props<Answer> = {
  load: Load<Answer>;
  /** Draws the reply, which is null when the platform had no data. */
  children: (answer: Answer | null) => ReactNode;
};

/** A tab or a section whose data has to come first: until then a spinner, or a way to try again. */
export function Loaded<Answer>({ load, children }: Props<Answer>) {
  const { data, isLoading, failure, reload } = load;
  if (data !== undefined) return children(data);
  if (isLoading) return <ActivityIndicator color={color.primary} style={styles.waiting} />;
  if (!failure) return children(null);
  return <LoadFailed onRetry={reload} />;
}

const styles = StyleSheet.create({
  waiting: { flexGrow: 1, minHeight: 160 },
});
