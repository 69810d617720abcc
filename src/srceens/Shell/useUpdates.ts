import { isEmptyObject } from 'es-toolkit/predicate/isEmptyObject';
import { router } from 'expo-router';
import { useEffect } from 'react';

import { sheetLayer } from '@/components/Portal/portal';
import { getUpdateChannel, installUpdate } from '@/device/update';
import { isActing } from '@/utils/changes';
import { report } from '@/utils/errorReports';

const releaseChannels = ['preview', 'production'];

/** Whoever has opened a page from the tabs, or a sheet, may have typed something there. A save may still run. */
const isIdle = () =>
  !router.canDismiss() && isEmptyObject(sheetLayer.store.getState()) && !isActing();

/** Released apps bring themselves up to date a moment after they start. */
export function useUpdates(): void {
  useEffect(() => {
    if (!releaseChannels.includes(getUpdateChannel() ?? '')) return;
    setTimeout(() => installUpdate(isIdle).catch(() => report('热更新失败')), 1000);
  }, []);
}
