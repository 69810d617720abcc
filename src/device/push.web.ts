import type * as phone from './push';

/** Nothing is pushed to the browser. */
export const initPush: typeof phone.initPush = () => {};
export const getRegistrationId: typeof phone.getRegistrationId = async () => '';
export const clearBadge: typeof phone.clearBadge = () => {};
