/*
 * Tests where people come from: how contact addresses get their names, how contacts divide into
 * matches and invitations, and how suggestions are ordered and filtered. The phone's contacts and
 * digest are replaced, while accounts and documents live in the test back end.
 */
import { readContacts } from '#/platform/device/contacts';
import { backend, signInAs, withBackend } from '#/testing/backend';

import { findContacts, namesByAddress } from './contactMatches';
import { fetchSuggestedUsersFeed } from './suggestedUsers';

jest.mock('#/platform/device/digest', () => ({
  sha256: async (text: string) =>
    jest.requireActual('node:crypto').createHash('sha256').update(text).digest('hex'),
}));
jest.mock('#/platform/device/contacts', () => ({ readContacts: jest.fn() }));

withBackend();

test('an address counts once, under the first name that has it', () => {
  // Both of Ben's addresses get his trimmed name. Somebody's first address equals one of them once
  // trimmed and lowercased, so it adds nothing, and the blank one is dropped. Without a name the
  // address serves as one.
  const names = namesByAddress([
    { name: ' Ben ', emails: ['Ben@Home.test ', 'ben@work.test'] },
    { name: 'Somebody', emails: ['ben@home.test', ' '] },
    { name: '', emails: ['nobody@home.test'] },
  ]);
  expect([...names]).toEqual([
    ['ben@home.test', 'Ben'],
    ['ben@work.test', 'Ben'],
    ['nobody@home.test', 'nobody@home.test'],
  ]);
});

test('contacts are found, and the others can be invited', async () => {
  const anna = backend.createAccount({ username: 'anna' });
  const ben = backend.createAccount({ username: 'ben' });
  await signInAs(anna.uid);
  // The upper case shows that an address is lowercased before it is hashed.
  jest.mocked(readContacts).mockResolvedValueOnce([
    { name: 'Benny', emails: [ben.email.toUpperCase()] },
    { name: 'Pete', emails: ['pete@home.test'] },
  ]);
  expect(await findContacts()).toMatchObject({
    matches: [{ uid: ben.uid, username: 'ben' }],
    invites: [{ name: 'Pete', id: expect.stringMatching(/^[0-9a-f]{64}$/) }],
  });
  // Null instead of contacts gives two empty lists and no error.
  jest.mocked(readContacts).mockResolvedValueOnce(null);
  expect(await findContacts()).toEqual({ matches: [], invites: [] });
});

test('suggestions begin with the chosen people; others follow by what they show', async () => {
  const { store } = backend.services;
  for (const { path } of store.query({ from: 'public' })) store.delete(path);
  const people = [
    ['me', 90],
    ['chosen', 0],
    ['rarely', 1],
    ['often', 9],
    ['never'],
    [' ', 50],
  ] as const;
  for (const [username, plates_count] of people) {
    store.set(`public/${username.trim() || 'nameless'}`, {
      username,
      ...(plates_count !== undefined && { plates_count }),
      created_at: '2026-01-01T00:00:00.000Z',
    });
  }
  // Three of these four yield nobody new: 'me' is excluded, 'gone' has no profile, and 'chosen'
  // comes twice.
  for (const [position, user_id] of ['me', 'gone', 'chosen', 'chosen'].entries()) {
    store.set(`suggested_users/${position}`, { user_id, position });
  }
  // Were this entry read as a chosen person, its position of -1 would put 'often' first.
  store.set('suggested_users/_feed_meta', { position: -1, user_id: 'often' });

  const names = async (limit?: number) => {
    const users = await fetchSuggestedUsersFeed({ limit, excludeUserIds: ['me'] });
    return users.map(({ username }) => username).join(' ');
  };
  // After the chosen one come counts of 9 and 1, then the one without a count; the blank username
  // is missing despite its 50.
  expect(await names()).toBe('chosen often rarely never');
  // A limit of 1 gives two people here, so it doesn't bound the whole feed.
  expect(await names(1)).toBe('chosen often');
});
