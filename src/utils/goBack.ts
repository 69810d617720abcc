import { router } from 'expo-router';

import { hasForgottenPage, showForgottenPage } from '@/device/back';

export const canGoBack = () => router.canGoBack() || hasForgottenPage();

/** Leaves a screen. One that was opened by its address has nothing behind it and leads to the start. */
export function goBack(): void {
  if (router.canGoBack()) router.back();
  else if (hasForgottenPage()) showForgottenPage();
  else router.replace('/');
}
