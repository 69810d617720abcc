import { router } from 'expo-router';

/** Leaves a screen. One that was opened by its address has nothing behind it and leads to the start. */
export function goBack(): void {
  if (router.canGoBack()) router.back();
  else router.replace('/');
}
