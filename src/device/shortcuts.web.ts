import type * as phone from './shortcuts';

/** A web page has no icon with a menu. */
export const setShortcuts: typeof phone.setShortcuts = () => {};
export const getLaunchShortcut: typeof phone.getLaunchShortcut = () => undefined;
export const onShortcut: typeof phone.onShortcut = () => () => {};
