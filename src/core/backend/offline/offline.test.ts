import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  clearTickedItems,
  deleteClearedItems,
  getGroceryItems,
  markAllItemsAsCompleted,
  subscribeToGroceryItems,
  updateGroceryItemChecked,
} from '#/core/grocery/items';
import {
  createGroceryList,
  deleteGroceryList,
  renameGroceryList,
  subscribeToCollaboratingLists,
} from '#/core/grocery/lists';
import { fetchFullRecipe } from '#/core/recipes/documents';
import { getAllKeys, getItem, removeItem, setItem } from '#/platform/device/keyValue';
import * as authAtStart from '#/platform/services/authAtStart';
import { connectStore, until } from '#/testing/backend';
import { startWithPeople } from '#/testing/people';
import { Reference } from '../../../../backend/types';
import * as connection from '../connection';
import { commitAtomicWrites } from '../documents';
import { subscribeToCollectionWithParams, subscribeToDocument } from '../live';
import { handStoreTo } from '../services';
import { eraseDevice, hasUnsentThings, leaveDevice, openDevice } from './index';
import { DEVICE_NAME } from './unsentChanges';
import { keepUnsent } from './unsentWork';

jest.mock('#/platform/device/uuid', () => ({ uuid: require('node:crypto').randomUUID }));

let { backend, uidOf, signIn } = {} as Awaited<ReturnType<typeof startWithPeople<'anna'>>>;
let anna: string;
const stops: (() => void)[] = [];

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna'));
  anna = uidOf('anna');
  await signIn('anna');
});
afterAll(() => backend.close());
beforeEach(() => start());
afterEach(async () => {
  for (const stop of stops.splice(0)) stop();
  await eraseDevice();
});

const set = (path: string, fields: object) => backend.services.store.set(path, { ...fields });
const stored = (path: string) => backend.services.store.get(path)?.fields;

/** As a start of the app: nothing is in memory. */
async function start({ isOnline = true } = {}) {
  for (const stop of stops.splice(0)) stop();
  leaveDevice();
  handStoreTo('nobody');
  backend.line.breakOff(isOnline ? 0 : Number.POSITIVE_INFINITY);
  handStoreTo(anna);
  await openDevice(anna);
}
async function connect() {
  backend.line.breakOff(0);
  // It would wait for a while by itself.
  await connectStore();
}
const disconnect = async () => backend.line.breakOff(Number.POSITIVE_INFINITY);

type Subscribe<Data> = (
  id: string,
  onData: (data: Data) => void,
  onError: (error: Error) => void,
) => () => void;

function follow<Data>(subscribe: Subscribe<Data>, id: string) {
  const seen: { data?: Data; error?: Error } = {};
  const onData = (data: Data) => Object.assign(seen, { data });
  stops.push(subscribe(id, onData, (error) => Object.assign(seen, { error })));
  return seen;
}
const saved = (name: string) =>
  until(async () => (await getAllKeys()).includes(`copies/${anna}/${name}`));

const list = (name: string) => ({ listName: name, collaborators: [anna], permissions: {} });

test('what was seen shows after a start without a connection, and the rest is not known', async () => {
  set('groceryList/week', list('Week'));
  set('groceryList/empty', list('Empty'));
  set('groceryList/week/items/milk', { name: 'milk', checked: false, amount: [{ quantity: 0.5 }] });
  set('recipes/soup', { name: 'Soup', owner_uid: anna, ingredients: [{ name: 'Crème' }] });
  set('recipes/soup/content/latest', { directions: [{ text: 'Boil.' }] });
  follow(subscribeToCollaboratingLists, anna);
  for (const id of ['week', 'empty']) follow(subscribeToGroceryItems, id);
  follow(subscribeToDocument, `users/${anna}`);
  await fetchFullRecipe('soup');
  for (const name of ['groceryList/empty/items', 'me', 'recipes/soup']) await saved(name);

  await start({ isOnline: false });
  const lists = follow(subscribeToCollaboratingLists, anna);
  const items = follow(subscribeToGroceryItems, 'week');
  const none = follow(subscribeToGroceryItems, 'empty');
  const unknown = follow(subscribeToGroceryItems, 'other');
  const profile = follow<{ uid: string } | null>(subscribeToDocument, `users/${anna}`);
  await until(() => lists.data && items.data && none.data && unknown.error && profile.data);
  expect(lists.data?.map(({ listName }) => listName).sort()).toEqual(['Empty', 'Week']);
  expect(items.data).toEqual([
    { uid: 'milk', name: 'milk', checked: false, amount: [{ quantity: 0.5 }] },
  ]);
  expect([none.data, unknown.data]).toEqual([[], undefined]);
  await until(() => fetchFullRecipe('soup').catch(() => false));
  expect(await fetchFullRecipe('soup')).toMatchObject({
    ingredients: [{ name: 'Crème' }],
    directions: [{ text: 'Boil.' }],
  });

  set('groceryList/week/items/milk', { name: 'oat milk', checked: true });
  await connect();
  await until(() => items.data?.[0]?.name === 'oat milk');
});

