import { clearBadge, getRegistrationId, initPush } from '@/device/push';
import { postJiGuangPushOnConnectedRegistrationId } from '@/services/messagecenter/jiGuangPush';
import { globalStore } from '@/store/globalStore';
import { messageStore } from '@/store/messageStore';

const pullMessages = leadingEdge(() => {
  messageStore.getState().getNewMessage();
  clearBadge();
}, 500);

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

/** Acts at the first call of a burst. A call within `wait` milliseconds of the last is dropped. */
function leadingEdge(act: () => void, wait: number): () => void {
  let last = -Infinity;
  return () => {
    const now = performance.now();
    if (now - last >= wait) act();
    last = now;
  };
}
