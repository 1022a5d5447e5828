import { deleteClearedItems } from '#/core/grocery/items';
import { saveKeptRecipes } from '#/features/editor/saving/keptForms';
import { readUnreadLines } from '#/features/grocery/adding/typedLines';
import { sendKept } from '#/features/import/handOver/sendKept';
import { sendKeptReviews } from '#/features/reviews/write/saveReview';

import { eventBus } from '../events';

/** Goes on with what a closed app or a lost connection has left: imports, recipes, reviews, groceries. */
export function sendUnsentWork(): void {
  void sendKept();
  void sendKeptReviews();
  void readUnreadLines();
  void deleteClearedItems();
  void saveKeptRecipes().then((ids) => {
    for (const recipeId of ids) eventBus.publishEventRecipeUpdated({ recipeId });
  });
}
