import type * as phone from './back';
import { awaitBack } from './browser/backPresses';

/** The browser's back button, or Escape. */
export const onBack: typeof phone.onBack = awaitBack;

export const addressBelow: typeof phone.addressBelow = () => window.history.state?.below;

export const showForgottenPage: typeof phone.showForgottenPage = () => window.history.back();
