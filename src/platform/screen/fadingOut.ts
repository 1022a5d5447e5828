import { Platform } from 'react-native';
import { FadeOut } from 'react-native-reanimated';

/** For `exiting`. On Android what fades out may stay on the screen, so there it just goes. */
export const fadingOut = (durationMs = 300) =>
  Platform.OS === 'android' ? undefined : FadeOut.duration(durationMs);
