import { scaleAndConvertProcessedIngredientToGroceryItemIngredient } from '#/core/grocery/fromIngredients';
import type { Ingredient, MeasurementSystem } from '#/core/recipes/records';

import { readIngredient } from '../../../backend/import/ingredientLine';
import { convertIngredient } from './convertIngredient';
import { getDisplayName } from './getDisplayName';

/** A line as people write it | as the recipe has it | metric | US */
const kitchen = `
2 cups all-purpose flour            | 2 cups     | 240 g           | 2 cups
2 1/4 cups (270 g) flour            | 2 1/4 cups | 270 g           | 2 1/4 cups
¾ cup rolled oats                   | 3/4 cups   | 63.75 g         | 3/4 cups
1 cup plus 2 tablespoons sugar      | 1 1/8 cups | 225 g           | 1 1/8 cups
½ cup brown sugar, packed           | 1/2 cups   | 110 g           | 1/2 cups
1/3 cup honey                       | 1/3 cups   | 78.86 ml        | 1/3 cups
1 1/2 cups whole milk               | 1 1/2 cups | 0.35 l          | 1 1/2 cups
1 cup buttermilk                    | 1 cup      | 236.59 ml       | 1 cup
1 cup sour cream                    | 1 cup      | 236.59 ml       | 1 cup
1/2 cup peanut butter               | 1/2 cups   | 113.5 g         | 1/2 cups
2 cups shredded mozzarella cheese   | 2 cups     | 226 g           | 2 cups
2 T soy sauce                       | 2 tbsp     | 29.57 ml        | 2 tbsp
1 t vanilla extract                 | 1 tsp      | 4.93 ml         | 1 tsp
3 tbsp olive oil                    | 3 tbsp     | 44.36 ml        | 3 tbsp
1 tablespoon salted butter, melted  | 1 tbsp     | 14.19 g         | 1 tbsp
1/4 tsp salt                        | 1/4 tsp    | 1.5 g           | 1/4 tsp
1 stick butter, softened            | 1 stick    | 113 g           | 1/2 cup
250 ml double cream                 | 250 ml     | 250 ml          | 8 1/2 fl oz
1,5 dl mjölk                        | 1.5 dl     | 150 ml          | 10 1/8 tbsp
1 l vegetable stock                 | 1 l        | 1 l             | 4 1/4 cups
1 quart chicken broth               | 1 qt       | 0.95 l          | 1 qt
12 fl oz beer                       | 12 fl oz   | 0.35 l          | 12 fl oz
200g spaghetti                      | 200 g      | 200 g           | 7 1/16 oz
1.5 kg potatoes, peeled             | 1.5 kg     | 1.5 kg          | 3 1/3 lb
200 g/7 oz dark chocolate           | 200 g      | 200 g           | 7 oz
8 oz cheddar cheese, grated         | 8 oz       | 226.8 g         | 8 oz
1 lb ground beef (80/20)            | 1 lb       | 0.45 kg         | 1 lb
2 lbs beef chuck                    | 2 lb       | 0.91 kg         | 2 lb
2-3 tbsp lemon juice                | 2-3 tbsp   | 29.57-44.36 ml  | 2-3 tbsp
1 to 2 cups water                   | 1-2 cup    | 236.59-473.18 ml | 1-2 cups
100-150 g parmesan                  | 100-150 g  | 100-150 g       | 3 1/2-5 1/4 oz
3–4 sprigs thyme                    | 3-4 sprigs | 3-4 sprigs      | 3-4 sprigs
1-2 jalapeños                       | 1-2        | 1-2             | 1-2
3 cloves garlic, minced             | 3 cloves   | 3 cloves        | 3 cloves
2 large eggs                        | 2          | 2               | 2
half an onion                       | 0.5        | 0.5             | 0.5
1 (14 oz) can coconut milk          | 1 can      | 1 can           | 1 can
2 x 400 g tins chopped tomatoes     | 2 tins     | 2 tins          | 2 tins
a handful of basil                  | 1 handful  | 1 handful       | 1 handful
pinch of saffron                    | 1 pinch    | 1 pinch         | 1 pinch
salt to taste                       |            |                 |
`;

const linesOf = (table: string) =>
  table
    .trim()
    .split('\n')
    .map((line) => line.split('|').map((cell) => cell.trim()));

