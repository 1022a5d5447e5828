import { createContext, type ReactNode, useContext, useState } from 'react';

import { applyTranslationToRecipe, isDmcaTakenDownRecipe } from '#/core/recipes/helpers';
import { MeasurementSystem, type Recipe } from '#/core/recipes/records';
import { fetchRecipeContentByLanguage } from '#/core/recipes/translation';
import { usePreferences } from '#/features/accounts';

import { forgetTranslation, rememberTranslation } from '../translation/sessionTranslations';
import { EMPTY_VIEW, type RecipeView, withLoaded } from './recipeView';

type RecipeContextValue = Omit<RecipeView, 'translation' | 'chosenSystem'> & {
  isTranslated: boolean;
  system: MeasurementSystem;
  /** Puts a recipe on show, with everything that belongs to it. */
  setAllRecipeContextData: (view: RecipeView) => void;
  /** Changes the recipe with that id, unless another has been opened meanwhile. */
  setRecipe: (recipeId: string, changes: Partial<Recipe>) => void;
  setScale: (scale: number) => void;
  setSystem: (system: MeasurementSystem) => void;
  /** False when there is no translation to be had. */
  translateRecipe: (language: string, sourceLanguage?: string) => Promise<boolean>;
  restoreOriginal: () => void;
};

const RecipeContext = createContext<RecipeContextValue | null>(null);

/** The one recipe that the screens, sheets and overlays of the recipe stack are about. */
export function RecipeContextProvider({ children }: { children: ReactNode }) {
  const [view, setView] = useState(EMPTY_VIEW);
  const { userPreferences } = usePreferences();
  const { recipe: original, translation, chosenSystem, ...rest } = view;
  const isTranslated = translation !== null && !isDmcaTakenDownRecipe(original);
  const recipe =
    original && isTranslated ? applyTranslationToRecipe(original, translation) : original;

  const change = (changes: Partial<RecipeView>) => setView((shown) => ({ ...shown, ...changes }));

  const setRecipe = (recipeId: string, changes: Partial<Recipe>) =>
    setView((shown) =>
      shown.recipe?.uid === recipeId
        ? { ...shown, recipe: { ...shown.recipe, ...changes } }
        : shown,
    );

  async function translateRecipe(language: string, sourceLanguage?: string) {
    if (!original) return false;
    const { uid } = original;
    const translated = await fetchRecipeContentByLanguage(uid, language, sourceLanguage);
    if (!translated) return false;
    rememberTranslation(uid, language);
    setView((shown) => (shown.recipe?.uid === uid ? { ...shown, translation: translated } : shown));
    return true;
  }

  function restoreOriginal() {
    if (original) forgetTranslation(original.uid);
    change({ translation: null });
  }

  return (
    <RecipeContext
      value={{
        ...rest,
        recipe,
        isTranslated,
        system: chosenSystem ?? userPreferences.preferredUnits ?? MeasurementSystem.Original,
        setAllRecipeContextData: (loaded) => setView((shown) => withLoaded(shown, loaded)),
        setRecipe,
        setScale: (scale) => change({ scale }),
        setSystem: (system) => change({ chosenSystem: system }),
        translateRecipe,
        restoreOriginal,
      }}
    >
      {children}
    </RecipeContext>
  );
}

export function useRecipeContext(): RecipeContextValue {
  const view = useContext(RecipeContext);
  if (!view) throw new Error('useRecipeContext must be used within a RecipeContextProvider');
  return view;
}
