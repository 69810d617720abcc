import { useEffect } from 'react';

import { getUpdateChannel, installUpdate } from '@/device/update';
import { report } from '@/utils/errorReports';

const releaseChannels = ['preview', 'production'];

/** Released apps bring themselves up to date a moment after they start. */
export function useUpdates(): void {
  useEffect(() => {
    if (!releaseChannels.includes(getUpdateChannel() ?? '')) return;
    setTimeout(() => installUpdate().catch(() => report('热更新失败')), 1000);
  }, []);
}
