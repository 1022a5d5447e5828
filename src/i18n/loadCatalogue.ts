import { createLogger } from '#/platform/logger';

import { catalogueLoaders } from './catalogues/loaders';
import { isAppLanguageCode } from './languages';
import { i18n } from './texts';

const LONGEST_WAIT_MS = 5000;

const logger = createLogger({ module: 'i18n' });

/**
 * Resolves when the language's texts are there, or have failed or taken too long: then English
 * shows, and texts that come late still take its place.
 */
export async function loadCatalogue(code: string): Promise<void> {
  const load = isAppLanguageCode(code) ? catalogueLoaders[code] : undefined;
  if (!load || i18n.hasResourceBundle(code, 'translation')) return;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const longEnough = new Promise<void>((resolve) => {
    timer = setTimeout(resolve, LONGEST_WAIT_MS);
  });
  await Promise.race([add(code, load), longEnough]);
  clearTimeout(timer);
}

async function add(code: string, load: () => Promise<object>) {
  try {
    i18n.addResourceBundle(code, 'translation', await load());
  } catch (error) {
    logger.error('Texts of a language failed to load', { code, error });
  }
}
