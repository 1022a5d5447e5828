/*
 * Exercises the auth server through the real Firebase SDK, so each refusal is checked as the code
 * the app would receive. One backend and one SDK client serve all the tests, and accounts stay in
 * the backend from test to test, so fixed addresses must not be reused. Where the SDK has no way
 * in, the tests act on `backend.services` directly, call the HTTP servers, or read sent mail from
 * the console. Ended sessions show up through `getIdToken(true)`, which forces a refresh, and
 * through `accounts.verify`, which judges an ID token already handed out.
 */
import { once } from 'node:events';
import { request } from 'node:http';
import { initializeApp } from 'firebase/app';
import {
  type Auth,
  confirmPasswordReset,
  connectAuthEmulator,
  createUserWithEmailAndPassword,
  GoogleAuthProvider,
  getAdditionalUserInfo,
  initializeAuth,
  inMemoryPersistence,
  OAuthProvider,
  sendPasswordResetEmail,
  signInWithCredential,
  signInWithCustomToken,
  signInWithEmailAndPassword,
  signOut,
  updatePassword,
  updateProfile,
} from 'firebase/auth';
import { signedIn, type TestCaller } from '../api/testCalls';
import { startTestBackend, type TestBackend } from '../testing';

let backend: TestBackend;
let auth: Auth;

// The emulator address has to be set before the client sends its first request; from then on the
// SDK talks to `backend.urls.auth`. Memory persistence keeps the signed-in user inside this
// process.
beforeAll(async () => {
  backend = await startTestBackend();
  const app = initializeApp({ apiKey: 'local', projectId: 'demo-tavo' });
  auth = initializeAuth(app, { persistence: inMemoryPersistence });
  connectAuthEmulator(auth, backend.urls.auth, { disableWarnings: true });
});
afterAll(() => backend.close());
// The client is shared, so a user left over from the test before would still be the current one.
// This resets only the client; the backend keeps its accounts and sessions.
beforeEach(() => signOut(auth));

/**
 * The credential carries plain JSON where an ID token belongs, which `identityOf` accepts when the
 * text starts with a brace. So a test picks `sub`, `email` and `email_verified` itself, and
 * leaving out the last one makes the address unproven.
 */
const google = (info: Record<string, unknown>) =>
  signInWithCredential(auth, GoogleAuthProvider.credential(JSON.stringify(info)));

/**
 * Reads the code from the first mail the console lists for the address. The request that sends the
 * mail must have been answered before this is called.
 */
async function mailedCode(to: string): Promise<string> {
  const answer = await fetch(`${backend.urls.console}/mail?to=${to}`);
  const [mail] = (await answer.json()) as { code: string }[];
  return mail?.code ?? '';
}

// Each row gives a title, the code the SDK should report and the attempt. The prefixes `new-` and
// `x` turn the address of the existing account into one that is not registered, so the short
// password is refused for its length and not because the address is in use. In the Google row
// `email_verified` is absent, so `signInWithIdp` answers `needConfirmation` and creates no
// session; the SDK turns that answer into the expected error.
test.each<[string, string, (email: string, password: string) => Promise<unknown>]>([
  [
    'an address in use, in capitals',
    'auth/email-already-in-use',
    (email) => createUserWithEmailAndPassword(auth, email.toUpperCase(), 'another-one'),
  ],
  [
    'a short password',
    'auth/weak-password',
    (email) => createUserWithEmailAndPassword(auth, `new-${email}`, '12345'),
  ],
  [
    'an unknown address',
    'auth/user-not-found',
    (email, password) => signInWithEmailAndPassword(auth, `x${email}`, password),
  ],
  [
    'a wrong password',
    'auth/wrong-password',
    (email, password) => signInWithEmailAndPassword(auth, email, `${password}x`),
  ],
  [
    'a reset for an unknown address',
    'auth/user-not-found',
    (email) => sendPasswordResetEmail(auth, `x${email}`),
  ],
  [
    'a custom token made elsewhere',
    'auth/invalid-custom-token',
    () => signInWithCustomToken(auth, 'eyJhbGciOiJub25lIn0.eyJzdWIiOiJ4In0.'),
  ],
  [
    'a Google account with an unproven address of somebody else',
    'auth/account-exists-with-different-credential',
    (email) => google({ sub: 'thief', email }),
  ],
])('refuses %s', async (_, code, attempt) => {
  const { email, password } = backend.createAccount();
  await expect(attempt(email, password)).rejects.toMatchObject({ code });
});