test('a recipe whose content was never read fails to open, instead of showing as empty', async () => {
  const sides = { name: 'Rice', owner_uid: anna };
  set('recipes/rice', sides);
  set('recipes/rice/content/latest', { ingredients: [{ name: 'Rice' }] });
  set('recipes/toast', { ...sides, ingredients: [{ name: 'Bread' }] });
  for (const id of ['rice', 'toast']) {
    const recipe = follow(subscribeToDocument, `recipes/${id}`);
    await until(() => recipe.data);
  }
  await disconnect();
  await expect(fetchFullRecipe('rice')).rejects.toMatchObject({ code: 'unavailable' });
  expect(await fetchFullRecipe('toast')).toMatchObject({ ingredients: [{ name: 'Bread' }] });
  await connect();
});

test('changes made without a connection reach the server once, in order, after two restarts', async () => {
  set('groceryList/week', list('Week'));
  for (const id of ['milk', 'eggs', 'tea']) {
    set(`groceryList/week/items/${id}`, { name: id, checked: false });
  }
  follow(subscribeToGroceryItems, 'week');
  await saved('groceryList/week/items');
  await disconnect();
  const tick = (id: string, checked: boolean) => void updateGroceryItemChecked('week', id, checked);
  tick('milk', true);
  tick('eggs', true);
  tick('tea', true);
  void commitAtomicWrites([
    { type: 'set', path: 'groceryList/week/items/rice', data: { name: 'rice', checked: false } },
  ]);

  await start({ isOnline: false });
  tick('tea', false);
  await start({ isOnline: false });
  const items = follow(subscribeToGroceryItems, 'week');
  const shown = () => items.data?.map(({ uid, checked }) => `${uid} ${checked}`);
  await until(() => items.data?.length === 4);
  expect(shown()).toEqual(['eggs true', 'milk true', 'rice false', 'tea false']);

  // Meanwhile somebody else has been shopping.
  backend.services.store.delete('groceryList/week/items/eggs');
  set('groceryList/week/items/bread', { name: 'bread', checked: false });
  await connect();
  await until(async () => !(await getAllKeys()).some((key) => key.startsWith('unsent/')));
  await until(() => items.data?.length === 4 && !shown()?.includes('eggs true'));
  expect(shown()).toEqual(['bread false', 'milk true', 'rice false', 'tea false']);
  expect(stored('groceryList/week/items/eggs')).toBeUndefined();
  expect(stored('groceryList/week/items/milk')).toMatchObject({ checked: true });
});

/** Under another name, work is none that this run of the app looks after. */
async function letGoOfWork() {
  for (const key of await getAllKeys()) {
    if (!key.startsWith('unsent_work/')) continue;
    await setItem(`${key}-left`, (await getItem(key)) ?? '');
    await removeItem(key);
  }
}

const itemsPath = 'groceryList/w/items';
const allSent = () =>
  until(async () => !(await getAllKeys()).some((key) => key.startsWith('unsent/')));

type Meanwhile = [string, { here?: () => void; elsewhere?: () => void }, object | undefined];

/** In one change `milk` and `salt` are ticked, or cleared away: what becomes of the salt. */
const ticked = { name: 'salt', checked: true };
const tickedMeanwhile: Meanwhile[] = [
  ['nothing else', {}, ticked],
  [
    'the milk was deleted elsewhere',
    { elsewhere: () => backend.services.store.delete(`${itemsPath}/milk`) },
    ticked,
  ],
  [
    'the milk was deleted elsewhere, and the salt unticked here',
    {
      here: () => void updateGroceryItemChecked('w', 'salt', false),
      elsewhere: () => backend.services.store.delete(`${itemsPath}/milk`),
    },
    { name: 'salt', checked: false },
  ],
  [
    'both were deleted elsewhere',
    {
      elsewhere: () => {
        for (const id of ['milk', 'salt']) backend.services.store.delete(`${itemsPath}/${id}`);
      },
    },
    undefined,
  ],
  [
    'the salt was renamed elsewhere',
    { elsewhere: () => set(`${itemsPath}/salt`, { name: 'pepper', checked: false }) },
    { name: 'pepper', checked: true },
  ],
];
const clearedMeanwhile: Meanwhile[] = [
  ['nothing else', {}, undefined],
  [
    'the salt was unticked elsewhere',
    { elsewhere: () => set(`${itemsPath}/salt`, { name: 'salt', checked: false }) },
    { name: 'salt', checked: false },
  ],
  [
    'the milk was deleted elsewhere',
    { elsewhere: () => backend.services.store.delete(`${itemsPath}/milk`) },
    undefined,
  ],
];

