/*
 * Renders the tab with the subscription to plates replaced by a mock. Each test takes the
 * callbacks that the tab handed to it and plays the backend, delivering plates or an error by
 * hand.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { unreachable } from '#/core/backend/errors';

import { normalizeUserPlate, subscribeToUserPlatesPreview } from '#/core/plates/plates';

import { ProfilePlatesTab } from './ProfilePlatesTab';

// The viewer is always anna, so the user ID given to `openProfileOf` decides whose profile it is.
jest.mock('#/features/accounts', () => ({ useAuth: () => ({ user: { uid: 'anna' } }) }));
// The rest of the module stays real, as `normalizeUserPlate` is used below. The mocked
// subscription returns a function, since the caller gets one to unsubscribe with.
jest.mock('#/core/plates/plates', () => ({
  ...jest.requireActual('#/core/plates/plates'),
  subscribeToUserPlatesPreview: jest.fn(() => () => {}),
  fetchViewerLikedPlateIds: async () => new Set(),
}));

const onAddPlate = jest.fn();
const onSeeAllPlates = jest.fn();

async function openProfileOf(userId: string) {
  await render(
    <ProfilePlatesTab
      userId={userId}
      isOwnProfile={userId === 'anna'}
      profileDisplayName="A cook"
      profilePhoto={null}
      onAddPlate={onAddPlate}
      onSeeAllPlates={onSeeAllPlates}
    />,
  );
  // The options of the latest subscription, which hold `onUpdate` and `onError`.
  const asked = jest.mocked(subscribeToUserPlatesPreview).mock.lastCall?.[0];
  if (!asked) throw new Error('Nothing was asked for.');
  return asked;
}

// The last column counts buttons: adding a first plate is offered on one's own profile only.
test.each([
  ['one’s own', 'anna', 'Meals worth remembering', 1],
  ['another’s', 'ben', 'No plates yet', 0],
])('%s profile without plates', async (_, userId, title, buttons) => {
  const { onUpdate } = await openProfileOf(userId);
  await act(async () => onUpdate([]));
  expect(screen.getByText(title)).toBeVisible();
  expect(screen.queryAllByRole('button')).toHaveLength(buttons);
});

// The error and the later plates go through the same subscription, which shows that the tab
// recovers without being opened again.
test('without a connection, plates aren’t said to be missing', async () => {
  const { onError, onUpdate } = await openProfileOf('anna');
  await act(async () => onError(unreachable()));
  expect(screen.queryByText('Meals worth remembering')).toBeNull();
  expect(screen.getByText(/check your internet connection/)).toBeVisible();

  await act(async () => onUpdate([normalizeUserPlate({ uid: 'soup', user_id: 'anna' })]));
  await fireEvent.press(screen.getByRole('button', { name: 'Add a plate' }));
  await fireEvent.press(screen.getByRole('button', { name: 'See all plates' }));
  expect(onAddPlate).toHaveBeenCalledTimes(1);
  expect(onSeeAllPlates).toHaveBeenCalledTimes(1);
});
