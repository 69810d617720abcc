import { ActivityIndicator } from 'react-native';

import { color, space } from '@/components/theme';
import type { LoadState } from '@/utils/useLoad';

import { RetryLine } from './RetryLine';

/** Shows in little space that something is still loading or, after a failure, offers to try again. */
export function MoreToCome({ load }: { load: LoadState }) {
  if (load.isLoading)
    return <ActivityIndicator color={color.primary} style={{ margin: space.m }} />;
  return load.failure && <RetryLine onRetry={load.reload} />;
}
