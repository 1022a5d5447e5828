import { arrayRemove, arrayUnion, getDocument, setDoc } from '#/core/backend/documents';
import { subscribeToDocument } from '#/core/backend/live';
import { MEAL_PLANS, type MealPlanMonth } from './records';

// No screen calls addRecipeToMealPlan, addRecipesToMultipleDates, removeRecipeFromMealPlan,
// getMealPlanForMonth and subscribeMealPlanForMonth yet.

const monthsOf = (planId: string) => `${MEAL_PLANS}/${planId}/months`;
const monthOf = (date: string) => date.slice(0, 7);

/** Merges, so that what others plan at the same time stays. */
function changeDay(planId: string, date: string, recipeIds: unknown): Promise<void> {
  const plannedDates = { [date]: { recipeIds, updated_at: new Date().toISOString() } };
  return setDoc(monthsOf(planId), monthOf(date), { plannedDates }, { merge: true });
}

export const addRecipesToMealPlan = (planId: string, date: string, recipeIds: readonly string[]) =>
  changeDay(planId, date, arrayUnion(...recipeIds));

export const addRecipeToMealPlan = (planId: string, date: string, recipeId: string) =>
  addRecipesToMealPlan(planId, date, [recipeId]);

export async function addRecipesToMultipleDates(
  planId: string,
  dates: readonly string[],
  recipeIds: readonly string[],
): Promise<void> {
  await Promise.all(dates.map((date) => addRecipesToMealPlan(planId, date, recipeIds)));
}

export const removeRecipeFromMealPlan = (planId: string, date: string, recipeId: string) =>
  changeDay(planId, date, arrayRemove(recipeId));

/** The month that `date` lies in; null while nothing is planned in it. */
export const getMealPlanForMonth = (planId: string, date: string) =>
  getDocument<MealPlanMonth>(monthsOf(planId), monthOf(date));

/** Hands over nothing until the month's first day is planned. */
export const subscribeMealPlanForMonth = (
  planId: string,
  date: string,
  onMonth: (month: MealPlanMonth) => void,
) =>
  subscribeToDocument<MealPlanMonth>(
    `${monthsOf(planId)}/${monthOf(date)}`,
    (month) => month && onMonth(month),
    () => {},
  );
