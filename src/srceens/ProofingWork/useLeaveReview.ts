import { router } from 'expo-router';

import { goBack } from '@/utils/goBack';
import { useRouteTexts } from '@/utils/useRouteTexts';

/** Leads back to the page below, or to the sheet of the scanned order, which opens again on the home. */
export function useLeaveReview() {
  const { flag } = useRouteTexts<'flag'>();
  return () => {
    if (flag && router.canGoBack()) router.dismissTo({ pathname: '/', params: { flag } });
    else goBack();
  };
}
