/*
 * Runs `followKitchen` and the kitchen asked for ahead against a test backend with two people,
 * signed in as Anna. Tests write entries and recipes straight into the store, or publish events as
 * other screens would, and then wait until the reported state shows the expected names. `cook`
 * fills the kitchen, `open` follows it and `sees` waits for an exact order. The variables
 * `kitchen` and `state` are shared, so each test must set `kitchen` before `afterEach` stops it.
 */
import { waitFor } from '@testing-library/react-native';

import { eventBus } from '#/app/events';
import {
  fetchUserKitchenRecipeByEntryId,
  fetchUserKitchenRecipesPaginated,
} from '#/core/recipes/kitchen';
import { entryKey } from '#/features/kitchen';
import { onAppState } from '#/platform/device/appState';
import { startWithPeople } from '#/testing/people';

import { Reference } from '../../../../backend/types';
import { type FollowedKitchen, followKitchen } from './followKitchen';
import { followKitchenAhead, kitchenAhead, takeKitchen } from './kitchenAhead';
import type { KitchenState } from './kitchenHolder';

jest.mock('#/platform/device/appState', () => ({
  ...jest.requireActual('#/platform/device/appState'),
  // Starting in the background makes the first 'active' count as a return to the app.
  currentAppState: () => 'background',
  onAppState: jest.fn(() => () => {}),
}));
// The real functions still run, but inside mocks, so one test can replace a single answer and
// leave the rest alone.
jest.mock('#/core/recipes/kitchen', () => {
  const real = jest.requireActual('#/core/recipes/kitchen');
  return {
    ...real,
    fetchUserKitchenRecipeByEntryId: jest.fn(real.fetchUserKitchenRecipeByEntryId),
    fetchUserKitchenRecipesPaginated: jest.fn(real.fetchUserKitchenRecipesPaginated),
  };
});

/**
 * Destructuring an empty object gives the variables their types; `beforeAll` puts in the values.
 */
let { backend, uidOf, signIn } = {} as Awaited<ReturnType<typeof startWithPeople<'anna' | 'ben'>>>;
let anna: string;
let kitchen: FollowedKitchen;
let state: KitchenState | undefined;

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna', 'ben'));
  anna = uidOf('anna');
  await signIn('anna');
});
afterAll(() => backend.close());
// Clears just Anna's kitchen entries. Plates stay, which is why tests that add one delete it
// themselves.
beforeEach(() => {
  const { store } = backend.services;
  for (const { path } of store.query({ from: `users/${anna}/recipes` })) store.delete(path);
});
afterEach(() => kitchen.stop());

/**
 * High numbers roll over into later months, and the ISO texts sort in the same order as the times.
 */
const day = (date: number) => new Date(2026, 0, date).toISOString();
const entryPath = (id: string) => `users/${anna}/recipes/entry-${id}`;

/** A recipe, and on that day its entry in Anna's kitchen. */
function cook(id: string, date: number) {
  const { store } = backend.services;
  store.set(`recipes/${id}`, { name: id, visibility: 'public' });
  const recipeRef = new Reference(`recipes/${id}`);
  store.set(entryPath(id), { recipeRef, created_at: day(date), processing_status: 'ready' });
}

/** The kitchen of the test before may show for a moment, as it would without a connection. */
async function open(...expected: string[]) {
  // Without this, `sees` could pass on the state that the previous test left behind.
  state = undefined;
  kitchen = followKitchen(anna, (next) => {
    state = next;
  });
  await sees(...expected);
}

const names = () => state?.recipes.map(({ name }) => name);
const sees = (...expected: string[]) => waitFor(() => expect(names()).toEqual(expected));

test('pages follow each other, and what is deleted elsewhere leaves without them', async () => {
  // 65 dishes need three steps: 20 from the live page, then 30, then the last 15.
  const dishes = Array.from({ length: 65 }, (_, index) => `dish ${index}`);
  for (const [index, name] of dishes.entries()) cook(name, 200 - index);
  await open(...dishes.slice(0, 20));

  // A second call must not read the same page again.
  await Promise.all([kitchen.loadMore(), kitchen.loadMore()]);
  // 20 and 30 make 50: the second call found `isLoadingMore` already set and returned.
  expect(names()).toEqual(dishes.slice(0, 50));
  await kitchen.loadMore();
  await kitchen.loadMore();
  expect(names()).toEqual(dishes);
  expect(state?.hasMore).toBe(false);

  // The new dish pushes dish 19 off the live page of 20, yet it must stay in the list.
  cook('new', 300);
  await sees('new', ...dishes);
  backend.services.store.delete(entryPath('dish 3'));
  // With 'new' in front, dish 3 stands at index 4, where `toSpliced` removes it. Sets leave the
  // order out of the comparison.
  await waitFor(() =>
    expect(new Set(names())).toEqual(new Set(['new', ...dishes].toSpliced(4, 1))),
  );
});

