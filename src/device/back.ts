import { BackHandler } from 'react-native';

/** Takes over the back button. Of several, only the last one acts. Returns the function that ends this. */
export function onBack(act: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    act();
    return true;
  });
  return () => subscription.remove();
}

/** The address of the page below. A browser knows it also after a reload, when the router has forgotten it. */
export const addressBelow = (): string | undefined => undefined;

export const showForgottenPage = () => {};
