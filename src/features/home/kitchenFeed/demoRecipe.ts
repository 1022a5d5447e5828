import { useEffect } from 'react';

import { useRead } from '#/core/async/useRead';
import type { OnboardingDemoRecipeConfig } from '#/core/store/remoteConfigSlice';
import { clearOnboardingDemoRecipeSaved, getOnboardingDemoRecipeSaved } from '#/features/accounts';
import type { KitchenListItem } from '#/features/kitchen';

type Items = readonly KitchenListItem[];

/** The recipes that the person brought in: without the one that everybody is given. */
export function countUserImportedKitchenRecipes(
  recipes: Items,
  demo: Partial<OnboardingDemoRecipeConfig> | undefined,
): number {
  const hasDemo = recipes.some(({ uid }) => [demo?.recipe_id, demo?.web_recipe_id].includes(uid));
  return recipes.length - Number(hasDemo);
}

/** True while the only recipe may be the one that the first-run pages put there. */
export function useOnboardingDemoRecipe(userId: string | undefined, recipes: Items): boolean {
  const { data: isSaved = false, refresh } = useRead(userId ?? null, getOnboardingDemoRecipeSaved);
  const isPast = isSaved && recipes.length > 1;
  useEffect(() => {
    if (isPast && userId) clearOnboardingDemoRecipeSaved(userId).then(refresh);
  }, [isPast, userId, refresh]);
  return isSaved && !isPast;
}
