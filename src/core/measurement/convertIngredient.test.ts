import { scaleAndConvertProcessedIngredientToGroceryItemIngredient } from '#/core/grocery/fromIngredients';
import type { Ingredient, MeasurementSystem } from '#/core/recipes/records';

import { readIngredient } from '../../../backend/recipes/ingredientLine';
import { convertIngredient } from './convertIngredient';
import { getDisplayName } from './getDisplayName';
import { showIngredient } from './shownIngredient';

const linesOf = (table: string) =>
  table
    .trim()
    .split('\n')
    .map((line) => line.split('|').map((cell) => cell.trim()));

/** quantity, unit and name | scale | system | amount shown */
const amounts = `
1.5 cup milk            | 1     | Original | 1 1/2 cups
1 T oil                 | 1     | Original | 1 tbsp
2 lb chicken_thighs     | 1     | Metric   | 910 g
1.0144 cup peas         | 1     | Original | 1 cup
0.125 kg peas           | 1     | Original | 125 g
1-2 cups milk           | 1     | US       | 1-2 cups
0.5 cup sugar           | 3     | Original | 1 1/2 cups
0.333 cup honey         | 3     | Original | 1 cup
2.97 cup peas           | 1     | Original | 3 cups
0.3125 cup peas         | 1     | Original | 1/4 cup + 1 tbsp
0.4375 cup peas         | 1     | Original | 1/4 cup + 3 tbsp
250 grams pasta         | 2     | Original | 500 g
3 cloves garlic         | 0.5   | Metric   | 1 1/2 cloves
1500 g potatoes         | 1     | Metric   | 1500 g
12 tsp sugar            | 1     | US       | 12 tsp
2.5 cm ginger           | 1     | US       | 2.5 cm
1 tbsp sugar            | 1     | Metric   | 12.5 g
0.125 tsp oregano       | 1     | Metric   | 1/8 tsp
10 cups flour           | 1     | Metric   | 1.2 kg
250 ml flour            | 1     | Metric   | 125 g
2 cups milk             | 1     | Metric   | 480 ml
1 cup chicken_stock     | 1     | Metric   | 240 ml
200 ml Milch            | 1     | Metric   | 200 ml
250 ml Buttermilch      | 1     | Metric   | 250 ml
1 cup unsalted_peanuts  | 1     | Metric   | 145 g
1 cup potatoes          | 1     | Metric   | 150 g
300 ml yogurt           | 4     | Metric   | 1.23 kg
1 cup honey             | 2     | Metric   | 680 g
5 cups lentils          | 1     | Metric   | 960 g
4-5 cups lentils        | 1     | Metric   | 770-960 g
1 constructor bricks    | 2     | Metric   | 2 constructor
0.00004 g gold          | 1     | Original |
1-2 cups flour          | 1     | Metric   | 120-240 g
8-10 cups flour         | 1     | Metric   | 960-1200 g
9-10 cups flour         | 1     | Metric   | 1.08-1.2 kg
100-200 g cheese        | 1     | US       | 3 1/2-7 oz
2-3 tbsp capers         | 2     | Original | 4-6 tbsp
2-3 tbsp capers         | 1     | Metric   | 2-3 tbsp
5 cups granola          | 1     | Metric   | 1.2 l
1 cup salted_caramels   | 1     | Metric   | 240 ml
5 ml vanilla_extract    | 1     | US       | 1 tsp
50 ml milk              | 1     | US       | 3 tbsp + 1 tsp
1 pint milk             | 1     | Metric   | 480 ml
2 can tuna              | 1     | Original | 2 cans
1 sticks butter         | 1     | Original | 1 stick
3 pieces chicken        | 1     | Original | 3 pieces
`;

test.each(linesOf(amounts))('%s × %s in %s', (line = '', scale, system, expected) => {
  const [quantities = '', unit, name] = line.split(' ');
  const [quantity, quantity_max] = quantities.split('-').map(Number);
  const markers: Ingredient['amount'] = quantity_max
    ? [{ quantity, quantity_max, unit, markers: ['RANGE'] }]
    : [{ quantity, unit }];
  const ingredient = { name: name?.replace('_', ' '), amount: markers };
  const shown = convertIngredient(ingredient, Number(scale), system as MeasurementSystem);
  expect(shown).toBe(expected);
});

/** What a text like "1 cup + 2 2/3 tbsp" comes to, in tablespoons. */
const tablespoonsIn = (text: string) =>
  text.split(' + ').reduce((sum, part) => {
    const [unit = '', ...numbers] = part.split(' ').reverse();
    const size = { tsp: 1 / 3, tbsp: 1, cup: 16, cups: 16 }[unit] ?? Number.NaN;
    const values = numbers.map((number) => {
      const [above, below = 1] = number.split('/').map(Number);
      return Number(above) / below;
    });
    return sum + size * values.reduce((a, b) => a + b, 0);
  }, 0);

