import { usePathname } from 'expo-router';
import { useEffect } from 'react';
import { AppState } from 'react-native';

import { askForSomeLost } from '@/device/lost';
import { globalStore } from '@/store/globalStore';
import { menuStore } from '@/store/menuStore';
import { isListDue, messageStore } from '@/store/messageStore';
import { userStore } from '@/store/userStore';

/**
 * Asks again for what every screen may need and a bad network has kept from the app, whenever a screen or
 * the app itself comes to the front.
 */
export function useMissing(token: string): void {
  const path = usePathname();
  useEffect(askForMissing, [token, path]);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', askForMissing);
    return () => subscription.remove();
  }, []);
}

function askForMissing() {
  if (AppState.currentState !== 'active') return;
  askForSomeLost();
  if (!globalStore.getState().token) return;
  void menuStore.getState().completeMenus();
  const user = userStore.getState();
  if (!user.isAsked) user.getLoginInfo().catch(console.warn);
  const messages = messageStore.getState();
  if (isListDue(messages)) messages.messageInit().catch(console.warn);
}
