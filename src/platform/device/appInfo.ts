import { getAndroidId, nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import * as Updates from 'expo-updates';
import { Platform } from 'react-native';

export const appVersion = Constants.expoConfig?.version;

/** Counted up with every package that is built for the shops. */
export const buildNumber = nativeBuildVersion ?? undefined;

/** The update that is running, if it isn't what the package came with. */
export const updateId = (!Updates.isEmbeddedLaunch && Updates.updateId) || undefined;

/** Which updates the package can run; empty in a browser. */
export const runtimeVersion = Updates.runtimeVersion || undefined;

export function androidId(): string | undefined {
  return Platform.OS === 'android' ? getAndroidId() : undefined;
}
