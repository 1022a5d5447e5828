import { startWithPeople } from '#/testing/people';

import { getCollection } from './documents';
import { reachServer } from './reachServer';

test('a server that is back is reached at the next press', async () => {
  const { backend, signIn, uidOf } = await startWithPeople('anna');
  await signIn('anna');
  await reachServer();
  backend.line.cut();
  await expect(reachServer()).rejects.toMatchObject({ code: 'deadline-exceeded' });

  backend.line.mend();
  await reachServer();
  // What was given up asks no more: it would break off what is read meanwhile.
  for (const end = Date.now() + 1000; Date.now() < end; ) {
    expect(await getCollection(`users/${uidOf('anna')}/recipes`)).toEqual([]);
  }
  // A phone that changes from Wi-Fi to mobile.
  backend.line.breakOff(4);
  await reachServer();
  await backend.close();
});
