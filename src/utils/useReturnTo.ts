import { router, useNavigation, type Href } from 'expo-router';

import { addressBelow } from '@/device/back';

import { goBack } from './goBack';

/** Leads back to a list as it was left, with its search, and to any other page anew. */
export function useReturnTo() {
  const navigation = useNavigation();
  return (path: Href) => {
    const name = `${String(path).slice(1)}/index`;
    if (navigation.getState()?.routes.some((route) => route.name === name)) {
      navigation.dispatch({ type: 'POP_TO', payload: { name, merge: true } });
    } else if (addressBelow()?.split('?')[0] === path) {
      goBack();
    } else {
      router.dismissTo(path);
    }
  };
}
