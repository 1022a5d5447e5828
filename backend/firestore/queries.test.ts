import {
  and,
  average,
  collection,
  collectionGroup,
  count,
  doc,
  documentId,
  endAt,
  endBefore,
  type Firestore,
  getAggregateFromServer,
  getCountFromServer,
  getDoc,
  getDocs,
  limit,
  limitToLast,
  or,
  orderBy,
  type Query,
  query,
  setDoc,
  startAfter,
  startAt,
  sum,
  where,
} from 'firebase/firestore';
import { Reference } from '../types';
import { connect, serve } from './testClients';

let server: Awaited<ReturnType<typeof serve>>;
let db: Firestore;

beforeAll(async () => {
  server = await serve();
  const { store } = server;
  db = connect(server.port);
  const at = (day: number) => new Date(Date.UTC(2026, 0, day));
  store.set('recipes/a', {
    n: 1,
    tags: ['x'],
    at: at(3),
    by: { id: 'u1' },
    ref: new Reference('p/1'),
  });
  store.set('recipes/b', { n: 2, tags: ['x', 'y'], at: at(1), by: { id: 'u2' }, 'a.b': 1 });
  store.set('recipes/c', {
    n: 3,
    tags: [],
    at: at(2),
    by: { id: 'u1' },
    ref: new Reference('p/2'),
  });
  store.set('recipes/d', { n: null, at: at(2), name: 'Pasta' });
  store.set('recipes/e', { n: Number.NaN, name: 'Pancakes' });
  store.set('recipes/f', { n: '2', name: 'pasta' });
  // Order by type, then by code points: the last two differ in plain JavaScript order.
  const mixed = [null, false, true, Number.NaN, -1.5, 0, 7, at(1), '', 'a', 'ﬁ', '😀'];
  for (const [i, v] of mixed.entries()) store.set(`mixed/${String.fromCharCode(122 - i)}`, { v });
  store.set('users/u/plates/p1/likes/1', { user_id: 'me' });
  store.set('users/u/plates/p2/likes/2', { user_id: 'you' });
  store.set('reviews/r/likes/3', { user_id: 'me' });
});
afterAll(() => server.close());

const recipes = () => collection(db, 'recipes');
const shapes: [string, () => Query, string][] = [
  ['equal', () => query(recipes(), where('n', '==', 2)), 'b'],
  ['equal to a record', () => query(recipes(), where('by', '==', { id: 'u2' })), 'b'],
  ['equal to a reference', () => query(recipes(), where('ref', '==', doc(db, 'p/2'))), 'c'],
  ['null', () => query(recipes(), where('n', '==', null)), 'd'],
  ['not a number', () => query(recipes(), where('n', '==', Number.NaN)), 'e'],
  ['not null', () => query(recipes(), where('n', '!=', null)), 'eabcf'],
  ['not equal leaves out null', () => query(recipes(), where('n', '!=', 2)), 'eacf'],
  ['in', () => query(recipes(), where('n', 'in', [3, 1, 9])), 'ac'],
  ['not in', () => query(recipes(), where('n', 'not-in', [3, 1])), 'ebf'],
  ['range of one type', () => query(recipes(), where('n', '>', 1)), 'bc'],
  [
    'prefix',
    () => query(recipes(), where('name', '>=', 'Pa'), where('name', '<=', 'Pa\uf8ff')),
    'ed',
  ],
  ['array contains', () => query(recipes(), where('tags', 'array-contains', 'y')), 'b'],
  [
    'array contains any',
    () => query(recipes(), where('tags', 'array-contains-any', ['y', 'x'])),
    'ab',
  ],
  ['dotted field', () => query(recipes(), where('by.id', '==', 'u1')), 'ac'],
  [
    'several conditions',
    () => query(recipes(), where('by.id', '==', 'u1'), where('n', '<', 3)),
    'a',
  ],
  [
    'or within and',
    () =>
      query(
        recipes(),
        and(where('n', '>', 0), or(where('n', '==', 3), where('by.id', '==', 'u2'))),
      ),
    'bc',
  ],
  ['ids', () => query(recipes(), where(documentId(), 'in', ['c', 'a', 'none'])), 'ac'],
  [
    'id range',
    () => query(recipes(), where(documentId(), '>=', 'b'), where(documentId(), '<', 'd')),
    'bc',
  ],
  ['times, newest first; equal ones by id', () => query(recipes(), orderBy('at', 'desc')), 'adcb'],
  ['limit', () => query(recipes(), orderBy('at'), limit(2)), 'bc'],
  ['limit to last', () => query(recipes(), orderBy('at'), limitToLast(2)), 'da'],
  ['from a value', () => query(recipes(), orderBy('n'), startAt(2)), 'bcf'],
  ['between values', () => query(recipes(), orderBy('n'), startAfter(1), endBefore('2')), 'bc'],
  ['up to a value', () => query(recipes(), orderBy('n', 'desc'), endAt(2)), 'fcb'],
  ['all types in order', () => query(collection(db, 'mixed'), orderBy('v')), 'zyxwvutsrqpo'],
  [
    'collection group',
    () => query(collectionGroup(db, 'likes'), where('user_id', '==', 'me')),
    '31',
  ],
  ['nested collection', () => collection(db, 'users/u/plates/p2/likes'), '2'],
];

