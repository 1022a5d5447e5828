/*
 * Runs the picker and the pagination under it against a made-up kitchen of 100 recipes, which the
 * listing and the search both serve page by page. The tests cover reading on by itself, failures
 * of a first and of a later page, and how pages are merged. Errors are injected for a single call,
 * so that the next one shows whether reading recovers.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { fetchUserKitchenRecipesPaginated } from '#/core/recipes/kitchen';
import type { KitchenRecipe } from '#/core/recipes/records';
import { searchKitchen } from '#/core/search/searchService';

import { useKitchenPicker } from './useKitchenPicker';
import { useRecipePagination } from './useRecipePagination';

/**
 * Runs from `r0` to `r99`. Jest lifts `jest.mock` above the imports and lets its factories use
 * outer variables only if their names begin with `mock`.
 */
const mockIds = Array.from({ length: 100 }, (_, place) => `r${place}`);

jest.mock('#/features/accounts', () => ({ useAuth: () => ({ user: { uid: 'anna' } }) }));
jest.mock('#/core/store/store', () => ({ useAppSelector: () => ({}) }));
jest.mock('#/core/recipes/kitchen', () => ({
  ...jest.requireActual('#/core/recipes/kitchen'),
  fetchUserKitchenRecipesPaginated: jest.fn(async (after: number | null, size: number) => {
    // The cursor is simply the place of the next recipe. From null with size 20 come `r0` to `r19`
    // and the cursor 20; the page that reaches 100 reports no more.
    const end = (after ?? 0) + size;
    const recipes = mockIds.slice(after ?? 0, end).map((uid) => ({ uid }));
    return { recipes, cursor: end, isMoreRecipes: end < mockIds.length };
  }),
}));
jest.mock('#/core/search/searchService', () => ({
  prewarmSearchAuth: () => {},
  searchKitchen: jest.fn(async ({ offset, limit }: { offset: number; limit: number }) => ({
    hits: mockIds.slice(offset, offset + limit).map((id) => ({ recipe_id: id, recipe_ref: id })),
    nb_hits: mockIds.length,
  })),
}));

const idsOf = ({ recipes }: { recipes: { uid: string }[] }) => recipes.map(({ uid }) => uid);

// Only the last two recipes can be picked, so nobody could scroll to ask for more. The picker must
// go on alone: with hits in pages of 40 it takes three reads, at 0, 40 and 80.
test.each(['', 'soup'])('with the query "%s" it reads on past excluded pages', async (query) => {
  const excludedIds = mockIds.slice(0, 98);
  const seemedEmpty: boolean[] = [];
  const { result } = renderHook(() => {
    const picker = useKitchenPicker({ query, excludedIds });
    // Noted at each render, as a brief false "nothing here" between two pages would be gone by the
    // time of the final check.
    seemedEmpty.push(!picker.isLoading && picker.recipes.length === 0);
    return picker;
  });
  await waitFor(() => expect(idsOf(result.current)).toEqual(['r98', 'r99']));
  expect(result.current).toMatchObject({ isLoadingMore: false, hasMore: false });
  expect(seemedEmpty).not.toContain(true);
});

test('a kitchen that can’t be read is not asked for without end, and doesn’t pass for empty', async () => {
  // The error stops the automatic reading, which would otherwise start again whenever a failed
  // read ends. The kitchen still counts as having more, so it isn't called empty, and an explicit
  // `loadMore` gets the first 20.
  jest.mocked(fetchUserKitchenRecipesPaginated).mockRejectedValueOnce(new Error('offline'));
  const { result } = renderHook(() => useKitchenPicker({ query: '' }));
  await waitFor(() => expect(result.current.hasFailed).toBe(true));
  expect(result.current).toMatchObject({ isLoading: false, isKitchenEmpty: false });
  await act(result.current.loadMore);
  expect(result.current.recipes).toHaveLength(20);
});

test('hits stay when the next page of them fails, and it can be asked for again', async () => {
  const { result } = renderHook(() => useKitchenPicker({ query: 'soup' }));
  await waitFor(() => expect(result.current.recipes).toHaveLength(40));
  // Fails the second page only. The 40 hits on screen must survive, and the retry must bring the
  // same page, giving 80.
  jest.mocked(searchKitchen).mockRejectedValueOnce(new Error('HTTP 500'));
  await act(result.current.loadMore);
  expect(result.current).toMatchObject({ hasFailed: true, isUnavailable: false });
  expect(result.current.recipes).toHaveLength(40);
  await act(result.current.loadMore);
  expect(result.current.recipes).toHaveLength(80);
});

// With no hits to keep, the failure is reported as `isUnavailable` alone; `hasFailed` excludes
// that case, so the two never show together.
test('a search that fails at once is unavailable', async () => {
  jest.mocked(searchKitchen).mockRejectedValueOnce(new Error('HTTP 500'));
  const { result } = renderHook(() => useKitchenPicker({ query: 'soup' }));
  await waitFor(() => expect(result.current.isUnavailable).toBe(true));
  expect(result.current.hasFailed).toBe(false);
});

/**
 * `r1` also occurs in the first page, `x` in none, which shows how given recipes merge with read
 * ones.
 */
const given = [{ uid: 'r1' }, { uid: 'x' }] as KitchenRecipe[];

// Pages hold two recipes here. With a cap of 3, appending `r2` and `r3` pushes `r0` off the top;
// prepending them pushes `r1` off the end. Given recipes take the place of a first read, so
// `loadMore` brings `r0` and `r1`, and `r1` isn't doubled.
test.each([
  [{ maxCacheSize: 3 }, ['r1', 'r2', 'r3']],
  [{ maxCacheSize: 3, prependNewRecipes: true }, ['r2', 'r3', 'r0']],
  [{ initialRecipes: given }, ['r1', 'x', 'r0']],
])('a second page with %j', async (options, expected) => {
  const { result } = renderHook(() =>
    useRecipePagination({ userId: 'anna', limit: 2, ...options }),
  );
  await waitFor(() => expect(result.current.loading).toBe(false));
  await act(result.current.loadMore);
  expect(idsOf(result.current)).toEqual(expected);
  // Starts over from the first page: neither given recipes nor later pages may remain.
  await act(result.current.refresh);
  await waitFor(() => expect(idsOf(result.current)).toEqual(['r0', 'r1']));
});
