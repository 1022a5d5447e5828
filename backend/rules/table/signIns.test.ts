import { signedInWith } from '../../api/testCalls';
import { startTestBackend, type TestBackend } from '../../testing';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend();
});
afterAll(() => backend.close());

type Ids = { owner: string; admin: string; session: string };

/**
 * Who is still let in as the owner after what happened: "first" signed up with the owner's address
 * and a password, "support" is a super administrator who acts as the owner.
 */
test.each<[what: string, happen: (ids: Ids) => unknown, allowed: string]>([
  ['nothing', () => {}, 'first support'],
  [
    'the owner proves the address',
    ({ owner }) => backend.services.accounts.confirmEmail(owner),
    '',
  ],
  [
    'support ends its session',
    ({ session }) =>
      backend.services.store.update(`impersonation_sessions/${session}`, { ended_at: new Date() }),
    'first',
  ],
  [
    'support joins the team',
    ({ admin }) => backend.services.store.set(`users/${admin}/meta/roles`, { adminRole: 'team' }),
    'first',
  ],
  [
    'support is disabled',
    ({ admin }) => backend.services.accounts.setDisabled(admin, true),
    'first',
  ],
  ['support leaves', ({ admin }) => backend.services.accounts.delete(admin), 'first'],
  ['the owner is disabled', ({ owner }) => backend.services.accounts.setDisabled(owner, true), ''],
])('after this: %s', async (_, happen, allowed) => {
  const { accounts } = backend.services;
  const { uid: owner } = backend.createAccount();
  const { uid: admin } = backend.createAccount({ claims: { adminRole: 'super_admin' } });
  const office = await signedInWith(backend, accounts.customToken(admin));
  const { body } = await office('POST impersonation/start', { target: owner });
  const callers = {
    first: await signedInWith(backend, accounts.customToken(owner)),
    support: await signedInWith(backend, String(body.token)),
  };
  // A session that begins in the very millisecond in which others end is a new one.
  await new Promise((resolve) => setTimeout(resolve, 2));
  happen({ owner, admin, session: String(body.sessionId) });
  const statuses: Record<string, number> = {};
  for (const [name, call] of Object.entries(callers)) {
    statuses[name] = (await call('GET profile_visibility')).status;
  }
  const expected = (name: string) => (allowed.split(' ').includes(name) ? 200 : 401);
  expect(statuses).toEqual({ first: expected('first'), support: expected('support') });
});
