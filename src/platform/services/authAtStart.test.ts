import { initializeApp } from 'firebase/app';
import { getReactNativePersistence, initializeAuth, signOut } from 'firebase/auth';

import { isSessionUnread, keepsSession, lenient } from './authAtStart';

let starts = 0;

/** Whoever was signed in before starts the app. */
async function start(answer: Response, failing?: 'getItem' | 'setItem') {
  const apiKey = 'key';
  const appName = `start ${++starts}`;
  const user = {
    ...{ uid: 'anna', apiKey, appName, emailVerified: true, isAnonymous: false },
    stsTokenManager: { refreshToken: 'r', accessToken: 'a', expirationTime: Date.now() + 3e6 },
  };
  const kept = new Map([[`firebase:authUser:${apiKey}:${appName}`, JSON.stringify(user)]]);
  const storage = {
    getItem: async (key: string) => kept.get(key) ?? null,
    setItem: async (key: string, value: string) => void kept.set(key, value),
    removeItem: async (key: string) => void kept.delete(key),
  };
  if (failing) jest.spyOn(storage, failing).mockRejectedValue(new Error('The disk is full'));
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => answer.clone());

  const persistence = lenient(getReactNativePersistence(storage as never));
  const auth = keepsSession(initializeAuth(initializeApp({ apiKey }, appName), { persistence }));
  await auth.authStateReady();
  return { auth, kept };
}

const refusal = (status: number, message: string) =>
  new Response(JSON.stringify({ error: { code: status, message } }), { status });

test.each([
  ['keeps', 'is out of order', refusal(503, 'Backend error')],
  ['keeps', 'is asked too often', refusal(429, 'Quota exceeded for quota metric')],
  ['keeps', 'is closed to the app for now', refusal(403, 'Requests to this API are blocked.')],
  ['keeps', 'has another key', refusal(400, 'API key not valid. Please pass a valid API key.')],
  ['ends', 'has blocked the person', refusal(400, 'USER_DISABLED')],
  ['ends', 'has deleted the person', refusal(400, 'USER_NOT_FOUND')],
  ['ends', 'knows of a new password', refusal(400, 'TOKEN_EXPIRED')],
])('a start %s the session when the service %s', async (outcome, _, answer) => {
  const { auth, kept } = await start(answer);
  const isKept = outcome === 'keeps';
  expect([auth.currentUser?.uid, kept.size]).toEqual(isKept ? ['anna', 1] : [undefined, 0]);
});

const known = new Response('{"users":[{"localId":"anna"}]}');

test('a session outlives a start with a full storage, also its next token, and can be ended', async () => {
  const { auth, kept } = await start(known, 'setItem');
  expect([auth.currentUser?.uid, kept.size]).toEqual(['anna', 1]);
  const next = { access_token: 'b', refresh_token: 'r', expires_in: '3600', user_id: 'anna' };
  jest.mocked(fetch).mockResolvedValue(new Response(JSON.stringify(next)));
  await expect(auth.currentUser?.getIdToken(true)).resolves.toBe('b');
  await signOut(auth);
  expect(kept.size).toBe(0);
});

test('a session that cannot be read is there for the next start', async () => {
  const { auth, kept } = await start(known, 'getItem');
  expect([auth.currentUser, kept.size, isSessionUnread()]).toEqual([null, 1, true]);
});
