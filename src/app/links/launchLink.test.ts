/*
 * Checks which link a start opens, given what launched the app and what was stored as waiting. The
 * launch address is mocked, while the waiting and the skipped link go through the real storage
 * functions, so each test also shows what a start leaves behind.
 */
import { storePendingDeepLink } from '#/features/accounts';
import { launchUrl } from '#/platform/device/links';

import { findStartLink, skipLaunchLinkOnce } from './launchLink';

jest.mock('#/platform/device/links', () => ({ launchUrl: jest.fn() }));

const link = 'tavorecipes://recipes/r1';
const saved = 'tavorecipes://recipes/saved';

type Start = { launch?: string; waiting?: string };

test.each<[string, Start, string | undefined]>([
  ['without a link', {}, undefined],
  ['by a link', { launch: link }, link],
  ['by the link that an update has saved', { launch: link, waiting: link }, link],
  ['after one that had a link waiting', { waiting: saved }, saved],
  ["by Google's sign-in", { launch: 'com.googleusercontent.apps.1:/x', waiting: saved }, saved],
])('a start %s', async (_, { launch, waiting }, expected) => {
  if (waiting) await storePendingDeepLink(waiting);
  jest.mocked(launchUrl).mockResolvedValueOnce(launch ?? null);
  expect(await findStartLink()).toBe(expected);

  // A second start without a launch link finds nothing: the first took the waiting link out of
  // storage, even where the launch link won.
  jest.mocked(launchUrl).mockResolvedValueOnce(null);
  expect(await findStartLink()).toBeUndefined();
});

test('a link that was shown before an update is not shown after it, but when it is tapped again', async () => {
  // Stays in force for all three reads: one by the skip, two by the starts.
  jest.mocked(launchUrl).mockResolvedValue(link);
  await skipLaunchLinkOnce();
  expect(await findStartLink()).toBeFalsy();
  // The first start removed the skip mark, so the same address counts again.
  expect(await findStartLink()).toBe(link);
});
