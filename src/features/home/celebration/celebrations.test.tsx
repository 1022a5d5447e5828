/*
 * Tests which celebration home shows, and when, by drawing Celebrations with the real store, event
 * bus and firstImport. The two overlays are replaced by plain texts that leave their callbacks in
 * mockActions, so a test reads the screen as a list of strings and closes an overlay by calling
 * its callback. openHome keeps the props of one mounted home, and become changes some of them and
 * returns the texts. Unmounting and opening home again for the same user checks what outlasts the
 * screen.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';

import { eventBus } from '#/app/events';
import { countShown } from '#/core/store/bottomSheetSlice';
import { store } from '#/core/store/store';
import type { KitchenListItem } from '#/features/kitchen';
import { followImports } from '../landing/importUnderWay';
import { Celebrations } from './Celebrations';
import { firstImport } from './firstImport';

type Actions = Record<'onClose' | 'onDismiss' | 'onModalFullyShown', () => void>;
/**
 * Both overlay mocks write into this one object at each render, so it holds the callbacks of the
 * latest draw. Names that start with "mock" are the ones that Jest lets a hoisted jest.mock
 * factory refer to.
 */
const mockActions = {} as Actions;
const mockPreferences = { tasteProfileCelebrationShown: false };
jest.mock('#/features/accounts', () => ({
  ...jest.requireActual('#/features/accounts'),
  // Hands out the same mutable object each time, so a changed flag is noticed at the next draw and
  // doesn't cause one.
  usePreferences: () => ({ isLoading: false, userPreferences: mockPreferences }),
  markTasteProfileCelebrationShown: async () => {
    mockPreferences.tasteProfileCelebrationShown = true;
  },
}));
jest.mock('./RecipeSavedCelebrationOverlay', () => ({
  RecipeSavedCelebrationOverlay: ({ isVisible, recipe, ...actions }: Shown) => {
    // Done even while the overlay is hidden, so a test gets the callbacks of the newest render and
    // no stale closure.
    Object.assign(mockActions, actions);
    return isVisible ? mockText(`first recipe ${recipe?.uid}`) : null;
  },
}));
jest.mock('./TasteProfileUnlockCelebrationModal', () => ({
  TasteProfileUnlockCelebrationModal: ({ isVisible, ...actions }: Shown) => {
    Object.assign(mockActions, actions);
    return isVisible ? mockText('taste profile') : null;
  },
}));
type Shown = Partial<Actions> & { isVisible: boolean; recipe?: KitchenListItem };
/**
 * The jest.mock calls are hoisted above this constant, which works because the mocks call it only
 * when they render.
 */
const mockText = (text: string) => {
  const { Text } = require('react-native');
  return <Text>{text}</Text>;
};

jest.useFakeTimers();
beforeAll(followImports);
// firstImport lives in its module and outlasts an unmount, so an import left over from one test
// would otherwise be cheered in the next. What is stored per person isn't reset here, which is why
// the tests use different user ids.
beforeEach(() => {
  mockPreferences.tasteProfileCelebrationShown = false;
  firstImport.set({ hasBegun: false, awaited: null });
});

const soup: KitchenListItem = { uid: 'soup', processing_status: 'ready' };
const cake = (processing_status: KitchenListItem['processing_status']): KitchenListItem => ({
  uid: 'cake',
  processing_status,
});

type Home = Partial<ComponentProps<typeof Celebrations>> & {
  recipes?: KitchenListItem[];
  isLoading?: boolean;
  hasDemoRecipe?: boolean;
};

/** Draws home anew for each state, and tells which celebrations show. */
function openHome(userId: string) {
  // Adds up over the calls of become, so a test names only what changes and the rest stays as it
  // was.
  let home: Home = {};
  const draw = () => (
    <Provider store={store}>
      <Celebrations
        userId={userId}
        creators={{}}
        tasteProfile={null}
        totalSaves={null}
        isHomeFocused
        isImportOverlayShown={false}
        {...home}
        kitchen={{ recipes: [], isLoading: false, hasDemoRecipe: false, ...home }}
      />
    </Provider>
  );
  const { rerender, unmount } = render(draw());
  // With 0 ms it still lets pending promises and timers that are already due run, which the stored
  // flags need before they can show in a render.
  const settle = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
  return {
    unmount,
    settle,
    // The list is empty when no celebration shows, since the pattern matches any text that isn't
    // empty.
    async become(next: Home) {
      home = { ...home, ...next };
      rerender(draw());
      await settle();
      return screen.queryAllByText(/./).map(({ props }) => props.children);
    },
    async startImport() {
      act(() => eventBus.publishEventRecipeBackgroundImportStarted());
      await settle();
    },
  };
}

test('the first import is cheered once it is ready and in view, and never again', async () => {
  // The kitchen is empty when the import begins, so the awaited import starts with no earlier uids
  // and the cake counts as new. That survives the unmount below, because it is kept outside the
  // screen.
  const home = openHome('anna');
  await home.become({});
  await home.startImport();
  expect(await home.become({ recipes: [cake('processing')], isImportOverlayShown: true })).toEqual(
    [],
  );
  home.unmount();

  // Most imports open the tabs anew.
  const next = openHome('anna');
  // The recipe is ready here, but the import overlay still covers home.
  expect(await next.become({ recipes: [cake('ready')], isImportOverlayShown: true })).toEqual([]);
  expect(await next.become({ isImportOverlayShown: false })).toEqual(['first recipe cake']);
  // Closing is what counts as cheered: the recipe is gone at the next draw, and the stored mark
  // keeps the soup further down from being cheered as well.
  act(mockActions.onClose);
  expect(await next.become({})).toEqual([]);
  next.unmount();

  const later = openHome('anna');
  await later.become({ recipes: [] });
  await later.startImport();
  expect(await later.become({ recipes: [soup] })).toEqual([]);
});

