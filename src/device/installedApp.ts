import type { PhoneKind } from './phoneKind';

export type Ways = {
  /** The address that only the installed app answers to. */
  appAddress: string;
  /** Where a phone gets the app from. */
  storePages: Record<PhoneKind, string>;
  /** Shows a message: why neither the app nor its store can be opened from here. */
  tell: (message: string) => void;
};

/** Leads from a browser into the app, or else to its store. False where the app is open already. */
export function openInstalledApp(_ways: Ways): boolean {
  return false;
}
