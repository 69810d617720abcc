import type * as phone from './back';
import { awaitBack } from './browser/backPresses';

/** The browser's back button, or Escape. */
export const onBack: typeof phone.onBack = awaitBack;
