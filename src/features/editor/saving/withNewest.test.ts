/*
 * Checks a three-way merge of recipe steps. A case names the steps the form began with, those of
 * this device, those of the other one and the merged outcome, all as comma-separated strings.
 */
import type { Recipe } from '#/core/recipes/records';

import { startValuesOf, withFlatLists } from '../form/recipeFormValues';
import { withNewest } from './withNewest';

const recipe = (steps: string): Recipe => ({
  uid: 'pudding',
  directions: steps.split(', ').map((text) => ({ text })),
});

// In the first case one side adds Eat and the other a second Stir, both behind Heat; theirs comes
// first, which gives Stir, Heat, Stir, Eat.
test.each([
  [
    'a step that is said twice',
    'Stir, Heat',
    'Stir, Heat, Eat',
    'Stir, Heat, Stir',
    'Stir, Heat, Stir, Eat',
  ],
  [
    'a step behind a repeated one',
    'Stir, Heat, Stir',
    'Mix, Stir, Heat, Stir',
    'Stir, Heat, Stir, Chill',
    'Mix, Stir, Heat, Stir, Chill',
  ],
  ['one that both have added', 'Stir', 'Stir, Eat', 'Stir, Eat, Nap', 'Stir, Eat, Nap'],
  [
    'one that they have deleted',
    'Stir, Heat, Stir',
    'Stir, Heat, Stir, Eat',
    'Stir, Heat',
    'Stir, Heat, Eat',
  ],
])('%s keeps its place between the changes of two devices', (_, start, mine, theirs, expected) => {
  const opened = startValuesOf(recipe(start));
  const newest = startValuesOf(recipe(theirs));
  const form = withFlatLists(startValuesOf(recipe(mine)), opened);
  const { directions } = withNewest(form.recipe, opened.recipe, newest.recipe);
  expect(directions.map(({ text }) => text).join(', ')).toBe(expected);
});
