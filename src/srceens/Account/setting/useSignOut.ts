import { delay } from 'es-toolkit';

import { useAuth } from '@/business/Auth/AuthProvider';

/** Signs out half a second after the tap, also when the screen has gone by then. */
export function useSignOut(): () => Promise<void> {
  const { signOut } = useAuth();
  return async () => {
    await delay(500);
    await signOut();
  };
}
