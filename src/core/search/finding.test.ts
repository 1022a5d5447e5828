import { act, renderHook } from '@testing-library/react-native';

import { createLruCache } from './answerCache';
import { hitThumbnail } from './hitThumbnail';
import type { SearchRoute } from './searchService';
import { useAppSearchInternal } from './useAppSearch';

jest.mock('./searchService', () => ({ prewarmSearchAuth: () => {} }));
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

test('answers are forgotten when they are old or long unused', () => {
  const cache = createLruCache<number>(2);
  cache.set('pa', 1);
  cache.set('pas', 2);
  expect(cache.findPrefix('pasta')).toBe(2);
  cache.get('pa');
  cache.set('rice', 3);
  expect(cache.findPrefix('pasta')).toBe(1);
  jest.advanceTimersByTime(30_001);
  expect([cache.get('rice'), cache.findPrefix('pasta')]).toEqual([undefined, undefined]);
});

describe('typing', () => {
  function searchField() {
    const asked = new Map<string, (outcome: string[] | Error) => void>();
    const route: SearchRoute<string> = ({ q }) =>
      new Promise((resolve, reject) =>
        asked.set(q, (hits) =>
          hits instanceof Error ? reject(hits) : resolve({ hits, nb_hits: 0, latency_ms: 0 }),
        ),
      );
    const { result, rerender } = renderHook(
      (query: string) => useAppSearchInternal(route, query, { enabled: query !== '' }),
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
    expect(result.current).toEqual({ hits: ['pie', 'pasta'], isLoading: true, error: null });
    await answer('pas', ['pasta']);
    expect(result.current).toEqual({ hits: ['pasta'], isLoading: false, error: null });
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
    expect(result.current).toEqual({ hits, isLoading: false, error: null });
  });

  test('a failure is told until the next search', async () => {
    const { type, answer, result } = searchField();
    type('p');
    await answer('p', new Error('HTTP 500'));
    expect(result.current).toMatchObject({ isLoading: false, error: 'HTTP 500' });
    type('pa');
    expect(result.current).toMatchObject({ isLoading: true, error: null });
  });
});
