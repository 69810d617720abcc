import * as Updates from 'expo-updates';

/** The release channel of this build; null for one that takes no updates over the air. */
export const getUpdateChannel = (): string | null => Updates.channel || null;

/** Starts the app again with newer code, if there is any. */
export async function installUpdate(): Promise<void> {
  const { isAvailable } = await Updates.checkForUpdateAsync();
  if (!isAvailable) return;
  await Updates.fetchUpdateAsync();
  await Updates.reloadAsync();
}