describe.each([
  ['at once', false],
  ['by the next start', true],
])('without a connection, and sent %s when there is one', (_, isRestarted) => {
  async function run(change: () => Promise<unknown>, { here, elsewhere }: Meanwhile[1]) {
    const items = follow(subscribeToGroceryItems, 'w');
    await until(() => items.data?.length === 2);
    await disconnect();
    void change();
    here?.();
    await until(hasUnsentThings);
    if (isRestarted) {
      await start({ isOnline: false });
      await letGoOfWork();
    }
    elsewhere?.();
    await connect();
    await allSent();
    if (isRestarted) await deleteClearedItems();
    await until(async () => !(await hasUnsentThings()));
    return stored(`${itemsPath}/salt`);
  }
  const arrange = (checked: boolean) => {
    set('groceryList/w', { ...list('Week'), permissions: { [anna]: 'admin' } });
    for (const id of ['milk', 'salt']) set(`${itemsPath}/${id}`, { name: id, checked });
  };

  test.each(tickedMeanwhile)('two items were ticked, then: %s', async (...row) => {
    const [, meanwhile, expected] = row;
    arrange(false);
    const salt = await run(() => markAllItemsAsCompleted('w', ['milk', 'salt']), meanwhile);
    if (expected) expect(salt).toMatchObject(expected);
    else expect(salt).toBeUndefined();
  });

  test.each(clearedMeanwhile)('two ticked items were cleared away, then: %s', async (...row) => {
    const [, meanwhile, expected] = row;
    arrange(true);
    const both = [{ uid: 'milk' }, { uid: 'salt' }];
    const salt = await run(() => clearTickedItems('w', both), meanwhile);
    if (expected) expect(salt).toMatchObject(expected);
    else expect(salt).toBeUndefined();
    expect(stored(`${itemsPath}/milk`)).toBeUndefined();
    if (!expected) return;
    // To be seen among the ticked ones, like any other.
    await updateGroceryItemChecked('w', 'salt', true);
    expect(await getGroceryItems('w')).toMatchObject([{ uid: 'salt', checked: true }]);
  });
});

test.each([
  ['at once', 200],
  ['once nobody expects it any more', 12_000],
])(
  'a tick over a line that has died without a word arrives soon after there is another: %s',
  async (...row) => {
    const [, ms] = row;
    set('groceryList/week', list('Week'));
    set('groceryList/week/items/milk', { name: 'milk', checked: false });
    const items = follow(subscribeToGroceryItems, 'week');
    await until(() => items.data?.length);
    await updateGroceryItemChecked('week', 'milk', true);
    await backend.line.cut();
    const tick = updateGroceryItemChecked('week', 'milk', false);
    await new Promise((resolve) => setTimeout(resolve, ms));
    backend.line.mend();
    await until(() => stored('groceryList/week/items/milk')?.checked === false);
    await tick;
  },
);

test('nobody sends what somebody before them has changed', async () => {
  set('groceryList/w', list('Week'));
  set(`${itemsPath}/milk`, { name: 'milk', checked: false });
  const tick = { type: 'update', path: `${itemsPath}/milk`, data: { checked: true } };
  leaveDevice();
  await setItem(`unsent/${anna}/0000000000000001`, JSON.stringify({ writes: [tick] }));
  await openDevice('ben');
  await start();
  await allSent();
  expect(stored(`${itemsPath}/milk`)?.checked).toBe(false);
});

test('lists that are made, renamed and deleted without a connection stay so, and reach the server', async () => {
  set('groceryList/week', list('Week'));
  set('groceryList/party', { ...list('Party'), owner_uid: anna, permissions: { [anna]: 'admin' } });
  set('groceryList/old', { ...list('Old'), owner_uid: anna, permissions: { [anna]: 'admin' } });
  follow(subscribeToCollaboratingLists, anna);
  await saved('groceryList');
  await disconnect();
  void createGroceryList({ listName: 'New', userId: anna, listId: 'new' });
  void renameGroceryList('party', 'Feast');
  void deleteGroceryList('old');

  await start({ isOnline: false });
  const lists = follow(subscribeToCollaboratingLists, anna);
  const items = follow(subscribeToGroceryItems, 'new');
  const ours = ['new', 'party', 'old'];
  await until(() => lists.data && items.data);
  const shown = lists.data?.filter(({ uid }) => ours.includes(uid));
  expect(shown?.map(({ listName }) => listName)).toEqual(['New', 'Feast']);
  expect(items.data).toEqual([]);

  await connect();
  await until(async () => !(await hasUnsentThings()));
  expect(ours.map((id) => stored(`groceryList/${id}`)?.listName)).toEqual([
    'New',
    'Feast',
    undefined,
  ]);
});

