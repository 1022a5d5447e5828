export {
  APP_LANGUAGE_OPTIONS,
  getLanguageFlagIcon,
  getLanguagePillCode,
  getLanguageTrackingProperties,
} from './language/appLanguages';
export { LanguageSelectList } from './language/LanguageSelectList';
export { PillButton } from './language/PillButton';