test.each(linesOf(kitchen))('%s', (line = '', ...expected) => {
  const ingredient = readIngredient(line);
  const systems: MeasurementSystem[] = ['Original', 'Metric', 'US'];
  expect(systems.map((system) => convertIngredient(ingredient, 1, system))).toEqual(expected);
});

/** quantity, unit and name | scale | system | amount shown */
const amounts = `
1.5 cup milk            | 1     | Original | 1 1/2 cups
1 T oil                 | 1     | Original | 1 tbsp
2 lb chicken_thighs     | 1     | Metric   | 0.91 kg
1.0144 cup peas         | 1     | Original | 1 1/32 cups
0.125 kg peas           | 1     | Original | 0.13 kg
1-2 cups milk           | 1     | US       | 1-2 cups
0.5 cup sugar           | 3     | Original | 1 1/2 cups
0.333 cup honey         | 3     | Original | 1 cup
2.97 cup peas           | 1     | Original | 2 7/8 cups
0.3125 cup peas         | 1     | Original | 1/3 cups
0.4375 cup peas         | 1     | Original | 1/2 cups
250 grams pasta         | 2     | Original | 500 g
3 cloves garlic         | 0.5   | Metric   | 1.5 cloves
1500 g potatoes         | 1     | Metric   | 1500 g
12 tsp sugar            | 1     | US       | 12 tsp
2.5 cm ginger           | 1     | US       | 2.5 cm
1 tbsp sugar            | 1     | Metric   | 12.5 g
0.125 tsp oregano       | 1     | Metric   | 0.0729 g
10 cups flour           | 1     | Metric   | 1.2 kg
250 ml flour            | 1     | Metric   | 126.8 g
2 cups milk             | 1     | Metric   | 0.47 l
1 cup chicken_stock     | 1     | Metric   | 236.59 ml
200 ml Milch            | 1     | Metric   | 200 ml
250 ml Buttermilch      | 1     | Metric   | 250 ml
1 cup unsalted_peanuts  | 1     | Metric   | 236.59 ml
1 cup potatoes          | 1     | Metric   | 156 g
300 ml yogurt           | 4     | Metric   | 1200 ml
1 cup honey             | 2     | Metric   | 473.18 ml
5 cups lentils          | 1     | Metric   | 1.18 l
4-5 cups lentils        | 1     | Metric   | 946.35-1182.94 ml
1 constructor bricks    | 2     | Metric   | 2 constructor
0.00004 g gold          | 1     | Original |
1-2 cups flour          | 1     | Metric   | 120-240 g
8-10 cups flour         | 1     | Metric   | 960-1200 g
9-10 cups flour         | 1     | Metric   | 1.08-1.2 kg
100-200 g cheese        | 1     | US       | 3 1/2-7 1/16 oz
2-3 tbsp capers         | 2     | Original | 4-6 tbsp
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

/** a stored line that begins with "1 cup" | its name | doubled, in metric */
const weighed = `
1 cup lentils (190 g)                 | lentils      | 380 g
1 cup (about 130g) flour, sifted      | flour        | 260 g
1 cup Mehl (0,13 kg)                  | Mehl         | 0.26 kg
1 cup cream cheese (8 oz/225 g)       | cream cheese | 450 g
1 cup lentils (dried, 7 oz)           | lentils      | 396 g
1 cup lentils (1/2 lb)                | lentils      | 454 g
1 cup (7 1/2 ounces) brown sugar      | brown sugar  | 426 g
1 cup (8 oz) milk                     | milk         | 0.47 l
1 cup cooked rice (from 60 g dry)     | cooked rice  | 370 g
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

const us = { amount: 2, unit_short: 'cups' };
const metric = { amount: 500, unit_short: 'g' };

test.each<[string, Ingredient, string[]]>([
  ['both', { measures: { us, metric } }, ['2 cup', '500 g', '2 cup']],
  ['only metric', { measures: { metric } }, ['500 g', '500 g', '500 g']],
  ['only US', { measures: { us, metric: null } }, ['2 cup', '2 cup', '2 cup']],
  [
    'beside its own',
    { amount: [{ quantity: 1, unit: 'lb' }], measures: { us, metric } },
    ['1 lb', '500 g', '2 cup'],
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
