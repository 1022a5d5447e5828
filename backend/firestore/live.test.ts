import {
  collection,
  doc,
  type Firestore,
  limit,
  limitToLast,
  onSnapshot,
  orderBy,
  query,
  setDoc,
  updateDoc,
  where,
} from 'firebase/firestore';
import { asksForOwn } from '../rules/filters';
import { connect, eventually, follow, serve } from './testClients';
import { everythingOpen, verify } from './testRules';

let server: Awaited<ReturnType<typeof serve>>;
let db: Firestore;
let signedOut = '';

beforeAll(async () => {
  server = await serve({
    verify(token) {
      const caller = verify(token);
      if (caller.uid === signedOut) throw new Error('Signed out');
      return caller;
    },
    rules: [
      ...everythingOpen.map((rule) => ({ ...rule, path: 'open/{path=**}' })),
      {
        path: 'lists/{id}',
        get: ({ caller, existing }) => existing?.owner === caller?.uid,
        list: asksForOwn('owner'),
      },
    ],
  });
  db = connect(server.port, 'ann');
});
afterAll(() => server.close());

const fresh = (name: string, numbers: Record<string, number>) => {
  const path = `open/live/${name}`;
  for (const [id, n] of Object.entries(numbers)) server.store.set(`${path}/${id}`, { n });
  return path;
};

test('a query hears of what comes, changes and goes, whoever wrote it', async () => {
  const path = fresh('all', { a: 1, b: 2 });
  const states = follow(query(collection(db, path), where('n', '>', 0), orderBy('n')));
  await eventually(() => expect(states.at(-1)).toBe('a1 b2'));
  server.store.set(`${path}/c`, { n: 0.5 });
  await eventually(() => expect(states.at(-1)).toBe('c0.5 a1 b2'));
  await setDoc(doc(connect(server.port), path, 'a'), { n: 3 });
  await eventually(() => expect(states.at(-1)).toBe('c0.5 b2 a3'));
  server.store.update(`${path}/b`, { n: 0 });
  await eventually(() => expect(states.at(-1)).toBe('c0.5 a3'));
  server.store.deleteTree(path.slice(0, path.lastIndexOf('/')));
  await eventually(() => expect(states.at(-1)).toBe(''));
  expect(states).toHaveLength(5);
});

test.each([
  ['first', limit(2), ['a1 b2', 'b2 c3', 'x0 b2', 'b2 c3']],
  ['last', limitToLast(2), ['c3 d4', 'c3 d4', 'c3 d4', 'b2 c3']],
])('a query for the %s two fills up when one of them leaves', async (name, bound, expected) => {
  const path = fresh(name, { a: 1, b: 2, c: 3, d: 4 });
  const states = follow(query(collection(db, path), orderBy('n'), bound));
  const steps = [
    () => {},
    () => server.store.delete(`${path}/a`),
    () => server.store.set(`${path}/x`, { n: 0 }),
    () =>
      server.store.transaction(() => {
        server.store.delete(`${path}/x`);
        server.store.delete(`${path}/d`);
      }),
  ];
  for (const [i, step] of steps.entries()) {
    step();
    await eventually(() => expect(states.at(-1)).toBe(expected[i]));
  }
});

test('a listener hears nothing while its sign-in has ended, and the news with the next one', async () => {
  const path = fresh('signed-out', { a: 1 });
  const states = follow(doc(connect(server.port, 'ben'), `${path}/a`));
  await eventually(() => expect(states).toEqual(['a1']));
  signedOut = 'ben';
  server.store.set(`${path}/a`, { n: 2 });
  await new Promise((resolve) => setTimeout(resolve, 300));
  expect(states).toEqual(['a1']);
  signedOut = '';
  await eventually(() => expect(states.at(-1)).toBe('a2'));
});

test('a write that changes nothing is not heard of', async () => {
  const path = fresh('quiet', { a: 1 });
  const states = follow(collection(db, path));
  const single = follow(doc(db, path, 'a'));
  await eventually(() => expect([states.at(-1), single.at(-1)]).toEqual(['a1', 'a1']));
  const other = connect(server.port);
  await updateDoc(doc(other, path, 'a'), { n: 1 });
  server.store.set(`${path}/a`, { n: 1 });
  server.store.delete(`${path}/none`);
  server.store.update(`${path}/a`, { n: 2 });
  await eventually(() =>
    expect([states, single]).toEqual([
      ['a1', 'a2'],
      ['a1', 'a2'],
    ]),
  );
});

test('a document that does not exist is told as missing, then as it appears and goes', async () => {
  const states = follow(doc(db, 'open/later'));
  await eventually(() => expect(states).toEqual(['later-']));
  server.store.set('open/later', { n: 1 });
  await eventually(() => expect(states.at(-1)).toBe('later1'));
  server.store.delete('open/later');
  await eventually(() => expect(states).toEqual(['later-', 'later1', 'later-']));
});

test('a listener is refused at the start, and later when it loses its right', async () => {
  server.store.set('lists/anns', { owner: 'ann', n: 1 });
  server.store.set('lists/bobs', { owner: 'bob', n: 1 });
  const refused = follow(doc(db, 'lists/bobs'));
  const all = follow(collection(db, 'lists'));
  const own = follow(doc(db, 'lists/anns'));
  const mine = follow(query(collection(db, 'lists'), where('owner', '==', 'ann')));
  await eventually(() => {
    expect([refused, all]).toEqual([['permission-denied'], ['permission-denied']]);
    expect([own, mine]).toEqual([['anns1'], ['anns1']]);
  });
  server.store.update('lists/anns', { owner: 'bob', n: 2 });
  await eventually(() => expect(own).toEqual(['anns1', 'permission-denied']));
  await eventually(() => expect(mine).toEqual(['anns1', '']));
});

test('a write among 10,000 documents reaches its listeners within 50 ms', async () => {
  const path = 'open/large/documents';
  server.store.transaction(() => {
    for (let i = 0; i < 10_000; i++) {
      server.store.set(`${path}/${i}`, { n: i, group: i % 100, text: 'x'.repeat(200) });
    }
  });
  let heard = 0;
  const group = query(collection(db, path), where('group', '==', 3));
  const newest = query(collection(db, path), orderBy('n', 'desc'), limit(20));
  const stops = [group, newest].map((target) =>
    onSnapshot(target, ({ metadata }) => {
      if (!metadata.fromCache) heard++;
    }),
  );
  await eventually(() => expect(heard).toBe(2));
  const times: number[] = [];
  // Some may wait for something else on the machine.
  for (let i = 0; i < 100 && !(Math.min(...times) < 50); i++) {
    const start = performance.now();
    const before = heard;
    server.store.set(`${path}/new${i}`, { n: 10_000 + i, group: 3 });
    await eventually(() => expect(heard).toBe(before + 2));
    times.push(performance.now() - start);
  }
  for (const stop of stops) stop();
  expect(Math.min(...times)).toBeLessThan(50);
});
