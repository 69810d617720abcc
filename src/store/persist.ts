import type { StoreApi } from 'zustand/vanilla';

import { onStorageChange, startAgain, storage } from '@/device/storage';

/**
 * Binds a store to the phone's storage: reads its document at once, and writes the whole document
 * again on every change. Only data is kept; functions stay with the store.
 *
 * The store of a person must be loaded at the start (`useSplash`), since a sign-in empties only the stores that
 * are loaded by then. Any other would show the next person what the one before has left.
 *
 * Another tab of a browser has the same storage. What it writes is taken over here, unless the
 * document is `ofAnother` person by then: this run ends, and its own document is written no more.
 */
export function persist<State extends object>(
  key: string,
  store: StoreApi<State>,
  ofAnother: (stored: Partial<State>, before: Partial<State>) => boolean = () => false,
): void {
  /** The document as this run has last read or written it. */
  let known: string | null = null;
  let isReading = false;

  /** Whether there was something new. */
  const read = (): boolean => {
    const text = storage.get(key);
    if (text === null || text === known) return false;
    const document = parse<State>(key, text);
    if (ofAnother(document, parse(key, known))) {
      startAgain();
      return true;
    }
    known = text;
    isReading = true;
    store.setState(document);
    isReading = false;
    return true;
  };

  read();
  onStorageChange(read);
  store.subscribe((state) => {
    if (isReading || read()) return;
    try {
      const text = JSON.stringify(state);
      storage.set(key, text);
      known = text;
    } catch (failure) {
      console.error(`${key} was not saved`, failure);
    }
  });
}

function parse<State>(key: string, text: string | null): Partial<State> {
  try {
    const document: unknown = JSON.parse(text ?? '{}');
    return typeof document === 'object' && !Array.isArray(document) ? { ...document } : {};
  } catch (failure) {
    console.error(`${key} could not be read`, failure);
    return {};
  }
}
