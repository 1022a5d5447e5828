import { loadAsync } from 'expo-font';

import { createLogger } from '#/platform/logger';

import { fontFiles } from './fontFiles';

const logger = createLogger({ module: 'fonts' });

/** Resolves when text can be drawn; families embedded in the app (`embeddedFonts.json`) cost nothing. */
export async function fontsReady(): Promise<void> {
  try {
    await loadAsync(fontFiles);
  } catch (error) {
    // A system font in place of the app's own is better than no screen at all.
    logger.error('Fonts failed to load', { error });
  }
}
