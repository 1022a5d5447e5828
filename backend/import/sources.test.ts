import { completeSettings } from '../settings';
import { FetchError, type Fetched, fetchPublic } from './fetchPublic';
import { closeReadings, readLink } from './sources';

jest.mock('./fetchPublic', () => ({
  ...jest.requireActual('./fetchPublic'),
  fetchPublic: jest.fn(),
}));
afterAll(closeReadings);

type Answer = string | number | { url: string };

/** A web of a few pages: their text, a status, or where they lead. */
function serve(pages: Record<string, Answer>) {
  const opened: string[] = [];
  jest.mocked(fetchPublic).mockImplementation(async (link, options) => {
    if (options.limits?.timeMs === 0) throw new FetchError('timeout', 'No time is left.');
    let url = new URL(link);
    if (url.protocol === 'http:')
      return jest.requireActual('./fetchPublic').fetchPublic(link, options);
    url = new URL(options.instead?.(url) ?? url);
    const address = url.href.replace(/^https:\/\/(?:www\.)?/, '');
    opened.push(address);
    const answer = pages[address] ?? 404;
    const page = { url: url.href, contentType: '', headers: {}, status: 200 };
    if (typeof answer === 'object')
      return { ...page, ...answer, bytes: Buffer.from('x') } satisfies Fetched;
    return typeof answer === 'number'
      ? { ...page, status: answer, bytes: Buffer.from('x') }
      : { ...page, bytes: Buffer.from(answer) };
  });
  return opened;
}

const read = (link: string) => readLink(`https://${link}`, completeSettings({}));

const POST = 'instagram.com/p/C1/';
const EMBEDDED = `${POST}embed/captioned/`;
const VIDEO = 'tiktok.com/@_/video/7';
const ANSWER = 'tiktok.com/oembed?url=https://www.tiktok.com/@/video/7';
const PIN = 'pinterest.com/pin/9/';
const LOGIN = { url: 'https://www.tiktok.com/login?redirect_url=x' };
const recipe = 'Feta pasta<br>200g feta<br>350g rigatoni<br>2 tbsp oil';
const embedded = (caption: string) =>
  `<div class="Caption"><a class="CaptionUsername">sam</a><br>${caption}</div>`;
const described = (text: string) =>
  `<meta name="description" content='sam on May 3, 2026: "${text.replaceAll('<br>', '\n')}"'>`;
const answer = (title: string) => JSON.stringify({ title });
const pin = (source: string, about = '') =>
  `<meta name="description" content="${about}"><meta name="pinterestapp:source" content="${source}">`;
const blog = `<h1>Feta pasta</h1><h2>Ingredients</h2><ul><li>200g feta<li>350g rigatoni<li>2 tbsp oil</ul><h2>Method</h2><p>Bake it.</p>`;
const GONE = '<div class="EmbedBrokenMedia">';

test.each<[string, string, Record<string, Answer>, string[]]>([
  ['a post', 'instagram.com/reel/C1/', { [EMBEDDED]: embedded(recipe) }, [EMBEDDED]],
  [
    'a post that other sites may not show',
    'instagram.com/p/C1/',
    { [EMBEDDED]: GONE, [POST]: described(recipe) },
    [EMBEDDED, POST],
  ],
  [
    'a video for people with an account',
    'tiktok.com/@sam/video/7',
    { [VIDEO]: LOGIN, [ANSWER]: answer('Feta pasta 🍝 200g feta 350g rigatoni 2 tbsp oil') },
    [VIDEO, ANSWER],
  ],
  [
    'a pin',
    'pinterest.com/pin/9/',
    { [PIN]: pin('https://cook.example/feta'), 'cook.example/feta': blog },
    [PIN, 'cook.example/feta'],
  ],
  [
    'a pin that leads to a post',
    'pinterest.com/pin/9/',
    { [PIN]: pin('https://www.instagram.com/p/C1/'), [EMBEDDED]: embedded(recipe) },
    [PIN, EMBEDDED],
  ],
  [
    'a pin of a link out of an app',
    'pinterest.com/pin/9/',
    {
      [PIN]: pin('https://l.instagram.com/?u=https%3A%2F%2Fcook.example%2Ffeta'),
      'cook.example/feta': blog,
    },
    [PIN, 'cook.example/feta'],
  ],
  [
    'a short link',
    'short.example/1',
    { 'short.example/1': { url: 'https://www.instagram.com/p/C1/' }, [EMBEDDED]: embedded(recipe) },
    ['short.example/1', EMBEDDED],
  ],
  [
    'a link out of an app',
    'l.instagram.com/?u=https%3A%2F%2Fcook.example%2Ffeta&e=AT0',
    { 'cook.example/feta': blog },
    ['cook.example/feta'],
  ],
])('%s leads to its recipe', async (_, link, pages, way) => {
  const opened = serve(pages);
  expect(await read(link)).toMatchObject({
    name: 'Feta pasta',
    page: expect.stringContaining(way.at(-1) ?? ''),
    ingredients: [{ text: '200g feta' }, { text: '350g rigatoni' }, { text: '2 tbsp oil' }],
  });
  expect(opened).toEqual(way);
});

