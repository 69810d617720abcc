import { ActivityIndicator } from 'react-native';

import { color, space } from '@/components/theme';
import type { LoadState } from '@/utils/useLoad';

import { RetryLine } from './RetryLine';

/** Beside what is there already: more is on its way, or can be asked for again. */
export function MoreToCome({ load }: { load: LoadState }) {
  if (load.isLoading)
    return <ActivityIndicator color={color.primary} style={{ margin: space.m }} />;
  return load.failure && <RetryLine onRetry={load.reload} />;
}
