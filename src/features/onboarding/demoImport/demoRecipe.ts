import { withTimeLimit } from '#/core/async/timeLimit';
import { fetchFullRecipe } from '#/core/recipes/documents';
import { addRecipeToKitchen } from '#/core/recipes/kitchen';
import { importRecipeFromLinkAsync } from '#/core/recipes/processing';
import { selectOnboardingDemoRecipeConfig } from '#/core/store/remoteConfigSlice';
import { store } from '#/core/store/store';
import type { UserPreferenceSaveRecipesFrom } from '#/features/accounts';

const configuration = () => selectOnboardingDemoRecipeConfig(store.getState());

export const demoRecipeId = (): string | undefined => configuration()?.recipe_id || undefined;

/** What the import page's browser saves. */
export const browserDemoRecipeId = (): string | undefined =>
  configuration()?.web_recipe_id || demoRecipeId();

/** What is imported when the demo recipe can't be read. */
export function fallbackLinkFor(source: UserPreferenceSaveRecipesFrom): string | undefined {
  const links: Record<string, string | undefined> | undefined = configuration()?.fallback_urls;
  return links?.[source.toLowerCase()] || undefined;
}

/** Also makes sure that the demo recipe can be read. */
export async function readDemoRecipe() {
  const id = demoRecipeId();
  if (!id) throw new Error('No demo recipe ID configured');
  return withTimeLimit(fetchFullRecipe(id));
}

export async function addToKitchenById(userId: string, recipeId: string): Promise<void> {
  await addRecipeToKitchen(userId, await fetchFullRecipe(recipeId));
}

/** True when something came, or is on its way, into the kitchen. */
export async function addDemoRecipe(userId: string, fallbackLink?: string): Promise<boolean> {
  try {
    await addRecipeToKitchen(userId, await readDemoRecipe());
    return true;
  } catch {
    if (!fallbackLink) return false;
    await importRecipeFromLinkAsync(fallbackLink);
    return true;
  }
}
