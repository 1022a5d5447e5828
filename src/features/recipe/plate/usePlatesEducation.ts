import { useState } from 'react';

import { trackEvent } from '#/analytics/track';
import type { Recipe } from '#/core/recipes/records';
import { updateUserPreferences, useAuth, usePreferences } from '#/features/accounts';
import { createLogger } from '#/platform/logger';

const logger = createLogger({ component: 'Header' });

/** Before the first photo it is explained what these photos are for, until that was closed once. */
export function usePlatesEducation(recipe: Recipe, addPhoto: () => void) {
  const userId = useAuth().user?.uid;
  const { userPreferences, isLoading } = usePreferences();
  const [isVisible, setIsVisible] = useState(false);
  const track = (step: 'viewed' | 'dismissed' | 'cta_tapped') => {
    const { uid: recipe_id, creator_id } = recipe;
    trackEvent(`plates_education_${step}`, { recipe_id, ...(creator_id && { creator_id }) });
  };

  function close() {
    setIsVisible(false);
    if (!userId) return;
    updateUserPreferences(userId, { hidePlatesEducationModal: true }, { mayWait: true }).catch(
      (error) =>
        logger.warn('persistHidePlatesEducationModal: updateUserPreferences failed', {
          recipeId: recipe.uid,
          error,
        }),
    );
  }

  return {
    isVisible,
    isLoading,
    /** The way to a first photo. */
    start() {
      if (userPreferences.hidePlatesEducationModal) return addPhoto();
      track('viewed');
      setIsVisible(true);
    },
    goOn() {
      track('cta_tapped');
      close();
      addPhoto();
    },
    dismiss() {
      track('dismissed');
      close();
    },
  };
}