const milk = 'groceryList/week/items/milk';
/** Whoever changed it last has a clock that is far ahead. */
const changeMilk = (fields: object) =>
  set(milk, { ...stored(milk), updated_at: '2100-01-01T00:00:00.000Z', ...fields });

test.each([
  ['somebody else', async () => changeMilk({ checked: false })],
  [
    'the same person on another phone',
    async () => {
      const phone = (await getItem(DEVICE_NAME)) ?? '';
      await setItem(DEVICE_NAME, 'other');
      await start();
      await updateGroceryItemChecked('week', 'milk', false);
      await setItem(DEVICE_NAME, phone);
    },
  ],
])(
  'a tick whose answer was missed is sent again only if it has not arrived, and stays away when %s has taken it away',
  async (_, untick) => {
    const unsent = async () => (await getAllKeys()).filter((key) => key.startsWith('unsent/'));
    set('groceryList/week', list('Week'));
    changeMilk({ name: 'milk', checked: false });
    const items = follow(subscribeToGroceryItems, 'week');
    await until(() => items.data);
    await disconnect();
    const connected = jest.spyOn(connection, 'hasConnection').mockReturnValue(true);
    void updateGroceryItemChecked('week', 'milk', true);
    await until(async () => (await unsent()).length);
    connected.mockRestore();
    const [key = ''] = await unsent();
    const kept = (await getItem(key)) ?? '';

    await start();
    await until(() => stored(milk)?.checked);
    await until(async () => !(await unsent()).length);

    // Only then does the phone start again.
    await untick();
    leaveDevice();
    await setItem(key, kept);
    await start();
    await until(async () => !(await unsent()).length);
    expect(stored(milk)?.checked).toBe(false);
  },
);

test('what is damaged on the device holds up neither the changes nor the next copies', async () => {
  const items = 'groceryList/week/items';
  set('groceryList/week', list('Week'));
  set(`${items}/milk`, { name: 'milk', checked: false });
  const tick = { type: 'update', path: `${items}/milk`, data: { checked: true } };
  leaveDevice();
  await setItem(`copies/${anna}/users/${anna}/recipes`, '0\nrecipes/soup\t{"name":');
  await setItem(`copies/${anna}/folders`, '0\nfolders/a\t{"name":');
  await setItem(`unsent/${anna}/0000000000000001`, '{"writes":');
  await setItem(`unsent/${anna}/0000000000000002`, JSON.stringify({ writes: [tick] }));
  await start();
  await until(() => stored(`${items}/milk`)?.checked);
  await until(async () => !(await getAllKeys()).some((key) => /^(unsent|copies)/.test(key)));
  follow(subscribeToGroceryItems, 'week');
  await saved(items);
});

test('signing out leaves nothing on the device, and whether that matters is known before', async () => {
  set(`users/${anna}/recipes/soup`, { recipeRef: new Reference('recipes/soup') });
  const { path: collectionName } = { path: `users/${anna}/recipes` };
  stops.push(subscribeToCollectionWithParams({ collectionName, onUpdate() {}, onError() {} }));
  await saved(`users/${anna}/recipes`);
  expect(await hasUnsentThings()).toBe(false);
  keepUnsent('groceries', 'two lemons');
  await until(hasUnsentThings);
  await eraseDevice();
  expect((await getAllKeys()).filter((key) => key.includes(anna))).toEqual([]);
});

test('a start that can’t read who is signed in erases nothing, and signing out after it all', async () => {
  keepUnsent('groceries', 'two lemons');
  await until(hasUnsentThings);
  const unread = jest.spyOn(authAtStart, 'isSessionUnread').mockReturnValue(true);
  leaveDevice();
  await eraseDevice();
  await openDevice(anna);
  expect(await hasUnsentThings()).toBe(true);
  await eraseDevice();
  expect((await getAllKeys()).filter((key) => key.includes(anna))).toEqual([]);
  unread.mockRestore();
});

test('in a browser that refuses the app its storage nothing would be lost by signing out', async () => {
  const refused = jest.spyOn(AsyncStorage, 'getAllKeys').mockRejectedValue(new Error('refused'));
  expect(await hasUnsentThings()).toBe(false);
  await start();
  await eraseDevice();
  refused.mockRestore();
});