test('a dish far down comes with its photo', async () => {
  const { store } = backend.services;
  // The 21st dish lies just beyond the live page, so it arrives through `loadMore`.
  for (let place = 0; place < 21; place++) cook(`dish ${place}`, 200 - place);
  const media = { storage_path: 'plate.jpg' };
  const plate = { recipe_id: 'dish 20', user_id: anna, media, status: 'approved' };
  store.set(`users/${anna}/plates/far-down`, { ...plate, uploaded_at: day(3) });
  await open(...Array.from({ length: 20 }, (_, place) => `dish ${place}`));
  await kitchen.loadMore();
  expect(state?.recipes[20]?.viewer_plate_photo).toEqual(media);
  store.delete(`users/${anna}/plates/far-down`);
});

test('recipes that an older app saved come last, and stay when newer ones push them off the page', async () => {
  // 19 dishes and the saved one fill the live page of 20 exactly.
  const dishes = Array.from({ length: 19 }, (_, index) => `dish ${index}`);
  for (const [index, name] of dishes.entries()) cook(name, 200 - index);
  cook('saved', 400);
  // Older apps wrote these times as timestamps, which the store lists behind all texts.
  backend.services.store.update(entryPath('saved'), { created_at: new Date(day(400)) });
  await open(...dishes, 'saved');
  // The page now holds 'new' and the 19 dishes, so 'saved' is no longer on it but must not count
  // as deleted.
  cook('new', 300);
  await sees('new', ...dishes, 'saved');
  // One deletion makes room, and 'saved' returns to the live page without appearing twice.
  backend.services.store.delete(entryPath('dish 18'));
  await sees('new', ...dishes.slice(0, -1), 'saved');
});

test('a kitchen that is refused is no empty one, and can be asked for once more', async () => {
  const { store } = backend.services;
  const ben = uidOf('ben');
  store.set(`users/${ben}/recipes/tea`, { created_at: day(1), processing_status: 'processing' });
  state = undefined;
  kitchen = followKitchen(ben, (next) => {
    state = next;
  });
  // A refusal sets `hasFailed` and leaves `isLoading` true, so the kitchen is not taken for an
  // empty one.
  await waitFor(() => expect(state).toMatchObject({ hasFailed: true, isLoading: true }));

  // Friends may see it.
  store.set(`users/${ben}/user_following/${anna}`, { followee_uid: anna });
  store.set(`users/${anna}/user_following/${ben}`, { followee_uid: ben });
  kitchen.retry();
  // `retry` clears `hasFailed` by itself; `isLoading` turning false shows that a page really came.
  await waitFor(() => expect(state).toMatchObject({ hasFailed: false, isLoading: false }));
});

test('an import has one card, from the moment it is reported until it is a recipe', async () => {
  cook('soup', 1);
  await open('soup');
  eventBus.publishEventRecipeImported({ userKitchenRecipeDocUid: 'entry-cake' });
  // Checked without waiting, since the placeholder must be there as soon as the event is
  // published.
  expect(state?.recipes.map(entryKey)).toEqual(['entry-cake', 'entry-soup']);
  expect(state?.recipes[0]?.processing_status).toBe('processing');

  const { store } = backend.services;
  // The entry has no recipe yet, so the card takes its name from the entry itself.
  store.set(entryPath('cake'), {
    name: 'On its way',
    created_at: day(2),
    processing_status: 'processing',
  });
  await sees('On its way', 'soup');
  // Writes to the same entry path, so the finished recipe replaces the card instead of adding a
  // second one.
  cook('cake', 2);
  await sees('cake', 'soup');

  // This one is reported by its recipe and listed by its entry.
  store.set('recipes/budget', { name: 'budget', visibility: 'public' });
  eventBus.publishEventRecipeImported({ recipeId: 'budget' });
  await sees('budget', 'cake', 'soup');
  cook('budget', 3);
  // The name is right before the entry is listed, so the wait is for the entry's id; the next
  // check then proves there is no duplicate.
  await waitFor(() => expect(state?.recipes[0]?.kitchenEntryUid).toBe('entry-budget'));
  expect(names()).toEqual(['budget', 'cake', 'soup']);
});

