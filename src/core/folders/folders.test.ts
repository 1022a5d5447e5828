/*
 * Runs the folder functions against a back end that the tests start themselves, with three people
 * who take turns being signed in. Actions go through the app's own functions as whoever is signed
 * in, while preparations and checks mostly go straight to the back end's store, past its access
 * rules. The back end lives for the whole run and its data is not cleared between tests, so each
 * test makes its own folder and looks at that one. Anna is signed in before each test; a test that
 * switches to somebody else has to switch back itself before it acts as her again.
 */
import { waitFor } from '@testing-library/react-native';
import { waitForPendingWrites } from 'firebase/firestore';

import * as documents from '#/core/backend/documents';
import { isConnectionFailure } from '#/core/backend/errors';
import { subscribeToDocument } from '#/core/backend/live';
import { reachServer } from '#/core/backend/reachServer';
import { FirebaseServices } from '#/core/backend/services';
import { startWithPeople } from '#/testing/people';
import { addMember, befriend } from '../../../backend/api/sharing/membership';
import {
  addCollaboratorsToFolder,
  addRecipeToFolder,
  createFolder,
  createFolderInvitation,
  fetchAllFolders,
  fetchFolderById,
  fetchUserFoldersPaginated,
  processFolderInvite,
  removeCollaboratorFromFolder,
  removeMyselfFromFolder,
  removeRecipeFromFolder,
  replaceRecipeInUserFolders,
  sendFolderInvitationToFriend,
  subscribeToFolder,
  updateCollaboratorPermission,
  updateFolder,
  updateFolderVisibility,
} from './folders';
import type { RecipeFolder } from './records';

// The browser's way to read and post files works here; one file never arrives.
jest.mock('#/platform/media/files', () => {
  const files = jest.requireActual('#/platform/media/files.web');
  const refused = { status: 403, body: 'Refused' };
  return {
    ...files,
    // The one source 'data:,broken' gets a 403 answer, which lets a test see an upload fail
    // without cutting the connection. Other sources are really posted.
    postFile: (source: string, ...rest: unknown[]) =>
      source === 'data:,broken' ? refused : files.postFile(source, ...rest),
  };
});

type People = Awaited<ReturnType<typeof startWithPeople<'anna' | 'ben' | 'carl'>>>;
/**
 * Empty until beforeAll fills it. The helpers below read these names when they are called, not
 * when they are defined; a call while the tests are still being collected would find undefined.
 */
let { backend, uidOf, signIn } = {} as People;

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna', 'ben', 'carl'));
});
afterAll(() => backend.close());
beforeEach(() => signIn('anna'));

/**
 * Reads past the access rules, so it shows the same fields whoever is signed in, and undefined
 * once the folder is gone.
 */
const stored = (folderId: string) => backend.services.store.get(`folders/${folderId}`)?.fields;
/**
 * Always passes Anna as the owner, so call it while she is signed in.
 */
const create = async (fields: Partial<RecipeFolder> = {}) =>
  (await createFolder(uidOf('anna'), { name: 'Soups', ...fields })).uid;

/** Anna invites, the guest accepts, and Anna goes on. */
async function join(folderId: string, guest: 'ben' | 'carl') {
  // The invitation has to be made while Anna is signed in and accepted while the guest is, hence
  // the two changes of person. Being signed in as Anna at the end is what the callers build on.
  const token = await createFolderInvitation(folderId, uidOf('anna'), 'Soups');
  await signIn(guest);
  await processFolderInvite(folderId, token);
  await signIn('anna');
}

const cover = (recipeId: string) => ({ storage_path: `recipes/${recipeId}/media/1.jpg` });

/** Recipes of Anna's: the capital ones are public. */
function cook(...ids: string[]) {
  // The case of the id decides: 'A' and 'SOUP' equal their upper-case form and become public, 'a'
  // and 'old' do not and become private. Setting an id again replaces the recipe an earlier test
  // left under it.
  for (const id of ids) {
    backend.services.store.set(`recipes/${id}`, {
      owner_uid: uidOf('anna'),
      visibility: id === id.toUpperCase() ? 'public' : 'private',
      media: [cover(id)],
    });
  }
}

