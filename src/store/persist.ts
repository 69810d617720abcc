import type { StoreApi } from 'zustand/vanilla';

import { storage } from '@/device/storage';

/**
 * Binds a store to the phone's storage: reads its document at once, and writes the whole document
 * again on every change. Only data is kept; functions stay with the store.
 */
export function persist<State extends object>(key: string, store: StoreApi<State>): void {
  const document = read(key);
  if (document) store.setState(document as Partial<State>);
  store.subscribe((state) => {
    try {
      storage.set(key, JSON.stringify(state));
    } catch (failure) {
      console.error(`${key} was not saved`, failure);
    }
  });
}

function read(key: string): object | null {
  try {
    const document: unknown = JSON.parse(storage.get(key) ?? 'null');
    return typeof document === 'object' && !Array.isArray(document) ? document : null;
  } catch (failure) {
    console.error(`${key} could not be read`, failure);
    return null;
  }
}
