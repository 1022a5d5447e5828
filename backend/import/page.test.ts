import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { RecipeDraft } from '../recipes/draft';
import { readRecipePage } from './page';

const SITE = 'https://small-stove.example/recipes/';
const sample = (name: string) =>
  readFileSync(join(__dirname, '../samples/pages', `${name}.html`), 'utf8');
const page = (name: string) => readRecipePage(sample(name), SITE) as RecipeDraft;
const lines = (list: RecipeDraft['ingredients']) =>
  list.map(({ text, section }) => (section ? `${section}: ${text}` : text));

test('a blog: the data with the titles that only the page shows, and no advertising', () => {
  const recipe = page('lemon-orzo');
  expect(recipe).toMatchObject({
    name: 'Baked Lemon Orzo with Crispy Chickpeas',
    author: 'Nora Feld',
    description: 'One dish in the oven, one tray above it.',
    servings: 4,
    times: { prep_time: 15, cook_time: 35, total_time: 50 },
    language: 'en-US',
    notes: ['No orzo? Any small pasta works, and so does risotto rice with 200 ml more stock.'],
  });
  expect(lines(recipe.ingredients)).toEqual([
    'For the orzo: 300 g orzo',
    'For the orzo: 700 ml hot vegetable stock',
    'For the orzo: 2 lemons',
    'For the orzo: 150 g feta',
    'For the chickpeas: 1 (14 oz) can chickpeas, drained and patted dry',
    'For the chickpeas: 2 tablespoons (30 ml) olive oil',
    'For the chickpeas: 1½ tsp smoked paprika',
    'For the chickpeas: salt & pepper, to taste',
  ]);
  expect(lines(recipe.directions)).toEqual([
    'Bake the orzo: Heat the oven to 200°C (400°F).',
    expect.stringMatching(/^Bake the orzo: Stir orzo, stock .* for 30 minutes\.$/),
    'Crisp the chickpeas: Toss the chickpeas with oil and paprika. Roast them above the orzo for 20 minutes.',
    'Crisp the chickpeas: Fold the feta into the orzo and scatter with chickpeas.',
  ]);
  expect(recipe.pictures).toHaveLength(1);
  expect(recipe.pictures[0]).toMatch(/^https:\/\/small-stove\.example\/samples\/pictures\//);
  const amounts = recipe.nutrition?.nutrients?.map(({ name, amount }) => [name, amount]);
  expect(Object.fromEntries(amounts ?? [])).toMatchObject({
    Calories: 561,
    'Saturated Fat': 6.5,
    Sodium: 1140,
  });
});

test('a German page: steps in a list, sections among the ingredients', () => {
  const recipe = page('plum-cake');
  expect(recipe).toMatchObject({
    name: 'Saftiger Zwetschgenkuchen',
    author: 'Backstube Lindenhof',
    servings: 12,
    times: { prep_time: 40, cook_time: 90, total_time: 130 },
  });
  expect(recipe.ingredients[4]).toEqual({
    text: '1,5 kg Zwetschgen, entsteint',
    section: 'Für den Belag',
  });
  expect(recipe.directions).toHaveLength(3);
});

test('microdata: what stands inside other things stays there', () => {
  const recipe = page('bean-soup');
  expect(recipe).toMatchObject({
    name: 'White bean soup with sage',
    author: 'Ruth Amsel',
    servings: 6,
    times: { prep_time: 15, cook_time: 60, total_time: 75 },
  });
  expect(lines(recipe.ingredients)[0]).toBe('500 g dried white beans, soaked overnight');
  expect(recipe.directions).toHaveLength(3);
  expect(recipe.nutrition?.nutrients?.[0]?.amount).toBe(310);
});

test('faulty data: texts with line breaks, all steps in one', () => {
  const recipe = page('oven-pancake');
  expect(recipe).toMatchObject({ servings: 3, times: { total_time: 35 } });
  expect(lines(recipe.ingredients)).toEqual([
    '3 large eggs',
    '175 ml whole milk',
    '100 g plain flour',
    '40 g butter',
    'lemon and sugar, to serve',
  ]);
  expect(recipe.directions.map(({ text }) => text.split(' ')[0])).toEqual([
    'Heat',
    'Whisk',
    'Melt',
  ]);
});

test('a blog without data: no menu, story, advertising, farewell or comment', () => {
  const recipe = page('leek-gratin');
  expect(recipe).toMatchObject({ name: 'Leek gratin', servings: 4, times: { total_time: 50 } });
  expect(lines(recipe.ingredients)).toEqual([
    '6 leeks, trimmed',
    '300 ml double cream',
    'salt and pepper',
    'Topping: 100 g gruyère, grated',
    'Topping: 3 tbsp breadcrumbs',
  ]);
  expect(recipe.directions.map(({ text }) => text.slice(0, 6))).toEqual(['Heat t', 'Season']);
});

test.each([
  ['', 1],
  ['<p>Serves 8</p>', 8],
])('a page whose data says "1 loaf", and that shows "%s"', (shown, servings) => {
  const data = { '@type': 'Recipe', name: 'Loaf', recipeYield: '1 loaf' };
  const recipe = readRecipePage(
    `<script type="application/ld+json">${JSON.stringify(data)}</script><h1>Loaf</h1>${shown}
     <h2>Ingredients</h2><ul><li>500 g flour<li>2 tsp salt</ul><h2>Method</h2><p>Knead and bake it.</p>`,
    SITE,
  );
  expect(recipe?.servings).toBe(servings);
});

test('pages without a recipe give none', () => {
  expect(readRecipePage(sample('no-recipe'), SITE)).toBeUndefined();
  expect(readRecipePage('', SITE)).toBeUndefined();
});