/**
 * Matches any error with this code, whatever its text, so a test can tell a refusal by the access
 * rules from other failures.
 */
const refused = expect.objectContaining({ code: 'permission-denied' });

test('a folder is there for its members only, unless it is shared with everybody', async () => {
  const secret = await create();
  const open = await create({ visibility: 'public' });
  const folder = (await fetchFolderById(secret)) as RecipeFolder;
  // Ben has not accepted anything yet, so not even the owner can write him into the folder. He
  // gets in through the invitation on the next line.
  await expect(addCollaboratorsToFolder(folder, [uidOf('ben')])).rejects.toEqual(refused);
  await join(secret, 'ben');
  expect(stored(secret)).toMatchObject({
    name_lower: 'soups',
    collaborators: [uidOf('anna'), uidOf('ben')],
    permissions: { [uidOf('anna')]: 'admin', [uidOf('ben')]: 'editor' },
  });

  // Sorted, because the ids are generated and the order of the answer is not what is tested.
  const seen = async () => (await fetchAllFolders(uidOf('anna'))).map(({ uid }) => uid).sort();
  expect(await seen()).toEqual([secret, open].sort());
  await signIn('ben');
  // Ben sees both for different reasons: the first as a member, the second because it is public.
  // The list of his own memberships on the next line therefore holds just one.
  expect(await seen()).toEqual([secret, open].sort());
  expect((await fetchUserFoldersPaginated({ userId: uidOf('ben') })).folders).toHaveLength(1);

  await signIn('carl');
  expect(await seen()).toEqual([open]);
  await expect(fetchFolderById(secret)).rejects.toEqual(refused);
  // Carl asks for the folders Ben belongs to. Some of them may be hidden from Carl, so the whole
  // query is refused instead of being answered in part.
  await expect(fetchUserFoldersPaginated({ userId: uidOf('ben') })).rejects.toEqual(refused);
  await expect(updateFolder(open, { name: 'Mine' })).rejects.toEqual(refused);
});

test('a friend joins with an invitation that works once, and can leave again', async () => {
  const folderId = await create();
  befriend(backend.services.store, uidOf('anna'), uidOf('ben'));
  const invite = () => sendFolderInvitationToFriend(folderId, uidOf('anna'), 'Soups', uidOf('ben'));
  const token = await invite();
  // A second invitation, kept unused so that its expiry can be tested below, apart from the case
  // of one already spent.
  const second = await invite();
  const [card] = backend.services.store.query({ from: `users/${uidOf('ben')}/notifications` });
  expect(card?.fields).toMatchObject({
    type: 'folder_invitation',
    message: 'anna invited you to "Soups"',
    status: 'pending',
    metadata: { folderId },
  });

  await signIn('ben');
  // Ben is signed in but the call names Anna as the sender; an invitation in another person's name
  // is refused.
  await expect(invite()).rejects.toEqual(refused);
  await expect(processFolderInvite(folderId, 'guessed')).rejects.toThrow();
  // With the id of the notification the call also settles the card, whose status goes from
  // 'pending' to 'accept'.
  await processFolderInvite(folderId, token, card?.id);
  expect(stored(folderId)?.permissions).toMatchObject({ [uidOf('ben')]: 'editor' });
  expect(backend.services.store.get(card?.path ?? '')?.fields.status).toBe('accept');
  expect((await fetchFolderById(folderId))?.uid).toBe(folderId);

  await signIn('carl');
  // The token was good a moment ago, but Ben has used it.
  await expect(processFolderInvite(folderId, token)).rejects.toThrow();
  // The token is also the id of the invitation's document. Moving the expiry one millisecond into
  // the past makes it stale without waiting.
  backend.services.store.update(`folders/${folderId}/invites/${second}`, {
    expiration: new Date(Date.now() - 1),
  });
  await expect(processFolderInvite(folderId, second)).rejects.toThrow();

  await signIn('ben');
  await removeMyselfFromFolder(folderId);
  expect(stored(folderId)).toMatchObject({ collaborators: [uidOf('anna')] });
  expect(stored(folderId)?.permissions).toEqual({ [uidOf('anna')]: 'admin' });
  await signIn('anna');
  // Anna owns the folder, and an owner cannot leave it.
  await expect(removeMyselfFromFolder(folderId)).rejects.toThrow();
});