test('a pin may tell what its page has lost', async () => {
  const about = recipe.replaceAll('<br>', '\n');
  serve({ [PIN]: pin('https://cook.example/feta', about) });
  expect(await read(PIN)).toMatchObject({ name: 'Feta pasta', page: `https://www.${PIN}` });
});

test.each<[string, string, Record<string, Answer>, string, number]>([
  ['no recipe', POST, { [EMBEDDED]: embedded('Hello!') }, 'EMPTY_RECIPE_CONTENT', 1],
  ['a post that is gone', POST, { [EMBEDDED]: GONE, [POST]: 'x' }, 'CONTENT_UNAVAILABLE', 2],
  ['a shell without a post', POST, { [EMBEDDED]: 'x', [POST]: 'x' }, 'NO_PROVIDER_DATA', 2],
  [
    'a login wall on all sides',
    'tiktok.com/@sam/video/7',
    { [VIDEO]: LOGIN, [ANSWER]: 400 },
    'TIKTOK_AUTH_WALL',
    2,
  ],
  [
    'a private video',
    'tiktok.com/@sam/video/7',
    { [VIDEO]: '<script>{"statusCode":10222}</script>', [ANSWER]: 400 },
    'PRIVATE_CONTENT',
    2,
  ],
  [
    'a question about cookies',
    'youtu.be/dQw4w9WgXcQ',
    { 'youtube.com/watch?v=dQw4w9WgXcQ': { url: 'https://consent.youtube.com/m?continue=x' } },
    'YOUTUBE_AUTH_WALL',
    1,
  ],
  ['a pin without a page', PIN, { [PIN]: '<title>Pie</title>' }, 'EMPTY_RECIPE_CONTENT', 1],
  ['a dead page', PIN, { [PIN]: pin('https://cook.example/') }, 'CONTENT_UNAVAILABLE', 2],
  [
    'a shop',
    PIN,
    { [PIN]: pin('https://cook.example/'), 'cook.example/': '<h1>A pan</h1><p>$20</p>' },
    'EMPTY_RECIPE_CONTENT',
    2,
  ],
  ['a profile', PIN, { [PIN]: pin('https://www.instagram.com/sam/') }, 'EMPTY_RECIPE_CONTENT', 1],
  ['a pin of itself', PIN, { [PIN]: pin(`https://${PIN}`) }, 'EMPTY_RECIPE_CONTENT', 4],
  ...['http://[::1]/', 'http://169.254.169.254/', 'http://127.0.0.1:4000/'].map(
    (address): [string, string, Record<string, Answer>, string, number] => [
      `a pin that leads to ${address}`,
      PIN,
      { [PIN]: pin(address) },
      'LINK_IMPORT_FAILED',
      1,
    ],
  ),
])('%s is told as what it is', async (_, link, pages, code, requests) => {
  const opened = serve(pages);
  await expect(read(link)).rejects.toMatchObject({ code });
  expect(opened).toHaveLength(requests);
});

test('all requests for one link share its time', async () => {
  serve({ [PIN]: pin(`https://${POST}`) });
  const answer = jest.mocked(fetchPublic).getMockImplementation() as typeof fetchPublic;
  let now = 0;
  const clock = jest.spyOn(performance, 'now').mockImplementation(() => now);
  const limits: unknown[] = [];
  jest.mocked(fetchPublic).mockImplementation((link, options) => {
    limits.push(options.limits?.timeMs);
    now += 7000;
    return answer(link, options);
  });
  await expect(read(PIN)).rejects.toMatchObject({ code: 'CONTENT_UNAVAILABLE' });
  clock.mockRestore();
  expect(limits).toEqual([20_000, 8000, 6000]);
});
