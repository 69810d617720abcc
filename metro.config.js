const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when it is first used, not when the app starts. With live bindings, default imports
// would run their modules at once. The bench measures against an app without any of this.
if (!process.env.PLAIN_BUILD) {
  process.env.EXPO_UNSTABLE_LIVE_BINDINGS ??= 'false';
  config.transformer.getTransformOptions = async () => ({
    transform: { experimentalImportSupport: true, inlineRequires: true },
  });
}

// A build's settings and its version are written into its code, and Metro keeps that for the next build: with
// others it must be made anew.
const settings = Object.entries(process.env).filter(([name]) =>
  /^(EXPO_PUBLIC_|APP_VERSION$)/.test(name),
);
config.cacheVersion += JSON.stringify(settings.sort());

// Reads QR codes in browsers that can't.
config.resolver.assetExts.push('wasm');

module.exports = config;
