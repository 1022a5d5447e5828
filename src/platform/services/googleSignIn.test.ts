import { GoogleSignin } from '@react-native-google-signin/google-signin';

import { signInWithGoogle } from './googleSignIn';

const google = jest.mocked(GoogleSignin);
/** What the person does in the account chooser. */
let choose: () => object;
/** As on Android, which asks only while the package is signed out (`RNGoogleSigninModule.java`). */
let lastAccount: object | undefined;

beforeEach(() => {
  lastAccount = undefined;
  google.signIn.mockImplementation(async () => {
    const data = lastAccount ?? choose();
    if ('idToken' in data) lastAccount = data;
    return { type: 'idToken' in data ? 'success' : 'cancelled', data } as never;
  });
  google.signOut.mockImplementation(async () => {
    lastAccount = undefined;
    return null;
  });
});

test('closing the chooser is no failure, an account without a token is one', async () => {
  choose = () => ({});
  expect(await signInWithGoogle()).toBeUndefined();
  choose = () => ({ idToken: null });
  await expect(signInWithGoogle()).rejects.toThrow('client ID');
});

test('the next person is asked for the account, or nobody is signed in', async () => {
  choose = () => ({ idToken: 'Anna' });
  expect(await signInWithGoogle()).toBe('Anna');
  choose = () => ({ idToken: 'Ben' });
  google.signOut.mockRejectedValueOnce(new Error('Play services are being updated'));
  await expect(signInWithGoogle()).rejects.toThrow('Play services');
  expect(await signInWithGoogle()).toBe('Ben');
});
