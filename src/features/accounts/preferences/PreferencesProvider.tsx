import { createContext, type ReactNode, useContext } from 'react';
import { useLive } from '#/core/backend/live';
import { useAuth } from '../auth/useAuth';
import { subscribeToUserPreferences } from './preferencesDocument';
import type { UserPreferences } from './userPreferences';

type PreferencesContextValue = {
  userPreferences: UserPreferences;
  /** Until the signed-in person's own preferences have arrived. */
  isLoading: boolean;
};

/** What a reader sees while nothing is known of the person. Never write it back. */
const defaults: UserPreferences = {
  diets: ['Classic'],
  preferredUnits: 'Original',
  nutritionGoals: { calories: 2000 },
  hideScanInfoPopup: false,
  hideUploadImageInfoPopup: false,
  hideRecipePromoCard: false,
  hideTavoEducationCard: false,
  ftuWelcomeBannerFollowStepCompleted: false,
  hideFolderShareModal: false,
  hideGroceryListShareModal: false,
  hidePlatesEducationModal: false,
  hideProfilePlatesEducationModal: false,
  hideReduceRecipeCostEducationModal: false,
};

const PreferencesContext = createContext<PreferencesContextValue | null>(null);

/** The signed-in person's preferences, live for the whole app. */
export function PreferencesProvider({ children }: { children: ReactNode }) {
  const uid = useAuth().user?.uid;
  const { data, isUnknown, error } = useLive(uid ?? null, subscribeToUserPreferences, defaults);
  const userPreferences = error ? defaults : data;
  return (
    <PreferencesContext value={{ userPreferences, isLoading: isUnknown }}>
      {children}
    </PreferencesContext>
  );
}

export function usePreferences(): PreferencesContextValue {
  const preferences = useContext(PreferencesContext);
  if (!preferences) throw new Error('usePreferences must be used within a PreferencesProvider');
  return preferences;
}
