import type { Ingredient } from '#/core/recipes/records';
import { readGroceryLine } from '../api/groceryLines';
import { readIngredient } from '../recipes/ingredientLine';
import type { Fields, Services } from '../types';
import { hoursAgo, readSeedRecipe, recipeNames } from './recipes';

function storeList(services: Services, id: string, listName: string, members: string[]) {
  const time = hoursAgo(services, 3).toISOString();
  services.store.set(`groceryList/${id}`, {
    listName,
    owner_uid: members[0],
    collaborators: members,
    permissions: Object.fromEntries(members.map((uid, i) => [uid, i ? 'editor' : 'admin'])),
    created_at: time,
    updated_at: time,
  });
  let count = 0;
  // The store lists items by their ids.
  return (ingredient: Ingredient, userId: string, recipeId = '', checked = false) => {
    const path = `groceryList/${id}/items/item-${String(++count).padStart(4, '0')}`;
    services.store.set(path, { ...(ingredient as Fields), recipeId, userId, checked });
  };
}

/** Mia's and Jonas's list: a recipe from each of them, and what they typed. */
export function seedGroceries(services: Services): void {
  const add = storeList(services, 'this-week', 'This week', ['mia', 'jonas']);
  for (const [recipeId, userId] of Object.entries({
    'miso-ramen': 'mia',
    'greek-salad': 'jonas',
  })) {
    const ingredients = services.store.get(`recipes/${recipeId}`)?.fields.ingredients ?? [];
    for (const [i, ingredient] of (ingredients as Ingredient[]).entries()) {
      add(ingredient, userId, recipeId, i === 1);
    }
  }
  for (const line of ['2 l milk', '6 apples', 'washing-up liquid']) {
    add(readGroceryLine(line), 'jonas');
  }
  add(readGroceryLine('500 g coffee'), 'mia', '', true);
}

/** Gives a person a list of as many different items as wanted, to see how the app bears it. */
export function fillGroceryList(services: Services, uid: string, count: number): void {
  const lines = recipeNames.flatMap((name) => readSeedRecipe(name).ingredients);
  const ingredients = lines.map(({ text }) => readIngredient(text));
  const different = new Map(ingredients.map((ingredient) => [ingredient.name, ingredient]));
  services.store.transaction(() => {
    const add = storeList(services, `${uid}-list`, 'Big shop', [uid]);
    for (const ingredient of [...different.values()].slice(0, count)) add(ingredient, uid);
  });
}
