import { setStringAsync } from 'expo-clipboard';

/** Puts a text where the person can paste it from, in this app and in others. */
export async function copyText(text: string): Promise<void> {
  await setStringAsync(text);
}
