import { debounce } from 'es-toolkit/function/debounce';

import { clearBadge, getRegistrationId, initPush } from '@/device/push';
import { postJiGuangPushOnConnectedRegistrationId } from '@/services/messagecenter/jiGuangPush';
import { globalStore } from '@/store/globalStore';
import { messageStore } from '@/store/messageStore';

const pullMessages = debounce(
  () => {
    messageStore.getState().getNewMessage();
    clearBadge();
  },
  500,
  { edges: ['leading'] },
);

/** Lets the platform reach this phone. To be called for every sign-in. */
export function startPush(): void {
  initPush({
    onConnected: () => isSignedIn() && reportPhone(),
    onMessage: () => isSignedIn() && pullMessages(),
  });
}

/** The phone stays connected after a sign-out, but what arrives then is for nobody. */
const isSignedIn = () => globalStore.getState().token !== '';

async function reportPhone(): Promise<void> {
  try {
    const registrationId = await getRegistrationId();
    await postJiGuangPushOnConnectedRegistrationId({ registrationId });
    await messageStore.getState().getNewMessage();
  } catch (failure) {
    console.warn('The phone was not reported for push', failure);
  }
}
