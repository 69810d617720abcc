import { ActivityIndicator } from 'react-native';

import { color, space } from '@/components/theme';

import { RetryLine } from './RetryLine';

/** How far a load is that `useLoad` has started. */
export type LoadState = {
  isLoading: boolean;
  failure: string | null;
  reload: () => Promise<unknown>;
};

/** Beside what is there already: more is on its way, or can be asked for again. */
export function MoreToCome({ load }: { load: LoadState }) {
  if (load.isLoading)
    return <ActivityIndicator color={color.primary} style={{ margin: space.m }} />;
  return load.failure && <RetryLine onRetry={load.reload} />;
}
