import { readAs } from '../rules/reading';
import type { DocumentStore, Fields } from '../types';

/** How much an action on a recipe says about its taste. Searches name no recipe. */
const weights: Record<string, number> = {
  recipe_saved: 3,
  recipe_rated: 3,
  added_to_folder: 2,
  added_to_grocery_list: 2,
  recipe_shared: 2,
  recipe_viewed: 1,
};

/** The dimensions that people see, from those of a recipe, all from 0 to 10. */
const dimensions: Record<string, string[]> = {
  umami: ['umami'],
  sweetness: ['sweetness'],
  aromatic: ['aromatic_allium', 'aromatic_spice'],
  spice: ['fieriness', 'warmth'],
  acidity: ['acidity'],
  richness: ['richness'],
};

const SAVES_TO_UNLOCK = 5;

type Taste = {
  display: Record<string, number>;
  meta: { total_saves: number; confidence: 'forming' | 'settled' };
};

/** The average taste of the recipes that a user dealt with, the dearer ones counting more. */
export function tasteFromSignals(store: DocumentStore, uid: string): Taste {
  const signals = store
    .query({ from: `users/${uid}/taste_profile_signals` })
    .map(({ fields }) => fields);
  const saves = signals.filter(({ type }) => type === 'recipe_saved').length;

  const display: Taste['display'] = {};
  const weighed = [...weighRecipes(signals)].flatMap(([recipe, weight]) => {
    // A signal can name any recipe, and the average of one would be that recipe's own taste.
    const path = `recipes/${recipe}/taste_profiles/latest`;
    const taste = readAs(store, { uid, claims: {} }, path)?.fields;
    return taste ? [{ taste, weight: taste.low_data_quality ? weight / 4 : weight }] : [];
  });
  const total = weighed.reduce((sum, { weight }) => sum + weight, 0);
  for (const [name, parts] of Object.entries(dimensions)) {
    if (!total) break;
    const score = ({ taste }: { taste: Fields }) =>
      Math.max(...parts.map((part) => numberIn(taste[part])));
    const sum = weighed.reduce((all, recipe) => all + recipe.weight * score(recipe), 0);
    display[name] = Math.round((sum / total) * 100) / 100;
  }
  const settled = saves >= SAVES_TO_UNLOCK && total > 0;
  return { display, meta: { total_saves: saves, confidence: settled ? 'settled' : 'forming' } };
}

/** People write these documents themselves. */
const numberIn = (value: unknown) => (Number.isFinite(value) ? (value as number) : 0);

function weighRecipes(signals: Fields[]): Map<string, number> {
  const recipes = new Map<string, number>();
  for (const { type, recipe_id: recipe } of signals) {
    const weight = numberIn(typeof type === 'string' && weights[type]);
    if (typeof recipe === 'string') recipes.set(recipe, (recipes.get(recipe) ?? 0) + weight);
  }
  return recipes;
}
