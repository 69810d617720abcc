import * as Crypto from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { createMMKV } from 'react-native-mmkv';

const keyName = 'storage-key';

function encryptionKey(): string {
  const known = SecureStore.getItem(keyName);
  if (known) return known;
  // 32 characters: the longest key that AES-256 takes here.
  const made = Crypto.randomUUID().replaceAll('-', '');
  SecureStore.setItem(keyName, made);
  return made;
}

const mmkv = createMMKV({
  id: 'obsPersist',
  encryptionKey: encryptionKey(),
  encryptionType: 'AES-256',
});

/** Texts that outlive the app, encrypted at rest. Reading is synchronous: start-up relies on it. */
export const storage = {
  get: (key: string): string | null => mmkv.getString(key) ?? null,
  set: (key: string, value: string): void => mmkv.set(key, value),
};
