import * as QuickActions from 'expo-quick-actions';

/** An entry of the menu that a long press on the app's icon opens. */
export type Shortcut = QuickActions.Action;

export function setShortcuts(shortcuts: Shortcut[]): void {
  QuickActions.setItems(shortcuts).catch(console.warn);
}

/** The one that the app was started with. */
export const getLaunchShortcut = (): Shortcut | undefined => QuickActions.initial;

/** Calls `act` for each use of an entry while the app runs. Returns the function that ends this. */
export function onShortcut(act: (shortcut: Shortcut) => void): () => void {
  const subscription = QuickActions.addListener(act);
  return () => subscription.remove();
}
