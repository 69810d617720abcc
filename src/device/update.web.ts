import type * as phone from './update';

/** A browser loads the newest code with the page. */
export const getUpdateChannel: typeof phone.getUpdateChannel = () => null;
export const installUpdate: typeof phone.installUpdate = async () => {};