test.each(shapes)('%s', async (_, shape, ids) => {
  const found = await getDocs(shape());
  expect(found.docs.map(({ id }) => id).join('')).toBe(ids);
  expect((await getAggregateFromServer(shape(), { n: count() })).data().n).toBe(ids.length);
});

const numbers = (count: number) => Array.from({ length: count }, (_, n) => n);
const either = (count: number) => or(...numbers(count).map((n) => where(`f${n}`, '==', n)));
const one = where('tags', 'array-contains', 'x');

test.each<[string, (more: number) => Query]>([
  ['30 values', (more) => query(recipes(), where('n', 'in', numbers(30 + more)))],
  ['30 alternatives', (more) => query(recipes(), either(30 + more))],
  ['10 excluded', (more) => query(recipes(), where('n', 'not-in', numbers(10 + more)))],
  [
    '30 when multiplied',
    (more) => query(recipes(), and(either(10), where('n', 'in', numbers(3 + more)))),
  ],
  ['what one list contains', (more) => query(recipes(), ...(more ? [one, one] : [one]))],
  [
    '100 conditions, the order by name among them',
    (more) => query(recipes(), ...numbers(98 + more).map((n) => where(`f${n}`, '==', n)), one),
  ],
])('a query may ask for %s, and not for more', async (_, shape) => {
  await expect(getDocs(shape(0))).resolves.toBeDefined();
  await expect(getDocs(shape(1))).rejects.toMatchObject({ code: 'invalid-argument' });
  // A count has no order by name.
  await expect(getCountFromServer(shape(2))).rejects.toMatchObject({ code: 'invalid-argument' });
});

test('billions of alternatives are refused at once', async () => {
  const pairs = numbers(32).map((n) => or(where(`a${n}`, '==', 1), where(`b${n}`, '==', 1)));
  await expect(getDocs(query(recipes(), and(...pairs)))).rejects.toMatchObject({
    code: 'invalid-argument',
  });
});

test('pages follow each other without gap or repeat when times are equal', async () => {
  const page = query(recipes(), orderBy('at', 'desc'), limit(2));
  const first = await getDocs(page);
  const second = await getDocs(query(page, startAfter(first.docs[1])));
  expect([...first.docs, ...second.docs].map(({ id }) => id).join('')).toBe('adcb');
});

test('sums and averages take numbers only', async () => {
  const numbers = query(recipes(), where('n', '>', 0));
  const result = await getAggregateFromServer(numbers, { sum: sum('n'), average: average('n') });
  expect(result.data()).toEqual({ sum: 6, average: 2 });
  const none = await getAggregateFromServer(collection(db, 'none'), { average: average('n') });
  expect(none.data().average).toBeNull();
});

test('the back end finds the same documents as the app', async () => {
  const { store } = server;
  const ids = (query: Parameters<typeof store.query>[0]) =>
    store
      .query(query)
      .map(({ id }) => id)
      .join('');
  expect(ids({ from: 'recipes', orderBy: [['at', 'desc']], limit: 3 })).toBe('adc');
  expect(ids({ from: 'recipes', where: [['__name__', 'in', ['a', 'c']]] })).toBe('ac');
  expect(ids({ from: 'likes', group: true, where: [['user_id', '==', 'me']] })).toBe('31');
  expect(store.count({ from: 'recipes', where: [['tags', 'array-contains', 'x']] })).toBe(2);
  expect((await getDoc(doc(db, 'recipes/b'))).data()).toMatchObject({ 'a.b': 1 });
});

test('another project has documents of its own', async () => {
  const other = connect(server.port, undefined, {}, 'other');
  await setDoc(doc(other, 'recipes/a'), { n: 100 });
  expect((await getDocs(collection(other, 'recipes'))).docs).toHaveLength(1);
  expect((await getDoc(doc(db, 'recipes/a'))).get('n')).toBe(1);
});
