import { startWithPeople } from '#/testing/people';

import { reachServer } from './reachServer';

test('a server that is back is reached at the next press', async () => {
  const { backend, signIn } = await startWithPeople('anna');
  await signIn('anna');
  await reachServer();
  backend.line.cut();
  await expect(reachServer()).rejects.toMatchObject({ code: 'deadline-exceeded' });

  backend.line.mend();
  await reachServer();
  // A phone that changes from Wi-Fi to mobile.
  backend.line.breakOff(4);
  await reachServer();
  await backend.close();
});