test('whatever part of a cup or a spoon is multiplied, what is shown is never far off', () => {
  const parts = [1 / 8, 1 / 4, 1 / 3, 3 / 8, 1 / 2, 5 / 8, 2 / 3, 3 / 4, 7 / 8, 1, 1.0625];
  const tried = [0, 1, 2].flatMap((whole) =>
    parts.flatMap((part) =>
      [0.5, 1, 1.5, 2, 3, 7].flatMap((scale) =>
        ['cup', 'tbsp', 'tsp'].map((unit) => ({ quantity: whole + part, unit, scale })),
      ),
    ),
  );
  const wrong = tried.flatMap(({ quantity, unit, scale }) => {
    const text = convertIngredient({ amount: [{ quantity, unit }] }, scale, 'Original');
    const share = tablespoonsIn(text) / (tablespoonsIn(`1 ${unit}`) * quantity * scale);
    return Math.abs(share - 1) < 0.03 ? [] : `${quantity} ${unit} × ${scale}: ${text}`;
  });
  expect(wrong).toEqual([]);
});

/** a stored line that begins with "1 cup" | its name | doubled, in metric */
const weighed = `
1 cup lentils (190 g)                 | lentils      | 380 g
1 cup (about 130g) flour, sifted      | flour        | 260 g
1 cup Mehl (0,13 kg)                  | Mehl         | 0.26 kg
1 cup cream cheese (8 oz/225 g)       | cream cheese | 450 g
1 cup lentils (dried, 7 oz)           | lentils      | 396 g
1 cup lentils (1/2 lb)                | lentils      | 454 g
1 cup (7 1/2 ounces) brown sugar      | brown sugar  | 426 g
1 cup (8 oz) milk                     | milk         | 480 ml
1 cup cooked rice (from 60 g dry)     | cooked rice  | 315 g
1 cup flour, plus more to dust (20 g) | flour        | 240 g
`;

test.each(linesOf(weighed))('the weight that a line gives: %s', (sentence, name, expected) => {
  const ingredient = { sentence, name, amount: [{ quantity: 1, unit: 'cup' }] };
  expect(convertIngredient(ingredient, 2, 'Metric')).toBe(expected);
  expect(convertIngredient(ingredient, 2, 'US')).toBe('2 cups');
});

test.each([
  ['1-2 cups (190-380 g) lentils', '380-760 g', '760 g'],
  ['2 to 3 cups flour (260g to 390g)', '520-780 g', '780 g'],
  ['1-2 cups lentils (8 oz–1 lb)', '454-908 g', '908 g'],
  ['1-2 cups flour (130 g)', '240-480 g', '480 g'],
])('the weights of a range, doubled on the recipe and on the list: %s', (line, range, most) => {
  const ingredient = readIngredient(line);
  const [item = {}] = scaleAndConvertProcessedIngredientToGroceryItemIngredient([ingredient], 2);
  expect(convertIngredient(ingredient, 2, 'Metric')).toBe(range);
  expect(convertIngredient(item, 1, 'Metric', true)).toBe(most);
});

test('a stored volume gives way to the weight of the line, and a stored weight to nothing', () => {
  const lentils = { sentence: '1 cup lentils (190 g)', amount: [{ quantity: 1, unit: 'cup' }] };
  const shown = (amount: number, unit_short: string) =>
    convertIngredient({ ...lentils, measures: { metric: { amount, unit_short } } }, 1, 'Metric');
  expect([shown(237, 'ml'), shown(380, 'g')]).toEqual(['190 g', '380 g']);
});

test('shopping takes the upper end of a range', () => {
  const milk = readIngredient('1 to 2 cups milk');
  expect(convertIngredient(milk, 1, 'Original', true)).toBe('2 cups');
});

test('a list, which has no remarks, keeps the other food of a line', () => {
  const [item = {}] = scaleAndConvertProcessedIngredientToGroceryItemIngredient(
    [readIngredient('2 EL Zucker, 1 Prise Salz', '', 'de')],
    2,
  );
  expect(showIngredient(item, 1, 'Original', true)).toMatchObject({
    amount: '4 EL',
    name: 'Zucker, 2 Prisen Salz',
  });
});

const us = { amount: 2, unit_short: 'cups' };
const metric = { amount: 500, unit_short: 'g' };

test.each<[string, Ingredient, string[]]>([
  ['both', { measures: { us, metric } }, ['2 cups', '500 g', '2 cups']],
  ['only metric', { measures: { metric } }, ['500 g', '500 g', '17 1/2 oz']],
  ['only US', { measures: { us, metric: null } }, ['2 cups', '480 ml', '2 cups']],
  [
    'beside its own',
    { amount: [{ quantity: 1, unit: 'lb' }], measures: { us, metric } },
    ['1 lb', '500 g', '2 cups'],
  ],
])('amounts that are stored per system: %s', (_, ingredient, expected) => {
  const systems: MeasurementSystem[] = ['Original', 'Metric', 'US'];
  expect(systems.map((system) => convertIngredient(ingredient, 1, system))).toEqual(expected);
});

test('a name with its brand', () => {
  const oil = { name: 'Olivenöl', english_name: 'olive oil', brand_name: 'Sol' };
  expect([getDisplayName(oil), getDisplayName(oil, true, false)]).toEqual([
    'Olivenöl (Sol)',
    'olive oil',
  ]);
});

test.each([
  ['1 tbsp fresh thyme, or 1 tsp dried thyme', 'fresh thyme'],
  ['5 cups water, or 4 cups water and 1 cup wine', 'water'],
])('a list asks for nothing that is only taken instead: %s', (line, name) => {
  expect(showIngredient(readIngredient(line), 2, 'Original', true).name).toBe(name);
});
