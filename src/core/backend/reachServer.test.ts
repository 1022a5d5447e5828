import { startWithPeople } from '#/testing/people';

import { getCollection } from './documents';
import { reachServer } from './reachServer';

let { backend, uidOf, signIn } = {} as Awaited<ReturnType<typeof startWithPeople<'anna'>>>;

beforeAll(async () => {
  ({ backend, uidOf, signIn } = await startWithPeople('anna'));
  await signIn('anna');
  await reachServer();
});
afterAll(() => backend.close());
beforeEach(async () => {
  backend.line.cut();
  await expect(reachServer()).rejects.toMatchObject({ code: 'deadline-exceeded' });
  backend.line.mend();
  await reachServer();
});

test('a server that is back is reached at the next press, also if the line breaks off once more', async () => {
  // A phone that changes from Wi-Fi to mobile.
  backend.line.breakOff(2);
  await reachServer();
});

test('what was given up asks no more, and breaks off nothing that is read since', async () => {
  for (const end = Date.now() + 1000; Date.now() < end; ) {
    expect(await getCollection(`users/${uidOf('anna')}/recipes`)).toEqual([]);
  }
});
