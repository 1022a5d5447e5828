/*
 * Maps a language code to a function that imports that language's module on demand and resolves to
 * its named catalogue export. Nothing is loaded until an entry is called, and a failed import
 * rejects the returned promise, so the caller has to handle that. The record is partial: a code
 * without an entry, such as English, gives undefined and must be checked before the call.
 */
import type { AppLanguageCode } from '../languages';
import type { TextCatalogue } from './catalogue';

/** A language is fetched when it is chosen; only English comes with the start. */
export const catalogueLoaders: Partial<Record<AppLanguageCode, () => Promise<TextCatalogue>>> = {
  he: async () => (await import('./he')).heTranslation,
  es: async () => (await import('./es')).esTranslation,
  ko: async () => (await import('./ko')).koTranslation,
  fa: async () => (await import('./fa')).faTranslation,
  ja: async () => (await import('./ja')).jaTranslation,
  // The key for Chinese is `ch`, not the ISO 639-1 code `zh`, so a platform locale such as `zh-CN`
  // does not match it directly.
  ch: async () => (await import('./ch')).chTranslation,
  ru: async () => (await import('./ru')).ruTranslation,
  ar: async () => (await import('./ar')).arTranslation,
  de: async () => (await import('./de')).deTranslation,
  nl: async () => (await import('./nl')).nlTranslation,
  pt: async () => (await import('./pt')).ptTranslation,
  tr: async () => (await import('./tr')).trTranslation,
  fr: async () => (await import('./fr')).frTranslation,
  it: async () => (await import('./it')).itTranslation,
  hi: async () => (await import('./hi')).hiTranslation,
  fil: async () => (await import('./fil')).filTranslation,
  da: async () => (await import('./da')).daTranslation,
  id: async () => (await import('./id')).idTranslation,
  ms: async () => (await import('./ms')).msTranslation,
  no: async () => (await import('./no')).noTranslation,
  pl: async () => (await import('./pl')).plTranslation,
  ro: async () => (await import('./ro')).roTranslation,
  sv: async () => (await import('./sv')).svTranslation,
};
