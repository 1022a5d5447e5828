import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import { createLogger } from '#/platform/logger';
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

const logger = createLogger({ component: 'PreferencesProvider' });

const PreferencesContext = createContext<PreferencesContextValue | null>(null);

/** The signed-in person's preferences, live for the whole app. */
export function PreferencesProvider({ children }: { children: ReactNode }) {
  const uid = useAuth().user?.uid;
  const [answer, setAnswer] = useState<{ uid: string; preferences: UserPreferences }>();

  useEffect(() => {
    if (!uid) return;
    return subscribeToUserPreferences(
      uid,
      (preferences) => setAnswer({ uid, preferences }),
      (error) => {
        logger.error('Error subscribing to user preferences', { error });
        setAnswer({ uid, preferences: defaults });
      },
    );
  }, [uid]);

  // After a change of account the last person's answer must not show.
  const own = answer && answer.uid === uid ? answer.preferences : undefined;
  return (
    <PreferencesContext
      value={{ userPreferences: own ?? defaults, isLoading: Boolean(uid) && !own }}
    >
      {children}
    </PreferencesContext>
  );
}

export function usePreferences(): PreferencesContextValue {
  const preferences = useContext(PreferencesContext);
  if (!preferences) throw new Error('usePreferences must be used within a PreferencesProvider');
  return preferences;
}
