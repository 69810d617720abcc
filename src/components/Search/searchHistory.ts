import { searchStore } from '@/store/searchStore';

const limit = 20;

/** The terms with a new one in front. None is empty or there twice, and the oldest make room. */
export function withTerm(terms: readonly string[], term: string): string[] {
  return [...new Set([term, ...terms])].filter(Boolean).slice(0, limit);
}

/** The terms that were searched on the list of that route, newest first. */
export const termsOf = (route: string): string[] =>
  searchStore.getState().searchHistory[route] ?? [];

export function saveTerms(route: string, terms: string[]): void {
  searchStore.setState(({ searchHistory }) => ({
    searchHistory: { ...searchHistory, [route]: terms },
  }));
}
