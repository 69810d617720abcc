import type * as phone from './storage';

export const storage: typeof phone.storage = {
  get: (key) => localStorage.getItem(key),
  set: (key, value) => localStorage.setItem(key, value),
};