test('a kitchen asked for ahead is there at once, and ends when nobody takes it', async () => {
  cook('soup', 1);
  const onArrival = jest.fn();
  const end = followKitchenAhead(anna, onArrival);
  // What the test before deleted may be in the first answer.
  await waitFor(() => expect(kitchenAhead(anna)?.recipes.map(entryKey)).toEqual(['entry-soup']));
  expect(onArrival).toHaveBeenCalled();
  kitchen = takeKitchen(anna, (next) => {
    state = next;
  });
  expect(names()).toEqual(['soup']);
  // What was taken goes on.
  end();
  cook('cake', 2);
  await sees('cake', 'soup');

  // Ended at once and taken by nobody, this one must leave nothing behind.
  followKitchenAhead(anna, onArrival)();
  expect(kitchenAhead(anna)).toBeUndefined();
});

test('changes that other screens report show without a reload', async () => {
  cook('soup', 2);
  cook('cake', 1);
  await open('soup', 'cake');
  const { store } = backend.services;
  // Only the recipe changes, not its kitchen entry; the event makes the kitchen read it again.
  store.set('recipes/soup', { name: 'better soup', visibility: 'public' });
  eventBus.publishEventRecipeUpdated({ recipeId: 'soup' });
  await sees('better soup', 'cake');
  expect(state?.recipes[0]?.created_at).toBe(day(2));
  // The next change of the kitchen must not bring the old recipe back.
  cook('bread', 3);
  await sees('bread', 'better soup', 'cake');
  store.delete(entryPath('bread'));
  await sees('better soup', 'cake');

  const photo = { storage_path: 'plate.jpg' };
  const plate = { recipe_id: 'cake', user_id: anna, media: photo, status: 'approved' };
  store.set(`users/${anna}/plates/one`, { ...plate, uploaded_at: day(3) });
  await waitFor(() => expect(state?.recipes[1]?.viewer_plate_photo).toEqual(photo));
  store.delete(`users/${anna}/plates/one`);
  // The photo becomes null, not undefined, because it is known to be gone.
  await waitFor(() => expect(state?.recipes[1]?.viewer_plate_photo).toBeNull());

  eventBus.publishEventRecipeDeleted({ recipeId: 'soup' });
  expect(names()).toEqual(['cake']);
});

test('reads that began before an import was ready do not bring its processing card back', async () => {
  await open();
  const running = {
    uid: 'entry-cake',
    kitchenEntryUid: 'entry-cake',
    name: 'On its way',
    processing_status: 'processing',
    viewer_plate_photo: null,
  } as const;
  // Calling `answer` releases both reads below, which lets the test decide when the outdated
  // answers arrive.
  let answer = () => {};
  const late = new Promise<void>((resolve) => {
    answer = resolve;
  });
  jest.mocked(fetchUserKitchenRecipeByEntryId).mockReturnValueOnce(late.then(() => running));
  // `mockClear` forgets the calls of earlier tests, so the check below can only see the read that
  // starts here.
  jest
    .mocked(fetchUserKitchenRecipesPaginated)
    .mockClear()
    .mockReturnValueOnce(
      late.then(() => ({ recipes: [running], cursor: null, isMoreRecipes: false })),
    );

  // Calls the listener registered last, that of the kitchen just opened, and so starts its
  // foreground refresh.
  jest.mocked(onAppState).mock.lastCall?.[0]('active');
  expect(fetchUserKitchenRecipesPaginated).toHaveBeenCalled();
  eventBus.publishEventRecipeImported({ userKitchenRecipeDocUid: 'entry-cake' });
  cook('cake', 1);
  await sees('cake');
  answer();
  // A turn of the timer queue lets the late answers run through their handlers before the check.
  await new Promise((resolve) => setTimeout(resolve));
  expect(names()).toEqual(['cake']);
});
