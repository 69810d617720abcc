import { router } from 'expo-router';

import { goBack } from '@/utils/goBack';
import { useRouteTexts } from '@/utils/useRouteTexts';

/** Leads back to the page below, or to the sheet of the scanned order, which opens again on the home. */
export function useLeaveReview() {
  const { flag } = useRouteTexts<'flag'>();
  // The same function for all pages: to somebody who taps on and on, their arrows are one button.
  if (!flag) return goBack;
  return () => {
    if (router.canGoBack()) router.dismissTo({ pathname: '/', params: { flag } });
    else goBack();
  };
}
