export const ENGLISH_US_LANGUAGE = 'en';
export const ENGLISH_UK_LANGUAGE = 'en-GB';

/** Recipes know one English, and what names no language is in it. */
export const getRecipeTranslationLanguage = (language: string | null | undefined) =>
  !language || language === ENGLISH_UK_LANGUAGE ? ENGLISH_US_LANGUAGE : language;

export const areRecipeLanguagesEquivalent = (
  recipeLanguage: string | null | undefined,
  appLanguage: string,
) => getRecipeTranslationLanguage(recipeLanguage) === getRecipeTranslationLanguage(appLanguage);
