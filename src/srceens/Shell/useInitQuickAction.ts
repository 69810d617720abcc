import { useEffect } from 'react';

import { setShortcuts } from '@/device/shortcuts';

const scan = {
  id: 'scanQR',
  title: '扫一扫',
  subtitle: '扫一扫',
  icon: 'play',
  params: { url: 'app://sample/index' },
};

/** Puts the app's one entry into the menu of its icon. */
export function useInitQuickAction(): void {
  useEffect(() => setShortcuts([scan]), []);
}
