import type { Recipe } from '#/core/recipes/records';
import { setLanguage, t } from '#/i18n';

import { getRecipeText, SECTIONS, type Section } from './recipeText';

const soup: Recipe = {
  uid: 'soup',
  name: ' Soup ',
  description: '',
  times: { prep_time: 10, total_time: 25 },
  servings: 4,
  ingredients: [
    { name: 'onion', english_name: 'onion', amount: [{ quantity: 1 }] },
    { name: 'stock', amount: [{ quantity: 2, unit: 'cups' }] },
    // From before lines were read.
    { sentence: 'salt' },
    { name: 'parsley', comment: { text: 'chopped' }, section: 'To serve' },
  ],
  directions: [{ text: 'Chop.' }, { text: 'Boil.' }, { text: 'Sprinkle.', section: 'To serve' }],
  notes: [{ text: 'Freezes well.' }],
  nutrition: {
    nutrients: [
      { name: 'Fat', amount: 2.5, unit: 'g' },
      { name: 'Calories', amount: 120 },
    ],
  },
};

const whole = `Recipe Name: Soup

Prep: 10 min  |  Total: 25 min

Servings: 4

Ingredients:
 1 onion 
 2 cups stock 
 salt 

To serve:
 parsley, chopped 

Directions:
1. Chop.
2. Boil.

To serve:
3. Sprinkle.

Notes:
  - Freezes well.

Nutrition Information:
  - Total Calories: 120 kcal
  - Fat: 2.5 g`;

const grams = (amount: number) => ({ amount, unit: 'g' });

test.each<[string, Recipe, Section[], string]>([
  ['all that there is', soup, Object.keys(SECTIONS) as Section[], whole],
  ['one section', soup, ['notes'], '\nNotes:\n  - Freezes well.'],
  [
    'nutrients without names',
    { uid: 'x', nutrition: { nutrients: [{ amount: 90 }, ...[1, 2, 3].map(grams)] } },
    ['nutrition'],
    '\nNutrition Information:\n  - Total Calories: 90 kcal\n  - Fat: 1 g\n  - Carbohydrates: 3 g',
  ],
  [
    'texts that are null',
    JSON.parse(
      '{ "uid": "x", "ingredients": [{ "sentence": null }], "notes": [{ "text": null }] }',
    ),
    ['ingredients', 'notes'],
    '\nNotes:\n  - ',
  ],
  ['nothing chosen', soup, [], ''],
  ['nothing to say', { uid: 'empty' }, Object.keys(SECTIONS) as Section[], ''],
])('%s', (_, recipe, sections, expected) => {
  expect(getRecipeText(recipe, sections, { scale: 1, system: 'Original' }, t)).toBe(expected);
});

test('in French a blank that never breaks stands before the colon', async () => {
  await setLanguage('fr');
  expect(getRecipeText(soup, ['servings'], { scale: 1, system: 'Original' }, t)).toBe(
    '\nPortions\u00a0: 4',
  );
});
