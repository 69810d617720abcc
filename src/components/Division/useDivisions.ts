import { useLoad } from '@/utils/useLoad';

/** The table of divisions, loaded once it is wanted; an empty list until then. */
export function useDivisions(isWanted = true) {
  const load = useLoad(loadDivisions, isWanted || null);
  return { divisions: load.data ?? [], load };
}

async function loadDivisions() {
  const { administrativeDivisions } = await import('./administrativeDivisions');
  return administrativeDivisions;
}
