import type { TextKey, Translate } from '#/i18n';

import { GROUP_BY_ENUM, type GroupBy } from './grouping';

/** The back end files groceries under these English names, and everyone who shares a list reads them. */
const AISLES: Record<string, TextKey> = {
  Produce: 'GroceryListScreen.Aisles.Produce',
  Meat: 'GroceryListScreen.Aisles.Meat',
  Seafood: 'GroceryListScreen.Aisles.Seafood',
  Dairy: 'GroceryListScreen.Aisles.Dairy',
  Bakery: 'GroceryListScreen.Aisles.Bakery',
  'Pasta, rice and grains': 'GroceryListScreen.Aisles.PastaRiceAndGrains',
  Baking: 'GroceryListScreen.Aisles.Baking',
  'Canned goods': 'GroceryListScreen.Aisles.CannedGoods',
  'Oils and condiments': 'GroceryListScreen.Aisles.OilsAndCondiments',
  Spices: 'GroceryListScreen.Aisles.Spices',
  'Nuts and seeds': 'GroceryListScreen.Aisles.NutsAndSeeds',
  Chilled: 'GroceryListScreen.Aisles.Chilled',
  Frozen: 'GroceryListScreen.Aisles.Frozen',
  Snacks: 'GroceryListScreen.Aisles.Snacks',
  Drinks: 'GroceryListScreen.Aisles.Drinks',
  Household: 'GroceryListScreen.Aisles.Household',
  'Personal care': 'GroceryListScreen.Aisles.PersonalCare',
  Baby: 'GroceryListScreen.Aisles.Baby',
  Pets: 'GroceryListScreen.Aisles.Pets',
  Other: 'GroceryListScreen.Aisles.Other',
};

/** What stands above a section: its aisle in the app's language, or the recipe's own name. */
export function getSectionTitle(name: string, sortOption: GroupBy, t: Translate): string {
  if (sortOption === GROUP_BY_ENUM.BY_RECIPE) {
    return name === 'Others' ? t('GroceryListScreen.Aisles.Others') : name;
  }
  const key = Object.hasOwn(AISLES, name) ? AISLES[name] : undefined;
  return key ? t(key) : name;
}
