import type { Recipe } from '#/core/recipes/records';
import type { DocumentStore, Fields } from '../types';

export type PricedRecipe = { id: string; recipe: Partial<Recipe> };

/** A recipe with the lists beside it, which hold where they aren't empty. */
export function pricedContent(store: DocumentStore, id: string, recipe: Fields): Partial<Recipe> {
  const beside = Object.entries(store.get(`recipes/${id}/content/latest`)?.fields ?? {});
  const lists = beside.filter(([, list]) => Array.isArray(list) && list.length > 0);
  return { ...recipe, ...Object.fromEntries(lists) } as Partial<Recipe>;
}
