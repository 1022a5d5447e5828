import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { showSimpleErrorModal } from '#/core/errorModal';
import { subscribeToUserPlateForRecipe, type UserPlate } from '#/core/plates/plates';
import { uploadRecipeUserPlatePhoto } from '#/core/recipes/kitchen';
import type { Recipe } from '#/core/recipes/records';
import { updateUserPreferences, usePreferences } from '#/features/accounts';
import { pickPhotos } from '#/platform/media/photos';
import { showAlert } from '#/platform/screen/alert';

import { RecipeContextProvider, useRecipeContext } from '../screen/RecipeContext';
import { PlateOnHero } from './PlateOnHero';
import { usePlatePhoto } from './usePlatePhoto';

jest.mock('#/features/accounts', () => ({
  useAuth: () => ({ user: { uid: 'anna' }, claims: {} }),
  usePreferences: jest.fn(),
  updateUserPreferences: jest.fn(async () => {}),
}));
jest.mock('#/features/import', () => ({}));
jest.mock('../useShouldHideDemoSurfaces', () => ({ useShouldHideDemoSurfaces: () => false }));
jest.mock('#/features/plates', () => {
  const { Text } = jest.requireActual('react-native');
  const { buildPlateMediaItem } = jest.requireActual('#/features/plates/edit/plateMedia');
  const education = jest.requireActual('#/features/plates/education/NewFeatureEducationModal');
  return {
    ...education,
    buildPlateMediaItem,
    PlateImageModal: () => <Text>The viewer</Text>,
    usePlateViewerOptimisticLikes: () => ({}),
    useViewerLikedPlateIds: () => ({ likedSet: new Set() }),
  };
});
jest.mock('#/core/plates/plates', () => ({ subscribeToUserPlateForRecipe: jest.fn() }));
jest.mock('#/core/recipes/kitchen', () => ({
  getRecipeUserPlatePhoto: (recipe: Recipe) => recipe.viewer_plate_photo ?? null,
  uploadRecipeUserPlatePhoto: jest.fn(),
}));
jest.mock('#/core/errorModal', () => ({ showSimpleErrorModal: jest.fn() }));
jest.mock('#/platform/screen/alert', () => ({ showAlert: jest.fn() }));
jest.mock('#/platform/media/photos', () => ({
  askForPhotos: async () => true,
  pickPhotos: jest.fn(),
}));

const picture = (storage_path: string) => ({ type: 'photo', storage_path }) as const;
const soup: Recipe = { uid: 'soup', name: 'Soup', ingredients: [{ name: 'leek' }] };
const plateOf = (path: string) => ({ uid: path, media: picture(path) }) as UserPlate;

let tellPlate: (plate: UserPlate | null) => void;
let photoOfRecipe: string | null | undefined;

function Hero() {
  const recipe = useRecipeContext().recipe as Recipe;
  const own = usePlatePhoto(recipe);
  photoOfRecipe = recipe.viewer_plate_photo?.storage_path;
  return (
    <PlateOnHero recipe={recipe} own={own} heroMedia={undefined} isSwapped={false} onSwap={swap} />
  );
}
const swap = jest.fn();

function open({ held, wasTaught = true }: { held?: string; wasTaught?: boolean } = {}) {
  jest.mocked(usePreferences).mockReturnValue({
    userPreferences: { hidePlatesEducationModal: wasTaught },
    isLoading: false,
  } as never);
  jest.mocked(subscribeToUserPlateForRecipe).mockImplementation(({ onUpdate }) => {
    tellPlate = (plate) => act(() => onUpdate(plate));
    return () => {};
  });
  const recipe = { ...soup, viewer_plate_photo: held ? picture(held) : null };
  render(
    <RecipeContextProvider initialValue={{ recipe }}>
      <Hero />
    </RecipeContextProvider>,
  );
}
const own = () => screen.queryByRole('button', { name: 'Your Plates' });
const plus = () => screen.getByRole('button', { name: 'Add plate' });
const press = async (button: ReturnType<typeof plus>) => act(async () => fireEvent.press(button));

beforeEach(() => jest.clearAllMocks());

test('the first photo is explained once, then picked', async () => {
  open({ wasTaught: false });
  tellPlate(null);
  jest.mocked(pickPhotos).mockResolvedValue([]);
  await press(plus());
  expect(pickPhotos).not.toHaveBeenCalled();
  await press(screen.getByRole('button', { name: 'Upload your first plate' }));
  expect(updateUserPreferences).toHaveBeenCalledWith(
    'anna',
    { hidePlatesEducationModal: true },
    expect.anything(),
  );
  expect(pickPhotos).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Show how yours turned out')).toBeNull();
});

test('nothing can be added before it is known whether there is a photo', async () => {
  open();
  await press(plus());
  expect(pickPhotos).not.toHaveBeenCalled();
  tellPlate(plateOf('mine.jpg'));
  expect(own()).not.toBeNull();
  expect(photoOfRecipe).toBe('mine.jpg');
});

test('a photo that the recipe came with swaps places until its plate is there to open', async () => {
  open({ held: 'mine.jpg' });
  await press(own() as never);
  expect(swap).toHaveBeenCalledWith(true);
  tellPlate(plateOf('mine.jpg'));
  await press(own() as never);
  screen.getByText('The viewer');
});

test('a failed upload leaves the photo that was there', async () => {
  open({ held: 'mine.jpg' });
  tellPlate(plateOf('mine.jpg'));
  jest.mocked(pickPhotos).mockResolvedValue([{ uri: 'file:///new.jpg', width: 3, height: 4 }]);
  let fail = (_: Error) => {};
  jest.mocked(uploadRecipeUserPlatePhoto).mockReturnValue(
    new Promise((_, reject) => {
      fail = reject;
    }),
  );
  fireEvent(own() as never, 'longPress');
  const [replace] = jest.mocked(showAlert).mock.calls[0]?.[0].buttons ?? [];
  await act(async () => replace?.onPress?.());
  expect(own()).toBeDisabled();

  await act(async () => fail(new Error('No connection')));
  expect(own()).toBeEnabled();
  expect(photoOfRecipe).toBe('mine.jpg');
  expect(showSimpleErrorModal).toHaveBeenCalledTimes(1);
});
