import { createStore } from 'zustand/vanilla';

import { startAgain } from '@/device/storage';

import { persist } from './persist';

const mockTexts = new Map<string, string>();
const mockListeners: (() => void)[] = [];

jest.mock('@/device/storage', () => ({
  storage: {
    get: (key: string) => mockTexts.get(key) ?? null,
    set: (key: string, text: string) => mockTexts.set(key, text),
  },
  onStorageChange: (act: () => void) => mockListeners.push(act),
  startAgain: jest.fn(),
}));

type Session = { token: string; isAgree: boolean };

const stored = () => JSON.parse(mockTexts.get('session')!);

function open(token: string) {
  mockTexts.set('session', JSON.stringify({ token }));
  const store = createStore<Session>(() => ({ token: '', isAgree: false }));
  persist('session', store, (now, before) => Boolean(before.token && now.token !== before.token));
  return store;
}

test('a document is read at once, over the defaults, and written whole', () => {
  const store = open('li');
  expect(store.getState()).toEqual({ token: 'li', isAgree: false });
  store.setState({ isAgree: true });
  expect(stored()).toEqual({ token: 'li', isAgree: true });
});

test('what another tab has written is taken over', () => {
  const store = open('li');
  mockTexts.set('session', JSON.stringify({ token: 'li', isAgree: true }));
  mockListeners.at(-1)!();
  expect(store.getState().isAgree).toBe(true);
});

test('the session of another person is never written over, be it by a sign-out', () => {
  const store = open('li');
  // No event has told of it yet.
  mockTexts.set('session', JSON.stringify({ token: 'wang' }));
  store.setState({ token: '' });
  store.setState({ isAgree: true });
  expect(stored()).toEqual({ token: 'wang' });
  expect(startAgain).toHaveBeenCalled();
});
