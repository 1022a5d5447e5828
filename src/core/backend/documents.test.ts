/*
 * Runs the reads, writes and live listeners of the back end's modules against a test back end with
 * two people, Anna and Ben. Most records are put straight into its store, past the code under
 * test, and then read through that code. One back end serves all tests: before each, Anna's
 * recipes are cleared and she signs in, while records that a test puts elsewhere are not cleared
 * there.
 */
import { renderHook, waitFor } from '@testing-library/react-native';
import { signInWithEmailAndPassword } from 'firebase/auth';
import { startWithPeople } from '#/testing/people';
import {
  createDocument,
  createDocumentIfAbsent,
  getCollectionGroupWithWhere,
  getCollectionPaged,
  getDocument,
  getDocumentsByIds,
  type OrderBy,
  Timestamp,
  updateDocument,
} from './documents';
import {
  subscribeToCollection,
  subscribeToCollectionWithParams,
  subscribeToDocument,
  useLiveCollection,
  useLiveDocument,
} from './live';
import {
  callAuth,
  ensureNativeFirebaseAppForRemoteConfig,
  FirebaseServices,
  shouldDropSentryEventForFirebasePermissionDenied,
} from './services';

type People = Awaited<ReturnType<typeof startWithPeople<'anna' | 'ben'>>>;
/**
 * Empty until `beforeAll` has run, so nothing may use these while the tests are being declared.
 */
let { backend, uidOf, signIn } = {} as People;
let kitchen: string;

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna', 'ben'));
  kitchen = `users/${uidOf('anna')}/recipes`;
});
afterAll(() => backend.close());
beforeEach(async () => {
  const { store } = backend.services;
  for (const { path } of store.query({ from: kitchen })) store.delete(path);
  await signIn('anna');
});

/**
 * Adds no times, unlike `createDocument`: a record that has to appear in a list ordered by
 * `created_at` must bring its own.
 */
const seed = (id: string, fields: object = {}) =>
  backend.services.store.set(`${kitchen}/${id}`, { name: id, ...fields });
const names = (records: { name?: string }[]) => records.map(({ name }) => name);

describe('live', () => {
  test('a list follows its collection and never shows what belongs to another', async () => {
    seed('old', { created_at: new Date(2026, 0, 1) });
    const shown: string[] = [];
    // Each drawing makes a new, equal order.
    const orderBy = (): OrderBy => ['created_at', 'desc'];
    const { result, rerender } = renderHook(
      ({ path }: { path: string | null }) => {
        const live = useLiveCollection<{ name: string }>(path, { orderBy: orderBy() });
        // Keeps every drawing, because a wrong one in between would be gone from `result.current`
        // by the time it is looked at.
        shown.push(`${path === kitchen ? 'anna' : path}: ${names(live.data)}`);
        return live;
      },
      { initialProps: { path: kitchen } as { path: string | null } },
    );
    expect(result.current).toMatchObject({ data: [], isLoading: true, error: null });
    await waitFor(() => expect(names(result.current.data)).toEqual(['old']));

    seed('new', { created_at: new Date(2026, 0, 2) });
    await waitFor(() => expect(names(result.current.data)).toEqual(['new', 'old']));

    rerender({ path: null });
    expect(result.current).toMatchObject({ data: [], isLoading: false, error: null });
    // This text would come from a drawing that has the new path but still the old list.
    expect(shown).not.toContain('null: new,old');
  });

  test('a document that comes, changes and goes', async () => {
    const { result } = renderHook(() => useLiveDocument<{ name: string }>(`${kitchen}/soup`));
    await waitFor(() => expect(result.current.isLoading).toBe(false));
    // Null once loading is over means that there is no such document; it isn't an error.
    expect(result.current.data).toBeNull();
    seed('soup');
    await waitFor(() => expect(result.current.data).toMatchObject({ uid: 'soup', name: 'soup' }));
    backend.services.store.delete(`${kitchen}/soup`);
    await waitFor(() => expect(result.current.data).toBeNull());
  });

  test('what was empty when it was last open is asked for again, not reported as cut off', async () => {
    const heard: unknown[] = [];
    const hear = (answer: unknown) => heard.push(answer);
    const plates = `users/${uidOf('anna')}/plates`;
    // The second round finds the listeners' earlier answers possibly still in memory. Round 1
    // waits for one and then two entries, round 2 for three and then four.
    for (const time of [1, 2]) {
      const stopList = subscribeToCollection(plates, hear, hear);
      await waitFor(() => expect(heard.length).toBeGreaterThan(2 * time - 2));
      const stopDocument = subscribeToDocument(`${plates}/none`, hear, hear);
      await waitFor(() => expect(heard.length).toBeGreaterThan(2 * time - 1));
      stopList();
      stopDocument();
    }
    // Failures go to `hear` as well, so an error in place of an empty answer would show up here.
    expect(heard).toEqual([[], null, [], null]);
  });

  test('a refusal reaches the screen, and the crash reporter leaves it out', async () => {
    const { result } = renderHook(() => useLiveDocument(`users/${uidOf('ben')}/settings/x`));
    await waitFor(() => expect(result.current.error).toMatchObject({ code: 'permission-denied' }));
    const { error } = result.current;
    // The reporter may have only the text of an error or the error itself; the refusal must be
    // known by either, and another message must pass.
    const event = { exception: { values: [{ value: error?.message }] } };
    expect(shouldDropSentryEventForFirebasePermissionDenied(event)).toBe(true);
    expect(shouldDropSentryEventForFirebasePermissionDenied({}, { originalException: error })).toBe(
      true,
    );
    expect(shouldDropSentryEventForFirebasePermissionDenied({ message: 'Broken' })).toBe(false);
  });
});

