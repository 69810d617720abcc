import { render } from '@testing-library/react-native';

import { startGateway } from '../../gateway/gateway';

/** Starts a sample platform, and the whole app on the components of a phone. */
export async function startApp() {
  // Replies of the platform draw the app at any time. React would warn of each one that comes outside of `act`.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  const platform = await startGateway({ dist: 'dist' });
  // The app reads these when it is loaded.
  process.env.EXPO_PUBLIC_BASE_URL = platform.url;
  process.env.EXPO_PUBLIC_PUSH_KEY = 'key';
  const { ExpoRoot, router } = await import('expo-router');
  const { requireContext } = await import('expo-router/build/testing-library/context-stubs');
  const context = requireContext(`${process.cwd()}/src/app`);
  const open = () => render(<ExpoRoot context={context} location="/" />);
  return { platform, router, open };
}
