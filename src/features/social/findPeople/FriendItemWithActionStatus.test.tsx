/*
 * Renders the row for pairs of status and profile visibility, and checks the label of its action
 * button and which callback a press reaches.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { FriendItemWithActionStatus } from './FriendItemWithActionStatus';
import type { ShownStatus } from './relationshipBook';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // An empty object is enough, because the test doesn't press the profile, which is what
  // navigates.
  useNavigation: () => ({}),
}));

test.each<[ShownStatus, 'public' | 'private', string | null, string]>([
  ['not_friends', 'public', 'Follow ben', 'follow'],
  ['not_friends', 'private', null, ''],
  ['following', 'private', 'Following ben', 'unfollow'],
  ['friends', 'public', 'Friends with ben', 'unfollow'],
  ['accepted', 'private', 'Friends with ben', 'unfollow'],
  ['loading', 'private', 'Follow ben', ''],
])('%s with a %s profile', async (status, profile_visibility, label, pressed) => {
  const done: string[] = [];
  await render(
    <FriendItemWithActionStatus
      friend={{ uid: 'ben', username: 'ben', profile_visibility }}
      status={status}
      onFollow={() => done.push('follow')}
      onRequestUnfollow={() => done.push('unfollow')}
    />,
  );
  // The profile is the first button, so the action is the second. A stranger with a private
  // profile has no action, which gives null.
  const button = screen.getAllByRole('button')[1] ?? null;
  expect(button?.props.accessibilityLabel ?? null).toBe(label);
  if (button) await fireEvent.press(button);
  expect(done.join()).toBe(pressed);
});
