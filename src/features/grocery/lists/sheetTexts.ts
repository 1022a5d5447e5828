/*
 * Gives the translation keys of the list sheets for each kind of item, so that one set of
 * components serves them all. `as const` keeps the keys as literals, and `satisfies` rejects any
 * that the translations lack.
 */
import type { TextKey } from '#/i18n';

/** The sheets that choose and name a list serve meal plans too, in other words. */
export const SHEET_TEXTS = {
  GroceryList: {
    switch: 'GroceryListScreen.SwitchList.title',
    select: 'GroceryListScreen.SelectList.title',
    createButton: 'GroceryListScreen.SwitchList.buttonText',
    createTitle: 'GroceryListScreen.CreateNewList.title',
    nameLabel: 'GroceryListScreen.CreateNewList.listName',
  },
  MealPlan: {
    switch: 'MealPlanScreen.SwitchPlan.title',
    select: 'MealPlanScreen.SelectPlan.title',
    createButton: 'MealPlanScreen.SwitchPlan.buttonText',
    createTitle: 'MealPlanScreen.CreateNewPlan.title',
    nameLabel: 'MealPlanScreen.CreateNewPlan.planName',
  },
} as const satisfies Record<string, Record<string, TextKey>>;

/**
 * Follows the table, so a new entry there is accepted as an `itemType` at once.
 */
export type ShareableItemType = keyof typeof SHEET_TEXTS;
