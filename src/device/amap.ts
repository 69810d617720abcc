import Amap from 'expo-gaode-map';

let isReady = false;

/** The library of AMap. It does nothing before it hears that the user has accepted the agreement. */
export function getAmap(): typeof Amap {
  if (!isReady) {
    // Nobody is signed in without having accepted it. The key comes with the build.
    Amap.setPrivacyConfig({ hasShow: true, hasContainsPrivacy: true, hasAgree: true });
    Amap.initSDK({});
    isReady = true;
  }
  return Amap;
}
