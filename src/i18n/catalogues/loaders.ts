import type { AppLanguageCode } from '../languages';
import type { TextCatalogue } from './catalogue';

/**
 * A language is fetched when it is chosen; only English comes with the start.
 * A line reads `de: async () => (await import('./de')).deTranslation`.
 */
export const catalogueLoaders: Partial<Record<AppLanguageCode, () => Promise<TextCatalogue>>> = {};