test('an account begins with its documents, a moment after the sign-up', async () => {
  const { user } = await createUserWithEmailAndPassword(auth, 'new@example.com', 'long-enough');
  const { store } = backend.services;
  // Sign-up answers before the documents exist, so the test looks again every 20 ms. The loop has
  // no limit of its own; if the document never came, the test runner's timeout would end it.
  while (!store.get(`users/${user.uid}`)) await new Promise((resolve) => setTimeout(resolve, 20));
  expect(store.get(`users/${user.uid}/taste_profile/latest`)?.fields.meta).toMatchObject({
    total_saves: 0,
  });
  expect(store.get(`users/${user.uid}/referrals/stats`)?.fields.referral_code).toMatch(
    /^[A-Z0-9]{6}$/,
  );

  // The public copy is read right after the update without waiting, so the backend has to write it
  // before `update` returns.
  store.update(`users/${user.uid}`, { username: 'anna', name: 'Anna' });
  expect(store.get(`public/${user.uid}`)?.fields).toMatchObject({ username: 'anna', name: 'Anna' });

  await user.delete();
  // The group query is not limited to this user: it finds `stats` collections under any parent.
  // Data of that kind left behind by an earlier test would make this fail too.
  expect(store.query({ from: 'stats', group: true })).toEqual([]);
  expect(store.get(`public/${user.uid}`)).toBeUndefined();
});

test('Google and Apple make an account once and find it again', async () => {
  const person = { sub: 'g-1', email: 'carla@example.com', email_verified: true, name: 'Carla' };
  const first = await google(person);
  expect(getAdditionalUserInfo(first)?.isNewUser).toBe(true);
  // Same `sub`, different address: `signInWithIdp` looks for the identity first, so the account is
  // found although the address has changed.
  const again = await google({ ...person, email: 'moved@example.com' });
  expect(getAdditionalUserInfo(again)?.isNewUser).toBe(false);

  // The flag is text here, and `identityOf` compares `String(...)` with 'true', so both forms
  // count. Apple's `sub` is unknown, which leaves the address to lead to the account. That is
  // still the first address, since signing in with a known identity links nothing anew.
  const apple = new OAuthProvider('apple.com').credential({
    idToken: JSON.stringify({ sub: 'a-1', email: 'carla@example.com', email_verified: 'true' }),
    rawNonce: 'nonce',
  });
  const { user } = await signInWithCredential(auth, apple);
  expect([again.user.uid, user.uid]).toEqual([first.user.uid, first.user.uid]);
  expect(user.providerData.map(({ providerId }) => providerId)).toEqual([
    'google.com',
    'apple.com',
  ]);
});

// Two ways to prove an address, each run against an account that a stranger already uses with a
// password. Both must keep the account but shut the stranger out.
test.each<[string, (email: string) => Promise<unknown>]>([
  ['Google', (email) => google({ sub: 'rightful', email, email_verified: true })],
  [
    'a mailed code',
    async (email) => {
      const ask = (name: string, data: object) =>
        fetch(`${backend.urls.functions}/p/r/${name}`, {
          method: 'POST',
          body: JSON.stringify({ data }),
        });
      await ask('createPasswordlessAccount', { email });
      // The code exists only once `createPasswordlessAccount` has been answered, hence the awaited
      // call before it.
      const answer = await ask('verifyEmailCode', { email, code: await mailedCode(email) });
      const { result } = (await answer.json()) as { result: { customToken: string } };
      const { user } = await signInWithCustomToken(auth, result.customToken);
      // The owner's own session has to survive the moment that ends the older ones. Sessions count
      // as over only if they started before `validSince`, so the new one must not start earlier
      // than that.
      await expect(user.getIdToken(true)).resolves.toBeTruthy();
    },
  ],
])('%s ends what somebody else began with an address that was never proved', async (_, prove) => {
  const { email, password } = backend.createAccount();
  const stranger = await signInWithEmailAndPassword(auth, email, password);
  await prove(email);
  // The refresh token itself is intact and far from expiry; it fails because its session started
  // before the account's `validSince`.
  await expect(stranger.user.getIdToken(true)).rejects.toMatchObject({
    code: 'auth/user-token-expired',
  });
  // A wrong password rather than an unknown user: the account is still there, but the stranger's
  // password no longer opens it.
  await expect(signInWithEmailAndPassword(auth, email, password)).rejects.toMatchObject({
    code: 'auth/wrong-password',
  });
});

