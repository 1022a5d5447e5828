import * as Updates from 'expo-updates';

/** Which updates this package takes; nothing where it takes none. */
export const updateChannel = Updates.channel ?? undefined;

/** The update that is running, if it isn't what the package came with. */
export const updateId = (!Updates.isEmbeddedLaunch && Updates.updateId) || undefined;

/** Which updates the package can run. */
export const runtimeVersion = Updates.runtimeVersion || undefined;

export const isUpdateAvailable = async (): Promise<boolean> =>
  (await Updates.checkForUpdateAsync()).isAvailable;

export async function fetchUpdate(): Promise<void> {
  await Updates.fetchUpdateAsync();
}

/** The fetched update takes the running app's place. */
export const restartWithUpdate = (): Promise<void> => Updates.reloadAsync();
