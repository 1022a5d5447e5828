import { createHash } from 'node:crypto';
import { startTestBackend, type TestBackend } from '../testing';
import { signedIn, type TestCaller } from './testCalls';

let backend: TestBackend;
const uids: Record<string, string> = {};
let anna: TestCaller;
let ben: TestCaller;

beforeAll(async () => {
  backend = await startTestBackend();
  for (const username of ['anna', 'ben', 'carl']) {
    const email = `${username}@example.com`;
    uids[username] = backend.createAccount({ username, email }).uid;
  }
  anna = await signedIn(backend, uids.anna ?? '');
  ben = await signedIn(backend, uids.ben ?? '');
});
afterAll(() => backend.close());

const fieldsOf = (path: string) => backend.services.store.get(path)?.fields;
const namesIn = (list: string, username: string) =>
  backend.services.store
    .query({ from: `users/${uids[username]}/${list}` })
    .map(({ id }) => Object.keys(uids).find((name) => uids[name] === id));

/** Whom each follows, is followed by and is friends with, and the number of friends shown. */
const graph = () =>
  Object.fromEntries(
    ['anna', 'ben'].map((name) => [
      name,
      [
        ...['user_following', 'user_followers', 'friends'].map((list) =>
          namesIn(list, name).join(),
        ),
        fieldsOf(`users/${uids[name]}`)?.friends_count,
      ],
    ]),
  );

test('two who follow each other are friends until one of them stops', async () => {
  const followBen = { followee_id: uids.ben };
  const followAnna = { followee_id: uids.anna };
  const friends = { anna: ['ben', 'ben', 'ben', 1], ben: ['anna', 'anna', 'anna', 1] };

  await anna('POST follow_user', followBen);
  await anna('POST follow_user', followBen);
  expect(graph()).toEqual({ anna: ['ben', '', '', 0], ben: ['', 'anna', '', 0] });
  await ben('POST follow_user', followAnna);
  expect(graph()).toEqual(friends);

  await anna('POST unfollow_user', followBen);
  expect(graph()).toEqual({ anna: ['', 'ben', '', 0], ben: ['anna', '', '', 0] });
  await anna('POST follow_user', followBen);
  expect(graph()).toEqual(friends);

  await anna('POST remove_follower', { follower_id: uids.ben });
  expect(graph()).toEqual({ anna: ['ben', '', '', 0], ben: ['', 'anna', '', 0] });

  expect(await anna('POST follow_user', followAnna)).toMatchObject({ status: 400 });
  expect(await anna('POST follow_user', { followee_id: 'nobody' })).toMatchObject({ status: 404 });
});

test('an account that ends leaves no friend behind', async () => {
  const { uid } = backend.createAccount();
  const leaver = await signedIn(backend, uid);
  await leaver('POST follow_user', { followee_id: uids.carl });
  const carl = await signedIn(backend, uids.carl ?? '');
  await carl('POST follow_user', { followee_id: uid });
  expect(fieldsOf(`users/${uids.carl}`)?.friends_count).toBe(1);

  await leaver('POST delete_account');
  expect(fieldsOf(`users/${uids.carl}`)?.friends_count).toBe(0);
  expect(namesIn('user_following', 'carl')).toEqual([]);
  expect(backend.services.store.get(`users/${uid}`)).toBeUndefined();
});

test('contacts are found by the hash of their address, oneself is not', async () => {
  const hash = (email: string) => createHash('sha256').update(email).digest('hex');
  const hashes = ['ben@example.com', 'anna@example.com', 'nobody@example.com'].map(hash);
  const { body } = await anna('POST match_contacts', { hashes });
  expect(body).toEqual({
    matches: [expect.objectContaining({ uid: uids.ben, username: 'ben' })],
    matched_hashes: [hashes[0]],
  });
});

test('a profile is public or private and nothing else', async () => {
  expect((await anna('GET profile_visibility')).body).toEqual({ profile_visibility: 'public' });
  await anna('POST profile_visibility', { profile_visibility: 'private' });
  expect(await anna('POST profile_visibility', { profile_visibility: 'friends' })).toMatchObject({
    status: 400,
  });
  backend.services.store.update(`users/${uids.anna}`, { bio: 'Cooks' });
  expect((await anna('GET profile_visibility')).body).toEqual({ profile_visibility: 'private' });
});

test('a referral code counts once for each newcomer, and refusals say why', async () => {
  const codeOf = (name: string) =>
    String(fieldsOf(`users/${uids[name]}/referrals/stats`)?.referral_code);
  const refusals = async (referral_code: string) => {
    const { body } = await anna('POST validate_referral_code', { referral_code });
    const { status, body: submitted } = await anna('POST submit_referral_code', { referral_code });
    expect([body.valid, status >= 400, submitted.message]).toEqual([false, true, body.message]);
    return body.message;
  };
  expect(await refusals('nope')).toMatch(/invalid code format/i);
  expect(await refusals('000000')).toMatch(/code not found/i);
  expect(await refusals(codeOf('anna'))).toMatch(/own referral/i);

  const referral_code = codeOf('ben').toLowerCase();
  expect((await anna('POST validate_referral_code', { referral_code })).body).toMatchObject({
    valid: true,
    referrer_name: 'ben',
  });
  await anna('POST submit_referral_code', { referral_code });
  expect(fieldsOf(`users/${uids.anna}/referrals/stats`)).toMatchObject({
    referral_code: codeOf('anna'),
    referred_by_uid: uids.ben,
    referred_by_username: 'ben',
  });
  expect(await refusals(codeOf('carl'))).toMatch(/already used/i);
  expect((await ben('GET get_referral_stats')).body.data).toMatchObject({ referrals_completed: 1 });
  expect((await ben('GET get_referred_users')).body.data).toMatchObject([{ username: 'anna' }]);
});
