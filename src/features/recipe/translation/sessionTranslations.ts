import { i18n } from '#/i18n';

/** By recipe, the language in which it was last read since the app started. */
const languages = new Map<string, string>();

export const clearAllTranslationCache = () => languages.clear();
i18n.on('languageChanged', clearAllTranslationCache);

export const getSessionTranslationLanguage = (recipeId: string) => languages.get(recipeId);

export function rememberTranslation(recipeId: string, language: string): void {
  languages.set(recipeId, language);
}

export function forgetTranslation(recipeId: string): void {
  languages.delete(recipeId);
}
