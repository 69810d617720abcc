import type * as phone from './fixTextSize';

/** A browser has no text size of its own beside the zoom of the whole page. */
export const fixTextSize: typeof phone.fixTextSize = () => {};
