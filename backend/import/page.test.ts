import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { RecipeDraft } from '../recipes/draft';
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

const caption = [
  'Feta pasta 🍝',
  '200g feta',
  '350g rigatoni',
  'Bake the feta and stir in the pasta.',
  '#fyp',
];
const cover = 'https://cdn.example/7?a=1&b=2';
const video = {
  desc: caption.join(' '),
  contents: caption.map((desc) => ({ desc })),
  author: { uniqueId: 'cookwithsam' },
  video: { cover },
};
const embed = { title: caption.join('\n'), author_unique_id: 'cookwithsam', thumbnail_url: cover };

test.each([
  [
    'its scripts',
    `<title>Make Your Day</title><script type="application/json">${JSON.stringify({ itemStruct: video })}</script>`,
  ],
  ['its data for other sites', JSON.stringify(embed)],
  [
    'its page for other sites',
    `<img class="EmbeddedMediaImage" src="${cover.replace('&', '&amp;')}"><div class="Caption"><a class="CaptionUsername">cookwithsam</a><br /><br />${caption.join('<br />')}<div class="CaptionComments">View all 12 comments</div></div>`,
  ],
  [
    'its description, between invisible signs',
    `<meta property="og:image" content="${cover}"><meta property="og:description" content='9 likes, 2 comments - cookwithsam on May 3, 2026\u200e: "${caption.slice(0, 4).join('\n')}". \u200e'>`,
  ],
])('a post that only %s tell', (_, html) => {
  expect(readPost(html, SITE)).toMatchObject({
    name: 'Feta pasta',
    author: 'cookwithsam',
    pictures: [cover],
    ingredients: [{ text: '200g feta' }, { text: '350g rigatoni' }],
    directions: [{ text: 'Bake the feta and stir in the pasta.' }],
  });
});

test('a caption that has lost its line breaks', () => {
  const title =
    'Feta pasta 🍝 Ingredients: 200g feta 350g rigatoni 2 tbsp oil Method: 1. Bake the feta for 20 min. 2. Stir in the pasta. #fyp';
  const recipe = readPost(JSON.stringify({ ...embed, title }), SITE) as RecipeDraft;
  expect(recipe.name).toBe('Feta pasta');
  expect(lines(recipe.ingredients)).toEqual(['200g feta', '350g rigatoni', '2 tbsp oil']);
  expect(lines(recipe.directions)).toEqual(['Bake the feta for 20 min.', 'Stir in the pasta.']);
});

test('a video is called what its maker calls it', () => {
  const about = 'Thanks for watching!\\n\\nIngredients\\n2 eggs\\n1 cup milk';
  const recipe = readPost(
    `<meta property="og:title" content="Grandma's pancakes"><script>var d = {"shortDescription":"${about}","ownerChannelName":"Ana"}</script>`,
    SITE,
  );
  expect(recipe).toMatchObject({
    name: "Grandma's pancakes",
    author: 'Ana',
    ingredients: { length: 2 },
  });
});

test('pages without a recipe give none', () => {
  expect(readRecipePage(sample('no-recipe'), SITE)).toBeUndefined();
  expect(readPost(sample('youtube/kitchen-tour'), SITE)).toBeUndefined();
  expect(readRecipePage('', SITE)).toBeUndefined();
});
