import { router, useSegments, type Href } from 'expo-router';
import { useEffect } from 'react';

import type { Session } from './AuthProvider';

/** Keeps everything but the sign-in screens behind consent and a token, and those behind neither. */
export function useProtectedRoute({ token, isAgreeShowed }: Session): void {
  const isSignInScreen = useSegments()[0] === '(auth)';
  const isSignedIn = isAgreeShowed && token !== '';
  useEffect(() => {
    if (!isSignInScreen && !isSignedIn) startFrom('/Welcome');
    if (isSignInScreen && isSignedIn) startFrom('/');
  }, [isSignInScreen, isSignedIn]);
}

/** No way leads back to the screens before: they may show what another person has typed. */
function startFrom(href: Href) {
  if (router.canDismiss()) router.dismissAll();
  router.replace(href);
}
