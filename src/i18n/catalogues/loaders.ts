import type { AppLanguageCode } from '../languages';
import type { TextCatalogue } from './catalogue';

/** A language is fetched when it is chosen; only English comes with the start. */
export const catalogueLoaders: Partial<Record<AppLanguageCode, () => Promise<TextCatalogue>>> = {};
