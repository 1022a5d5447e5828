import type { Recipe } from '#/core/recipes/records';

import {
  isSame,
  type RecipeFormValues,
  startValuesOf,
  withFlatLists,
} from '../form/recipeFormValues';
import {
  convertDirectionsToGroups,
  convertIngredientsToGroups,
  flattenDirections,
  flattenIngredients,
} from '../form/sections';

type Form = RecipeFormValues['recipe'];
type ListName = 'ingredients' | 'directions' | 'notes' | 'media';

/**
 * The form over what has become of its recipe on another device meanwhile. What only one side has
 * changed stays changed; where both changed a list, the lines of both are in it.
 */
export function withNewest(
  values: RecipeFormValues,
  edited: Recipe,
  newest: Recipe,
): RecipeFormValues {
  const mine = values.recipe;
  const start = startValuesOf(edited).recipe;
  const opened = startValuesOf(newest);
  const theirs = withFlatLists(opened, opened).recipe;

  const field = <Name extends keyof Form>(name: Name): Form[Name] =>
    isSame(mine[name], start[name]) ? theirs[name] : mine[name];

  /** Lines are told apart by what they say: some ids are made anew with each form. */
  function list<Name extends ListName>(
    name: Name,
    linesOf: (form: Form) => Form[Name],
    keyOf: (line: Form[Name][number]) => string,
  ): Form[Name][number][] {
    const keysOf = (form: Form) => linesOf(form).map(keyOf);
    // A list that seems empty may be one that couldn't be read.
    if (!theirs[name].length || isSame(keysOf(start), keysOf(theirs))) return mine[name];
    if (isSame(keysOf(mine), keysOf(start))) return theirs[name];
    return mergeLines(linesOf(start), linesOf(mine), linesOf(theirs), keyOf);
  }

  const ingredients = list(
    'ingredients',
    (form) => flattenIngredients(form.ingredientGroups),
    ({ section, user_input }) => `${section}\n${user_input}`,
  );
  const directions = list(
    'directions',
    (form) => flattenDirections(form.directionGroups),
    ({ section, text }) => `${section}\n${text}`,
  );
  return {
    ...values,
    recipe: {
      ...theirs,
      name: field('name'),
      description: field('description'),
      servings: field('servings'),
      times: field('times'),
      ingredients,
      ingredientGroups: convertIngredientsToGroups(ingredients),
      directions,
      directionGroups: convertDirectionsToGroups(directions),
      notes: list(
        'notes',
        (form) => form.notes,
        ({ text }) => String(text),
      ),
      media: list(
        'media',
        (form) => form.media,
        ({ id }) => id,
      ),
    },
  };
}

/** What a recipe says, to tell whether it is the one that this form has sent. */
export const wordsOf = ({ recipe }: RecipeFormValues) =>
  JSON.stringify([
    [recipe.name, recipe.description].map((text) => text.trim()),
    recipe.servings,
    [recipe.times.prep_time, recipe.times.cook_time],
    recipe.ingredients.map((line) => line.user_input || line.name),
    recipe.directions.map(({ text }) => text),
    recipe.notes.map(({ text }) => text),
  ]);

/** With what tells them apart, also where "Stir." is said twice. */
function withKeys<Line>(lines: readonly Line[], keyOf: (line: Line) => string) {
  const counts = new Map<string, number>();
  return lines.map((line) => {
    const text = keyOf(line);
    const count = (counts.get(text) ?? 0) + 1;
    counts.set(text, count);
    return { line, key: `${count} ${text}` };
  });
}

function mergeLines<Line>(
  start: readonly Line[],
  mine: readonly Line[],
  theirs: readonly Line[],
  keyOf: (line: Line) => string,
): Line[] {
  const newest = withKeys(theirs, keyOf);
  const before = new Set(withKeys(start, keyOf).map(({ key }) => key));
  const left = new Set(newest.map(({ key }) => key));
  const lines = withKeys(mine, keyOf).filter(({ key }) => left.has(key) || !before.has(key));
  // A new line stands behind the one that it was written behind.
  let place = 0;
  for (const added of newest) {
    const known = lines.findIndex(({ key }) => key === added.key);
    if (known >= 0) place = known + 1;
    else if (!before.has(added.key)) lines.splice(place++, 0, added);
  }
  return lines.map(({ line }) => line);
}
