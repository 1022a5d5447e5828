/*
 * Tests the what's-new button's hook over several launches, with fake timers and with focus and
 * document writes mocked. What the hook writes lands in mockStored, and openHome feeds it back as
 * props, so each launch builds on the one before. A new launch is imitated by clearing the mark of
 * a recorded session; mounting home again isn't one.
 */
import { act, renderHook } from '@testing-library/react-native';

import { clearWhatsNewButtonSessionRecordedThisLaunch } from '#/features/accounts';
import { useWhatsNewEducationHomeButton } from './useWhatsNewEducationHomeButton';

/**
 * Jest lifts the jest.mock calls above these lines and lets their factories use outer variables
 * only if the names start with "mock".
 */
const mockPlace = { isFocused: true };
const mockStored = { whats_new_button_session_count: 0, has_seen_whats_new_v1: false };
/**
 * Merges the given fields into what is stored and leaves the others as they were.
 */
const mockWrite = jest.fn(async (fields: object) => void Object.assign(mockStored, fields));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => mockPlace.isFocused,
  useNavigation: () => ({ navigate: jest.fn() }),
}));
jest.mock('#/core/backend/documents', () => ({
  ...jest.requireActual('#/core/backend/documents'),
  setDoc: (_: string, __: string, fields: object) => mockWrite(fields),
}));

jest.useFakeTimers();

beforeEach(() => {
  mockPlace.isFocused = true;
  mockWrite.mockClear();
  // The mark outlives the hook, so without this a count in one test would suppress it in the next.
  clearWhatsNewButtonSessionRecordedThisLaunch('anna');
  Object.assign(mockStored, { whats_new_button_session_count: 0, has_seen_whats_new_v1: false });
});

/** Home as it is mounted; `look` draws it with what is stored by then, and waits for the button. */
function openHome(given: { recipes?: number; isLoading?: boolean } = {}) {
  // Kept as variables because load and import change them later; props reads them anew for each
  // drawing.
  let { recipes = 3, isLoading = false } = given;
  const props = () => ({
    userId: 'anna',
    userImportedRecipeCount: recipes,
    isLoadingPreferences: isLoading,
    isLoadingRecipes: false,
    hasSeenWhatsNewV1: !isLoading && mockStored.has_seen_whats_new_v1,
    whatsNewButtonSessionCount: isLoading ? 0 : mockStored.whats_new_button_session_count,
  });
  const { result, rerender, unmount } = renderHook(useWhatsNewEducationHomeButton, {
    initialProps: props(),
  });
  // Draws twice: first to start the hook with the current values, then, when the time has passed,
  // with whatever was stored meanwhile. The default of 2000 ms is just the button's delay.
  const look = async (ms = 2000) => {
    rerender(props());
    await act(() => jest.advanceTimersByTimeAsync(ms));
    rerender(props());
    return result.current.isVisible;
  };
  return {
    look,
    unmount,
    load() {
      isLoading = false;
    },
    import() {
      recipes++;
    },
    // No time passes in look(0), so a true result means that the button didn't have to wait again.
    async leaveAndComeBack() {
      mockPlace.isFocused = false;
      expect(await look(0)).toBe(false);
      mockPlace.isFocused = true;
      return look(0);
    },
  };
}

test('the button shows in three launches, in the third until home is left', async () => {
  const launches = [];
  for (let launch = 1; launch <= 5; launch++) {
    clearWhatsNewButtonSessionRecordedThisLaunch('anna');
    const home = openHome();
    const seen = [await home.look(), await home.leaveAndComeBack()];
    // Each entry holds whether the button showed after two seconds, whether it showed after coming
    // back, and the count stored by then.
    launches.push([...seen, mockStored.whats_new_button_session_count]);
    home.unmount();
  }
  // The third launch stores 3 but holds 2, so the button lasts until home is left. The fourth
  // shows nothing yet is still counted and marked as seen, which is why the fifth adds nothing.
  expect(launches).toEqual([
    [true, true, 1],
    [true, true, 2],
    [true, false, 3],
    [false, false, 4],
    [false, false, 4],
  ]);
  expect(mockStored.has_seen_whats_new_v1).toBe(true);
});

test('the third import makes the button rise after two seconds', async () => {
  const home = openHome({ recipes: 2 });
  expect(await home.look()).toBe(false);
  expect(mockWrite).not.toHaveBeenCalled();
  home.import();
  // One millisecond short, then the last one, which pins the delay to 2000.
  expect(await home.look(1999)).toBe(false);
  expect(await home.look(1)).toBe(true);
  expect(mockStored.whats_new_button_session_count).toBe(1);
});

test('a launch is counted from what is stored, not from what is there while it loads', async () => {
  // The prop reads 0 while loading; had that been held, 1 would be stored at the end instead of 3.
  mockStored.whats_new_button_session_count = 2;
  const home = openHome({ isLoading: true });
  expect(await home.look()).toBe(false);
  home.load();
  expect(await home.look()).toBe(true);
  expect(mockStored.whats_new_button_session_count).toBe(3);
});

test('a launch whose count was refused is counted when home is back, and only once', async () => {
  // Only the first write fails. The return to home stores 1, and the home mounted after that adds
  // nothing, as the launch is marked by then.
  mockWrite.mockRejectedValueOnce(new Error('Refused'));
  const home = openHome();
  await home.look();
  expect(mockStored.whats_new_button_session_count).toBe(0);
  await home.leaveAndComeBack();
  home.unmount();
  await openHome().look();
  expect(mockStored.whats_new_button_session_count).toBe(1);
});
