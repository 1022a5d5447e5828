import { startTestBackend, type TestBackend } from '../testing';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.close());

async function post(url: string, body: unknown, headers: Record<string, string> = {}) {
  const answer = await fetch(url, { method: 'POST', headers, body: JSON.stringify(body) });
  return { status: answer.status, body: (await answer.json()) as Record<string, string> };
}

/** Signs in with a custom token, as the app does with the ones that it gets from the back end. */
async function bearer(token: string) {
  const path = 'identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken';
  const { body } = await post(`${backend.urls.auth}/${path}`, { token });
  return { authorization: `Bearer ${body.idToken}` };
}

const api = (path: string, body: unknown, headers?: Record<string, string>) =>
  post(`${backend.urls.functions}/api/${path}`, body, headers);

test('a super administrator acts as another user, who can then change nothing', async () => {
  const { accounts, store } = backend.services;
  const admin = backend.createAccount({ claims: { adminRole: 'super_admin' } });
  const target = backend.createAccount({ username: 'Anna' });
  const asAdmin = await bearer(accounts.customToken(admin.uid));

  for (const name of ['ANNA', target.email, target.uid]) {
    expect(await api('impersonation/start', { target: name }, asAdmin)).toMatchObject({
      status: 200,
    });
  }
  expect(await api('impersonation/start', { target: 'nobody' }, asAdmin)).toEqual({
    status: 404,
    body: { message: 'User not found' },
  });

  const { body } = await api('impersonation/start', { target: 'anna', reason: 'help' }, asAdmin);
  const asAnna = await bearer(body.token ?? '');
  expect(accounts.verify(asAnna.authorization.slice(7))).toMatchObject({
    uid: target.uid,
    claims: { is_impersonation: true, impersonation_admin_uid: admin.uid },
  });
  expect(await api('delete_account', {}, asAnna)).toMatchObject({ status: 403 });
  expect(await api('impersonation/stop', { sessionId: body.sessionId }, asAnna)).toEqual({
    status: 200,
    body: { success: true },
  });
  expect(store.get(`impersonation_sessions/${body.sessionId}`)?.fields).toMatchObject({
    admin_uid: admin.uid,
    reason: 'help',
    ended_at: expect.any(Date),
  });

  // A session that the app never entered is ended by the administrator, and by nobody else.
  const { body: unused } = await api('impersonation/start', { target: 'anna' }, asAdmin);
  const stop = { sessionId: unused.sessionId };
  const asStranger = await bearer(accounts.customToken(backend.createAccount().uid));
  expect(await api('impersonation/stop', stop, asStranger)).toMatchObject({ status: 404 });
  expect(await api('impersonation/stop', stop, asAdmin)).toMatchObject({ status: 200 });

  const restored = await bearer(body.adminRestoreToken ?? '');
  expect(accounts.verify(restored.authorization.slice(7)).uid).toBe(admin.uid);
});

test('nobody else can, and without a valid token nothing is answered', async () => {
  const { uid } = backend.createAccount({ claims: { adminRole: 'team' } });
  const asTeam = await bearer(backend.services.accounts.customToken(uid));
  expect(await api('impersonation/start', { target: uid }, asTeam)).toMatchObject({ status: 403 });
  for (const headers of [undefined, { authorization: 'Bearer x' }]) {
    const answer = await api('delete_account', {}, headers);
    expect(answer).toEqual({ status: 401, body: { message: 'Unauthorized' } });
  }
  expect(backend.services.accounts.get(uid)).toBeDefined();
});

test('a deleted account takes its documents, files and sessions along', async () => {
  const { accounts, files, store } = backend.services;
  const { uid } = backend.createAccount();
  const headers = await bearer(accounts.customToken(uid));
  files.write(`users/${uid}/profile_photo`, new Uint8Array(1), 'image/png');
  expect(await api('delete_account', { reason: 'Too hungry' }, headers)).toMatchObject({
    status: 200,
  });
  expect(accounts.get(uid)).toBeUndefined();
  expect(store.get(`users/${uid}`)).toBeUndefined();
  expect(files.list(`users/${uid}/`)).toEqual([]);
  expect(store.query({ from: 'deletions' })[0]?.fields).toMatchObject({ reason: 'Too hungry' });
  expect(await api('delete_account', {}, headers)).toMatchObject({ status: 401 });
});