test('a member who was removed cannot come back with an invitation of their own', async () => {
  const folderId = await create();
  await join(folderId, 'ben');
  await signIn('ben');
  // Made while Ben is still a member and allowed to invite. It must lose its force when he is
  // removed, or he could keep a way back in.
  const token = await createFolderInvitation(folderId, uidOf('ben'), 'Soups');
  await signIn('anna');
  await removeCollaboratorFromFolder({ uid: folderId }, uidOf('ben'));
  await signIn('ben');
  await expect(processFolderInvite(folderId, token)).rejects.toThrow();
});

test('a recipe that its author has hidden since does not lock the folder', async () => {
  const { store } = backend.services;
  const folderId = await create({ visibility: 'public' });
  cook('SOUP');
  // Carl's private recipe, which Anna cannot read although its id is in her folder. Removing
  // 'SOUP' has to get by without it.
  store.set('recipes/hidden', { owner_uid: uidOf('carl'), visibility: 'private' });
  store.update(`folders/${folderId}`, { recipes: ['hidden', 'SOUP'] });
  await removeRecipeFromFolder((await fetchFolderById(folderId)) as RecipeFolder, 'SOUP');
  // The id that cannot be read stays in the list. With 'SOUP' gone no public recipe is known to be
  // left, so the folder turns private.
  expect(stored(folderId)).toMatchObject({ recipes: ['hidden'], visibility: 'private' });
});

test('an old copy of the folder undoes no role that was changed meanwhile', async () => {
  const folderId = await create();
  // Read before anyone joined, so its permissions hold Anna alone. Were they written back by the
  // removal below, Carl would lose his role too.
  const old = (await fetchFolderById(folderId)) as RecipeFolder;
  await join(folderId, 'ben');
  await updateCollaboratorPermission(folderId, uidOf('ben'), 'viewer');
  // Carl's joining must add his entry and leave alone the role 'viewer' that Ben was given just
  // before.
  await join(folderId, 'carl');
  expect(stored(folderId)?.permissions).toMatchObject({
    [uidOf('ben')]: 'viewer',
    [uidOf('carl')]: 'editor',
  });

  await signIn('ben');
  // A viewer may look but not invite.
  await expect(createFolderInvitation(folderId, uidOf('ben'), 'Soups')).rejects.toEqual(refused);
  await signIn('anna');
  await removeCollaboratorFromFolder(old, uidOf('ben'));
  expect(Object.keys(stored(folderId)?.permissions ?? {})).toEqual([uidOf('anna'), uidOf('carl')]);
});

test('the first recipe gives the cover, and adding it again changes nothing', async () => {
  cook('A', 'B');
  const folderId = await create();
  await addRecipeToFolder(folderId, 'A', uidOf('anna'));
  await addRecipeToFolder(folderId, 'B', uidOf('anna'));
  await addRecipeToFolder(folderId, 'B', uidOf('anna'));
  expect(stored(folderId)).toMatchObject({ recipes: ['A', 'B'], display_media: [cover('A')] });
  // The signals may arrive after the addition has resolved, so the check is repeated until it
  // holds. B was added twice but gives one signal.
  await waitFor(() => {
    const signals = backend.services.store.query({
      from: `users/${uidOf('anna')}/taste_profile_signals`,
      where: [['type', '==', 'added_to_folder']],
    });
    expect(signals.map(({ fields }) => fields.recipe_id).sort()).toEqual(['A', 'B']);
  });
  await expect(addRecipeToFolder('gone', 'A')).rejects.toThrow();
});

test('a taste signal that fails does not make the addition fail', async () => {
  cook('A');
  const folderId = await create();
  // Anna is signed in but the signal is meant for Ben's profile, so it cannot be stored. The
  // recipe must be in the folder all the same.
  await addRecipeToFolder(folderId, 'A', uidOf('ben'));
  expect(stored(folderId)?.recipes).toEqual(['A']);
});

/**
 * A cover of the folder's own lies under the folder's path, not under a recipe's; that is how it
 * differs from one taken from a recipe.
 */
const ownCover = (folderId: string) => ({ storage_path: `folders/${folderId}/media/1.jpg` });

