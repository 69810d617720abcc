import { AppState } from 'react-native';

const minute = 60_000;

/** Acts whenever the app comes back after more than a minute. Returns the function that ends this. */
export function afterAbsence(act: () => void): () => void {
  let asideSince = Date.now();
  const app = AppState.addEventListener('change', (state) => {
    if (state !== 'active') asideSince = Date.now();
    else if (Date.now() - asideSince > minute) act();
  });
  return () => app.remove();
}
