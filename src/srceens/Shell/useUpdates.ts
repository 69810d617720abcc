import { router } from 'expo-router';
import { useEffect } from 'react';

import { getUpdateChannel, installUpdate } from '@/device/update';
import { report } from '@/utils/errorReports';

const releaseChannels = ['preview', 'production'];

/** Whoever has opened a page from the tabs may have typed something there, or be saving it. */
const isAtStart = () => !router.canDismiss();

/** Released apps bring themselves up to date a moment after they start. */
export function useUpdates(): void {
  useEffect(() => {
    if (!releaseChannels.includes(getUpdateChannel() ?? '')) return;
    setTimeout(() => installUpdate(isAtStart).catch(() => report('热更新失败')), 1000);
  }, []);
}
