import { setItem } from '#/platform/device/keyValue';
import {
  getLastSignedIn,
  LAST_SIGNED_IN_STORAGE_KEY,
  parseWelcomeBackDeepLink,
} from './lastSignedIn';

const anna = 'anna@example.com';

test.each([
  [
    'a record',
    `{"email":"${anna}","provider":"google.com"}`,
    { email: anna, provider: 'google.com' },
  ],
  [
    'the address alone, as older versions kept it',
    `"${anna}"`,
    { email: anna, provider: 'passwordless' },
  ],
  ['a record without an address', '{"provider":"google.com"}', undefined],
  ['a broken text', '{', undefined],
])('reads %s', async (_, stored, expected) => {
  await setItem(LAST_SIGNED_IN_STORAGE_KEY, stored);
  expect(await getLastSignedIn()).toEqual(expected);
});

test.each([
  [`tavorecipes://welcome-back?email=${anna}&provider=google.com`, 'google.com'],
  [`https://tavo.example/welcome-back?email=${anna}&provider=somebody`, 'passwordless'],
  ['tavorecipes://welcome-back', undefined],
  [`tavorecipes://recipes?email=${anna}`, undefined],
  ['no link', undefined],
])('%s', (link, provider) => {
  expect(parseWelcomeBackDeepLink(link)).toEqual(provider && { email: anna, provider });
});
