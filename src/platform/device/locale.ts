import { getLocales } from 'expo-localization';

export type DeviceLocale = { tag: string; language: string; region: string | undefined };

/** The languages that the person prefers, the dearest first. */
export const deviceLocales = (): DeviceLocale[] =>
  getLocales().map(({ languageTag, languageCode, regionCode }) => ({
    tag: languageTag,
    language: languageCode ?? 'en',
    region: regionCode ?? undefined,
  }));

/** Such as "Europe/Berlin". */
export const deviceTimeZone = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone;
