import * as Updates from 'expo-updates';

/** Which updates this package takes; nothing where it takes none. */
export const updateChannel = Updates.channel ?? undefined;

export const isUpdateAvailable = async (): Promise<boolean> =>
  (await Updates.checkForUpdateAsync()).isAvailable;

export async function fetchUpdate(): Promise<void> {
  await Updates.fetchUpdateAsync();
}

/** The fetched update takes the running app's place. */
export const restartWithUpdate = (): Promise<void> => Updates.reloadAsync();
