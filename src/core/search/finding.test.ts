import { act, renderHook } from '@testing-library/react-native';

import { settings } from '#/platform/settings';

import { createLruCache } from './answerCache';
import { hitThumbnail } from './hitThumbnail';
import { searchBackendFlags, searchBackendMode } from './searchBackend';
import type { SearchRoute } from './searchService';
import { type AppSearchOptions, useAppSearchInternal } from './useAppSearch';

jest.mock('./searchService', () => ({ DEFAULT_SEARCH_LIMIT: 20, prewarmSearchAuth: () => {} }));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const stored = 'https://firebasestorage.googleapis.com/v0/b/bucket/o/recipes%2Fa.jpg?alt=media';

test.each([
  [
    'the first filled thumbnail',
    { media: { thumbnails: { '300x300': ' ', '720x720': 'a/b.jpg' } } },
    { storage_path: 'a/b.jpg' },
  ],
  [
    'a photo behind a video',
    { media: [{ storage_path: 'a/film.mp4' }, { storage_path: 'a/b.jpg' }] },
    { storage_path: 'a/b.jpg' },
  ],
  [
    'a stored file’s address',
    { thumbnail_url: stored },
    { storage_path: 'recipes/a.jpg', local_uri: null, download_url: stored },
  ],
  [
    'a picture on the web',
    { media: { url: 'https://example.com/o/a.jpg' } },
    { storage_path: null, local_uri: 'https://example.com/o/a.jpg' },
  ],
  ['a video alone', { media: [{ storage_path: 'a/film.MOV?v=1' }] }, undefined],
  ['nothing', { media: null }, undefined],
])('the picture of a hit: %s', (_, hit, expected) => {
  expect(hitThumbnail('r', hit)).toEqual(expected && expect.objectContaining(expected));
});

test.each([
  'http://localhost:9199/v0/b/demo-tavo.appspot.com/o/recipes%2Fa.jpg?alt=media',
  'http://localhost:9199/demo-tavo.appspot.com/recipes/a.jpg',
  'https://storage.googleapis.com/bucket/recipes/a.jpg',
])('%s is a stored file', (thumbnail_url) => {
  jest.spyOn(settings, 'useEmulators', 'get').mockReturnValue(true);
  expect(hitThumbnail('r', { thumbnail_url })?.storage_path).toBe('recipes/a.jpg');
});

test('answers are forgotten when they are old or long unused', () => {
  const cache = createLruCache<number>(2);
  const ask = (q: string) => ({ q, limit: 20 });
  cache.set(ask('pa'), 1);
  cache.set(ask('pas'), 2);
  expect(cache.findPrefix(ask('pasta'))).toBe(2);
  cache.get(ask('pa'));
  cache.set(ask('rice'), 3);
  expect(cache.findPrefix(ask('pasta'))).toBe(1);
  jest.advanceTimersByTime(30_001);
  expect([cache.get(ask('rice')), cache.findPrefix(ask('pasta'))]).toEqual([undefined, undefined]);
});

test('an answer holds for its limit and filters, in whatever order they are named', () => {
  const cache = createLruCache<number>(2);
  const question = { q: 'pa', limit: 20, filters: { creator_id: 'c', recipe_ids: ['a'] } };
  cache.set(question, 1);
  expect(cache.get({ ...question, filters: { recipe_ids: ['a'], creator_id: 'c' } })).toBe(1);
  expect(cache.get({ ...question, limit: 40 })).toBeUndefined();
  const otherRecipes = { creator_id: 'c', recipe_ids: ['b'] };
  expect(cache.findPrefix({ q: 'pas', limit: 20, filters: otherRecipes })).toBeUndefined();
});

