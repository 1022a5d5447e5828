import { fireEvent, render, screen } from '@testing-library/react-native';

import { navigate } from '#/app/navigationRef';
import { normalizeUserPlate, type UserPlate } from '#/core/plates/plates';

import { PlateImageModal } from './PlateImageModal';
import { buildSameOwnerPlateViewerItems } from './plateViewerItems';

jest.mock('#/features/accounts', () => ({ useAuth: () => ({ user: { uid: 'anna' } }) }));
jest.mock('#/app/navigationRef', () => ({ navigate: jest.fn() }));

const onClose = jest.fn();
async function open(owner: string, plate: Partial<UserPlate> = {}) {
  const shown = normalizeUserPlate({ uid: 'soup', user_id: owner, ...plate });
  const items = buildSameOwnerPlateViewerItems([shown], owner, 'A cook', null, new Set(['soup']));
  await render(
    <PlateImageModal
      viewerItems={items}
      initialIndex={9}
      viewContext="friend_profile"
      onClose={onClose}
    />,
  );
}
const button = (name: string) => screen.queryByRole('button', { name });

test('the owner can change a plate, and has no way to themselves', async () => {
  await open('anna');
  expect(button('Edit')).not.toBeNull();
  expect(button('A cook')).toBeNull();
  expect(screen.getByText('A cook')).toBeVisible();
  expect(button('View recipe')).toBeNull();
});

test('a visitor gets to the cook and to the recipe', async () => {
  await open('ben', { recipe_id: 'soup', like_count: 7 });
  expect(button('Edit')).toBeNull();
  expect(screen.getByRole('switch', { name: 'Like' })).toHaveTextContent('7');
  await fireEvent.press(screen.getByRole('button', { name: 'A cook' }));
  expect(navigate).toHaveBeenLastCalledWith('UserProfile', { userId: 'ben' });
  await fireEvent.press(screen.getByRole('button', { name: 'View recipe' }));
  expect(navigate).toHaveBeenLastCalledWith('RecipePreviewStack', {
    screen: 'RecipePreviewNested',
    params: { recipeId: 'soup' },
  });
  expect(onClose).toHaveBeenCalledTimes(2);
});
