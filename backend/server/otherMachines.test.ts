/*
 * Asks a running test backend for console and sign-in routes as if from another machine, once with
 * `openConsole` off and once with it on. The rows share one backend and its live settings object,
 * which is changed before each request, so they have to run one after another.
 */
import { once } from 'node:events';
import { request } from 'node:http';
import { startTestBackend, type TestBackend } from '../testing';

// Tests listen on this machine only, so here every connection counts as another's.
jest.mock('./localPages', () => ({
  ...jest.requireActual('./localPages'),
  isFromThisMachine: () => false,
}));

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
  backend.createAccount({ email: 'ann@example.com', password: 'secret-password' });
});
afterAll(() => backend.close());

const auth = '/identitytoolkit.googleapis.com/v1/accounts';
/**
 * Claims as bare JSON, without a signature: the sign-in that carries them is expected to be
 * refused while the console is closed.
 */
const madeUp = JSON.stringify({ sub: 'x', email: 'bob@example.com', email_verified: true });

test.each<['console' | 'auth', string, boolean, object?]>([
  ['console', '/', false],
  ['console', '/mail', false],
  ['console', '/accounts', false],
  ['console', '/accounts', false, { claims: { adminRole: 'super_admin' } }],
  ['console', '/events', false],
  ['console', '/shares', false],
  ['console', '/contacts', false],
  ['console', '/stream', false],
  ['console', '/share', false, { text: 'Soup' }],
  ['auth', '/emulator/google', false],
  [
    'auth',
    `${auth}:signInWithIdp`,
    false,
    { postBody: `providerId=google.com&id_token=${madeUp}` },
  ],
  [
    'auth',
    `${auth}:signInWithPassword`,
    true,
    { email: 'ann@example.com', password: 'secret-password' },
  ],
  ['console', '/samples/', true],
  ['console', '/sharefolder?folderId=a', true],
  ['console', '/events', true, { call: 'capture' }],
  ['console', '/reset', false, {}],
])('%s %s is open to other machines: %s', async (...[port, path, isOpen, body]) => {
  const isAnswered = async (openConsole: boolean) => {
    backend.services.settings.openConsole = openConsole;
    const asking = request(backend.urls[port], { path, method: body ? 'POST' : 'GET' });
    const [{ statusCode }] = await once(asking.end(JSON.stringify(body)), 'response');
    // The head of the answer is enough, as a stream would not end by itself. The empty handler
    // swallows an error that breaking off may cause.
    asking.on('error', () => {}).destroy();
    return statusCode < 400 || statusCode;
  };
  // A closed route must give exactly 403, not just some failure; with the console open each row
  // has to succeed.
  expect([await isAnswered(false), await isAnswered(true)]).toEqual([isOpen || 403, true]);
});
