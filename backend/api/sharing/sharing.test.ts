import { areFriends } from '../../rules/roles';
import { startTestBackend, type TestBackend } from '../../testing';
import type { DocumentStore, Fields } from '../../types';
import { signedIn, type TestCaller } from '../testCalls';
import { FOLDER, GROCERY_LIST, MEAL_PLAN, type SharedKind } from './kinds';
import { addMember, befriend, removeMember } from './membership';

const DAY_MS = 86_400_000;

let backend: TestBackend;
let store: DocumentStore;
type Person = TestCaller & { uid: string };
let [anna, ben, carl] = [] as unknown as [Person, Person, Person];

async function newPerson(name: string): Promise<Person> {
  const { uid } = backend.createAccount();
  store.update(`users/${uid}`, { username: name });
  return Object.assign(await signedIn(backend, uid), { uid });
}

beforeAll(async () => {
  backend = await startTestBackend();
  store = backend.services.store;
});
afterAll(() => backend.close());
beforeEach(async () => {
  [anna, ben, carl] = [await newPerson('anna'), await newPerson('ben'), await newPerson('carl')];
});
afterEach(() => jest.restoreAllMocks());

function shared(kind: SharedKind, roles: Record<string, string> = {}) {
  const permissions = { [anna.uid]: 'admin', ...roles };
  const id = store.add(kind.collection, {
    [kind.nameField]: 'Soups',
    owner_uid: anna.uid,
    collaborators: Object.keys(permissions),
    permissions,
  });
  return { id, path: `${kind.collection}/${id}` };
}
const rolesAt = (path: string) => store.get(path)?.fields.permissions;
const cardsOf = ({ uid }: Person, { notification }: SharedKind) =>
  store
    .query({ from: `users/${uid}/notifications`, where: [['type', '==', notification]] })
    .map(({ fields }) => fields);
const inEightDays = () =>
  jest.spyOn(backend.services, 'now').mockReturnValue(new Date(Date.now() + 8 * DAY_MS));

describe.each([
  ['folder', FOLDER, 'folderName'],
  ['list', GROCERY_LIST, 'listName'],
])('a link to a %s', (word, kind, nameName) => {
  async function link(from: Person, roles?: Record<string, string>) {
    const { id, path } = shared(kind, roles);
    const created = await from(`POST create_share_${word}_invite`, { [kind.idName]: id });
    const body = { [kind.idName]: id, token: created.body.token };
    return { path, body, created };
  }
  type Link = Awaited<ReturnType<typeof link>>;
  const [info, process] = [
    `POST get_share_${word}_invite_info`,
    `POST process_share_${word}_invite`,
  ];

  test('makes editors and friends of all who accept it', async () => {
    const { path, body } = await link(anna);
    expect((await ben(info, body)).body.invite).toEqual({
      [nameName]: 'Soups',
      inviterName: 'anna',
      alreadyCollaborator: false,
      alreadyFriends: false,
    });
    await carl(process, { ...body, action: 'reject' });
    expect(rolesAt(path)).toEqual({ [anna.uid]: 'admin' });

    expect((await ben(process, { ...body, role: 'admin' })).body.success).toBe(true);
    await carl(process, body);
    expect(rolesAt(path)).toEqual({
      [anna.uid]: 'admin',
      [ben.uid]: 'editor',
      [carl.uid]: 'editor',
    });
    expect((await ben(info, body)).body.invite).toMatchObject({
      alreadyCollaborator: true,
      alreadyFriends: true,
    });
  });

  test('does not promote a viewer, who can make one to a list only', async () => {
    const viewer = { [ben.uid]: 'viewer' };
    const { path, body } = await link(anna, viewer);
    await ben(process, body);
    expect(rolesAt(path)).toMatchObject(viewer);
    expect((await link(ben, viewer)).created.status).toBe(word === 'list' ? 200 : 403);
    expect((await link(carl)).created.status).toBe(403);
  });

  test.each<[string, string, string, (made: Link) => unknown]>([
    ['is made up', 'not_found', 'not found', ({ body }) => Object.assign(body, { token: 'x' })],
    ['is over a week old', 'expired', 'expired', inEightDays],
    ['leads to nothing', 'resource_missing', 'no longer exists', ({ path }) => store.delete(path)],
    [
      'is of one who has left',
      'expired',
      'expired',
      ({ path }) => removeMember(store, path, ben.uid),
    ],
    [
      'is of one who has left and come back',
      'expired',
      'expired',
      ({ path }) => {
        removeMember(store, path, ben.uid);
        addMember(store, path, ben.uid);
      },
    ],
    [
      'was kept by one who has been removed since',
      'already_processed',
      'already been',
      async ({ path, body }) => {
        await carl(process, body);
        removeMember(store, path, carl.uid);
      },
    ],
  ])('is refused when it %s', async (_, error_code, words, happen) => {
    const made = await link(ben, { [ben.uid]: 'editor' });
    await happen(made);
    for (const route of [info, process]) {
      const { status, body } = await carl(route, made.body);
      expect(status).toBeGreaterThanOrEqual(400);
      expect(body).toEqual({ error_code, message: expect.stringContaining(words) });
    }
    expect(rolesAt(made.path) ?? {}).not.toHaveProperty(carl.uid);
  });

  test('of one who only views now is good for a list only', async () => {
    const { path, body } = await link(ben, { [ben.uid]: 'editor' });
    store.set(path, { permissions: { [ben.uid]: 'viewer' } }, { merge: true });
    expect((await carl(process, body)).body).toMatchObject(
      word === 'list' ? { success: true } : { error_code: 'expired' },
    );
  });

  test('is refused to the one who made it', async () => {
    expect((await anna(info, (await link(anna)).body)).body).toEqual({
      error_code: 'self_invite',
      message: expect.stringContaining('own invite'),
    });
  });
});

