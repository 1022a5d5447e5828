import { createContext, type ReactNode, useContext, useRef, useState } from 'react';

import type { Creator } from '#/core/creators/records';
import { applyTranslationToRecipe, isDmcaTakenDownRecipe } from '#/core/recipes/helpers';
import {
  MeasurementSystem,
  type Recipe,
  type RecipePreviewMode,
  type RecipeTranslation,
} from '#/core/recipes/records';
import { fetchRecipeContentByLanguage } from '#/core/recipes/translation';
import { usePreferences } from '#/features/accounts';

import { forgetTranslation, rememberTranslation } from '../translation/sessionTranslations';
import {
  type InitialView,
  type RecipeView,
  viewFrom,
  withLoaded,
  withOriginal,
} from './recipeView';

type RecipeContextValue = Omit<RecipeView, 'translation' | 'chosenSystem' | 'isModeGuessed'> & {
  /** The recipe in its own language, whatever is on show. */
  original: Recipe | null;
  isTranslated: boolean;
  isTranslating: boolean;
  system: MeasurementSystem;
  /** Puts a recipe on show, with everything that belongs to it. */
  setAllRecipeContextData: (view: RecipeView) => void;
  /** Changes the recipe with that id, unless another has been opened meanwhile. */
  setRecipe: (recipeId: string, changes: Partial<Recipe>) => void;
  setCreator: (creator: Creator | null) => void;
  setMode: (mode: RecipePreviewMode) => void;
  setScale: (scale: number) => void;
  setSystem: (system: MeasurementSystem) => void;
  /** False when there is no translation to be had, or one is on its way already. */
  translateRecipe: (language: string, sourceLanguage?: string) => Promise<boolean>;
  restoreOriginal: () => void;
  /** Says that the recipe on show is a translation, and of what. */
  setRecipeWithTranslation: (original: RecipeTranslation) => void;
};

const RecipeContext = createContext<RecipeContextValue | null>(null);

type Props = { children: ReactNode; initialValue?: InitialView };

/** The one recipe that the screens, sheets and overlays of the recipe stack are about. */
export function RecipeContextProvider({ children, initialValue }: Props) {
  const [view, setView] = useState(() => viewFrom(initialValue));
  const [isTranslating, setIsTranslating] = useState(false);
  // A second press may come before the screen is drawn again.
  const isAsking = useRef(false);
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
    if (!original || isAsking.current) return false;
    const { uid } = original;
    isAsking.current = true;
    setIsTranslating(true);
    const translated = await fetchRecipeContentByLanguage(uid, language, sourceLanguage);
    isAsking.current = false;
    setIsTranslating(false);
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
        original,
        isTranslated,
        isTranslating,
        system: chosenSystem ?? userPreferences.preferredUnits ?? MeasurementSystem.Original,
        setAllRecipeContextData: (loaded) => setView((shown) => withLoaded(shown, loaded)),
        setRecipe,
        setCreator: (creator) => change({ creator }),
        setMode: (mode) => change({ mode }),
        setScale: (scale) => change({ scale }),
        setSystem: (system) => change({ chosenSystem: system }),
        translateRecipe,
        restoreOriginal,
        setRecipeWithTranslation: (content) => setView((shown) => withOriginal(shown, content)),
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
