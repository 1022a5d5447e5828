import { getAndroidId, nativeBuildVersion } from 'expo-application';
import Constants from 'expo-constants';
import { Platform } from 'react-native';

export const appVersion = Constants.expoConfig?.version;

/** Counted up with every package that is built for the shops. */
export const buildNumber = nativeBuildVersion ?? undefined;

export function androidId(): string | undefined {
  return Platform.OS === 'android' ? getAndroidId() : undefined;
}
