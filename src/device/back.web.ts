import type * as phone from './back';
import { awaitBack } from './browser/backPresses';
import { routerHistory } from './browser/routerHistory';

/** The browser's back button, or Escape. */
export const onBack: typeof phone.onBack = awaitBack;

export const hasForgottenPage: typeof phone.hasForgottenPage = () => routerHistory.index > 0;

export const showForgottenPage: typeof phone.showForgottenPage = () => window.history.back();

export const addressBelow: typeof phone.addressBelow = () => window.history.state?.below;
