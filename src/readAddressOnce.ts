type Options = { screens: { __root: { path: string; screens: Record<string, unknown> } } };
type Reader = { getStateFromPath: (address: string, options: Options) => unknown };

// An import could not be written to.
// eslint-disable-next-line @typescript-eslint/no-require-imports
const reader: Reader = require('expo-router/build/fork/getStateFromPath');
const read = reader.getStateFromPath;
let last: { address: string; state: unknown } | undefined;

/**
 * The router sorts all routes of the app anew whenever it reads an address: four times at a start and
 * at least twice for every page that opens. Where an address leads never changes, so the last one is
 * worked out once, and only among the routes that begin as it does.
 *
 * That holds as long as no address stands in two groups of routes: the router would choose by the page
 * that is open.
 */
reader.getStateFromPath = (address, options) => {
  if (last?.address !== address) last = { address, state: read(address, near(address, options)) };
  return last.state;
};

function near(address: string, options: Options): Options {
  const { __root: root } = options.screens;
  const start = startOf(address.replace(/^\//, ''));
  const screens = Object.entries(root.screens).filter(([route]) => {
    // A group of routes is no part of their addresses, nor is the name of the first page.
    const routeStart = startOf(route.replace(/\(\w+\)\/?|^index$/g, ''));
    return [start, ''].includes(routeStart) || routeStart.startsWith('[');
  });
  return { ...options, screens: { __root: { ...root, screens: Object.fromEntries(screens) } } };
}

const startOf = (path: string) => path.split(/[/?#]/, 1)[0];
