import {
  average,
  collection,
  collectionGroup,
  documentId,
  type Firestore,
  getAggregateFromServer,
  getCountFromServer,
  getDocs,
  limitToLast,
  onSnapshot,
  or,
  orderBy,
  type Query,
  query,
  where,
} from 'firebase/firestore';
import type { IndexFile } from './indexes';
import { connect, serve } from './testClients';

const index = (...fields: IndexFile['indexes'][number]['fields']) => ({
  collectionGroup: 'dishes',
  queryScope: 'COLLECTION',
  fields,
});
const newest = { fieldPath: 'at', order: 'DESCENDING' };
const known = (): IndexFile => ({
  indexes: [
    index({ fieldPath: 'cook', order: 'ASCENDING' }, newest),
    index({ fieldPath: 'kind', order: 'ASCENDING' }, newest),
    index({ fieldPath: 'tags', arrayConfig: 'CONTAINS' }, newest),
  ],
  fieldOverrides: [
    {
      collectionGroup: 'dishes',
      fieldPath: 'by',
      indexes: [{ order: 'ASCENDING', queryScope: 'COLLECTION_GROUP' }],
    },
  ],
});

let db: Firestore;
let server: Awaited<ReturnType<typeof serve>>;
let file: IndexFile;
const log = jest.spyOn(console, 'error');

beforeEach(async () => {
  log.mockReset();
  file = known();
  server = await serve({ indexes: file });
  db = connect(server.port);
});
afterEach(() => server.close());

const dishes = () => collection(db, 'dishes');
const cook = where('cook', '==', 'Mia');
const kind = where('kind', '==', 'soup');
const kinds = where('kind', 'in', ['soup', 'stew']);
const tagged = where('tags', 'array-contains', 'hot');
const byNewest = orderBy('at', 'desc');

const answered: [string, () => Query][] = [
  ['everything', () => dishes()],
  ['several equal values', () => query(dishes(), cook, kinds)],
  ['a value in a list', () => query(dishes(), tagged)],
  ['a range', () => query(dishes(), where('name', '>=', 'a'), where('name', '<', 'b'))],
  ['an order', () => query(dishes(), byNewest)],
  ['an equal value, sorted', () => query(dishes(), cook, byNewest)],
  ['equal values whose indexes are sorted alike', () => query(dishes(), cook, kind, byNewest)],
  ['a value in a list, sorted', () => query(dishes(), tagged, byNewest)],
  ['sorted by what is equal', () => query(dishes(), cook, orderBy('cook', 'desc'))],
  ['either value', () => query(dishes(), or(cook, where('n', '==', 1)))],
  ['ids', () => query(dishes(), cook, where(documentId(), 'in', ['a', 'b']))],
  ['a group that is indexed', () => query(collectionGroup(db, 'dishes'), where('by', '==', 1))],
];
test.each(answered)('answers %s', async (_, asked) => {
  expect((await getDocs(asked())).docs).toEqual([]);
});

const refused: [string, () => Query][] = [
  ['an equal value, sorted the other way', () => query(dishes(), cook, orderBy('at'))],
  ['the end of a sorted list', () => query(dishes(), cook, byNewest, limitToLast(1))],
  ['an equal value and a range', () => query(dishes(), cook, where('name', '>', 'a'))],
  ['an equal value and another that differs', () => query(dishes(), cook, where('n', '!=', 1))],
  ['equal values and a range', () => query(dishes(), cook, kind, byNewest, where('at', '>', 1))],
  ['an equal value and one in a list', () => query(dishes(), cook, tagged)],
  ['an equal value and one in a list, sorted', () => query(dishes(), cook, tagged, byNewest)],
  ['one of several values, sorted', () => query(dishes(), cook, kinds, byNewest)],
  ['two orders', () => query(dishes(), byNewest, orderBy('name'))],
  ['either value, sorted', () => query(dishes(), or(cook, where('n', '==', 1)), byNewest)],
  ['a group by itself', () => query(collectionGroup(db, 'dishes'), cook)],
  ['a group, sorted', () => query(collectionGroup(db, 'dishes'), where('by', '==', 1), byNewest)],
  ['a field with entries of its own', () => query(dishes(), where('by', '==', 1))],
];
test.each(refused)('refuses %s, and answers it with the entry that it names', async (_, asked) => {
  const error = await getDocs(asked()).catch((reason) => reason);
  expect(error).toMatchObject({ code: 'failed-precondition' });
  const [, list, entry] = error.message.match(/"(\w+)" in firestore\.indexes\.json:\n(.*)$/s);
  expect(log.mock.calls).toEqual([[expect.stringContaining(entry)]]);
  expect([...server.missingIndexes]).toEqual([error.message]);

  const { fieldPath } = JSON.parse(entry);
  file.fieldOverrides = file.fieldOverrides.filter((other) => other.fieldPath !== fieldPath);
  file[list as 'indexes'].push(JSON.parse(entry));
  expect((await getDocs(asked())).docs).toEqual([]);
});

test('a mean needs the index that holds its field; a count and a listener what a read needs', async () => {
  const ofCook = query(dishes(), cook);
  await expect(getAggregateFromServer(ofCook, { mean: average('stars') })).rejects.toThrow('stars');
  expect((await getCountFromServer(ofCook)).data().count).toBe(0);
  const ranged = query(dishes(), cook, where('name', '>', 'a'));
  await expect(getCountFromServer(ranged)).rejects.toThrow('name');
  await expect(
    new Promise((resolve, reject) => onSnapshot(ranged, resolve, reject)),
  ).rejects.toThrow('name');
});
