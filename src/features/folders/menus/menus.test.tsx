import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { eventBus } from '#/app/events';
import { deleteFolder } from '#/core/folders/folders';
import { updateRecipeVisibility } from '#/core/recipes/removal';
import { signedInUserChanged } from '#/core/store/actions';
import { type SheetOpening, setActiveSheet } from '#/core/store/bottomSheetSlice';
import { setErrorModalVisible } from '#/core/store/errorModalSlice';
import { store } from '#/core/store/store';
import { shareText } from '#/platform/device/share';

import { FolderActionsMenu } from './FolderActionsMenu';
import { RecipeActionsMenu } from './RecipeActionsMenu';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));
jest.mock('#/ui/sheets/CommonBottomSheet', () => ({
  CommonBottomSheet: (sheet: { isVisible: boolean; children: unknown }) =>
    sheet.isVisible && sheet.children,
}));
jest.mock('#/features/accounts', () => ({ useAuth: () => ({ user: { uid: 'anna' } }) }));
jest.mock('#/core/folders/folders', () => ({ deleteFolder: jest.fn() }));
jest.mock('#/core/recipes/removal', () => ({ updateRecipeVisibility: jest.fn() }));
jest.mock('#/platform/device/share', () => ({ shareText: jest.fn(async () => 'shared') }));

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  store.dispatch({ type: signedInUserChanged.type });
  store.dispatch(setErrorModalVisible(false));
});
afterEach(() => jest.useRealTimers());

function open(menu: SheetOpening) {
  store.dispatch(setActiveSheet(menu));
  render(
    <Provider store={store}>
      <FolderActionsMenu />
      <RecipeActionsMenu />
    </Provider>,
  );
}
const rows = () => screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
function shownError() {
  const { visible, texts } = store.getState().error;
  return visible ? texts.title : undefined;
}

test.each([
  ['anna', 'admin', ['Share', 'Edit', 'Delete Folder']],
  ['bert', 'admin', ['Share', 'Edit']],
  ['bert', 'editor', ['Share']],
] as const)('a folder of %s offers its %s Anna %j', (owner_uid, role, expected) => {
  open({
    sheet: 'FOLDER_ACTIONS_MENU',
    props: { folder: { uid: 'f', name: 'Soups', owner_uid, permissions: { anna: role } } },
  });
  expect(rows()).toEqual(expected);
});

test.each([
  ['is refused', () => Promise.reject(new Error('refused'))],
  ['gets no answer', () => new Promise<never>(() => {})],
])('a deletion that %s frees the screen and says so', async (_, outcome) => {
  jest.mocked(deleteFolder).mockImplementation(outcome);
  const freed = jest.fn();
  eventBus.subscribeToEventLoadingScreenDismissed(freed);
  open({
    sheet: 'FOLDER_ACTIONS_MENU',
    props: { folder: { uid: 'f', name: 'Soups', owner_uid: 'anna' } },
  });
  press('Delete Folder');
  await wait(1000);
  press('Yes, delete');
  await wait(30_000);
  expect(freed).toHaveBeenCalledTimes(1);
  expect(shownError()).toBe('Error');
});

test.each([
  ['an own private one becomes public', 'anna', true, { shares: 1, cached: 'public' }],
  [
    'one that stays private is not shared',
    'anna',
    false,
    { shares: 0, error: 'Error Sharing Link' },
  ],
  ['that of another is left as it is', 'bert', false, { shares: 1 }],
])('sharing a recipe with a double tap: %s', async (_, owner_uid, success, expected) => {
  jest.mocked(updateRecipeVisibility).mockResolvedValue({ success });
  const uid = `${owner_uid}-${success}`;
  open({ sheet: 'RECIPE_ACTIONS_MENU', props: { recipe: { uid, name: 'Soup', owner_uid } } });
  const share = screen.getByRole('button', { name: 'Share' });
  act(() => {
    fireEvent.press(share);
    fireEvent.press(share);
  });
  await wait(100);
  expect({
    shares: jest.mocked(shareText).mock.calls.length,
    cached: store.getState().recipeNew.recipesById[uid]?.visibility,
    error: shownError(),
  }).toEqual(expected);
});

test('a failed import can only be deleted, under the name of where it came from', async () => {
  const recipe = { uid: 'e', name: 'Failed Import', url: 'https://www.instagram.com/p/a' };
  open({
    sheet: 'RECIPE_ACTIONS_MENU',
    props: { recipe: { ...recipe, processing_status: 'failed' } },
  });
  expect(rows()).toEqual(['Delete Recipe']);
  press('Delete Recipe');
  await wait(1000);
  expect(screen.getByText("Delete 'Instagram Import'?")).toBeVisible();
});
