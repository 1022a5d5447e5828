import { startWithPeople } from '#/testing/people';

import { creatorPageOf } from './creatorPageOf';

let { backend, uidOf, signIn } = {} as Awaited<ReturnType<typeof startWithPeople<'ann'>>>;
beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('ann'));
});
afterAll(() => backend.close());

test('whoever is welcomed again keeps their page', async () => {
  const userId = uidOf('ann');
  await signIn('ann');
  const page = await creatorPageOf(userId);
  expect(await creatorPageOf(userId)).toBe(page);
  expect(backend.services.store.get(`users/${userId}`)?.fields.creator_id).toBe(page);
  expect(backend.services.store.query({ from: 'creators' })).toHaveLength(1);
});
