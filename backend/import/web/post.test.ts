import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { readPost } from './post';

const SITE = 'https://clips.example/1';
const read = (html: string) => readPost(html, SITE);
const sample = (name: string) =>
  read(readFileSync(join(__dirname, '../../samples/pages', `${name}.html`), 'utf8')).draft;
const lines = (list: { text: string }[] = []) => list.map(({ text }) => text);

test('a caption with headings, pictures in words and requests to follow', () => {
  const recipe = sample('instagram/garlic-prawns');
  expect(recipe).toMatchObject({ name: '10 minute garlic prawns', author: 'lena.smallstove' });
  expect(lines(recipe?.ingredients)).toEqual([
    '400g raw prawns',
    '6 cloves garlic, sliced',
    '1/3 cup olive oil',
    '1 tsp chilli flakes',
    'juice of 1/2 lemon',
    'crusty bread, to serve',
  ]);
  expect(lines(recipe?.directions)).toEqual([
    'Warm the oil and garlic over low heat for 3 minutes',
    'Turn up the heat, add prawns and chilli flakes and cook for 2 minutes on each side',
    'Squeeze over the lemon and mop up with the bread',
  ]);
});

test('a caption without headings', () => {
  const recipe = sample('tiktok/feta-pasta');
  expect(recipe).toMatchObject({ name: 'Whipped feta pasta', author: 'cookwithsam' });
  expect(recipe?.ingredients).toHaveLength(4);
  expect(recipe?.directions).toHaveLength(3);
});

const caption = [
  'Feta pasta 🍝',
  '',
  '200g feta',
  '350g rigatoni',
  'Bake the feta and stir in the pasta.',
  '#fyp',
];
const picture = 'https://cdn.example/7?a=1&b=2';
const attribute = picture.replace('&', '&amp;');

const ofTikTok = (itemStruct: object, statusCode = 0) => {
  const data = { 'webapp.reflow.video.detail': { itemInfo: { itemStruct }, statusCode } };
  const text = JSON.stringify({ __DEFAULT_SCOPE__: data }).replaceAll('/', '\\u002F');
  return `<title>TikTok - Make Your Day</title><script type="application/json">${text}</script>`;
};
const ofInstagram = (written: string) =>
  `<img class="EmbeddedMediaImage" src="${attribute}"><div class="Caption"><a class="CaptionUsername">cookwithsam</a><br /><br />${written} <a href="/explore/tags/fyp/">#fyp</a><div class="CaptionComments"><a>View all 12 comments</a></div></div>`;
const preview = (name: string, text: string) =>
  `<meta property="og:image" content="${attribute}"><meta property="${name}" content='9 likes, 2 comments - cookwithsam on May 3, 2026\u200e: "${text}`;

test.each([
  [
    'scripts',
    ofTikTok({
      desc: caption.join(' '),
      contents: caption.map((desc) => ({ desc })),
      author: { uniqueId: 'cookwithsam', nickname: 'Sam' },
      video: { cover: picture },
    }),
  ],
  ['page for other sites', ofInstagram(caption.slice(0, 5).join('<br />'))],
  [
    'preview, whole beside cut',
    `${preview('og:description', `${caption.slice(0, 4).join('\n')}\nBake the fe'>`)}
     ${preview('description', `${caption.join('\n')}". \u200e'>`)}`,
  ],
])('a post that its platform tells only in its %s', (_, html) => {
  expect(read(`<html lang="en">${html}`).draft).toMatchObject({
    name: 'Feta pasta',
    author: 'cookwithsam',
    language: undefined,
    pictures: [picture],
    ingredients: [{ text: '200g feta' }, { text: '350g rigatoni' }],
    directions: [{ text: 'Bake the feta and stir in the pasta.' }],
  });
});

test('a post in data for other sites, whose caption has lost its line breaks', () => {
  const title =
    'Feta pasta 🍝 Ingredients: 200g feta 350g rigatoni 2 tbsp oil Method: 1. Bake the feta for 20 min. 2. Stir in the pasta. #fyp';
  const answer = { title, author_unique_id: 'cookwithsam', thumbnail_url: picture };
  const { draft } = read(JSON.stringify(answer));
  expect(draft).toMatchObject({ name: 'Feta pasta', author: 'cookwithsam', pictures: [picture] });
  expect(lines(draft?.ingredients)).toEqual(['200g feta', '350g rigatoni', '2 tbsp oil']);
  expect(lines(draft?.directions)).toEqual(['Bake the feta for 20 min.', 'Stir in the pasta.']);
});

test('a video is called what its maker calls it', () => {
  const about = 'Thanks for watching!\\n\\nIngredients\\n2 eggs\\n1 cup milk';
  const { draft } = read(
    `<meta property="og:title" content="Grandma's pancakes 🥞 #shorts"><meta property="og:description" content="Thanks for watching! Ingredients..."><script>var d = {"shortDescription":"${about}","ownerChannelName":"Ana"}</script>`,
  );
  expect(draft).toMatchObject({ name: "Grandma's pancakes", author: 'Ana' });
  expect(draft?.ingredients).toHaveLength(2);
});

test.each([
  ['half a caption', preview('og:description', "Feta pasta\n200g feta\n350g riga'>"), 'EMPTY'],
  ['half, with dots', '<meta name="description" content="Pie\n2 eggs\n1 cup milk\n3 tb...">', ''],
  ['a caption without a recipe', ofInstagram('This account is private, ha!'), 'EMPTY'],
  ['a private post', ofTikTok({}, 10_222), 'PRIVATE'],
  ['a private account', '<h1>This account is private</h1>', 'PRIVATE'],
  ['what every page of a site can say', '<script>{"a":"This post is private"}</script>', ''],
  ['a login page', '<title>Login • Instagram</title>', 'SOCIAL_AUTH_WALL'],
  ['a post that is gone', '<div class="EmbedBrokenMedia">', 'CONTENT_UNAVAILABLE'],
  [
    'a video that is gone',
    '<script>{"playabilityStatus":{"status":"ERROR"}}</script>',
    'CONTENT_UNAVAILABLE',
  ],
])('%s is no recipe', (_, html, code) => {
  const found = read(html);
  expect(found.draft).toBeUndefined();
  expect(found.code ?? '').toMatch(new RegExp(`^${code}${code ? '' : '$'}`));
});
