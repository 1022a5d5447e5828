/*
 * Runs one scenario over eight relationship statuses: what the button says, whether recipes are
 * counted, and what a press leads to. The words in the table steer the checks, so a changed word
 * changes what is expected. At the end the same card is rendered again with following switched
 * off.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { RelationshipStatus } from '#/features/accounts';

import { UserProfileCard } from './UserProfileCard';

const { FRIENDS, ACCEPTED, FOLLOWING, REQUESTED, PENDING } = RelationshipStatus;
const { REJECTED, NOT_FRIENDS, DEFAULT } = RelationshipStatus;
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test.each([
  [FRIENDS, 'Friends', 'asks', 'with recipes'],
  [ACCEPTED, 'Friends', 'asks', 'with recipes'],
  [FOLLOWING, 'Following', 'asks', 'without'],
  [REQUESTED, 'Following', 'nothing', 'without'],
  [PENDING, 'Following', 'nothing', 'without'],
  [REJECTED, 'Follow', 'follows', 'without'],
  [NOT_FRIENDS, 'Follow', 'follows', 'without'],
  [DEFAULT, 'Follow', 'nothing', 'without'],
])('to somebody who is "%s" the button says %s, and a press %s', (status, name, effect, counts) => {
  const onFollow = jest.fn();
  const onUnfollow = jest.fn();
  const card = { uid: 'ben', displayName: 'Ben', relationshipStatus: status, onFollow, onUnfollow };
  const { rerender } = render(<UserProfileCard {...card} />);
  // No counts are passed, so they default to 0; the label alone tells whether the column is there.
  expect(Boolean(screen.queryByText('Recipes'))).toBe(counts === 'with recipes');

  press(name);
  expect(onFollow).toHaveBeenCalledTimes(effect === 'follows' ? 1 : 0);
  expect(Boolean(screen.queryByText('Unfollow?'))).toBe(effect === 'asks');
  // Cancelling must not call onUnfollow, so the question is opened a second time before
  // confirming, and exactly one call is expected.
  if (effect === 'asks') {
    press('Cancel');
    expect(onUnfollow).not.toHaveBeenCalled();
    press(name);
    press('Yes, unfollow');
    expect(onUnfollow).toHaveBeenCalledTimes(1);
  }

  // Who may not be followed anew can still be let go.
  rerender(<UserProfileCard {...card} allowFollow={false} />);
  expect(Boolean(screen.queryByRole('button', { name }))).toBe(name !== 'Follow');
});
