import type { RecipeDraft } from '../../recipes/draft';
import { readRecipePage } from '../page';

const SITE = 'https://small-stove.example/recipes/';
const lines = (list: RecipeDraft['ingredients']) =>
  list.map(({ text, section }) => (section ? `${section}: ${text}` : text));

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
  ['a cake for eight', withData({ recipeYield: '1 Kuchen (8 Portionen)' }), { servings: 8 }],
  ['what it weighs', withData({ recipeYield: '100 g' }), { servings: undefined }],
  ['a number in words', withData({ recipeYield: 'Four servings' }), { servings: 4 }],
  [
    'a total of less than its parts',
    withData({ prepTime: 'PT10M', cookTime: 'PT20M', totalTime: 'PT10M' }),
    { times: { prep_time: 10, cook_time: 20, total_time: 30 } },
  ],
  ['dozens', withData({ recipeYield: 'Makes 2 dozen' }), { servings: 24 }],
  ['dozens beside a number', withData({ recipeYield: ['2', '2 dozen'] }), { servings: 24 }],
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
  ['a type in lower case', withData({ '@type': 'recipe' }), { name: 'Toast' }],
  [
    'times that are wrapped or negative',
    withData({ cookTime: { '@value': 'PT25M' }, prepTime: 'PT-5M' }),
    { times: { prep_time: 0, cook_time: 25, total_time: 25 } },
  ],
  [
    'times in the words of their language',
    withData({ prepTime: '1 jam 30 menit', cookTime: '1시간 15분' }),
    { times: { prep_time: 90, cook_time: 75, total_time: 165 } },
  ],
  [
    'a picture in two sizes, and a placeholder',
    withData({
      image: ['data:image/gif;base64,AA', '/w_300/b.jpg', '/w_1200/b.jpg', '/w_300/c.jpg'],
    }),
    {
      pictures: [
        'https://small-stove.example/w_1200/b.jpg',
        'https://small-stove.example/w_300/c.jpg',
      ],
    },
  ],
  [
    'quotation marks in texts, and commas left out',
    script(`{"@type":"Recipe","name":"The "Best" Pie","video":,"recipeIngredient":["1 9" crust",
      "2 cups cherries"],"recipeInstructions":[{"text":"Fill."}{"text":"Bake."}]}`),
    {
      name: 'The "Best" Pie',
      ingredients: ['1 9" crust', '2 cups cherries'],
      directions: ['Fill.', 'Bake.'],
    },
  ],
  [
    'steps that run together, with escaped tags',
    withData({
      recipeInstructions: [
        step(
          '1. Stir &amp;lt;b&amp;gt;well&amp;lt;/b&amp;gt;.2. Bake at gas mark 4. Let it rest. 3. Cut.',
        ),
        step('Do as in step 2. Add 1.5 l of water.'),
      ],
    }),
    {
      directions: [
        'Stir well.',
        'Bake at gas mark 4. Let it rest.',
        'Cut.',
        'Do as in step 2. Add 1.5 l of water.',
      ],
    },
  ],
  [
    'numbers in a step that count nothing',
    withData({
      recipeInstructions: [
        step('Chauffez à 180°C (th. 6) et beurrez.'),
        step('Im Ofen (Gas: 3) auf der ca. 2. Schiene backen.'),
        step('Use water and rice 2: 1. Cover.'),
        step('①に豚肉を加える。'),
      ],
    }),
    {
      directions: [
        'Chauffez à 180°C (th. 6) et beurrez.',
        'Im Ofen (Gas: 3) auf der ca. 2. Schiene backen.',
        'Use water and rice 2: 1. Cover.',
        '①に豚肉を加える。',
      ],
    },
  ],
  [
    'a step in two lines, and steps with commas between them',
    withData({ recipeInstructions: 'Line a wide tin with\npaper and heat to 175°C.,Bake.' }),
    { directions: ['Line a wide tin with paper and heat to 175°C.', 'Bake.'] },
  ],
  [
    'lists that are there twice, or written into a text',
    withData({
      recipeIngredient: '["1 egg, beaten","2 undefined figs"]',
      recipeInstructions: ['Dip.', 'Fry.', 'Dip.', 'Fry.'].map(step),
    }),
    { ingredients: ['1 egg, beaten', '2 figs'], directions: ['Dip.', 'Fry.'] },
  ],
  [
    'ingredients that look like titles or advertising',
    withData(
      { recipeIngredient: ['MSG', '1 cup oats (affiliate link)', 'dressing', 'salt'] },
      '<ul><li>dressing<li>salt</ul>',
    ),
    { ingredients: ['MSG', '1 cup oats (affiliate link)', 'dressing', 'salt'] },
  ],
  [
    'amounts without units, and only the titles of the steps',
    withData(
      { recipeIngredient: ['50 butter', '2 sugar'], recipeInstructions: ['Melt', 'Finish'] },
      `<h2>Ingredients</h2><p>50 g butter<br>2 tbsp sugar</p><h2>Method</h2>
      <ol><li>Melt the butter slowly.<li>Stir in the sugar.<li>Boil until brown.</ol>`,
    ),
    {
      ingredients: ['50 g butter', '2 tbsp sugar'],
      directions: ['Melt the butter slowly.', 'Stir in the sugar.', 'Boil until brown.'],
    },
  ],
  [
    'a longer recipe behind the first, and a title that names neither',
    withData({}) + withData({ name: 'Stew', recipeIngredient: ['1 a', '2 b', '3 c'] }),
    { name: 'Toast' },
  ],
  [
    'titles without a colon',
    withData(
      { recipeIngredient: ['Fish', '1 lb cod', 'Salt', 'SLAW', '4 cloves', 'cabbage'] },
      '<ul><li><b>Fish</b><li>1 lb cod<li>Salt</ul>',
    ),
    { ingredients: ['Fish: 1 lb cod', 'Fish: Salt', 'SLAW: 4 cloves', 'SLAW: cabbage'] },
  ],
  [
    'bold names, which are no titles',
    withData(
      { recipeIngredient: ['1 egg', 'salt', '2 slices bread'] },
      '<ul><li>1 <b>egg</b><li><b>salt</b><li>2 slices <b>bread</b></ul>',
    ),
    { ingredients: ['1 egg', 'salt', '2 slices bread'] },
  ],
  [
    'names without amounts, and no steps',
    withData(
      { recipeIngredient: ['egg', 'bread'], recipeInstructions: [] },
      '<h2>Ingredients</h2><p>1 egg<br>2 slices bread</p><h2>Method</h2><p>Dip the bread and fry it.</p>',
    ),
    { ingredients: ['1 egg', '2 slices bread'], directions: ['Dip the bread and fry it.'] },
  ],
  [
    'whole data beside a page that says otherwise',
    withData(
      {},
      '<h2>Ingredients</h2><p>1 cup tea<br>2 g salt<br>3 figs</p><h2>Method</h2><p>Boil the tea and add salt.</p>',
    ),
    { ingredients: ['1 egg', '2 slices bread'], directions: ['Fry.'] },
  ],
  [
    'a teaser that is longer than the recipe',
    withData({ name: 'Stew', recipeIngredient: ['1 a', '2 b', '3 c'] }) +
      withData({}, '<h1>Toast</h1>'),
    { name: 'Toast' },
  ],
  [
    'the data of an application',
    `<title>Toast | Box</title><script>window.state = {user: undefined, page: {title: "Toast",
      ingredient_groups: [{title: "Base", ingredients: [{quantity: 2, unit: {name: "tbsp"}, name: "oil"}, {text: "1 egg"}]}],
      steps: [{order: 1, description: "<p>Fry.</p>"}]}};</script>`,
    { ingredients: ['Base: 2 tbsp oil', 'Base: 1 egg'], directions: ['Fry.'] },
  ],
  [
    'data in a page that is streamed',
    `<title>Toast</title><script>self.stream.push(${JSON.stringify([1, `5:${JSON.stringify({ html: JSON.stringify(toast) })}`])})</script>`,
    { ingredients: ['1 egg', '2 slices bread'] },
  ],
  [
    'RDFa with definitions, a lazy picture, and steps outside of it',
    `<div typeof="Recipe"><img property="image" src="data:," data-lazy-src="/b.jpg">
      <dl property="recipeIngredient"><dt>50 g<dd>ham<dt>2<dd>eggs<dt>1<dd>leek</dl></div>
      <p property="recipeInstructions">Fry.</p>`,
    {
      pictures: ['https://small-stove.example/b.jpg'],
      ingredients: ['50 g ham', '2 eggs', '1 leek'],
      directions: ['Fry.'],
    },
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

const circle = {
  '@id': 'a',
  '@type': 'HowToSection',
  name: 'A',
  itemListElement: Array(100).fill({ '@id': 'a' }),
};

test.each([
  ['boxes in boxes', '<div>'.repeat(200_000)],
  [
    'lists in lists',
    script(`${'['.repeat(50_000)}${']'.repeat(50_000)}`) + script('{"a":'.repeat(50_000)),
  ],
  ['steps that name each other', withData({ recipeInstructions: circle })],
  [
    'properties in properties',
    `<div typeof="Recipe">${'<p property="a"><b property="b">x'.repeat(5000)}`,
  ],
])('a hostile page is read to an end: %s', (_, html) => {
  expect(readRecipePage(withData({}) + html, SITE)?.name).toBe('Toast');
});
