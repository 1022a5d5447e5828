import { getAllKeys, setItem } from '#/platform/device/largeValues';

import type { SharedContent } from './sharedContent';
import { addShare, endShare, leaveShares, openShares, startNextShare } from './shareQueue';

let mockOwner: string | undefined;

jest.mock('#/core/backend/offline', () => ({
  deviceOwner: () => mockOwner,
  UNSENT_WORK: 'unsent_work/',
}));
jest.mock('#/platform/device/uuid', () => ({ uuid: require('node:crypto').randomUUID }));
jest.mock('#/platform/device/digest', () => ({ sha256: async () => 'digest' }));

const link = (key: string): SharedContent => ({ type: 'Url', key });
const soup = 'Two eggs, one cup of flour';
const kept = async (person: string) =>
  (await getAllKeys()).filter((key) => key.startsWith(`unsent_work/${person}/`));

/** Takes all that waits in turn, as imports would. */
async function importAll() {
  const imported: string[] = [];
  for (let thing = await startNextShare(); thing; thing = await startNextShare()) {
    await thing.forget();
    imported.push(thing.content.key);
    endShare(thing);
  }
  return imported;
}

async function signIn(person: string) {
  mockOwner = person;
  await openShares();
}

function signOut() {
  mockOwner = undefined;
  leaveShares();
}

beforeEach(async () => {
  signOut();
  await signIn('anna');
});

test('what waits for its turn is one thing, however often the phone delivers it', async () => {
  addShare({ type: 'Text', key: soup });
  const first = await startNextShare();
  for (const key of ['a', 'b', 'a', soup])
    addShare(key === soup ? { type: 'Text', key } : link(key));
  expect(await startNextShare()).toBeUndefined();
  expect(await kept('anna')).toHaveLength(3);
  await first?.forget();
  expect(first && endShare(first)).toBe(true);
  expect(await importAll()).toEqual(['a', 'b']);
  expect(await kept('anna')).toEqual([]);
});

test.each([
  ['only by the earlier run', [], ['a', 'b']],
  ['by the phone once more', ['b'], ['b', 'a']],
])('what an earlier run had no time for comes once: delivered %s', async (_, again, expected) => {
  signOut();
  // Older apps have kept each delivery.
  for (const [index, key] of ['a', 'b', 'a', 'b'].entries()) {
    await setItem(`unsent_work/ben/shares/${index}-${again}`, JSON.stringify(link(key)));
  }
  for (const key of again) addShare(link(key));
  await signIn('ben');
  expect(await importAll()).toEqual(expected);
  expect(await kept('ben')).toEqual([]);
});

test('what somebody has shared goes with them, and holds up nothing of the next person', async () => {
  addShare(link('hangs'));
  addShare(link('waits'));
  const hanging = await startNextShare();
  signOut();
  addShare(link('hangs'));
  // The device is his some time before he shows.
  mockOwner = 'ben';
  addShare(link('early'));
  await openShares();
  // What was shared before he came is his from now on.
  expect(await kept('ben')).toHaveLength(2);
  const his = await startNextShare();
  expect(his?.content).toEqual(link('hangs'));
  expect(hanging && endShare(hanging)).toBe(false);
  expect(his && endShare(his)).toBe(true);
});

test('the end of one import leaves the next one alone, also a while later', async () => {
  jest.useFakeTimers();
  for (const key of ['a', 'b', 'c']) addShare(link(key));
  const first = await startNextShare();
  if (first) endShare(first);
  expect((await startNextShare())?.content.key).toBe('b');
  await jest.runAllTimersAsync();
  expect(await startNextShare()).toBeUndefined();
  jest.useRealTimers();
});
