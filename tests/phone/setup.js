// Stand-ins for what only a phone has.
const http = require('node:http');
const { text } = require('node:stream/consumers');

require('react-native-gesture-handler/jestSetup');
require('react-native-reanimated').setUpTests();

const { NativeModules } = require('react-native');

jest.mock('react-native-safe-area-context', () => {
  return require('react-native-safe-area-context/jest/mock').default;
});
// react-native-mmkv keeps its values in memory under jest, but asks for this when imported.
jest.mock('react-native-nitro-modules', () => ({ NitroModules: {} }));
jest.mock('expo-crypto', () => ({ randomUUID: () => require('node:crypto').randomUUID() }));

const { modules, SharedObject } = globalThis.expo;

// A phone's `fetch` is JavaScript down to these two.
modules.ExpoFetchModule = {
  NativeResponse: class extends SharedObject {
    get status() {
      return this.reply.statusCode;
    }
    text() {
      return text(this.reply);
    }
  },
  NativeRequest: class extends SharedObject {
    constructor(response) {
      super();
      this.response = response;
    }
    async start(url, { method, headers }, body) {
      const options = { method, headers: Object.fromEntries(headers) };
      this.response.reply = await send(url, options, body);
    }
    cancel() {}
  },
};

function send(url, options, body) {
  return new Promise((resolve, reject) => {
    // A connection of its own: the platform ends those that wait while a screen is compiled.
    const request = http.request(url, { ...options, agent: false }, resolve);
    request.on('error', reject);
    request.end(body ?? undefined);
  });
}

const keychain = new Map();
modules.ExpoSecureStore = {
  getValueWithKeySync: (key) => keychain.get(key) ?? null,
  setValueWithKeySync: (value, key) => keychain.set(key, value),
};

const tellId = (tell) => tell({ registerID: 'phone-1' });
NativeModules.JPushModule = {
  pageEnterTo() {},
  // Android's names, and those of iOS.
  ...{ init() {}, getRegistrationID: tellId, setBadgeNumber() {} },
  ...{ setupWithConfig() {}, getRegisterId: tellId, setBadge() {} },
};
NativeModules.PermissionsAndroid = { requestPermission: async () => 'granted' };
NativeModules.RNCWebViewModule = {};
