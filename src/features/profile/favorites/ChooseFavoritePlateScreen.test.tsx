/*
 * Runs the whole screen with navigation, sign-in, plates and recipes replaced by mocks. The plates
 * come in pages set by each test, so the search for a page with something to choose can be
 * followed call by call. The first test goes on through confirming, sending and going back; the
 * second ends with no plate to offer.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { fetchUserPlates, setFavoritePlate, type UserPlate } from '#/core/plates/plates';

import { ChooseFavoritePlateScreen } from './ChooseFavoritePlateScreen';

/**
 * Jest moves jest.mock above the other code, and lets its factory use an outer variable like this
 * one only if the name begins with mock.
 */
const mockGoBack = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ goBack: mockGoBack }),
  useRoute: () => ({ params: { currentFavoritePlateIds: ['chosen'] } }),
}));
jest.mock('#/features/accounts', () => ({ useAuth: () => ({ user: { uid: 'anna' } }) }));
jest.mock('#/core/plates/plates', () => ({
  ...jest.requireActual('#/core/plates/records'),
  fetchUserPlates: jest.fn(),
  setFavoritePlate: jest.fn(),
}));
jest.mock('#/core/recipes/documents', () => ({
  fetchRecipesByIds: async ([id]: string[]) => [{ uid: id, name: 'Apple pie' }],
}));
// A list without a size draws nothing.
jest.mock('@shopify/flash-list', () => ({
  FlashList: jest.requireActual('react-native').FlatList,
  useFlashListContext: () => undefined,
}));

const plate = (uid: string, more: Partial<UserPlate> = {}) => ({ uid, ...more }) as UserPlate;
/**
 * The cursor is simply the number of the next page. With four pages, the call without a cursor
 * returns page 0, cursor 1 and hasMore true; page 3 returns hasMore false.
 */
const pages = (...all: UserPlate[][]) =>
  jest.mocked(fetchUserPlates).mockImplementation(async ({ cursor }) => {
    const page = Number(cursor ?? 0);
    return { docs: all[page] ?? [], cursor: (page + 1) as never, hasMore: page + 1 < all.length };
  });
const show = () => render(<ChooseFavoritePlateScreen />);

beforeEach(() => jest.clearAllMocks());

test('looks on until there is a plate to choose, and sends only the first of two taps', async () => {
  pages(
    [plate('no-recipe')],
    [plate('chosen', { recipe_id: 'soup' })],
    [plate('pie', { recipe_id: 'pie', visibility: 'private' })],
    [plate('never-needed')],
  );
  let finish = (_: Record<string, unknown>) => {};
  jest.mocked(setFavoritePlate).mockImplementation(
    () =>
      new Promise((resolve) => {
        finish = resolve;
      }),
  );
  show();
  const pie = await screen.findByLabelText('Photo 1, Apple pie');
  // One page without a recipe, one with a plate that is already a favourite, then the pie: the
  // fourth page isn't asked for.
  expect(fetchUserPlates).toHaveBeenCalledTimes(3);

  fireEvent.press(pie);
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  expect(setFavoritePlate).not.toHaveBeenCalled();
  fireEvent.press(pie);
  fireEvent.press(screen.getByRole('button', { name: 'Yes, make public' }));
  // The first sending is still open here, so this tap must not bring the question back.
  fireEvent.press(pie);
  expect(screen.queryByText('Make plate public?')).toBeNull();
  finish({});
  await waitFor(() => expect(mockGoBack).toHaveBeenCalledTimes(1));
  expect(jest.mocked(setFavoritePlate).mock.calls).toEqual([
    [{ plateId: 'pie', makePublic: true }],
  ]);
});

test('says how a plate gets a recipe when no page has one', async () => {
  pages([plate('no-recipe')], [plate('neither')]);
  show();
  await screen.findByText('No plates to show yet');
});