test.each([
  ['nothing is set', {}, {}, undefined, true],
  ['the build says no', {}, { search_sql_enabled: 'false' }, 'creators', false],
  [
    'remote goes first',
    { search_sql_enabled: ' Off ' },
    { search_sql_enabled: '1' },
    undefined,
    false,
  ],
  [
    'an unknown word',
    { search_sql_enabled: 'maybe' },
    { search_sql_enabled: 'no' },
    undefined,
    false,
  ],
  [
    'one index stays on',
    { search_sql_enabled: '0', search_sql_recipes_enabled: 'yes' },
    {},
    'recipes',
    true,
  ],
  ['another index is off', { search_sql_creators_enabled: 'off' }, {}, 'recipes', true],
] as const)('the service is used or not: %s', (_, remote, build, sqlIndex, isUsed) => {
  const flags = searchBackendFlags(remote, build);
  expect(searchBackendMode({ query: 'pie', supportsSql: true, sqlIndex }, flags)).toMatchObject({
    useSqlForQuery: isUsed,
    noBackendForQuery: !isUsed,
  });
});

describe('typing', () => {
  function searchField(options: AppSearchOptions = {}) {
    const asked = new Map<string, (outcome: string[] | Error) => void>();
    const route: SearchRoute<string> = ({ q = '', offset }) =>
      new Promise((resolve, reject) =>
        asked.set(offset ? `${q} from ${offset}` : q, (hits) =>
          hits instanceof Error ? reject(hits) : resolve({ hits, nb_hits: 5, latency_ms: 0 }),
        ),
      );
    const { result, rerender } = renderHook(
      (query: string) =>
        useAppSearchInternal(route, String, query, { ...options, enabled: query !== '' }),
      { initialProps: '' },
    );
    return {
      result,
      asked,
      type(text: string, pauseMs = 90) {
        rerender(text);
        act(() => jest.advanceTimersByTime(pauseMs));
      },
      answer: (query: string, outcome: string[] | Error) =>
        act(async () => asked.get(query)?.(outcome)),
    };
  }

  test('asks at once the first time, and then once for each pause', async () => {
    const { type, answer, asked, result } = searchField();
    type('p', 0);
    await answer('p', ['pie', 'pasta']);
    type('pa', 50);
    type('pas ');
    expect([...asked.keys()]).toEqual(['p', 'pas']);
    expect(result.current).toMatchObject({ hits: ['pie', 'pasta'], isStale: true, error: null });
    await answer('pas', ['pasta']);
    expect(result.current).toMatchObject({ hits: ['pasta'], isStale: false, error: null });
  });

  test.each([
    ['a remembered one', 'p', ['pie']],
    ['an empty field', '', []],
  ])('a late answer does not replace %s', async (_, text, hits) => {
    const { type, answer, result } = searchField();
    type('p');
    await answer('p', ['pie']);
    type('pa');
    type(text);
    await answer('pa', ['pasta']);
    expect(result.current).toMatchObject({ hits, isLoading: false, error: null });
  });

  test('a failure is told until the next search', async () => {
    const { type, answer, result } = searchField();
    type('p');
    await answer('p', new Error('HTTP 500'));
    expect(result.current).toMatchObject({ isLoading: false, error: 'HTTP 500' });
    type('pa');
    expect(result.current).toMatchObject({ isLoading: true, error: null });
  });

  test('pages on to the last match, shows no hit twice, and drops a page that comes late', async () => {
    const { type, answer, asked, result } = searchField({ limit: 2 });
    const loadMore = () => act(() => void result.current.loadMore());
    type('p');
    await answer('p', ['a', 'b']);
    loadMore();
    await answer('p from 2', ['b', 'c']);
    loadMore();
    await answer('p from 4', ['d']);
    loadMore();
    expect([...asked.keys()]).toEqual(['p', 'p from 2', 'p from 4']);
    expect(result.current).toMatchObject({ hits: ['a', 'b', 'c', 'd'], nbHits: 5, hasMore: false });

    type('r');
    await answer('r', ['e', 'f']);
    loadMore();
    type('p');
    await answer('r from 2', ['g']);
    expect(result.current).toMatchObject({ hits: ['a', 'b'], isLoading: false });
  });

  test('refreshing asks the service again, at once', async () => {
    const { type, answer, result } = searchField();
    type('p');
    await answer('p', ['pie']);
    act(() => void result.current.refresh());
    act(() => jest.advanceTimersByTime(0));
    await answer('p', ['pie', 'pasta']);
    expect(result.current.hits).toEqual(['pie', 'pasta']);
  });
});
