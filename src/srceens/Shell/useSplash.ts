import * as SplashScreen from 'expo-splash-screen';
import { useEffect, useState } from 'react';

import { fonts } from '@/components/Icon/fonts';
import { loadFont } from '@/device/font';
import { storageOpened } from '@/device/storage';
import { configStore } from '@/store/configStore';
import { globalStore } from '@/store/globalStore';
import { menuStore } from '@/store/menuStore';
import { startMessages } from '@/store/messageStore';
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

/** How long a start waits for the network. */
const patience = () => new Promise<void>((resolve) => setTimeout(resolve, 3000));

async function prepare(): Promise<void> {
  await storageOpened;
  await configStore.getState().getProjectConfig();
  SentryStart();
  const loads = fonts.map(({ fontName, fontPath }) => loadFont(fontName, fontPath));
  if (globalStore.getState().token) {
    const { recallMenus, completeMenus, getProductModuleRoleModules } = menuStore.getState();
    if (recallMenus()) void completeMenus();
    else loads.push(getProductModuleRoleModules());
    // The home waits for these.
    startMessages();
  }
  await Promise.race([Promise.all(loads), patience()]);
}
