import { MIB } from '../server/bodies';
import { startTestBackend, type TestBackend } from '../testing';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startTestBackend({ demoData: true });
});
afterAll(() => backend.close());

test('nothing bears a name that somebody has given up', async () => {
  const { accounts, store } = backend.services;
  const people = accounts.list().flatMap(({ uid }) => {
    const { username } = store.get(`users/${uid}`)?.fields ?? {};
    return typeof username === 'string' ? { uid, username } : [];
  });
  expect(people.length).toBeGreaterThan(5);
  const [{ uid = '', username = '' } = {}] = people;
  const referral = { referred_by_uid: uid, referred_by_username: username };
  store.set('users/newcomer/referrals/stats', referral);

  /** Everything that is copied from people, wherever it lies. */
  const texts = () =>
    'users public recipes reviews social_plates_feed trending_plates notifications referrals'
      .split(' ')
      .flatMap((from) => store.query({ from, group: true }))
      .map(({ path, fields }) => `${path} ${JSON.stringify(fields)}`);
  for (const { uid, username } of people) {
    const name = new RegExp(`(?<![\\w.])${username}(?![\\w.])`);
    const bearing = () => texts().filter((text) => name.test(text));
    const before = bearing().length;
    expect(before).toBeGreaterThan(1);
    store.update(`users/${uid}`, { username: `x_${uid}` });
    await new Promise(setImmediate);
    expect(bearing()).toEqual([]);
    expect(texts().filter((text) => text.includes(`"x_${uid}`)).length).toBe(before);
  }
});

test('a creator’s page gives its new name to its recipes and their reviews', async () => {
  const { store } = backend.services;
  const named = (name: string) =>
    ['recipes', 'reviews'].map((from) =>
      store.count({ from, where: [['creator_name', '==', name]] }),
    );
  const old = String(store.get('creators/pias-table')?.fields.name);
  const before = named(old);
  expect(Math.min(...before)).toBeGreaterThan(0);
  store.update('creators/pias-table', { name: 'Pia cooks' });
  await new Promise(setImmediate);
  expect([named(old), named('Pia cooks')]).toEqual([[0, 0], before]);
});

test('a review that is full keeps the old name, and all others get the new one', () => {
  const { store } = backend.services;
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  store.set('users/ida', { username: 'ida' });
  const review = { user_id: 'ida', username: 'ida', display_name: 'ida', profile_photo: null };
  const ids = ['first', 'full', 'last'];
  for (const id of ids) store.set(`reviews/${id}`, review);
  store.update('reviews/full', { text: 'x'.repeat(MIB - 300) });
  store.update('users/ida', { username: `ida_${'a'.repeat(300)}` });
  const names = ids.map((id) => String(store.get(`reviews/${id}`)?.fields.username).slice(0, 4));
  expect(names).toEqual(['ida_', 'ida', 'ida_']);
  expect(logged.mock.calls.flat().join()).toContain('reviews/full');
});
