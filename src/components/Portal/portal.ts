import type { ReactNode } from 'react';
import { createStore, type StoreApi } from 'zustand/vanilla';

/** What stands above the screens, by key, in the order in which it was placed. */
export type Placed<Entry> = Record<string, Entry>;

export type Portal<Entry = ReactNode> = {
  addPortal: (key: string, entry: Entry) => void;
  updatePortal: (key: string, entry: Entry) => void;
  removePortal: (key: string) => void;
};

function createLayer<Entry>() {
  const store: StoreApi<Placed<Entry>> = createStore(() => ({}));
  const place = (key: string, entry: Entry) => store.setState({ [key]: entry });
  const portal: Portal<Entry> = {
    addPortal: place,
    updatePortal: place,
    removePortal: (key) => {
      const { [key]: _removed, ...others } = store.getState();
      store.setState(others, true);
    },
  };
  return { store, portal };
}

export type Sheet = {
  element: ReactNode;
  /** What a screen reader calls it. */
  label?: string;
  /** Hidden are those of a screen that another one covers. */
  state: 'open' | 'leaving' | 'hidden';
};

/** Sheets and dialogs stand above all screens, toasts above all sheets. */
export const sheetLayer = createLayer<Sheet>();
export const toastLayer = createLayer<ReactNode>();

/** The key of the open sheet that was opened last. Drawing another one again doesn't change that. */
export const topmostOf = (sheets: Placed<Sheet>) =>
  Object.keys(sheets)
    .filter((key) => sheets[key].state === 'open')
    .at(-1);

/** The toasts' layer, from the moment in which it can be seen. */
export const PortalRef: { current: Portal | null } = { current: null };
