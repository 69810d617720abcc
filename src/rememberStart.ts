type Reader = { getStateFromPath: (address: string, ...rest: unknown[]) => unknown };

// An import could not be written to.
// eslint-disable-next-line @typescript-eslint/no-require-imports
const reader: Reader = require('expo-router/build/fork/getStateFromPath');
const read = reader.getStateFromPath;
let start: unknown;

/**
 * The router sorts all routes of the app anew whenever it reads an address, and each start makes it
 * read "/" four times. Where that leads never changes, so it is worked out once.
 */
reader.getStateFromPath = (address, ...rest) =>
  address === '/' ? (start ??= read(address, ...rest)) : read(address, ...rest);