test('a new document stands at the top of the pages, whoever left out its time', async () => {
  for (const day of [1, 2, 3]) seed(`day ${day}`, { created_at: new Date(2026, 0, day) });
  // `createDocument` adds `created_at` itself; without that field the ordered pages would miss the
  // document.
  await createDocument(kitchen, { name: 'new' });

  const first = await getCollectionPaged(kitchen, 'created_at', null, 2);
  const second = await getCollectionPaged(kitchen, 'created_at', first.lastDoc, 2);
  // The second page is full, so it takes a third, empty one to see the end. With a cursor the
  // server is asked, since finding nothing in memory counts as a lost connection.
  const third = await getCollectionPaged(kitchen, 'created_at', second.lastDoc, 2);
  expect([first, second, third].map(({ docs }) => names(docs))).toEqual([
    ['new', 'day 3'],
    ['day 2', 'day 1'],
    [],
  ]);
  // No document came, so there is no cursor to go on from.
  expect(third.lastDoc).toBeNull();
});

test('of two who create the same document only one does', async () => {
  const signals = `users/${uidOf('anna')}/taste_profile_signals`;
  // Each of the three looks for the document within a transaction. Those that are overtaken start
  // over, find it there and give false without writing.
  const wins = await Promise.all(
    ['a', 'b', 'c'].map((source) => createDocumentIfAbsent(signals, 'one', { source })),
  );
  expect(wins.filter(Boolean)).toHaveLength(1);
  const winner = ['a', 'b', 'c'][wins.indexOf(true)];
  // The stored source must be that of the call that was told true, not of one that was told false.
  expect(await getDocument(signals, 'one')).toMatchObject({
    uid: 'one',
    source: winner,
    created_at: expect.any(Timestamp),
  });
});

test('documents by their ids, more than one query takes', async () => {
  const ids = Array.from({ length: 65 }, (_, index) => `r${index}`);
  for (const id of ids) seed(id);
  // With "missing" and without the second "r1" there are 66 ids, which makes queries of 30, 30 and
  // 6. An id without a document is simply absent from the result.
  const found = await getDocumentsByIds<{ uid: string }>(kitchen, [...ids, 'missing', 'r1']);
  // Sorted on both sides, because the order of the result isn't promised.
  expect(found.map(({ uid }) => uid).sort()).toEqual([...ids].sort());
  expect(await getDocumentsByIds(kitchen, [])).toEqual([]);
});

test('a dotted field changes one value of a record', async () => {
  seed('soup', { roles: { anna: 'admin', ben: 'viewer' } });
  // Passing `roles` as a whole record would replace it and lose Anna's role.
  expect(await updateDocument(kitchen, 'soup', { 'roles.ben': 'editor' })).toBe(true);
  expect(await getDocument(kitchen, 'soup')).toMatchObject({
    name: 'soup',
    roles: { anna: 'admin', ben: 'editor' },
  });
  // An update never creates the document; `setDoc` does.
  await expect(updateDocument(kitchen, 'none', { name: 'x' })).rejects.toThrow();
});

