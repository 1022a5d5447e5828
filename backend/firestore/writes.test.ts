import {
  arrayRemove,
  arrayUnion,
  deleteDoc,
  deleteField,
  doc,
  FieldPath,
  type Firestore,
  getDoc,
  increment,
  runTransaction,
  serverTimestamp,
  setDoc,
  updateDoc,
  writeBatch,
} from 'firebase/firestore';
import {
  type Fields,
  increment as plus,
  Reference,
  deleteField as remove,
  serverTime,
  arrayUnion as union,
} from '../types';
import { connect, serve } from './testClients';
import { everythingOpen } from './testRules';

let server: Awaited<ReturnType<typeof serve>>;
let db: Firestore;

beforeAll(async () => {
  const open = everythingOpen.map((rule) => ({ ...rule, path: 'open/{path=**}' }));
  server = await serve({
    rules: [...open, { path: 'notes/{id}', create: ({ next }) => next?.text !== 'secret' }],
  });
  db = connect(server.port);
});
afterAll(() => server.close());

const stored = (path: string) => server.store.get(path)?.fields;
const start = { a: 1, list: ['x', 'y'], map: { keep: 1, 'dotted.key': 1, gone: 1 } };

test.each<[string, () => Promise<void>, Fields]>([
  ['set replaces', () => setDoc(doc(db, 'open/w'), { b: 2 }), { b: 2 }],
  [
    'merge reaches into records',
    () => setDoc(doc(db, 'open/w'), { map: { gone: deleteField(), n: 2 } }, { merge: true }),
    { ...start, map: { keep: 1, 'dotted.key': 1, n: 2 } },
  ],
  [
    'merge with changes inside records',
    () =>
      setDoc(
        doc(db, 'open/w'),
        { map: { ids: arrayUnion('r1'), keep: increment(1.5) }, list: arrayRemove('x', 'z') },
        { merge: true },
      ),
    { ...start, list: ['y'], map: { ...start.map, ids: ['r1'], keep: 2.5 } },
  ],
  [
    'update with dotted names',
    () => updateDoc(doc(db, 'open/w'), { 'map.keep': 9, 'map.new.deep': true, a: deleteField() }),
    { list: start.list, map: { ...start.map, keep: 9, new: { deep: true } } },
  ],
  [
    'update of a key that has a dot itself',
    () => updateDoc(doc(db, 'open/w'), new FieldPath('map', 'dotted.key'), arrayUnion('u', 'u')),
    { ...start, map: { ...start.map, 'dotted.key': ['u'] } },
  ],
  [
    'values of every type',
    () =>
      setDoc(doc(db, 'open/w'), {
        at: new Date(5),
        ref: doc(db, 'p/1'),
        zero: -0,
        nan: Number.NaN,
        big: 2 ** 60,
        nothing: null,
        nested: [{ a: [] }],
      }),
    {
      at: new Date(5),
      ref: new Reference('p/1'),
      zero: -0,
      nan: Number.NaN,
      big: 2 ** 60,
      nothing: null,
      nested: [{ a: [] }],
    },
  ],
])('%s', async (_, write, expected) => {
  server.store.set('open/w', start);
  await write();
  expect(stored('open/w')).toEqual(expected);
  expect((await getDoc(doc(db, 'open/w'))).exists()).toBe(true);
});

test('the server time is the same for all writes of a batch', async () => {
  const batch = writeBatch(db);
  for (const id of ['t1', 't2']) batch.set(doc(db, 'open', id), { at: serverTimestamp() });
  await batch.commit();
  expect(Math.abs(Date.now() - Number(stored('open/t1')?.at))).toBeLessThan(60_000);
  expect(stored('open/t1')).toEqual(stored('open/t2'));
});

test.each<[string, string, (batch: ReturnType<typeof writeBatch>) => void]>([
  ['not-found', 'a missing document', (batch) => batch.update(doc(db, 'open/none'), { a: 1 })],
  ['permission-denied', 'a refused path', (batch) => batch.set(doc(db, 'closed/1'), { a: 1 })],
  [
    'permission-denied',
    'a refused value',
    (batch) => batch.set(doc(db, 'notes/1'), { text: 'secret' }),
  ],
])('%s: a batch with %s leaves nothing behind', async (code, _, spoil) => {
  const batch = writeBatch(db);
  batch.set(doc(db, 'open/first'), { a: 1 });
  spoil(batch);
  batch.set(doc(db, 'open/last'), { a: 1 });
  await expect(batch.commit()).rejects.toMatchObject({ code });
  expect([stored('open/first'), stored('open/last')]).toEqual([undefined, undefined]);
  // The stream goes on for the writes behind it.
  await setDoc(doc(db, 'notes', `after ${code} ${_}`), { text: 'fine' });
});

test('refused reads say so', async () => {
  await expect(getDoc(doc(db, 'closed/1'))).rejects.toMatchObject({ code: 'permission-denied' });
  await expect(
    runTransaction(db, (transaction) => transaction.get(doc(db, 'closed/1'))),
  ).rejects.toMatchObject({ code: 'permission-denied' });
});

