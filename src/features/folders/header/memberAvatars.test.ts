/*
 * Checks who is picked, in which order and under which fallback name, by joining the usernames
 * into one string per case.
 */
import { memberAvatars } from './memberAvatars';

// In the first case ben is listed before me but comes out after, so the order doesn't follow the
// collaborators; x matches nobody and drops out.
test.each([
  ['owner, self and friends, in that order', 'me', ['x', 'ben', 'me', 'anna'], 'Anna You Ben'],
  ['the owner looking at their own folder stands there once', 'anna', ['anna'], 'Anna'],
  ['a visitor and friends who are no members are left out', 'me', ['anna', 'x'], 'Anna'],
  ['so is an owner who is no member', 'me', ['me', 'carl'], 'You User'],
])('%s', (_, uid, collaborators, expected) => {
  const folder = { uid: 'soups', name: 'Soups', owner_uid: 'anna', collaborators, recipes: [] };
  const friends = [
    { uid: 'anna', username: 'Anna' },
    { uid: 'ben', username: 'Ben' },
    { uid: 'carl' },
  ];
  const avatars = memberAvatars(folder, { owner: { username: 'Anna' }, user: { uid }, friends });
  expect(avatars.map(({ username }) => username).join(' ')).toBe(expected);
});
