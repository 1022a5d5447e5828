import { Image } from 'expo-image';
import { Platform } from 'react-native';

/** In bytes, as pictures lie in memory: some 50 cards of the kitchen. */
const MOST = 150_000_000;

/**
 * An iPhone would keep every picture that has been shown, nearly three megabytes for each card, until
 * the system ends the app. Android goes by the phone's memory, and can't be told.
 */
export function limitPictureMemory(): void {
  if (Platform.OS === 'ios') Image.configureCache({ maxMemoryCost: MOST });
}
