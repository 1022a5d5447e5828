import { createInstance } from 'i18next';
import { initReactI18next, useTranslation as useLibraryTranslation } from 'react-i18next';
import type { TextKey } from './catalogues/catalogue';
import { enTranslation } from './catalogues/en';
import { enGBTranslation } from './catalogues/enGB';
import { isAppLanguageCode } from './languages';
import { pluralCategory } from './pluralRules';

type TextValues = Record<string, string | number | null | undefined>;
export type Translate = (
  key: TextKey,
  values?: TextValues & { count?: number; defaultValue?: string },
) => string;

/** Replaces the library's own text format, which would expand markup inside inserted values. */
const literalFormat = {
  type: 'i18nFormat' as const,
  handleAsObject: true,

  /** The library tries the last key first. */
  addLookupKeys(keys: string[], key: string, code: string, _namespace: string, values: TextValues) {
    if (typeof values.count !== 'number') return;
    keys.push(`${key}_other`);
    if (isAppLanguageCode(code)) keys.push(`${key}_${pluralCategory(code, values.count)}`);
  },

  parse(text: string, values: TextValues) {
    return text.replace(/\{\{(\w+)\}\}/g, (placeholder, name) =>
      Object.hasOwn(values, name) ? String(values[name] ?? '') : placeholder,
    );
  },
};

export const i18n = createInstance();

i18n
  .use(literalFormat)
  .use(initReactI18next)
  .init({
    initAsync: false,
    fallbackLng: 'en',
    nsSeparator: false,
    returnedObjectHandler: (key) => key,
    // Texts of a language that load late redraw what shows.
    react: { bindI18nStore: 'added' },
    resources: {
      en: { translation: enTranslation },
      'en-GB': { translation: enGBTranslation },
    },
  });

/** For code outside components; what it returns does not follow a later switch of language. */
export const t: Translate = (key, values) => i18n.t(key, { ...values });

const ofThisApp = { i18n };

/** Redraws the component when the language changes. */
export function useTranslation(): { t: Translate; i18n: typeof i18n } {
  return useLibraryTranslation(undefined, ofThisApp);
}
