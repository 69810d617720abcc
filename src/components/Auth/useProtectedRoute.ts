import { router, useSegments } from 'expo-router';
import { useEffect } from 'react';

import type { Session } from './AuthProvider';

/** Keeps everything but the sign-in screens behind consent and a token, and those behind neither. */
export function useProtectedRoute({ token, isAgreeShowed }: Session): void {
  const isSignInScreen = useSegments()[0] === '(auth)';
  const isSignedIn = isAgreeShowed && token !== '';
  useEffect(() => {
    if (!isSignInScreen && !isSignedIn) router.replace('/Welcome');
    if (isSignInScreen && isSignedIn) router.replace('/');
  }, [isSignInScreen, isSignedIn]);
}