// New recipes go to the end of the list, so the newest is the last. In the first row A gave the
// cover and leaves; B and C remain, and C gives the next one. A cover that did not come from the
// leaving recipe stays. A folder left with no public recipe becomes private, as in the row where C
// leaves a and b behind.
test.each`
  name                                 | recipes            | from     | visibility   | leaving | left
  ${'the newest gives the next cover'} | ${['A', 'B', 'C']} | ${'A'}   | ${'private'} | ${'A'}  | ${['C', 'private']}
  ${'the newest one leaves'}           | ${['A', 'B', 'C']} | ${'C'}   | ${'public'}  | ${'C'}  | ${['B', 'public']}
  ${'another recipe gave the cover'}   | ${['A', 'B', 'C']} | ${'A'}   | ${'friends'} | ${'B'}  | ${['A', 'friends']}
  ${'the last recipe leaves'}          | ${['A']}           | ${'A'}   | ${'public'}  | ${'A'}  | ${[null, 'private']}
  ${'the last one under an own cover'} | ${['A']}           | ${'own'} | ${'public'}  | ${'A'}  | ${['own', 'private']}
  ${'the last public recipe leaves'}   | ${['a', 'b', 'C']} | ${'a'}   | ${'friends'} | ${'C'}  | ${['a', 'private']}
  ${'only private ones, in private'}   | ${['a', 'b']}      | ${'own'} | ${'private'} | ${'a'}  | ${['own', 'private']}
`('removing a recipe: $name', async ({ recipes, from, visibility, leaving, left }) => {
  cook(...recipes);
  const folderId = await create();
  const coverOf = (name: string) => (name === 'own' ? ownCover(folderId) : cover(name));
  backend.services.store.update(`folders/${folderId}`, {
    recipes,
    visibility,
    display_media: [coverOf(from)],
  });
  await removeRecipeFromFolder((await fetchFolderById(folderId)) as RecipeFolder, leaving);
  expect(stored(folderId)).toMatchObject({
    recipes: recipes.filter((id: string) => id !== leaving),
    display_media: left[0] && [coverOf(left[0])],
    visibility: left[1],
  });
});

test('a folder is only shared when it has something to show', async () => {
  cook('a', 'B');
  const folderId = await create();
  // Puts the list straight into the store and then asks for 'public'. The refusal comes back as a
  // text in the result and is not thrown.
  const share = async (recipes: string[]) => {
    backend.services.store.update(`folders/${folderId}`, { recipes });
    return (await updateFolderVisibility(folderId, 'public')).error;
  };
  expect(await share([])).toBe('Cannot make an empty folder visible. Please add recipes first.');
  expect(await share(['a'])).toMatch('all its recipes are private');
  // One public recipe is enough, even beside a private one.
  expect(await share(['a', 'B'])).toBeUndefined();
  expect(stored(folderId)?.visibility).toBe('public');
  expect((await updateFolderVisibility('gone', 'private')).error).toBe('Folder not found');
});

test('a cover that fails to upload leaves the old one in place', async () => {
  const folderId = await create();
  // The fixed id 'cover' gives both pictures the same storage path, so the second would take the
  // place of the first.
  const picked = (local_uri: string) => ({ id: 'cover', type: 'photo' as const, local_uri });
  await updateFolder(folderId, { name: 'Stews', display_media: [picked('data:image/png,ok')] });
  const before = stored(folderId);
  expect(before?.display_media).toMatchObject([
    { storage_path: `folders/${folderId}/media/cover.jpg`, local_uri: null },
  ]);
  const changes = { name: 'Broths', display_media: [picked('data:,broken')] };
  // The name was changed in the same call. It must not be saved either, which the comparison of
  // all fields below shows.
  await expect(updateFolder(folderId, changes)).rejects.toThrow('photos failed to upload');
  expect(stored(folderId)).toEqual(before);
});

