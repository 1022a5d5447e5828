export type { TextCatalogue, TextKey } from './catalogues/catalogue';
export {
  addPluralRules,
  getLanguage,
  initializeLanguage,
  languageReady,
  setLanguage,
  useLanguage,
} from './language';
export { i18n, type Translate, t, useTranslation } from './texts';
