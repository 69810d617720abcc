import type { Load } from './useLoad';

/** Several loads as one for `Loaded`: there when all of them are. Only what is missing is asked again. */
export function together(...loads: Load[]) {
  const missing = loads.filter(({ data }) => data === undefined);
  return {
    data: missing.length > 0 ? undefined : true,
    isLoading: missing.some(({ isLoading }) => isLoading),
    failure: missing.find(({ failure }) => failure)?.failure ?? null,
    reload: () => Promise.all(missing.map(({ reload }) => reload())),
  };
}