test('claims of the account are renewed with the token, those of the session stay', async () => {
  const { uid } = backend.createAccount({ claims: { demoMode: true } });
  const { accounts } = backend.services;
  // Claims given here travel inside the custom token and then inside the refresh token, apart from
  // those stored with the account. That is why a refresh can renew one kind and keep the other.
  const session = accounts.customToken(uid, { is_impersonation: true });
  const { user } = await signInWithCustomToken(auth, session);
  accounts.setClaims(uid, { adminRole: 'team' });
  // Without `true` the SDK returns the token it already holds, so the claims from the sign-in
  // still show after `setClaims`.
  expect((await user.getIdTokenResult()).claims).toMatchObject({ demoMode: true });
  const { claims } = await user.getIdTokenResult(true);
  expect(claims).toMatchObject({ adminRole: 'team', is_impersonation: true });
  // `setClaims` replaces the whole set and does not merge: `demoMode` is gone because the new set
  // does not name it.
  expect(claims.demoMode).toBeUndefined();

  // `update` refuses any caller whose token says `is_impersonation`, even with a valid session.
  const change = updateProfile(user, { displayName: 'Somebody else' });
  await expect(change).rejects.toMatchObject({ code: 'auth/operation-not-allowed' });
});

test('Google with an unproven address has no way in once its owner has shown up', async () => {
  const email = 'taken@example.com';
  // With no account at this address yet, an unproven Google identity may create one.
  const thief = await google({ sub: 'early thief', email });
  backend.services.accounts.confirmEmail(thief.user.uid);
  // Confirming the address must have dropped the identity linked before. Were it still there,
  // `findByIdentity` would find it and sign in without looking at the address.
  await expect(google({ sub: 'early thief', email })).rejects.toMatchObject({
    code: 'auth/account-exists-with-different-credential',
  });
});

// Each row ends an impersonation from the administrator's side: by its session, by the role, or by
// the administrator's account. The target's account is left alone in all of them.
test.each<[string, (admin: TestCaller, uid: string, sessionId: unknown) => unknown]>([
  ['was stopped', (admin, _, sessionId) => admin('POST impersonation/stop', { sessionId })],
  [
    'belongs to somebody who lost the role',
    (_, uid) => backend.services.store.set(`users/${uid}/meta/roles`, { adminRole: 'team' }),
  ],
  ['belongs to a disabled account', (_, uid) => backend.services.accounts.setDisabled(uid, true)],
  ['belongs to a deleted account', (_, uid) => backend.services.accounts.delete(uid)],
])('an impersonation that %s is over at once', async (_, end) => {
  const { uid: target } = backend.createAccount();
  const { uid } = backend.createAccount({ claims: { adminRole: 'super_admin' } });
  const admin = await signedIn(backend, uid);
  const { token, sessionId } = (await admin('POST impersonation/start', { target })).body;
  const { user } = await signInWithCustomToken(auth, String(token));
  // Shows that the session can be renewed before `end` runs, so the refusals below come from `end`
  // alone.
  await expect(user.getIdToken(true)).resolves.toBeTruthy();

  const idToken = await user.getIdToken();
  expect(backend.services.accounts.verify(idToken).uid).toBe(target);
  await end(admin, uid, sessionId);
  // The token's hour is not over. `current` also asks `hasEnded` about the session's claims, so a
  // token already handed out stops working too.
  expect(() => backend.services.accounts.verify(idToken)).toThrow('TOKEN_EXPIRED');
  const expired = { code: 'auth/user-token-expired' };
  await expect(user.getIdToken(true)).rejects.toMatchObject(expired);
  // The custom token is still within its own hour, but `start` goes through the same `hasEnded`
  // check, so it cannot open a second session.
  await expect(signInWithCustomToken(auth, String(token))).rejects.toMatchObject(expired);
});

