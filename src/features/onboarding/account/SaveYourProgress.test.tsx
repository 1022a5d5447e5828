/*
 * Plays a social sign-in step by step and records what the loading cover does meanwhile. The auth
 * state comes from a mocked useAuth, so a change is seen only after a rerender, and authIs does
 * both. The sign-in itself is held back until the test answers it, so that its answer can come
 * before the auth state changes or after the page has gone.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { eventBus } from '#/app/events';
import { store } from '#/core/store/store';
import { heldAnswers } from '#/testing/answers';

import { SaveYourProgress } from './SaveYourProgress';

/**
 * Jest moves the mock below above the imports and lets its factory use only outer variables whose
 * names begin with "mock". The hook reads the variable at each call, so a later assignment takes
 * effect.
 */
let mockAuth: object;
jest.mock('#/features/accounts/auth/useAuth', () => ({ useAuth: () => mockAuth }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));

/**
 * Holds a title for each cover shown and 'away' for each one dismissed, in order. The
 * subscriptions last for the whole file, so the list is emptied in place between tests.
 */
const covers: string[] = [];
eventBus.subscribeToEventLoadingScreenShown((content) => covers.push(content?.title ?? ''));
eventBus.subscribeToEventLoadingScreenDismissed(() => covers.push('away'));
const SETTING_UP = 'Setting up your account...';
const onAuthenticated = jest.fn();

function open() {
  const signIn = heldAnswers<{ uid: string }>();
  const page = () => (
    <Provider store={store}>
      <SaveYourProgress
        pageIndex={2}
        previousPageIndex={1}
        pagesCount={8}
        isInline
        onAuthenticated={onAuthenticated}
      />
    </Provider>
  );
  const setAuth = (isHandlingAuthStateChange: boolean, isAuthenticated = false) => {
    mockAuth = { isHandlingAuthStateChange, isAuthenticated, handleSocialLogin: signIn.ask };
  };
  // Must come before the first render, because the page takes the auth state apart at once.
  setAuth(false);
  const { rerender, unmount } = render(page());
  const authIs = (...state: Parameters<typeof setAuth>) => {
    setAuth(...state);
    rerender(page());
  };
  return { signIn, authIs, leave: unmount };
}
const google = () => screen.getByRole('button', { name: 'Sign in with Google' });

beforeEach(() => {
  covers.length = 0;
  jest.clearAllMocks();
});

test('an account that is known: it is set up behind a cover, and the pages go on', async () => {
  const { signIn, authIs } = open();
  fireEvent.press(google());
  // The press alone brings no cover; that waits until the auth state is being handled.
  expect(covers).toEqual([]);
  await signIn.answer(0, { uid: 'anna' });
  authIs(true);
  expect(covers).toEqual([SETTING_UP]);
  expect(onAuthenticated).not.toHaveBeenCalled();
  authIs(false, true);
  expect(covers).toEqual([SETTING_UP, 'away']);
  expect(onAuthenticated).toHaveBeenCalledTimes(1);
});

test('a new account: the sign-in returns when the page has gone, and leaves no cover behind', async () => {
  const { signIn, authIs, leave } = open();
  fireEvent.press(google());
  authIs(true);
  // Being authenticated ends the cover although the change is still being handled. After that,
  // neither leaving nor the late answer may add anything to the list.
  authIs(true, true);
  leave();
  await signIn.answer(0, { uid: 'anna' });
  expect(covers).toEqual([SETTING_UP, 'away']);
});

test('when nobody is signed in after all, another try is possible', async () => {
  const { signIn, authIs } = open();
  fireEvent.press(google());
  await signIn.answer(0, { uid: 'anna' });
  authIs(true);
  authIs(false);
  expect(covers).toEqual([SETTING_UP, 'away']);
  fireEvent.press(google());
  expect(signIn.ask).toHaveBeenCalledTimes(2);
});