// Each row holds a name, the states that home goes through once loading is over, and what the last
// state must show. Two ready recipes on the first page exceed the 0 that are allowed, so nothing
// is awaited. With the demo recipe 1 is allowed: the soup becomes an earlier uid and the cake is
// the new one. A failed or processing cake doesn't count as held before.
test.each<[string, Home[], string[]]>([
  ['recipes of the first page are not new', [{ recipes: [soup, cake('ready')] }], []],
  [
    'the import arrives with the first page',
    [{ recipes: [cake('processing')] }, { recipes: [cake('ready')] }],
    ['first recipe cake'],
  ],
  [
    'the recipe that everybody is given does not count',
    [{ recipes: [soup], hasDemoRecipe: true }, { recipes: [cake('ready'), soup] }],
    ['first recipe cake'],
  ],
  [
    'the first one fails, and the next is the first good one',
    [{ recipes: [] }, { recipes: [cake('failed')] }, { recipes: [cake('failed'), soup] }],
    ['first recipe soup'],
  ],
  [
    'one had failed before',
    [{ recipes: [cake('failed')] }, { recipes: [cake('failed'), soup] }],
    ['first recipe soup'],
  ],
])('an import that begins before the kitchen is known: %s', async (name, states, expected) => {
  // The row's name doubles as the user id, which keeps the rows apart in what is stored per
  // person.
  const home = openHome(name);
  // While the kitchen loads, the begun import can't be judged and stays open until the first page
  // arrives.
  await home.become({ isLoading: true });
  await home.startImport();
  let shown: string[] = [];
  // Intermediate results are overwritten, so only the last state is compared.
  for (const state of states) shown = await home.become({ ...state, isLoading: false });
  expect(shown).toEqual(expected);
});

test('a celebration waits until nobody is busy elsewhere, and makes way for a link', async () => {
  const home = openHome('dora');
  await home.become({});
  await home.startImport();
  const ready = { recipes: [cake('ready')] };
  expect(await home.become({ ...ready, isHomeFocused: false })).toEqual([]);
  // Raises the store's count by one, which holds the celebration back although home is in focus;
  // the -1 below lets it through again.
  act(() => void store.dispatch(countShown(1)));
  expect(await home.become({ isHomeFocused: true })).toEqual([]);
  act(() => void store.dispatch(countShown(-1)));
  expect(await home.become({})).toEqual(['first recipe cake']);
  // Losing focus hides the celebration without using it up, so it returns with the focus.
  expect(await home.become({ isHomeFocused: false })).toEqual([]);
  expect(await home.become({ isHomeFocused: true })).toEqual(['first recipe cake']);
  // A link that is shared meanwhile shows how its import goes.
  expect(await home.become({ isImportOverlayShown: true })).toEqual([]);
  expect(await home.become({ isImportOverlayShown: false })).toEqual(['first recipe cake']);
});

test('the fifth recipe unlocks the taste profile, which is stored once it was really seen', async () => {
  const home = openHome('ben');
  expect(await home.become({ totalSaves: 4 })).toEqual([]);
  // The step from 4 to 5 happens out of focus. It must be remembered, because the count no longer
  // changes when home is free again.
  expect(await home.become({ totalSaves: 5, isHomeFocused: false })).toEqual([]);
  expect(await home.become({ isHomeFocused: true, isImportOverlayShown: true })).toEqual([]);
  expect(await home.become({ isImportOverlayShown: false })).toEqual(['taste profile']);
  // Being drawn isn't enough to be stored; that takes onModalFullyShown.
  expect(mockPreferences.tasteProfileCelebrationShown).toBe(false);
  home.unmount();

  // A new mount starts without a last count, so 5 counts as crossing the threshold again and the
  // celebration comes back.
  const next = openHome('ben');
  expect(await next.become({ totalSaves: 5 })).toEqual(['taste profile']);
  // Storing the flag must not pull the modal away while the person looks at it; it stays until it
  // is dismissed.
  await act(async () => mockActions.onModalFullyShown());
  expect(await next.become({})).toEqual(['taste profile']);
  act(mockActions.onDismiss);
  await next.settle(500);
  expect(await next.become({ totalSaves: 6 })).toEqual([]);
  next.unmount();
  expect(await openHome('ben').become({ totalSaves: 6 })).toEqual([]);
});

test('never two celebrations at a time', async () => {
  const home = openHome('carl');
  await home.become({ totalSaves: 4 });
  await home.startImport();
  // The taste profile comes first here, so the cake that turns ready meanwhile has to wait for its
  // dismissal and isn't lost.
  expect(await home.become({ totalSaves: 5 })).toEqual(['taste profile']);
  expect(await home.become({ recipes: [cake('ready')] })).toEqual(['taste profile']);
  act(mockActions.onDismiss);
  await home.settle(500);
  expect(await home.become({})).toEqual(['first recipe cake']);
});
