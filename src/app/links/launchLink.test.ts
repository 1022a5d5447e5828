import { storePendingDeepLink } from '#/features/accounts';
import { removeItem, setItem } from '#/platform/device/keyValue';
import { launchUrl } from '#/platform/device/links';

import { findStartLink, skipLaunchLinkOnce } from './launchLink';

jest.mock('#/platform/services/googleSignIn', () => ({}));
jest.mock('#/platform/device/links', () => ({ launchUrl: jest.fn() }));

const link = 'tavorecipes://recipes/r1';
const saved = 'tavorecipes://recipes/saved';

type Start = { launch?: string; openedMsAgo?: number; pending?: string; isSignedIn?: boolean };

test.each<[string, Start, string | null]>([
  ['without a link', {}, null],
  ['by a new link', { launch: link }, link],
  ['by the link of a moment ago, signed out', { launch: link, openedMsAgo: 290_000 }, null],
  ['by the link of five minutes ago', { launch: link, openedMsAgo: 300_000 }, link],
  ['by the same link again, signed in', { launch: link, openedMsAgo: 9, isSignedIn: true }, link],
  ['after an update that saved its link', { launch: link, openedMsAgo: 9, pending: link }, link],
  ['after an update that came before the link', { launch: link, pending: link }, link],
  ['with a link saved earlier', { pending: saved }, saved],
  ["by Google's sign-in", { launch: 'com.googleusercontent.apps.1:/x', pending: saved }, saved],
])('a start %s', async (_, { launch, openedMsAgo, pending, isSignedIn = false }, expected) => {
  const key = 'TAVO_LAST_CONSUMERD_KEY';
  if (openedMsAgo === undefined) await removeItem(key);
  else await setItem(key, JSON.stringify({ url: launch, consumedAt: Date.now() - openedMsAgo }));
  if (pending) await storePendingDeepLink(pending);
  jest.mocked(launchUrl).mockResolvedValueOnce(launch ?? null);
  expect((await findStartLink(isSignedIn)) ?? null).toBe(expected);

  jest.mocked(launchUrl).mockResolvedValueOnce(null);
  expect(await findStartLink(isSignedIn)).toBeFalsy();
});

test('a link that was shown before an update is not shown after it, but when it is tapped again', async () => {
  jest.mocked(launchUrl).mockResolvedValue(link);
  await skipLaunchLinkOnce();
  expect(await findStartLink(true)).toBeFalsy();
  expect(await findStartLink(true)).toBe(link);
});
