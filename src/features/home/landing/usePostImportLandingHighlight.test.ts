import { act, renderHook } from '@testing-library/react-native';

import { eventBus } from '#/app/events';
import type { KitchenListItem } from '#/features/kitchen';

import { usePostImportLandingHighlight } from './usePostImportLandingHighlight';

jest.mock('#/platform/googleSignIn', () => ({}));

const soup: KitchenListItem = { uid: 'soup', kitchenEntryUid: 'entry-soup' };
const running: KitchenListItem = {
  uid: 'entry-cake',
  kitchenEntryUid: 'entry-cake',
  processing_status: 'processing',
};
const cake: KitchenListItem = { uid: 'cake', kitchenEntryUid: 'entry-cake' };

function open() {
  let props = { recipes: [soup], isHomeFocused: true };
  const { result, rerender } = renderHook(usePostImportLandingHighlight, { initialProps: props });
  const change = (next: Partial<typeof props>) => {
    props = { ...props, ...next };
    rerender(props);
  };
  const landing = () => ({
    plays: result.current.highlightSession?.recipeUid,
    run: result.current.highlightSession?.sessionId,
    first: result.current.pinnedRecipeUid,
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
  return { result, landing, change, take: (step: keyof typeof steps) => act(steps[step]) };
}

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

  act(result.current.onHighlightAnimationComplete);
  change({ recipes: [cake, soup] });
  expect(landing()).toEqual({ plays: undefined, run: undefined, first: undefined });
});

test('a recipe that is ready too early stands first already; the next import plays anew', () => {
  const { result, landing, take, change } = open();
  take('the overlay shows');
  expect(result.current.isHomeContentSuppressedDuringImport).toBe(true);
  take('the import is reported');
  change({ recipes: [running, soup] });
  expect(landing().first).toBeUndefined();
  take('the recipe is ready');
  expect(landing()).toEqual({ plays: undefined, run: undefined, first: 'cake' });
  take('the overlay has hidden');
  expect(result.current.isHomeContentSuppressedDuringImport).toBe(false);

  act(() => eventBus.publishEventRecipeImported({ recipeId: 'soup' }));
  expect(landing()).toEqual({ plays: 'soup', run: 2, first: 'soup' });
});
