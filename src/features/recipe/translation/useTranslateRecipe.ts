/*
 * Gives a screen the one action that fits the recipe now: translate it, restore the original, or
 * none. The recipe's state and the work of translating come from the recipe context; this hook
 * adds the loading screen, the error message and the tracking around it.
 */
import { AnalyticsEventName } from '#/analytics/events';
import { trackEvent } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { useOneAtATime } from '#/core/async/useOneAtATime';
import { showSimpleErrorModal } from '#/core/errorModal';
import { useTranslation } from '#/i18n';

import { useRecipeContext } from '../screen/RecipeContext';
import { areRecipeLanguagesEquivalent, getRecipeTranslationLanguage } from './recipeLanguages';

/** Lays the translation over the recipe or takes it away; nothing where there is nothing to translate. */
export function useTranslateRecipe(): (() => void) | undefined {
  const { t, i18n } = useTranslation();
  const { recipe, isTranslated, translateRecipe, restoreOriginal } = useRecipeContext();
  const oneAtATime = useOneAtATime();
  const appLanguage = i18n.language;
  // All hooks are called above this line, since their order must be the same on each render.
  if (!recipe || areRecipeLanguagesEquivalent(recipe.language, appLanguage)) return undefined;
  const { uid, language } = recipe;
  // With the app in `en-GB` the target is `en`, the form in which translations are looked up.
  const target = getRecipeTranslationLanguage(appLanguage);

  async function runRecipeTranslate() {
    // A stored translation is there in a moment.
    const isStored = recipe?.available_translations?.includes(target);
    if (!isStored) {
      const title = t('RecipePreviewScreen.Translation.Translating');
      eventBus.publishEventLoadingScreenShown({ title });
    }
    const isDone = await translateRecipe(target, language);
    // The loading screen goes before the outcome is looked at, so it doesn't stay behind the error
    // message.
    if (!isStored) eventBus.publishEventLoadingScreenDismissed();
    if (!isDone) {
      showSimpleErrorModal({
        title: t('RecipePreviewScreen.Translation.ErrorTitle'),
        message: t('RecipePreviewScreen.Translation.ErrorMessage'),
      });
      return;
    }
    trackEvent(AnalyticsEventName.FEATURE_USED, {
      feature: 'recipe_translation',
      recipe_id: uid,
      from_language: language ?? 'unknown',
      to_language: target,
      app_language: appLanguage,
    });
  }

  return isTranslated ? restoreOriginal : () => oneAtATime(runRecipeTranslate);
}
