import { createStore } from 'zustand/vanilla';

import { configStore } from './configStore';
import { persist } from './persist';
import { forgetPerson } from './personal';

type GlobalState = {
  /** The bearer token; empty while nobody is signed in. */
  token: string;
  /** The consent dialog of the first start has been passed. */
  isAgreeShowed: boolean;
  /** The service agreement is accepted. */
  isAgree: boolean;
  /** The negotiated update version that the last version check read from the configuration. */
  promptedVersion: string;
  logout: () => Promise<void>;
};

export const globalStore = createStore<GlobalState>((set) => ({
  token: '',
  isAgreeShowed: false,
  isAgree: false,
  promptedVersion: '',
  logout: async () => {
    set({ token: '' });
    await configStore.getState().getProjectConfig();
  },
}));

persist('persistStore', globalStore, (stored, before) =>
  Boolean(before.token && stored.token && stored.token !== before.token),
);

globalStore.subscribe((state, before) => {
  if (state.token && !before.token) forgetPerson();
});
