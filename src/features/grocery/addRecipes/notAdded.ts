import { failureText } from '#/core/failureText';
import type { Recipe } from '#/core/recipes/records';
import { t } from '#/i18n';
import { handleError } from '../handleError';

/** More names would fill the screen; the recipes themselves stay selected on it. */
const MOST_NAMES = 3;

/** Some recipes didn't get onto the list; `cause` is why the first of them didn't. */
export class NotAddedError extends Error {
  constructor(
    readonly recipes: readonly Recipe[],
    override readonly cause: unknown,
  ) {
    super('Not all recipes could be added');
  }
}

export function showNotAdded(error: Error): void {
  const { recipes, cause } = error as NotAddedError;
  const reason = failureText(cause, t('GlobalErrorModalText.GeneralError.body'));
  const names = recipes.slice(0, MOST_NAMES).map(({ name }) => name);
  if (recipes.length > MOST_NAMES) names.push('…');
  handleError(cause, [reason, '', t('AddRecipeToGroceryList.NotAdded'), ...names].join('\n'));
}
