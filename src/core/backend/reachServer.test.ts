import {
  disableNetwork,
  getDocFromServer,
  getDocsFromServer,
  waitForPendingWrites,
} from 'firebase/firestore';

import { withTimeLimit } from '#/core/async/timeLimit';
import { startWithPeople } from '#/testing/people';

import {
  changeDocument,
  commitAtomicWrites,
  createDocument,
  createDocumentIfAbsent,
  getCollectionWithWhere,
  getDocRef,
  getStoredWithWhere,
  removeDocument,
  setDoc,
  updateDocument,
} from './documents';
import { isConnectionFailure, unreachable } from './errors';
import { subscribeToCollection, subscribeToDocument } from './live';
import { reachServer, untilAnswered } from './reachServer';
import { FirebaseServices, handStoreTo } from './services';
import { withPatience } from './withPatience';

jest.mock('firebase/firestore', () => {
  const actual = jest.requireActual('firebase/firestore');
  return {
    ...actual,
    disableNetwork: jest.fn(actual.disableNetwork),
    getDocsFromServer: jest.fn(actual.getDocsFromServer),
  };
});

let { backend, uidOf, signIn } = {} as Awaited<ReturnType<typeof startWithPeople<'anna'>>>;
let follows: string;

const after = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

const { now } = Date;
let passedMs = 0;
jest.spyOn(Date, 'now').mockImplementation(() => now() + passedMs);
/** The store isn't connected anew for a silence so soon after it was connected. */
const letTimePass = () => {
  passedMs += 30_001;
};

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna'));
  await signIn('anna');
  follows = `users/${uidOf('anna')}/following`;
  // As the app does with each person's lists.
  await new Promise<void>((resolve, reject) => {
    subscribeToCollection(`users/${uidOf('anna')}/recipes`, () => resolve(), reject);
  });
});
afterAll(() => backend.close());

const creator_id = 'page';
const writes: Record<string, () => Promise<unknown>> = {
  createDocument: () => createDocument(follows, { creator_id }),
  createDocumentIfAbsent: () => createDocumentIfAbsent(follows, 'new', { creator_id }),
  setDoc: () => setDoc(follows, 'set', { creator_id }),
  updateDocument: () => updateDocument(follows, 'old', { creator_id }),
  changeDocument: () => changeDocument(follows, 'old', () => ({ creator_id })),
  removeDocument: () => removeDocument(follows, 'old'),
  commitAtomicWrites: () => commitAtomicWrites([{ type: 'delete', path: `${follows}/old` }]),
};

test('no way to write leaves anything behind that happens after it has failed', async () => {
  const { store } = backend.services;
  store.set(`${follows}/old`, { creator_id: 'before' });
  const changed: string[] = [];
  const stop = store.onChange('users/{uid}/{rest=**}', ({ path }) => void changed.push(path));
  await backend.line.cut();
  const failures = await Promise.all(
    Object.entries(writes).map(async ([name, write]) => {
      const error = await write().catch((thrown) => thrown);
      return isConnectionFailure(error) ? name : error;
    }),
  );
  expect(failures).toEqual(Object.keys(writes));
  backend.line.mend();
  await reachServer();
  await waitForPendingWrites(FirebaseServices.firestore);
  expect(changed).toEqual([]);
  stop();
  store.delete(`${follows}/old`);
});

test('what a dead line has swallowed takes no place from later requests, also once the token is old', async () => {
  passedMs += 3_600_000;
  const requests = jest.spyOn(globalThis, 'fetch');
  await backend.line.cut();
  await expect(reachServer()).rejects.toMatchObject({ code: 'unavailable' });
  const sent = requests.mock.calls.map(([url, options]) => [
    String(url).split(':').at(-1),
    options?.signal?.aborted,
  ]);
  requests.mockRestore();
  backend.line.mend();
  await reachServer();
  expect(sent).toEqual(Array(3).fill(['batchGet', true]));
});

test('a write that a dead line has swallowed holds up no later one', async () => {
  letTimePass();
  await removeDocument(follows, await createDocument(follows, { creator_id }));
  await backend.line.cut();
  const swallowed = setDoc(follows, 'swallowed', { creator_id }, { mayWait: true });
  await after(1000);
  backend.line.mend();
  await withTimeLimit(swallowed, 30_000);
  await removeDocument(follows, 'swallowed');
});

test('work of several steps asks only once whether the server is there', async () => {
  const clock = jest.spyOn(performance, 'now').mockReturnValue(performance.now() + 1000);
  const question = jest.mocked(getDocsFromServer).mockClear();
  try {
    const id = await createDocument(follows, { creator_id });
    await createDocumentIfAbsent(follows, id, { creator_id });
    await removeDocument(follows, id);
  } finally {
    clock.mockImplementation(now);
  }
  expect(question).toHaveBeenCalledTimes(1);
});

/** Looks what is there and then writes, as most buttons do. */
async function follow(id: string) {
  const known = await getStoredWithWhere(follows, ['creator_id', '==', id]);
  if (!known.length) await createDocument(follows, { creator_id: id });
}

