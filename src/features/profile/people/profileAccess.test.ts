/*
 * Checks profileAccess as a table of visitor and visibility against the names of the flags that
 * come out true. A row therefore also fails when a flag is granted that it doesn't list.
 */
import { RelationshipStatus } from '#/features/accounts';
import { profileAccess } from './profileAccess';

const { FRIENDS, FOLLOWING, NOT_FRIENDS } = RelationshipStatus;
const relationships = {
  self: { isOwnProfile: true, relationship: FRIENDS },
  friend: { isOwnProfile: false, relationship: FRIENDS },
  follower: { isOwnProfile: false, relationship: FOLLOWING },
  stranger: { isOwnProfile: false, relationship: NOT_FRIENDS },
};

// An undefined visibility is expected to act like a public one: only 'private' locks.
test.each<[keyof typeof relationships, 'public' | 'private' | undefined, string]>([
  ['self', 'public', 'canViewRecipes'],
  ['self', 'private', 'canViewRecipes'],
  ['friend', 'public', 'canViewRecipes hasSearch hasFavorites'],
  ['friend', 'private', 'canViewRecipes hasSearch hasFavorites'],
  ['follower', 'public', 'hasFavorites'],
  ['follower', 'private', 'isLocked'],
  ['stranger', 'public', 'hasFavorites'],
  ['stranger', undefined, 'hasFavorites'],
  ['stranger', 'private', 'isLocked'],
])('%s, %s profile: %s', (who, visibility, expected) => {
  const access = profileAccess({ ...relationships[who], visibility });
  // The names are joined in the order in which profileAccess returns its flags, so reordering them
  // there breaks the expected strings.
  const granted = Object.entries(access).filter(([, holds]) => holds);
  expect(granted.map(([name]) => name).join(' ')).toBe(expected);
});
