/*
 * Tests invitation links from sharing to accepting, against a back end started for two people.
 * Only the device's share function is replaced, and what it was given is read back to check texts
 * and follow links. The back end is shared by the tests, and each one begins with anna signed in.
 */
import { httpApi } from '#/core/http/httpApi';
import { t } from '#/i18n';
import { shareText } from '#/platform/device/share';
import { startWithPeople } from '#/testing/people';

import {
  FOLDER_INVITE_TRANSLATION_KEYS as FOLDER,
  FRIEND_INVITE_TRANSLATION_KEYS as FRIEND,
  getTranslatedInviteErrorMessage,
} from './inviteErrors';
import { getShareFolderInviteInfo, processShareFolderInvite } from './inviteService';
import { shareFolderInvite } from './shareFolderInvite';
import { shareFriendInvite } from './shareFriendInvite';

jest.mock('#/platform/device/share', () => ({ shareText: jest.fn(async () => 'shared') }));

let people: Awaited<ReturnType<typeof startWithPeople<'anna' | 'ben'>>>;
beforeAll(async () => {
  people = await startWithPeople('anna', 'ben');
});
afterAll(() => people.backend.close());
// Needed before each test, as the folder test ends with ben signed in.
beforeEach(() => people.signIn('anna'));

/**
 * The first argument of the latest share, or undefined if nothing was shared.
 */
const lastShared = () => jest.mocked(shareText).mock.lastCall?.[0];

// The first row shows that a code outranks the words, and the second that an unknown code leaves
// the choice to them. The `FRIEND` row has a known kind but no key for it, so the fallback
// appears.
test.each([
  [{ errorCode: 'expired', message: 'not found' }, FOLDER, 'This invite has expired.'],
  [{ errorCode: 'other', message: 'It Has EXPIRED' }, FOLDER, 'This invite has expired.'],
  [{ message: 'It has already been used' }, FOLDER, 'This invite has already been used.'],
  [{ message: 'It no longer exists' }, FOLDER, 'This folder no longer exists.'],
  [{ errorCode: 'resource_missing' }, FRIEND, 'Failed to accept friend invite'],
  [{}, FOLDER, 'Failed to accept folder invite'],
])('the failure %j has its text', (failure, keys, text) => {
  expect(getTranslatedInviteErrorMessage({ t, keys, ...failure })).toBe(text);
});

test('the link that one person shares lets another into the folder', async () => {
  const { backend, uidOf, signIn } = people;
  const folder = { name: 'Soups', owner_uid: uidOf('anna'), collaborators: [uidOf('anna')] };
  const folderId = backend.services.store.add('folders', folder);
  await shareFolderInvite({ t, folderId, folderName: 'Soups' });
  expect(lastShared()?.message).toBe('Join my folder "Soups" on Tavo!');

  // The redirect is not followed, because the app's address with the token is in its `location`
  // header. The base address matters only if that header is relative.
  const opened = await fetch(lastShared()?.url ?? '', { redirect: 'manual' });
  const address = new URL(opened.headers.get('location') ?? '', 'http://localhost');
  expect(address.pathname).toBe('/app/sharefolder');
  const token = address.searchParams.get('token') ?? '';
  // anna is still signed in here and opens her own invitation.
  await expect(getShareFolderInviteInfo(folderId, token)).rejects.toMatchObject({
    errorCode: 'self_invite',
  });

  await signIn('ben');
  expect(await getShareFolderInviteInfo(folderId, token)).toMatchObject({ inviterName: 'anna' });
  // A wrong token is refused without using up the invitation, which the next call accepts.
  expect(await processShareFolderInvite(folderId, 'x')).toMatchObject({
    success: false,
    errorCode: 'not_found',
  });
  // `toEqual` ignores properties that are undefined, so `message` and `errorCode` may be present
  // without a value.
  expect(await processShareFolderInvite(folderId, token)).toEqual({
    success: true,
    folderId,
    folderName: 'Soups',
  });
});

test('friends are invited by name, and to the app alone when no invitation can be made', async () => {
  expect(await shareFriendInvite(t, 'anna')).toBe('shared');
  expect(lastShared()).toEqual({
    message: 'Join me (@anna) on Tavo!',
    url: expect.stringContaining(`/friendinvite?inviterUid=${people.uidOf('anna')}&token=`),
  });

  // The answer has a token but no `inviterUid`, so `createFriendInvite` gives null. The message
  // then leaves out the name, although 'anna' was passed, and carries the address in its text
  // instead of in `url`.
  jest.spyOn(httpApi, 'post').mockResolvedValueOnce({ ok: true, token: 'without an inviter' });
  await shareFriendInvite(t, 'anna');
  expect(lastShared()).toEqual({ message: expect.stringMatching(/^Join me on Tavo! http/) });

  // A share function that rejects must lead to 'failed' and not to a thrown error.
  jest.mocked(shareText).mockRejectedValueOnce(new Error('No share sheet'));
  expect(await shareFriendInvite(t)).toBe('failed');
});
