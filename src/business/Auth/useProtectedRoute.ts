import { router, useSegments, type Href } from 'expo-router';
import { useEffect } from 'react';

import type { Session } from './AuthProvider';

/**
 * Leads people who aren't signed in to the sign-in screens, and all others away from them. The guide invites
 * suppliers who have no account yet, and is open to everybody.
 */
export function useProtectedRoute({ token, isAgreeShowed }: Session): void {
  const [group, page] = useSegments() as string[];
  const isSignInScreen = group === '(auth)';
  const isGuide = group === 'oms' && page === 'guide';
  const isSignedIn = isAgreeShowed && token !== '';
  useEffect(() => {
    if (!isSignInScreen && !isGuide && !isSignedIn) startFrom('/Welcome');
    if (isSignInScreen && isSignedIn) startFrom('/');
  }, [isSignInScreen, isGuide, isSignedIn]);
}

/** No way leads back to the screens before: they may show what another person has typed. */
function startFrom(href: Href) {
  if (router.canDismiss()) router.dismissAll();
  router.replace(href);
}
