import { loadAsync } from 'expo-font';
import * as SplashScreen from 'expo-splash-screen';
import { useEffect, useState } from 'react';

import { fonts } from '@/components/Icon/fonts';
import { configStore } from '@/store/configStore';
import { globalStore } from '@/store/globalStore';
import { menuStore } from '@/store/menuStore';
// What is kept on the phone is bound to its stores before anything reads them.
import '@/store/portalStores';
import '@/store/searchStore';
import { report, SentryStart } from '@/utils/errorReports';

SplashScreen.preventAutoHideAsync();

/** Whether the app is prepared, and what the root view does when it is laid out. */
export function useSplash(): [ready: boolean, onLayout: () => void] {
  const [ready, setReady] = useState(false);
  useEffect(() => {
    prepare()
      .catch((error) => report('初始化失败', { error }))
      .finally(() => setReady(true));
  }, []);
  return [ready, SplashScreen.hide];
}

async function prepare(): Promise<void> {
  await configStore.getState().getProjectConfig();
  SentryStart();
  const loads = fonts.map(({ fontName, fontPath }) => loadAsync({ [fontName]: fontPath }));
  if (globalStore.getState().token) {
    loads.push(menuStore.getState().getProductModuleRoleModules());
  }
  await Promise.all(loads);
}
