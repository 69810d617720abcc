import { useEffect, useState } from 'react';

import { Toast } from '@/components/Toast/Toast';
import { getLaunchShortcut, onShortcut, type Shortcut } from '@/device/shortcuts';

/** The entry of the icon's menu that was used last, perhaps to start the app. */
export function useQuickAction(): Shortcut | undefined {
  const [action, setAction] = useState(getLaunchShortcut);
  useEffect(
    () =>
      onShortcut((shortcut) => {
        if (shortcut.id === 'scanQR') Toast({ message: '扫码功能正在开发中....' });
        setAction(shortcut);
      }),
    [],
  );
  return action;
}