describe.each([
  ['folder', FOLDER],
  ['grocery_list', GROCERY_LIST],
  ['meal_plan', MEAL_PLAN],
])('an invitation to a %s that the app writes', (word, kind) => {
  const [send, process] = [`POST send_${word}_invitation`, `POST process_${word}_invitation`];
  function written(fields: Fields = {}) {
    const { id, path } = shared(kind);
    const token = store.add(`${path}/invites`, {
      status: 'pending',
      inviterUid: anna.uid,
      expiration: new Date(Date.now() + 900 * DAY_MS),
      ...fields,
    });
    return { path, token, body: { [kind.idName]: id, token } };
  }

  test('reaches one friend once, and is theirs alone', async () => {
    const { path, token, body } = written({ role: 'admin' });
    expect((await anna(send, { ...body, friendId: ben.uid })).status).toBe(403);
    befriend(store, anna.uid, ben.uid);
    await anna(send, { ...body, friendId: ben.uid });
    await anna(send, { ...body, friendId: ben.uid });
    expect(cardsOf(ben, kind)).toMatchObject([{ status: 'pending', metadata: body }]);

    expect((await carl(process, body)).body.error_code).toBe('not_found');
    expect((await ben(process, body)).body).toEqual({ success: true });
    expect(rolesAt(path)).toEqual({ [anna.uid]: 'admin', [ben.uid]: 'editor' });
    expect(cardsOf(ben, kind)).toMatchObject([{ status: 'accept' }]);
    expect(store.get(`${path}/invites/${token}`)?.fields.status).toBe('accepted');
  });

  test('serves one person, and no longer than a week whatever it says', async () => {
    const [used, old] = [written(), written()];
    await ben(process, { ...used.body, action: 'reject' });
    expect((await carl(process, used.body)).body.error_code).toBe('already_processed');
    expect(rolesAt(used.path)).toEqual({ [anna.uid]: 'admin' });
    inEightDays();
    expect((await carl(process, old.body)).body.error_code).toBe('expired');
  });
});

test('the owner may leave a list, and then invites nobody', async () => {
  const { id, path } = shared(GROCERY_LIST, { [ben.uid]: 'editor' });
  await anna('POST remove_myself_from_grocery_list', { grocery_list_id: id });
  expect(store.get(path)?.fields).toMatchObject({ owner_uid: anna.uid, collaborators: [ben.uid] });
  expect((await anna('POST create_share_list_invite', { listId: id })).status).toBe(403);
});

test.each<[string, (uid: string) => Fields]>([
  ['ids and roles', (uid) => ({ collaboratorIds: [uid], collaboratorRoles: { [uid]: 'admin' } })],
  ['records', (uid) => ({ collaborators: [{ uid, permissions: 'admin' }] })],
])('an old list that holds its members as %s keeps them when one joins', async (_, members) => {
  const listId = store.add('groceryList', { owner_uid: anna.uid, ...members(anna.uid) });
  const { token } = (await anna('POST create_share_list_invite', { listId })).body;
  await ben('POST process_share_list_invite', { listId, token });
  expect(store.get(`groceryList/${listId}`)?.fields).toMatchObject({
    collaborators: [anna.uid, ben.uid],
    permissions: { [anna.uid]: 'admin', [ben.uid]: 'editor' },
  });
});

test('what lies below a list goes with it', () => {
  const { path } = shared(GROCERY_LIST);
  store.add(`${path}/items`, { name: 'leeks' });
  store.delete(path);
  expect(store.count({ from: `${path}/items` })).toBe(0);
});

test('a friend link makes friends, but not again after the inviter has ended that', async () => {
  const { body } = await anna('POST create_friend_invite', {});
  const accepted = await ben('POST process_friend_invite', body);
  expect(accepted.body).toEqual({ success: true, inviterUid: anna.uid, inviterName: 'anna' });
  expect([areFriends(store, anna.uid, ben.uid), areFriends(store, ben.uid, anna.uid)]).toEqual([
    true,
    true,
  ]);
  await anna('POST unfollow_user', { followee_id: ben.uid });
  expect((await ben('POST process_friend_invite', body)).body.error_code).toBe('already_processed');
  const forged = { ...body, inviterUid: carl.uid };
  expect((await ben('POST process_friend_invite', forged)).body.error_code).toBe('not_found');
});

test('a new follower is told once, with the offer to follow back until that is done', async () => {
  const cardOf = (reader: Person, follower: Person) =>
    store.get(`users/${reader.uid}/notifications/follower_${follower.uid}`);
  await ben('POST follow_user', { followee_id: anna.uid });
  const card = cardOf(anna, ben);
  expect(card?.fields).toMatchObject({ type: 'add_friend', metadata: { userId: ben.uid } });

  store.update(card?.path ?? '', { read: true });
  await ben('POST follow_user', { followee_id: anna.uid });
  await anna('POST follow_user', { followee_id: ben.uid });
  expect(cardOf(anna, ben)?.fields).toMatchObject({ read: true, status: 'accept' });
  expect(cardOf(ben, anna)?.fields.type).toBe('follow');
});
