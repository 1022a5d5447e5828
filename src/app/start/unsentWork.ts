import { attachKeptPhotos } from '#/core/reviews/writing';
import { saveKeptRecipes } from '#/features/editor/saving/keptForms';
import { readUnreadLines } from '#/features/grocery/adding/typedLines';
import { sendKept } from '#/features/import/handOver/sendKept';

import { eventBus } from '../events';

/** Goes on with what a closed app or a lost connection has left: imports, recipes, photos, groceries. */
export function sendUnsentWork(): void {
  void sendKept();
  void attachKeptPhotos();
  void readUnreadLines();
  void saveKeptRecipes().then((ids) => {
    for (const recipeId of ids) eventBus.publishEventRecipeUpdated({ recipeId });
  });
}
