import { signInWithEmailAndPassword } from 'firebase/auth';
import { callAuth, environmentSelectFirebase } from '#/core/backend/services';
import { startTestBackend } from '../../backend/testing';

/** A back end with an account for each name, and the app, in which one of them is signed in. */
export async function startWithPeople<Name extends string>(...names: Name[]) {
  const backend = await startTestBackend();
  environmentSelectFirebase();
  const people = Object.fromEntries(
    names.map((username) => [username, backend.createAccount({ username })]),
  ) as Record<Name, ReturnType<typeof backend.createAccount>>;
  return {
    backend,
    uidOf: (name: Name) => people[name].uid,
    async signIn(name: Name) {
      const { email, password } = people[name];
      await callAuth((auth) => signInWithEmailAndPassword(auth, email, password));
    },
  };
}
