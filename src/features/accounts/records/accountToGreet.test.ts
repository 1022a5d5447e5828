import { backend, withBackend } from '#/testing/backend';
import { AuthProviderType } from '../auth/authTypes';
import { getAccountToGreet } from './accountToGreet';
import { getLastSignedIn, storeLastSignedIn } from './lastSignedIn';

withBackend();

test('whoever was here last is greeted, unless their account is gone', async () => {
  const { uid, email } = backend.createAccount();
  const record = { email, provider: AuthProviderType.Password };
  await storeLastSignedIn(record);
  expect(await getAccountToGreet()).toEqual(record);

  backend.services.accounts.delete(uid);
  const offline = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('offline'));
  expect(await getAccountToGreet()).toEqual(record);
  offline.mockRestore();
  expect(await getAccountToGreet()).toBeUndefined();
  expect(await getLastSignedIn()).toBeUndefined();
});
