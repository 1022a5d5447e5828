import { GoogleSignin } from '@react-native-google-signin/google-signin';

import { signInWithGoogle } from './googleSignIn';

const answer = (response: object) =>
  jest.mocked(GoogleSignin.signIn).mockResolvedValue(response as never);

test('closing the chooser is no failure, an account without a token is one', async () => {
  answer({ type: 'cancelled', data: null });
  expect(await signInWithGoogle()).toBeUndefined();
  answer({ type: 'success', data: { idToken: 'a-token' } });
  expect(await signInWithGoogle()).toBe('a-token');
  answer({ type: 'success', data: { idToken: null } });
  await expect(signInWithGoogle()).rejects.toThrow('client ID');
});