test('a password mail leads to this machine, whatever host it was asked from', async () => {
  const { email } = backend.createAccount();
  // Node's `request` lets the Host header be chosen, which the fetch standard forbids. The link
  // must be built from the settings and not from this header.
  const asking = request(
    `${backend.urls.auth}/identitytoolkit.googleapis.com/v1/accounts:sendOobCode`,
    {
      method: 'POST',
      headers: { host: '203.0.113.9' },
    },
  );
  await once(asking.end(JSON.stringify({ requestType: 'PASSWORD_RESET', email })), 'response');
  const answer = await fetch(`${backend.urls.console}/mail?to=${email}`);
  expect(await answer.text()).toContain(`${backend.urls.auth}/emulator/action`);
});

test('a password mail works once and ends the other sessions', async () => {
  const { email, password } = backend.createAccount();
  const { user } = await signInWithEmailAndPassword(auth, email, password);
  await sendPasswordResetEmail(auth, email);
  const code = await mailedCode(email);
  await confirmPasswordReset(auth, code, 'brand-new-one');
  // The first use deleted the code, so `owner` finds no row and throws `INVALID_OOB_CODE`.
  await expect(confirmPasswordReset(auth, code, 'once-more')).rejects.toMatchObject({
    code: 'auth/invalid-action-code',
  });
  await expect(user.getIdToken(true)).rejects.toMatchObject({ code: 'auth/user-token-expired' });

  const next = await signInWithEmailAndPassword(auth, email, 'brand-new-one');
  // A new password ends the sessions started before it, including the one making this call. The
  // user stays signed in because `update` answers with tokens of a new session.
  await updatePassword(next.user, 'and-another-one');
  await expect(next.user.getIdToken(true)).resolves.toBeTruthy();
});

test('a disabled user is out at once', async () => {
  const { uid, email, password } = backend.createAccount();
  const { user } = await signInWithEmailAndPassword(auth, email, password);
  const token = await user.getIdToken();
  const { accounts } = backend.services;
  expect(accounts.verify(token).uid).toBe(uid);

  accounts.setDisabled(uid, true);
  // Three ways in are checked: the ID token and the refresh token are stopped when their account
  // is looked up, and the password sign-in, though the password is right, when `start` sees the
  // disabled account.
  expect(() => accounts.verify(token)).toThrow('USER_DISABLED');
  await expect(user.getIdToken(true)).rejects.toMatchObject({ code: 'auth/user-disabled' });
  await expect(signInWithEmailAndPassword(auth, email, password)).rejects.toMatchObject({
    code: 'auth/user-disabled',
  });
});

// Three tokens that must not pass as ID tokens. The first has the first character after the first
// dot swapped: 'a' becomes 'b' and anything else becomes 'a', so the text really differs. The
// second loses what follows its last dot. The third is properly signed by this backend, but for
// the purpose `custom`, while `verify` reads with the purpose `id`.
test.each([
  [
    'changed',
    (token: string) => token.replace(/\.(.)/, (_, first) => `.${first === 'a' ? 'b' : 'a'}`),
  ],
  ['unsigned', (token: string) => token.replace(/\.[^.]*$/, '.')],
  ['of another kind', () => backend.services.accounts.customToken(backend.createAccount().uid)],
])('a token that is %s opens nothing', async (_, forge) => {
  const { email, password } = backend.createAccount();
  const { user } = await signInWithEmailAndPassword(auth, email, password);
  const token = await user.getIdToken();
  expect(() => backend.services.accounts.verify(forge(token))).toThrow('INVALID_ID_TOKEN');
});
