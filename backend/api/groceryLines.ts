import type { Ingredient } from '#/core/recipes/records';
import { readIngredient } from '../import/ingredientLine';
import { ApiError, type ApiRoutes } from '../types';
import { textIn } from './input';

/** A list shows amount and name only, so whatever else was typed stays in the name. */
export function readGroceryLine(line: string): Ingredient {
  const read = readIngredient(line);
  const item = { ...read, user_input: line, aisle: read.aisle || 'Other' };
  if (!read.name || !read.amount?.length) return { ...item, name: line, amount: [] };
  const remarks = [read.preparation, read.purpose, read.comment]
    .flatMap((remark) => remark?.text || [])
    .join(', ')
    .replace(/#(\d+)\$(\d+)/g, '$1/$2');
  return remarks ? { ...item, name: `${read.name} (${remarks})` } : item;
}

export const groceryLineRoutes: ApiRoutes = {
  'POST /process_ingredient_ai': ({ body }) => {
    const line = textIn(body, 'ingredient');
    if (!line) throw new ApiError(400, 'The request needs "ingredient".');
    return { data: readGroceryLine(line) };
  },
};
