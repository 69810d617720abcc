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
      .catch(tellOfFailure)
      .finally(() => setReady(true));
  }, []);
  return [ready, SplashScreen.hide];
}

const tellOfFailure = (error: unknown) => report('初始化失败', { error });

/** How long a start waits for the network. */
const patience = () => new Promise<void>((resolve) => setTimeout(resolve, 3000));

async function prepare(): Promise<void> {
  await storageOpened;
  await configStore.getState().getProjectConfig();
  SentryStart();
  const fontsLoaded = Promise.all(
    fonts.map(({ fontName, fontPath }) => loadFont(fontName, fontPath)),
  );
  let menusLoaded: Promise<unknown> | undefined;
  let isRecalled = false;
  if (globalStore.getState().token) {
    const { recallMenus, getProductModuleRoleModules } = menuStore.getState();
    isRecalled = recallMenus();
    menusLoaded = getProductModuleRoleModules({ isQuiet: isRecalled });
    // The home waits for these.
    startMessages();
  }
  // Told once, also when it fails after the wait.
  const allLoaded = Promise.all([fontsLoaded, menusLoaded]).catch(tellOfFailure);
  await Promise.race([isRecalled ? fontsLoaded.catch(() => {}) : allLoaded, patience()]);
}
