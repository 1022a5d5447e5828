/** Recipes know one English. */
export const getRecipeTranslationLanguage = (language: string) =>
  language === 'en-GB' ? 'en' : language;

export const areRecipeLanguagesEquivalent = (recipeLanguage = 'en', appLanguage = 'en') =>
  getRecipeTranslationLanguage(recipeLanguage) === getRecipeTranslationLanguage(appLanguage);
