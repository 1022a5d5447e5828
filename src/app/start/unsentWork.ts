import { saveKeptRecipes } from '#/core/recipes/writing';
import { attachKeptPhotos } from '#/core/reviews/writing';
import { sendKept } from '#/features/import/handOver/sendKept';

import { eventBus } from '../events';

/** Goes on with what the app was closed over: imports, recipes, and photos on their way up. */
export function sendUnsentWork(): void {
  void sendKept();
  void attachKeptPhotos();
  void saveKeptRecipes().then((ids) => {
    for (const recipeId of ids) eventBus.publishEventRecipeUpdated({ recipeId });
  });
}
