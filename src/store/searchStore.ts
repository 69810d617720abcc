import { persist } from './persist';
import { createPersonalStore } from './personal';

/** The search terms of each list, newest first, by the path of the list's route. */
export const searchStore = createPersonalStore<{ searchHistory: Record<string, string[]> }>(() => ({
  searchHistory: {},
}));

persist('searchStore', searchStore);
