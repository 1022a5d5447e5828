import type { AppLanguageCode } from '#/i18n/languages';
import type { IconName } from '#/ui/icon/Icon';

type LanguageOption = { key: AppLanguageCode; icon: IconName; pillCode: string };

/** In the order in which they are offered. */
export const APP_LANGUAGE_OPTIONS: readonly LanguageOption[] = [
  { key: 'en', icon: 'USFlag', pillCode: 'EN' },
  { key: 'en-GB', icon: 'UKFlag', pillCode: 'EN' },
  { key: 'es', icon: 'ESFlag', pillCode: 'ES' },
  { key: 'ko', icon: 'KRFlag', pillCode: 'KO' },
  { key: 'ja', icon: 'JPFlag', pillCode: 'JA' },
  { key: 'he', icon: 'ISFlag', pillCode: 'HE' },
  { key: 'ch', icon: 'CNFlag', pillCode: 'ZH' },
  { key: 'ru', icon: 'RUFlag', pillCode: 'RU' },
  { key: 'ar', icon: 'ARFlag', pillCode: 'AR' },
  { key: 'de', icon: 'DEFlag', pillCode: 'DE' },
  { key: 'nl', icon: 'NLFlag', pillCode: 'NL' },
  { key: 'pt', icon: 'PTFlag', pillCode: 'PT' },
  { key: 'tr', icon: 'TRFlag', pillCode: 'TR' },
  { key: 'fr', icon: 'FRFlag', pillCode: 'FR' },
  { key: 'it', icon: 'ITFlag', pillCode: 'IT' },
  { key: 'fa', icon: 'IRFlag', pillCode: 'FA' },
  { key: 'hi', icon: 'INFlag', pillCode: 'HI' },
  { key: 'fil', icon: 'PHFlag', pillCode: 'TL' },
  { key: 'da', icon: 'DAFlag', pillCode: 'DA' },
  { key: 'id', icon: 'IDFlag', pillCode: 'ID' },
  { key: 'ms', icon: 'MSFlag', pillCode: 'MS' },
  { key: 'no', icon: 'NOFlag', pillCode: 'NO' },
  { key: 'pl', icon: 'PLFlag', pillCode: 'PL' },
  { key: 'ro', icon: 'ROFlag', pillCode: 'RO' },
  { key: 'sv', icon: 'SVFlag', pillCode: 'SV' },
];

const optionOf = (code: string | undefined) => APP_LANGUAGE_OPTIONS.find(({ key }) => key === code);

export const getLanguageFlagIcon = (code: string | undefined): IconName =>
  optionOf(code)?.icon ?? 'USFlag';

export const getLanguagePillCode = (code: string | undefined): string =>
  optionOf(code)?.pillCode ?? 'EN';

/** Both kinds of English count as one language in product events, told apart by this. */
export function getLanguageTrackingProperties(code: string): { language_subtype?: 'us' | 'uk' } {
  if (code === 'en') return { language_subtype: 'us' };
  return code === 'en-GB' ? { language_subtype: 'uk' } : {};
}