test('results of a collection group name the document that holds them', async () => {
  for (const [plate, user_id] of Object.entries({ p1: uidOf('ben'), p2: uidOf('anna') })) {
    // Both likes have the id "1", so only `parentId` tells on which plate a like lies.
    backend.services.store.set(`users/${uidOf('ben')}/plates/${plate}/likes/1`, { user_id });
  }
  const likes = await getCollectionGroupWithWhere('likes', ['user_id', '==', uidOf('anna')]);
  expect(likes).toMatchObject([{ uid: '1', parentId: 'p2' }]);
});

test('a malformed record is left out, and pages stay full all the same', async () => {
  const { store } = backend.services;
  const inbox = `users/${uidOf('anna')}/notifications`;
  // Leaves just the five days below in the inbox, so that the pages can be counted.
  store.delete(`${inbox}/welcome`);
  const put = (day: number, message: string | { a: number }) =>
    store.set(`${inbox}/${day}`, { message, created_at: new Date(2026, 0, day) });
  // The message of day 4 is a record where a text belongs, which makes that document malformed.
  for (const day of [1, 2, 3, 4, 5]) put(day, day === 4 ? { a: 1 } : 'Hello');
  const idsOf = (records: { uid?: string }[]) => records.map(({ uid }) => uid).join('');

  expect(await getDocument(inbox, '4')).toBeNull();
  // Asks for two and gets 5 and 4. As 4 is left out, one more is asked for after it, which brings
  // 3; the cursor is then 3, and the second page starts at 2.
  const first = await getCollectionPaged(inbox, 'created_at', null, 2);
  const second = await getCollectionPaged(inbox, 'created_at', first.lastDoc, 2);
  expect([idsOf(first.docs), idsOf(second.docs)]).toEqual(['53', '21']);

  const shown: string[] = [];
  const stop = subscribeToCollectionWithParams({
    collectionName: inbox,
    orderBy: ['created_at', 'desc'],
    limit: 2,
    onUpdate: (records, cursor) => shown.push(`${idsOf(records)} up to ${cursor?.id}`),
    onError: jest.fn(),
  });
  // The live list fills its page in the same way, and its cursor is the last document it had to
  // read.
  await waitFor(() => expect(shown.at(-1)).toBe('53 up to 3'));
  // Once 4 is sound, 5 and 4 fill the page, so 3 drops out and the cursor moves back to 4.
  put(4, 'Mended');
  await waitFor(() => expect(shown.at(-1)).toBe('54 up to 4'));
  stop();
});

test('an empty entry of a list is left out, not the record', async () => {
  const lists = { ingredients: [null, { name: 'salt' }], notes: [null], media: [null] };
  // `toRecord` takes the nulls out of the lists and checks the record again; only what is
  // malformed even then would cost the whole record.
  backend.services.store.set('recipes/gaps', { name: 'Soup', owner_uid: uidOf('anna'), ...lists });
  expect(await getDocument('recipes', 'gaps')).toMatchObject({
    ingredients: [{ name: 'salt' }],
    notes: [],
    media: [],
  });
});

test('a profile loses only what is malformed in it', async () => {
  // Records directly under `users` are the exception in `toRecord`: the malformed field is deleted
  // and the rest is kept, where another collection would give null.
  backend.services.store.update(`users/${uidOf('ben')}`, { name: 'Ben', bio: { a: 1 } });
  const profile = await getDocument('users', uidOf('ben'));
  expect([profile?.name, profile?.bio]).toEqual(['Ben', undefined]);
});

test('failures of signing in begin with their code', async () => {
  // Any code will do, as long as the message starts with it in square brackets and `code` holds it
  // too.
  await expect(
    callAuth((auth) => signInWithEmailAndPassword(auth, 'nobody@example.com', 'secret-password')),
  ).rejects.toMatchObject({
    message: expect.stringMatching(/^\[auth\/[a-z-]+\]/),
    code: expect.stringMatching(/^auth\//),
  });
});

test('remote configuration: what the back end says goes before the defaults', async () => {
  await ensureNativeFirebaseAppForRemoteConfig();
  // Taken only after the call above has finished, which gets the remote configuration ready.
  const { remoteConfig } = FirebaseServices;
  await remoteConfig?.setRemoteConfigDefaults({ onboarding_variant: 'B', own: 'default' });
  // Nothing has been fetched yet, so the default "B" counts. After fetching, the back end's "A"
  // goes before it, while "own", which only the defaults have, stays.
  expect(remoteConfig?.getValue('onboarding_variant')).toBe('B');
  await remoteConfig?.fetchAndActivate();
  expect(remoteConfig?.getAllValues()).toMatchObject({ onboarding_variant: 'A', own: 'default' });
  expect(remoteConfig?.getValue('none')).toBe('');
});
