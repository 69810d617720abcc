import { ActivityIndicator } from 'react-native';

import { RetryLine } from '@/components/Empty/RetryLine';
import { color, space } from '@/components/theme';

type Props = {
  load: { isLoading: boolean; failure: string | null; reload: () => Promise<unknown> };
};

/** Below what is there already: more is on its way, or can be asked for again. */
export function MoreToCome({ load }: Props) {
  if (load.isLoading)
    return <ActivityIndicator color={color.primary} style={{ margin: space.m }} />;
  return load.failure && <RetryLine onRetry={load.reload} />;
}
