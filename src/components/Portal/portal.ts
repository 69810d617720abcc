import type { ReactNode } from 'react';
import { createStore } from 'zustand/vanilla';

/** What stands above the screens, by key, in the order in which it was placed. */
export type Placed = Record<string, ReactNode>;

export type Portal = {
  addPortal: (key: string, element: ReactNode) => void;
  updatePortal: (key: string, element: ReactNode) => void;
  removePortal: (key: string) => void;
};

function createLayer() {
  const store = createStore<Placed>(() => ({}));
  const place = (key: string, element: ReactNode) => store.setState({ [key]: element });
  const portal: Portal = {
    addPortal: place,
    updatePortal: place,
    removePortal: (key) => {
      const { [key]: _removed, ...others } = store.getState();
      store.setState(others, true);
    },
  };
  return { store, portal };
}

/** Sheets and dialogs stand above all screens, toasts above all sheets. */
export const sheetLayer = createLayer();
export const toastLayer = createLayer();

/** The toasts' layer, from the moment in which it can be seen. */
export const PortalRef: { current: Portal | null } = { current: null };
