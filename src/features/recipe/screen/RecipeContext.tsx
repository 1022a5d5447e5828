import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useContext,
  useState,
} from 'react';

import { applyTranslationToRecipe } from '#/core/recipes/helpers';
import { MeasurementSystem, type Recipe } from '#/core/recipes/records';
import { usePreferences } from '#/features/accounts';

import { EMPTY_VIEW, type RecipeView } from './recipeView';

type RecipeContextValue = Omit<RecipeView, 'translation' | 'chosenSystem'> & {
  /** The recipe in its own language, whatever is on show. */
  original: Recipe | null;
  isTranslated: boolean;
  system: MeasurementSystem;
  setView: Dispatch<SetStateAction<RecipeView>>;
  setScale: (scale: number) => void;
  setSystem: (system: MeasurementSystem) => void;
};

const RecipeContext = createContext<RecipeContextValue | null>(null);

/** The one recipe that the screens, sheets and overlays of the recipe stack are about. */
export function RecipeContextProvider({ children }: { children: ReactNode }) {
  const [view, setView] = useState(EMPTY_VIEW);
  const { userPreferences } = usePreferences();
  const { recipe: original, translation, chosenSystem, ...rest } = view;
  const recipe =
    original && translation ? applyTranslationToRecipe(original, translation) : original;

  return (
    <RecipeContext
      value={{
        ...rest,
        recipe,
        original,
        isTranslated: translation !== null,
        system: chosenSystem ?? userPreferences.preferredUnits ?? MeasurementSystem.Original,
        setView,
        setScale: (scale) => setView((current) => ({ ...current, scale })),
        setSystem: (system) => setView((current) => ({ ...current, chosenSystem: system })),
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
