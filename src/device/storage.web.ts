import type * as phone from './storage';

export const storageOpened = Promise.resolve();

export const storage: typeof phone.storage = {
  get: (key) => localStorage.getItem(key),
  set: (key, value) => localStorage.setItem(key, value),
};

/** Another tab of the browser may write, also while this page waits behind the next one. */
export const onStorageChange: typeof phone.onStorageChange = (act) => {
  addEventListener('storage', act);
  addEventListener('pageshow', act);
};

export const startAgain: typeof phone.startAgain = () => location.reload();
