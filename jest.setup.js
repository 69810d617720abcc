require('react-native-gesture-handler/jestSetup');
require('react-native-reanimated').setUpTests();

jest.mock('expo-secure-store', () => {
  const values = new Map();
  return {
    getItem: (key) => values.get(key) ?? null,
    setItem: (key, value) => values.set(key, value),
  };
});
jest.mock('expo-crypto', () => ({ randomUUID: () => require('node:crypto').randomUUID() }));
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('jpush-react-native', () => ({ __esModule: true, default: { init: jest.fn() } }));
jest.mock('expo-gaode-map', () => ({ MapView: 'MapView' }));
// react-native-mmkv keeps its values in memory under jest, but asks for this when imported.
jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} }));
// jest-expo's own stand-in knows only the form with a callback.
jest.spyOn(require('react-native').Image, 'getSize').mockResolvedValue({ width: 320, height: 240 });
