import { withTimeout } from 'es-toolkit';
import { requestForegroundPermissionsAsync } from 'expo-location';

import { getAmap } from './amap';

export type Position = { latitude: number; longitude: number };

/** Where the phone is now; null when it may not tell or can't find out. */
export async function findPosition(): Promise<Position | null> {
  try {
    const { granted } = await requestForegroundPermissionsAsync();
    if (!granted) throw '无法获取定位权限';
    // Android's usual way asks Google's services, which phones sold in China don't have.
    const { latitude, longitude } = await withTimeout(() => getAmap().getCurrentLocation(), 10_000);
    return { latitude, longitude };
  } catch (failure) {
    console.warn(new Date().toISOString(), failure);
    return null;
  }
}
