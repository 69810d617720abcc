import JPush from 'jpush-react-native';
import { PermissionsAndroid, Platform } from 'react-native';

import { settings } from '@/utils/settings';

type Listeners = { onConnected: () => void; onMessage: () => void };

let isListening = false;

/** Connects the phone with the push service; again for the next person who signs in. */
export function initPush(listeners: Listeners): void {
  if (!settings.pushKey) return;
  JPush.init({ appKey: settings.pushKey, channel: 'dev', production: true });
  if (isListening) {
    // A connection that stands already is not announced a second time.
    listeners.onConnected();
  } else {
    isListening = true;
    listen(listeners);
    // iOS asks by itself whether notifications are allowed, Android only on request.
    if (Platform.OS === 'android') {
      PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS);
    }
  }
  JPush.pageEnterTo('HomePage');
}

function listen({ onConnected, onMessage }: Listeners): void {
  JPush.addConnectEventListener(({ connectEnable }) => connectEnable && onConnected());
  JPush.addCustomMessageListener(onMessage);
  JPush.addNotificationListener(log('notification'));
  JPush.addLocalNotificationListener(log('local notification'));
  JPush.addInappMessageListener(log('in-app message'));
  JPush.addTagAliasListener(log('tag and alias'));
  JPush.addMobileNumberListener(log('mobile number'));
}

/** That something came, and not what it says: others can read a phone's log. */
const log = (name: string) => () => console.info('push:', name);

/** The name under which the push service knows this phone. */
export const getRegistrationId = () =>
  new Promise<string>((resolve) =>
    JPush.getRegistrationID(({ registerID }) => resolve(registerID)),
  );

/** Takes the count of unread messages off the app's icon. */
export const clearBadge = () => JPush.setBadge({ badge: 0, appBadge: 0 });
