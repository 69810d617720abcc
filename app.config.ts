import type { ExpoConfig } from 'expo/config';

const { env } = process;
const appId = env.APP_ID ?? 'com.example.supplychain';
/** The number of the build. Each upload to a store needs a higher one than the last. */
const build = env.APP_BUILD ?? '1';

/** Code that comes over the air runs only if it is signed, so without a certificate none is taken. */
const updates: ExpoConfig['updates'] =
  env.UPDATES_URL && env.UPDATES_CERTIFICATE
    ? {
        url: env.UPDATES_URL,
        requestHeaders: { 'expo-channel-name': env.UPDATES_CHANNEL ?? 'production' },
        checkAutomatically: 'NEVER',
        codeSigningCertificate: env.UPDATES_CERTIFICATE,
        codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
      }
    : { enabled: false };

const locationReason = '用于显示附近的供应商';

const config: ExpoConfig = {
  name: env.APP_NAME ?? '供应链',
  slug: 'supply-chain',
  scheme: 'varnelomobile',
  version: env.APP_VERSION ?? '1.0.0',
  orientation: 'portrait',
  icon: './assets/icon.png',
  runtimeVersion: { policy: 'appVersion' },
  updates,
  ios: {
    bundleIdentifier: appId,
    buildNumber: build,
    // The system's own sheets speak the languages that the app claims to speak.
    infoPlist: {
      CFBundleDevelopmentRegion: 'zh-Hans',
      CFBundleLocalizations: ['zh-Hans'],
      // A long press on a picture of an embedded page offers this; without a reason the app would end.
      NSPhotoLibraryAddUsageDescription: '用于保存图片',
    },
  },
  android: {
    package: appId,
    versionCode: Number(build),
    adaptiveIcon: { foregroundImage: './assets/adaptive-icon.png', backgroundColor: '#0058FF' },
    blockedPermissions: [
      // The push service would like to have these and works without them.
      'android.permission.ACCESS_BACKGROUND_LOCATION',
      'android.permission.GET_TASKS',
      'android.permission.READ_PHONE_STATE',
      // For the error messages of a debug build, which has a manifest of its own.
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  // Not with another root, such as the kit page: screens lead to routes of the product, which are missing there.
  experiments: { typedRoutes: !env.APP_ROOT, reactCompiler: true },
  plugins: [
    // The kit page is a second small app over the same sources.
    ['expo-router', { root: env.APP_ROOT ?? 'src/app', sitemap: false }],
    'expo-font',
    'expo-image',
    'expo-updates',
    [
      'expo-splash-screen',
      { image: './assets/splash.png', imageWidth: 200, backgroundColor: '#ffffff' },
    ],
    ['expo-secure-store', { configureAndroidBackup: true, faceIDPermission: false }],
    [
      'expo-camera',
      {
        cameraPermission: '用于扫码和拍照',
        microphonePermission: false,
        recordAudioAndroid: false,
      },
    ],
    ['expo-image-picker', { photosPermission: '用于选择图片', microphonePermission: false }],
    'expo-document-picker',
    [
      'expo-location',
      {
        locationWhenInUsePermission: locationReason,
        // Never asked for, but Apple wants a reason for all that the library could ask.
        locationAlwaysPermission: locationReason,
        locationAlwaysAndWhenInUsePermission: locationReason,
        motionUsagePermission: locationReason,
      },
    ],
    ['expo-screen-orientation', { initialOrientation: 'PORTRAIT_UP' }],
    [
      'expo-gaode-map',
      {
        androidKey: env.MAP_KEY_ANDROID ?? 'unset',
        iosKey: env.MAP_KEY_IOS ?? 'unset',
        locationDescription: locationReason,
      },
    ],
    // Apps that are built with Xcode 27 need this life cycle of scenes. Without it, iOS 27 ends them at their
    // launch.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    './plugins/requests',
    ['./plugins/jpush', { appKey: env.EXPO_PUBLIC_PUSH_KEY ?? 'unset', channel: 'dev' }],
  ],
};

export default config;
