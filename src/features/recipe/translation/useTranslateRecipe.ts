import { useRef } from 'react';

import { AnalyticsEventName } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { showSimpleErrorModal } from '#/core/errorModal';
import { fetchRecipeContentByLanguage } from '#/core/recipes/translation';
import { getLanguage, useTranslation } from '#/i18n';

import { useRecipeContext } from '../screen/RecipeContext';
import { areRecipeLanguagesEquivalent, getRecipeTranslationLanguage } from './recipeLanguages';
import { forgetTranslation, rememberTranslation } from './sessionTranslations';

/** Lays the translation over the recipe or takes it away; nothing where there is nothing to translate. */
export function useTranslateRecipe(): (() => void) | undefined {
  const { t } = useTranslation();
  const { original: recipe, isTranslated, setView } = useRecipeContext();
  const isTranslating = useRef(false);
  const appLanguage = getLanguage() ?? 'en';
  if (!recipe || areRecipeLanguagesEquivalent(recipe.language, appLanguage)) return undefined;
  const { uid, language } = recipe;
  const target = getRecipeTranslationLanguage(appLanguage);

  async function translate() {
    // A stored translation is there in a moment.
    const isStored = recipe?.available_translations?.includes(target);
    if (!isStored) {
      const title = t('RecipePreviewScreen.Translation.Translating');
      eventBus.publishEventLoadingScreenShown({ title });
    }
    const translation = await fetchRecipeContentByLanguage(uid, target, language);
    if (!isStored) eventBus.publishEventLoadingScreenDismissed();
    if (!translation) {
      showSimpleErrorModal({
        title: t('RecipePreviewScreen.Translation.ErrorTitle'),
        message: t('RecipePreviewScreen.Translation.ErrorMessage'),
      });
      return;
    }
    rememberTranslation(uid, target);
    // Another recipe may have been opened meanwhile.
    setView((view) => (view.recipe?.uid === uid ? { ...view, translation } : view));
    trackEvent(AnalyticsEventName.FEATURE_USED, {
      feature: 'recipe_translation',
      recipe_id: uid,
      from_language: language ?? 'unknown',
      to_language: target,
      app_language: appLanguage,
    });
  }

  return () => {
    if (isTranslating.current) return;
    if (isTranslated) {
      forgetTranslation(uid);
      setView((view) => ({ ...view, translation: null }));
      return;
    }
    isTranslating.current = true;
    translate().finally(() => {
      isTranslating.current = false;
    });
  };
}