test('a folder that is deleted while it is followed says so', async () => {
  const folderId = await create();
  const heard: string[] = [];
  await new Promise<void>((resolve) => {
    // The callbacks use stop, which is set only when the call returns; this works because the
    // first message comes later than that.
    const stop = subscribeToFolder(
      folderId,
      ({ name }) => {
        heard.push(name);
        // Deletes the folder from within the first message, so the deletion is sure to happen
        // while the subscription is running.
        backend.services.store.delete(`folders/${folderId}`);
      },
      ({ message }) => {
        heard.push(message);
        stop();
        resolve();
      },
    );
  });
  expect(heard).toEqual(['Soups', 'FOLDER_NOT_FOUND']);
});

test('two people save their edits of one folder, and neither loses anything', async () => {
  const folderId = await create();
  const { store } = backend.services;
  const change = (recipes: string[]) =>
    store.set(`folders/${folderId}`, { ...stored(folderId), recipes });
  cook('A', 'B', 'C', 'D', 'E');
  change(['A', 'B', 'C', 'D', 'E']);

  // Both forms were opened before E came.
  const before = ['A', 'B', 'C', 'D'];
  // One edit moves D to the front, the other takes B out, and neither form knew of E. Applied one
  // after the other to the stored list, they give D, A, C, E in either order.
  await Promise.all([
    updateFolder(folderId, { recipes: ['D', 'A', 'B', 'C'] }, before),
    updateFolder(folderId, { name: 'Stews', recipes: ['A', 'C', 'D'] }, before),
  ]);
  expect(stored(folderId)).toMatchObject({ recipes: ['D', 'A', 'C', 'E'], name_lower: 'stews' });
});

test('a recipe that gets a new id keeps its place, and what came meanwhile stays', async () => {
  const folderId = await create();
  const fill = (recipes: string[]) =>
    backend.services.store.update(`folders/${folderId}`, { recipes });
  cook('old', 'new', 'B', 'C');
  fill(['old', 'B']);
  const read = documents.getCollectionWithWhere;
  jest.spyOn(documents, 'getCollectionWithWhere').mockImplementationOnce(async (...query) => {
    const folders = await read(...query);
    // Changes the list between the query and the write: the folders found still say old, B, while
    // the store says B, old, C. The new id must go where the old one is now, and C must survive.
    fill(['B', 'old', 'C']);
    return folders;
  });
  await replaceRecipeInUserFolders('old', 'new', uidOf('anna'));
  expect(stored(folderId)?.recipes).toEqual(['B', 'new', 'C']);
});

// Each row holds a function, not a call: the table is built before beforeAll has filled uidOf, and
// the change may start only after the line is cut.
test.each([
  ['a new name', (folderId: string) => updateFolder(folderId, { name: 'Stews' })],
  ['an addition', (folderId: string) => addRecipeToFolder(folderId, 'A')],
  ['a role', (folderId: string) => updateCollaboratorPermission(folderId, uidOf('ben'), 'viewer')],
  [
    'a removal',
    (folderId: string) => removeCollaboratorFromFolder({ uid: folderId }, uidOf('ben')),
  ],
])('%s fails without a connection, and does not arrive later', async (_, change) => {
  const { firestore } = FirebaseServices;
  const folderId = await create();
  // Written directly into the store, so that the rows about a role and a removal have a member to
  // work on.
  addMember(backend.services.store, `folders/${folderId}`, uidOf('ben'));
  cook('A');
  const before = stored(folderId);
  // On an open screen the store knows both, and would answer from what it has seen.
  const stops = await Promise.all(
    [`folders/${folderId}`, 'recipes/A'].map(
      (path) =>
        new Promise<() => void>((resolve, reject) => {
          // Resolves with the first message, when the document has been seen, and hands out the
          // function that ends the subscription.
          const stop = subscribeToDocument(path, () => resolve(stop), reject);
        }),
    ),
  );
  await backend.line.cut();
  // Turns the rejection into a value, so the test goes on to mend the line before the last check.
  const error = await change(folderId).catch((thrown) => thrown);
  expect(isConnectionFailure(error)).toBe(true);
  backend.line.mend();
  // On a busy machine it may share a question that was asked before, and has no answer.
  await reachServer().catch(reachServer);
  // Resolves once the back end has answered every write still queued on the device. A change that
  // had been queued in spite of its error would have arrived by now and would show in the
  // comparison below.
  await waitForPendingWrites(firestore);
  for (const stop of stops) stop();
  expect(stored(folderId)).toEqual(before);
});
