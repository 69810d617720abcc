import { createContext, use, useEffect, type ReactNode } from 'react';
import { useStore } from 'zustand';

import { Toast } from '@/components/Toast/Toast';
import { globalStore } from '@/store/globalStore';
import { startMessages } from '@/store/messageStore';
import { whenSessionIsRefused } from '@/utils/request';

import { startPush } from './pushRegistration';
import { useMissing } from './useMissing';
import { useProtectedRoute } from './useProtectedRoute';

export type Session = { token: string; isAgreeShowed: boolean };

type Auth = {
  signIn: (session: Session) => void;
  signOut: () => Promise<void>;
  userInfo: Session;
};

const signIn = (session: Session) => globalStore.setState(session);
const signOut = () => globalStore.getState().logout();

const AuthContext = createContext<Auth | null>(null);

export function AuthProvider({ children }: { children: ReactNode }) {
  const token = useStore(globalStore, (state) => state.token);
  const isAgreeShowed = useStore(globalStore, (state) => state.isAgreeShowed);
  const userInfo = { token, isAgreeShowed };

  useProtectedRoute(userInfo);
  // When the session is refused, `useProtectedRoute` leads to the sign-in screens, and this toast says why.
  useEffect(() => whenSessionIsRefused(Toast), []);
  // The home waits for the conversations. They are loaded here after a sign-in, and by `useSplash` at a start.
  useEffect(
    () =>
      globalStore.subscribe((state, before) => {
        if (state.token && state.token !== before.token) startMessages();
      }),
    [],
  );
  useEffect(() => {
    if (token) startPush();
  }, [token]);
  useMissing(token);

  return <AuthContext value={{ signIn, signOut, userInfo }}>{children}</AuthContext>;
}

export function useAuth(): Auth {
  const auth = use(AuthContext);
  if (!auth) throw new Error('useAuth needs an AuthProvider around it');
  return auth;
}
