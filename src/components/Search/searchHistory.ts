import { searchStore } from '@/store/searchStore';

const limit = 20;

/** The terms with a new one in front. None is empty or there twice, and the oldest make room. */
export function withTerm(terms: readonly string[], term: string): string[] {
  return [...new Set([term, ...terms])].filter(Boolean).slice(0, limit);
}

/** The terms that were searched on the list of that route, newest first. */
export function termsOf(route: string): string[] {
  const { searchHistory } = searchStore.getState();
  // The route stands in an address, which can say "__proto__".
  return Object.hasOwn(searchHistory, route) ? searchHistory[route] : [];
}

export function saveTerms(route: string, terms: string[]): void {
  searchStore.setState(({ searchHistory }) => ({
    searchHistory: { ...searchHistory, [route]: terms },
  }));
}
