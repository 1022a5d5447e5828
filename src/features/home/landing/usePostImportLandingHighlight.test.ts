/*
 * Drives the hook through the real event bus and the shared importUnderWay, with the kitchen list
 * and the focus as props. Each test opens a home screen, takes named steps in some order and
 * compares what plays, in which run, and which recipe should stand first.
 */
import { act, renderHook } from '@testing-library/react-native';

import { eventBus } from '#/app/events';
import type { KitchenListItem } from '#/features/kitchen';

import { followImports, forgetReportedImport } from './importUnderWay';
import { usePostImportLandingHighlight } from './usePostImportLandingHighlight';

const soup: KitchenListItem = {
  uid: 'soup',
  kitchenEntryUid: 'entry-soup',
  created_at: '2026-05-01',
};
/**
 * While an import runs, its card has the entry's id as uid as well; the finished recipe below has
 * a uid of its own and shares only the entry id.
 */
const running: KitchenListItem = {
  uid: 'entry-cake',
  kitchenEntryUid: 'entry-cake',
  processing_status: 'processing',
};
const cake: KitchenListItem = { uid: 'cake', kitchenEntryUid: 'entry-cake' };

beforeAll(followImports);
// Only the report is reset between tests. The overlay flag carries over, so a test that shows the
// overlay has to hide it again.
afterEach(forgetReportedImport);

function open(recipes = [soup]) {
  let props = { recipes, isHomeFocused: true };
  const { result, rerender, unmount } = renderHook(usePostImportLandingHighlight, {
    initialProps: props,
  });
  // Merges into the props of the step before, so that opening another tab doesn't lose the recipes
  // that have arrived.
  const change = (next: Partial<typeof props>) => {
    props = { ...props, ...next };
    rerender(props);
  };
  // A recipe that plays or still waits to play counts as first. The hook's null becomes undefined,
  // so that one expected object fits every state without a recipe.
  const landing = () => ({
    plays: result.current.highlightSession?.recipeUid,
    run: result.current.highlightSession?.sessionId,
    first:
      result.current.highlightSession?.recipeUid ??
      result.current.pendingLandingRecipeUid ??
      undefined,
  });
  const steps = {
    'the overlay shows': () => eventBus.publishEventRecipeImportLoadingScreenShown(),
    'the import is reported': () =>
      eventBus.publishEventRecipeImported({ userKitchenRecipeDocUid: 'entry-cake' }),
    'the recipe is ready': () => change({ recipes: [cake, soup] }),
    'the overlay has hidden': () => eventBus.publishEventRecipeImportLoadingScreenHidden(),
    'another tab opens': () => change({ isHomeFocused: false }),
    'home opens': () => change({ isHomeFocused: true }),
  };
  return { result, landing, change, unmount, take: (step: keyof typeof steps) => act(steps[step]) };
}

// Every row leaves one condition open until its last step. In the fourth, cake is in the kitchen
// before the report comes, so it can't be found as something new, only by the entry id in the
// report.
test.each([
  [
    'ready under the overlay',
    ['the overlay shows', 'the import is reported', 'the recipe is ready'],
    'the overlay has hidden',
  ],
  [
    'ready after the overlay',
    ['the overlay shows', 'the import is reported', 'the overlay has hidden'],
    'the recipe is ready',
  ],
  [
    'ready while another tab shows',
    ['the import is reported', 'another tab opens', 'the recipe is ready'],
    'home opens',
  ],
  ['ready before it is reported', ['the recipe is ready'], 'the import is reported'],
] as const)('%s: the highlight plays once, as soon as it can be seen', (_, before, last) => {
  const { result, landing, change, take } = open();
  for (const step of before) {
    take(step);
    expect(landing().plays).toBeUndefined();
  }
  take(last);
  expect(landing()).toEqual({ plays: 'cake', run: 1, first: 'cake' });

  // The awaited import was cleared when the run began, so a new array with the same recipes must
  // not start another.
  act(result.current.onHighlightAnimationComplete);
  change({ recipes: [cake, soup] });
  expect(landing()).toEqual({ plays: undefined, run: undefined, first: undefined });
});

test('a recipe that is ready too early stands first already; the next import plays anew', () => {
  const { result, landing, take, change } = open();
  take('the overlay shows');
  expect(result.current.isHomeContentSuppressedDuringImport).toBe(true);
  take('the import is reported');
  // The card of the running import has the awaited entry id, but it isn't ready and so must not be
  // announced as first.
  change({ recipes: [running, soup] });
  expect(landing().first).toBeUndefined();
  take('the recipe is ready');
  expect(landing()).toEqual({ plays: undefined, run: undefined, first: 'cake' });
  take('the overlay has hidden');
  expect(result.current.isHomeContentSuppressedDuringImport).toBe(false);

  // Soup was in the kitchen all along and is found by its recipe id. Cake's run was never
  // completed, yet the count goes on from 1 to 2.
  act(() => eventBus.publishEventRecipeImported({ recipeId: 'soup' }));
  expect(landing()).toEqual({ plays: 'soup', run: 2, first: 'soup' });
});

test('a home screen that opens after the import was reported plays it, and no later one does', () => {
  const first = open();
  first.take('the overlay shows');
  first.take('the import is reported');
  first.unmount();

  // This screen has heard neither event: the overlay and the report both reach it from
  // importUnderWay when it mounts.
  const second = open([]);
  second.take('the recipe is ready');
  expect(second.landing()).toEqual({ plays: undefined, run: undefined, first: 'cake' });
  second.take('the overlay has hidden');
  expect(second.landing().plays).toBe('cake');
  second.unmount();

  // The run on the second screen has cleared the report, so cake is just a recipe in the list
  // here.
  expect(open([cake, soup]).landing().plays).toBeUndefined();
});

// The oldest date before the import is soup's, 2026-05-01. Stew from 2026-04-01 lies behind it and
// counts as paged in; stew from 2026-06-01 does so only because of isListedLast.
test.each([
  ['an old recipe', { created_at: '2026-04-01' }],
  ['a newer one that an older app saved', { created_at: '2026-06-01', isListedLast: true }],
])('%s that a further page brings is not taken for the import', (_, times) => {
  const { landing, take, change } = open();
  take('the import is reported');
  const stew = { uid: 'stew', kitchenEntryUid: 'entry-stew', ...times };
  change({ recipes: [{ ...running, processing_status: 'failed' }, soup, stew] });
  expect(landing()).toEqual({ plays: undefined, run: undefined, first: undefined });
});
