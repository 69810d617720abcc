import { BackHandler } from 'react-native';

/** The last one to ask is the first to be told. Returns the function that ends the telling. */
export function onBack(act: () => void): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    act();
    return true;
  });
  return () => subscription.remove();
}

/** Whether there is a page below that the router knows nothing of: after a reload, in a browser. */
export const hasForgottenPage = () => false;

export const showForgottenPage = () => {};

/** The address of the page below, which a browser knows also after a reload. */
export const addressBelow = (): string | undefined => undefined;
