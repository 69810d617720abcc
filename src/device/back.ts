import { BackHandler } from 'react-native';

/** The last one to ask is the first to be told. Returns the function that ends the telling. */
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