test('transactions that meet on one document lose nothing', async () => {
  server.store.set('open/counter', { n: 0 });
  const clients = [db, connect(server.port), connect(server.port)];
  await Promise.all(
    clients.map((client) =>
      runTransaction(client, async (transaction) => {
        const counter = await transaction.get(doc(client, 'open/counter'));
        transaction.update(counter.ref, { n: counter.get('n') + 1 });
      }),
    ),
  );
  expect(stored('open/counter')).toEqual({ n: 3 });
});

test('of several that create a document when there is none, one does', async () => {
  const clients = [db, connect(server.port), connect(server.port)];
  const created = await Promise.all(
    clients.map((client, i) =>
      runTransaction(client, async (transaction) => {
        const signal = await transaction.get(doc(client, 'open/signal'));
        if (signal.exists()) return false;
        transaction.set(signal.ref, { by: i });
        return true;
      }),
    ),
  );
  expect(created.filter(Boolean)).toHaveLength(1);
  expect(stored('open/signal')).toEqual({ by: created.indexOf(true) });
});

test('the back end works with the same changes', () => {
  const { store } = server;
  store.set('open/b', { n: 1, map: { a: 1, b: 1 }, list: ['x'] });
  store.set('open/b', { map: { a: remove(), c: union('z') }, skipped: undefined }, { merge: true });
  store.update('open/b', { n: plus(2), 'map.b': 2, list: union('x', 'y'), at: serverTime() });
  expect(stored('open/b')).toEqual({
    n: 3,
    map: { b: 2, c: ['z'] },
    list: ['x', 'y'],
    at: store.get('open/b')?.updateTime,
  });
  expect(() => store.update('open/none', { a: 1 })).toThrow('No document to update');
  const copy = stored('open/b') as { list: string[] };
  copy.list.push('only in the copy');
  expect(stored('open/b')?.list).toEqual(['x', 'y']);
});

test('handlers hear of committed changes only, in the order they happened', async () => {
  const { store } = server;
  const heard: unknown[] = [];
  const log = jest.spyOn(console, 'error').mockImplementation();
  store.onChange('open/{id}/notes/{note}', ({ params, before, after }) => {
    heard.push([params.note, before?.fields.n, after?.fields.n]);
    if (params.note === 'a' && after) store.set('open/x/notes/copy', { n: after.fields.n });
    throw new Error('a handler that fails');
  });
  expect(() =>
    store.transaction(() => {
      store.set('open/x/notes/a', { n: 0 });
      throw new Error('changed my mind');
    }),
  ).toThrow('changed my mind');
  store.transaction(() => {
    store.set('open/x/notes/a', { n: 0 });
    store.set('open/x/notes/a', { n: 1 });
    store.set('open/x/notes/b', { n: 2 });
  });
  await deleteDoc(doc(db, 'open/x/notes/b'));
  expect(heard).toEqual([
    ['a', undefined, 1],
    ['b', undefined, 2],
    ['copy', undefined, 1],
    ['b', 2, undefined],
  ]);
  log.mockRestore();
});

test('documents come into lists by time without a time of their own', async () => {
  await setDoc(doc(db, 'open/z'), {});
  const { store } = server;
  const now = expect.any(Date);
  store.set('folders/added', { name: 'added' });
  store.set('folders/imported', { created_at: '2026-01-02T03:04:05.000Z' });
  store.set('folders/imported', { created_at: '2026-01-02T03:04:05.000Z' }, { merge: true });
  expect(stored('folders/added')).toEqual({
    name: 'added',
    created_at: now,
    updated_at: now,
  });
  expect(stored('folders/imported')?.created_at).toEqual(new Date('2026-01-02T03:04:05Z'));
  store.set('recipes/r', { name: 'a', updated_at: '2026-01-01T00:00:00.000Z' });
  store.update('recipes/r', { name: 'a' });
  expect(stored('recipes/r')?.updated_at).toBe('2026-01-01T00:00:00.000Z');
  store.update('recipes/r', { name: 'b' });
  expect(stored('recipes/r')?.updated_at).toBe(store.get('recipes/r')?.updateTime.toISOString());
});

test.each([
  ['just over 1 MiB', 1_050_000],
  ['more than a request may bring', 17_000_000],
])('a document of %s is refused, and the next write goes through', async (_, length) => {
  const large = setDoc(doc(db, 'open/large'), { text: 'x'.repeat(length) });
  await expect(large).rejects.toMatchObject({ code: 'invalid-argument' });
  await setDoc(doc(db, 'open/large'), { text: 'x'.repeat(1_040_000) });
  const grown = updateDoc(doc(db, 'open/large'), { more: 'x'.repeat(10_000) });
  await expect(grown).rejects.toMatchObject({ code: 'invalid-argument' });
});