test.each<[string, () => Promise<unknown>]>([
  ['a write', () => createDocument(follows, { creator_id })],
  ['a look at what is stored', () => getStoredWithWhere(follows)],
  ['any other read', () => getCollectionWithWhere(follows)],
])(
  'nobody notices that the line has died, and the first press finds a new one: %s',
  async (_, press) => {
    letTimePass();
    // Both ways of the store are open.
    await removeDocument(follows, await createDocument(follows, { creator_id }));
    await after(500);
    await backend.line.cut();
    backend.line.mend();
    await withTimeLimit(press(), 30_000);
    for (const { uid } of await getStoredWithWhere<{ uid: string }>(follows)) {
      await removeDocument(follows, uid);
    }
  },
);

test.each([
  ['just back online', () => {}],
  ['while the line breaks off once more', () => backend.line.breakOff(3)],
  ['over a slow line', () => backend.line.slowDown(2500)],
])('none of four quick presses breaks off another: %s', async (_, comeBack) => {
  await backend.line.cut();
  await expect(reachServer()).rejects.toMatchObject({ code: 'unavailable' });
  backend.line.mend();
  comeBack();
  await Promise.all(
    ['a', 'b', 'c', 'd'].map(async (id, index) => {
      await after(index * 300);
      await withPatience(follow(id));
    }),
  );
  backend.line.slowDown(0);
  const stored = await getStoredWithWhere<{ uid: string; creator_id: string }>(follows);
  expect(stored.map((entry) => entry.creator_id).sort()).toEqual(['a', 'b', 'c', 'd']);
  await Promise.all(stored.map(({ uid }) => removeDocument(follows, uid)));
});

test('the first press after a loss breaks off nothing that a screen is reading', async () => {
  const { store } = backend.services;
  store.set(`${follows}/seen`, { creator_id });
  backend.line.breakOff(1000);
  // Until the last answer counts no more.
  await after(100);
  await expect(reachServer()).rejects.toMatchObject({ code: 'unavailable' });
  backend.line.breakOff(0);
  await reading();
  backend.line.slowDown(1500);
  const pressed = createDocument(follows, { creator_id: 'pressed' });
  await after(1000);
  const read = getCollectionWithWhere(follows, ['creator_id', '==', creator_id]);
  await expect(read).resolves.toHaveLength(1);
  await pressed;
  backend.line.slowDown(0);
});

test('a long list over a good line arrives, whatever waits behind it', async () => {
  letTimePass();
  const breaks = () => jest.mocked(disableNetwork).mock.calls.length;
  let isOver = false;
  const long = untilAnswered(async () => {
    const before = breaks();
    passedMs += 15_001;
    for (const end = now() + 9000; now() < end; await after(100)) {
      if (breaks() > before) throw unreachable();
    }
    return 'all of it';
  }).finally(() => {
    isOver = true;
  });
  while (!isOver) {
    await getStoredWithWhere(follows);
    await after(500);
  }
  expect(await long).toBe('all of it');
});

const putClockBack = () => {
  passedMs -= 3_600_000;
};

test('the clock may be put back while a press waits, or after one that had no answer', async () => {
  letTimePass();
  await removeDocument(follows, await createDocument(follows, { creator_id }));
  await backend.line.cut();
  const lost = expect(reachServer()).rejects.toMatchObject({ code: 'unavailable' });
  await after(1000);
  putClockBack();
  await lost;
  putClockBack();
  backend.line.mend();
  await withTimeLimit(reachServer(), 30_000);
});

test('two reads that fail together, with the clock put back, leave a store that still answers', async () => {
  letTimePass();
  await removeDocument(follows, await createDocument(follows, { creator_id }));
  await backend.line.cut();
  backend.line.mend();
  const waiting = setDoc(follows, 'waiting', { creator_id }, { mayWait: true });
  const read = jest
    .fn(async () => 'read')
    .mockRejectedValueOnce(unreachable())
    .mockRejectedValueOnce(unreachable());
  const reads = [untilAnswered(read), untilAnswered(read)];
  putClockBack();
  expect(await Promise.all(reads)).toEqual(['read', 'read']);
  await withTimeLimit(waiting, 30_000);
  await removeDocument(follows, 'waiting');
});

test('a person who comes while the store connects anew can write, and the listeners of the last one end', async () => {
  letTimePass();
  const { disableNetwork: disable } = jest.requireActual('firebase/firestore');
  handStoreTo(uidOf('anna'));
  jest.mocked(disableNetwork).mockImplementationOnce(async (store) => {
    await disable(store);
    handStoreTo('nobody');
  });
  await backend.line.cut();
  subscribeToDocument(`${follows}/unknown`, () => {}, jest.fn());
  backend.line.mend();
  await getStoredWithWhere(follows).catch(() => {});
  await removeDocument(follows, await createDocument(follows, { creator_id }));
});

/** Until the store has found its way back by itself. */
async function reading(): Promise<void> {
  const own = getDocRef('users', uidOf('anna'));
  await getDocFromServer(own).catch(() => after(300).then(reading));
}
