/*
 * Lets tests talk to a running test back end over HTTP as a given person. A custom token is traded
 * at the auth address for an ID token, which the returned caller then sends as a bearer header
 * with each route it is given.
 */
import type { TestBackend } from '../testing';

export type Answer = { status: number; body: Record<string, unknown> };
/** Calls a path as one person, e.g. `anna('POST follow_user', { followee_id })`. */
export type TestCaller = (route: string, body?: Record<string, unknown>) => Promise<Answer>;

async function request(url: string, options: RequestInit): Promise<Answer> {
  const answer = await fetch(url, options);
  return { status: answer.status, body: (await answer.json()) as Answer['body'] };
}

export async function signedIn({ services, urls }: TestBackend, uid: string): Promise<TestCaller> {
  return signedInWith({ urls }, services.accounts.customToken(uid));
}

export async function signedInWith(
  { urls }: Pick<TestBackend, 'urls'>,
  token: string,
): Promise<TestCaller> {
  const signIn = 'identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken';
  const session = await request(`${urls.auth}/${signIn}`, {
    method: 'POST',
    body: JSON.stringify({ token }),
  });
  const headers = { authorization: `Bearer ${session.body.idToken}` };
  return (route, body) => {
    // One space parts method and path. Without a body `body` stays undefined, so a GET goes out
    // with none.
    const [method, path] = route.split(' ');
    const url = `${urls.functions}/api/${path}`;
    return request(url, { method, headers, body: body && JSON.stringify(body) });
  };
}
