import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { RecipeDraft } from './draft';
import { readRecipePage } from './page';
import { readPost } from './web/post';

const SITE = 'https://small-stove.example/recipes/';
const sample = (name: string) =>
  readFileSync(join(__dirname, '../samples/pages', `${name}.html`), 'utf8');
const page = (name: string) => readRecipePage(sample(name), SITE) as RecipeDraft;
const post = (name: string) => readPost(sample(name), SITE) as RecipeDraft;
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

test('a caption with headings, pictures in words and requests to follow', () => {
  const recipe = post('instagram/garlic-prawns');
  expect(recipe).toMatchObject({ name: '10 minute garlic prawns', author: 'lena.smallstove' });
  expect(lines(recipe.ingredients)).toEqual([
    '400g raw prawns',
    '6 cloves garlic, sliced',
    '1/3 cup olive oil',
    '1 tsp chilli flakes',
    'juice of 1/2 lemon',
    'crusty bread, to serve',
  ]);
  expect(lines(recipe.directions)).toEqual([
    'Warm the oil and garlic over low heat for 3 minutes',
    'Turn up the heat, add prawns and chilli flakes and cook for 2 minutes on each side',
    'Squeeze over the lemon and mop up with the bread',
  ]);
});

test('a caption without headings', () => {
  const recipe = post('tiktok/feta-pasta');
  expect(recipe.name).toBe('Whipped feta pasta');
  expect(recipe.author).toBe('cookwithsam');
  expect(recipe.ingredients).toHaveLength(4);
  expect(recipe.directions).toHaveLength(3);
});

test('pages without a recipe give none', () => {
  expect(readRecipePage(sample('no-recipe'), SITE)).toBeUndefined();
  expect(readPost(sample('youtube/kitchen-tour'), SITE)).toBeUndefined();
  expect(readRecipePage('', SITE)).toBeUndefined();
});

const toast = {
  '@type': 'Recipe',
  name: 'Toast',
  recipeIngredient: ['1 egg', '2 slices bread'],
  recipeInstructions: 'Fry.',
};
const script = (json: string) => `<script type="application/ld+json">${json}</script>`;
const withData = (fields: object, body = '') =>
  script(JSON.stringify({ ...toast, ...fields })) + body;
const step = (text: string) => ({ '@type': 'HowToStep', text });

test.each<[string, string, object]>([
  ['wrapped data', script(`//<![CDATA[\n${JSON.stringify(toast)};\n//]]>`), { name: 'Toast' }],
  ['a comma too many', script(JSON.stringify(toast).replace(']', ',]')), { name: 'Toast' }],
  ['no name in the data', withData({ name: '' }, '<h1>Eggy bread</h1>'), { name: 'Eggy bread' }],
  ['a pie for eight', withData({ recipeYield: '1 9-inch pie (8 servings)' }), { servings: 8 }],
  ['dozens', withData({ recipeYield: 'Makes 2 dozen' }), { servings: 24 }],
  [
    'a picture and its cuts',
    withData({ image: ['/a-500x500.jpg', '/a.jpg', '/a-480x270.jpg'] }),
    { pictures: ['https://small-stove.example/a.jpg'] },
  ],
  [
    'steps in every wrapping',
    withData({
      recipeInstructions: [
        [step('1. Pin the dough down.')],
        { '@type': 'ListItem', item: step('Save this water for later.') },
        { '@type': 'HowToTip', text: 'Use old bread.' },
        '<ol><li>Fry</li><li>turn it.Serve.</li></ol>',
      ],
    }),
    {
      directions: [
        'Pin the dough down.',
        'Save this water for later.',
        'Fry',
        'turn it.',
        'Serve.',
      ],
      notes: ['Use old bread.'],
    },
  ],
  [
    'the same line in two groups',
    withData(
      { recipeIngredient: ['1 cup sugar', '2 eggs', '1 cup sugar'] },
      '<h4>Cake</h4><ul><li>1 cup sugar<li>2 eggs</ul><h4>Icing</h4><ul><li>1 cup sugar</ul>',
    ),
    { ingredients: ['Cake: 1 cup sugar', 'Cake: 2 eggs', 'Icing: 1 cup sugar'] },
  ],
  [
    'microdata with links and advertising',
    `<div itemscope itemtype="http://schema.org/Recipe"><a itemprop="author" href="/bo">Bo</a>
      <a itemprop="recipeIngredient" href="/leek">2 leeks</a>
      <li itemprop="recipeIngredient"><div>2 tbsp</div><div>cream</div></li>
      <div itemprop="recipeInstructions"><p>Boil.</p><div class="ad-slot">Pots, 50% off</div>
      <aside>Ten best soups</aside><p>Blend.</p></div></div>`,
    { author: 'Bo', ingredients: ['2 leeks', '2 tbsp cream'], directions: ['Boil.', 'Blend.'] },
  ],
])('as found in the wild: %s', (_, html, expected) => {
  const { ingredients, directions, ...rest } = readRecipePage(html, SITE) as RecipeDraft;
  const read = { ...rest, ingredients: lines(ingredients), directions: lines(directions) };
  expect(read).toMatchObject(expected);
});
