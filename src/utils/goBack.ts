import { router } from 'expo-router';

import { addressBelow, showForgottenPage } from '@/device/back';

export const canGoBack = () => router.canGoBack() || Boolean(addressBelow());

/** Leaves a screen. One that was opened by its address has nothing behind it and leads to the start. */
export function goBack(): void {
  if (router.canGoBack()) router.back();
  else if (addressBelow()) showForgottenPage();
  else router.replace('/');
}
