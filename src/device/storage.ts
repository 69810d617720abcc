import * as Crypto from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { AppState } from 'react-native';
import { createMMKV, type MMKV } from 'react-native-mmkv';

const keyName = 'storage-key';

function encryptionKey(): string {
  const known = SecureStore.getItem(keyName);
  if (known) return known;
  // 32 characters: the longest key that AES-256 takes here.
  const made = Crypto.randomUUID().replaceAll('-', '');
  // A push may start the app while the phone is locked.
  SecureStore.setItem(keyName, made, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK });
  return made;
}

/** Null while the key can't be read, as on an iPhone that nobody has unlocked since it was switched on. */
function open(): MMKV | null {
  try {
    return createMMKV({
      id: 'obsPersist',
      encryptionKey: encryptionKey(),
      encryptionType: 'AES-256',
    });
  } catch (failure) {
    console.warn('The storage could not be opened', failure);
    return null;
  }
}

let mmkv = open();

/**
 * Resolves once the storage can be read: at once, or when somebody opens the app. Until then every text seems to be
 * missing, and nothing is written.
 */
export const storageOpened = mmkv ? Promise.resolve() : openLater();

function openLater(): Promise<void> {
  return new Promise((resolve) => {
    const tryAgain = () => {
      if (AppState.currentState !== 'active') return;
      subscription.remove();
      mmkv = open();
      resolve();
    };
    const subscription = AppState.addEventListener('change', tryAgain);
    tryAgain();
  });
}

/** Texts that outlive the app, encrypted at rest. Reading is synchronous: start-up relies on it. */
export const storage = {
  get: (key: string): string | null => mmkv?.getString(key) ?? null,
  set: (key: string, value: string): void => mmkv?.set(key, value),
};

/**
 * Calls `act` when the stored texts have changed, but not by this run: on a phone, once they can be read at last.
 */
export function onStorageChange(act: () => void): void {
  if (!mmkv) void storageOpened.then(act);
}

/** Begins the run anew, because what is stored belongs to somebody else by now. */
export function startAgain(): void {}
