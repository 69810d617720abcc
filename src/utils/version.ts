import Constants from 'expo-constants';
import { Platform } from 'react-native';

/** The app's version as its build declares it, which is also the one that its updates are made for. */
export const getVersion = (): string | undefined => Constants.expoConfig?.version;

export const getOS = (): string => Platform.OS;

type Version = string | null | undefined;

/**
 * Compares part by part, so that 1.10 is newer than 1.9. Against no version, and between parts
 * without a number, there is no difference.
 */
export function compareVersion(a: Version, b: Version): -1 | 0 | 1 {
  if (!a || !b) return 0;
  const [ours, theirs] = [a.split('.'), b.split('.')];
  for (let i = 0; i < Math.max(ours.length, theirs.length); i += 1) {
    const difference = Number.parseInt(ours[i] ?? '0') - Number.parseInt(theirs[i] ?? '0');
    if (difference) return difference > 0 ? 1 : -1;
  }
  return 0;
}
