/** Codes of the app's own: Chinese is "ch", Norwegian "no". */
export const APP_LANGUAGE_CODES = [
  'en-GB',
  'en',
  'he',
  'es',
  'ko',
  'fa',
  'ja',
  'ch',
  'ru',
  'ar',
  'de',
  'nl',
  'pt',
  'tr',
  'fr',
  'it',
  'hi',
  'fil',
  'da',
  'id',
  'ms',
  'no',
  'pl',
  'ro',
  'sv',
] as const;

export type AppLanguageCode = (typeof APP_LANGUAGE_CODES)[number];

export function isAppLanguageCode(code: unknown): code is AppLanguageCode {
  return APP_LANGUAGE_CODES.some((known) => known === code);
}
