import { createStore, type StateCreator, type StoreApi } from 'zustand/vanilla';

const resets = new Set<() => void>();

/** A store that belongs to the signed-in person or to one visit: it starts empty for the next one. */
export function createPersonalStore<State>(create: StateCreator<State>): StoreApi<State> {
  const store = createStore(create);
  onNextPerson(() => store.setState(store.getInitialState(), true));
  return store;
}

/** Runs whenever somebody signs in, before anything of theirs is loaded. */
export function onNextPerson(reset: () => void): void {
  resets.add(reset);
}

export function forgetPerson(): void {
  resets.forEach((reset) => reset());
}
