import * as Updates from 'expo-updates';

/** The release channel of this build; null for one that takes no updates over the air. */
export const getUpdateChannel = (): string | null => Updates.channel || null;

/**
 * Gets newer code, if there is any, and starts the app again with it. On a slow network that takes a while:
 * whoever may not be interrupted by then has it from the next start on.
 */
export async function installUpdate(mayInterrupt: () => boolean): Promise<void> {
  const { isAvailable } = await Updates.checkForUpdateAsync();
  if (!isAvailable) return;
  await Updates.fetchUpdateAsync();
  if (mayInterrupt()) await Updates.reloadAsync();
}
