import type { CollaboratorRole } from '#/core/folders/records';

export const MEAL_PLANS = 'mealplan';

/** A calendar of recipes that its members share. */
export interface MealPlan {
  uid: string;
  name: string;
  owner_uid: string;
  /** The creator comes first. */
  collaborators: string[];
  permissions: { [userId: string]: CollaboratorRole };
}

/** The planned days of one month. Dates read "2026-05-01"; the document's id is "2026-05". */
export interface MealPlanMonth {
  uid: string;
  plannedDates: { [date: string]: { recipeIds: string[]; updated_at: string } };
}
