type Reader = { getStateFromPath: (address: string, ...rest: unknown[]) => unknown };

// An import could not be written to.
// eslint-disable-next-line @typescript-eslint/no-require-imports
const reader: Reader = require('expo-router/build/fork/getStateFromPath');
const read = reader.getStateFromPath;
let last: { address: string; state: unknown } | undefined;

/**
 * The router sorts all routes of the app anew whenever it reads an address: four times at a start and
 * at least twice for every page that opens. Where an address leads never changes, so the last one is
 * worked out once.
 *
 * That holds as long as no address stands in two groups of routes: the router would choose by the page
 * that is open. Look again when the router is upgraded.
 */
reader.getStateFromPath = (address, ...rest) => {
  if (last?.address !== address) last = { address, state: read(address, ...rest) };
  return last.state;
};
