import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { checkUsernameAvailability } from '#/core/profile/profileDocuments';
import { fetchCurrentUserById } from '#/core/store/profileSlice';
import { createStore } from '#/core/store/store';
import { startWithPeople } from '#/testing/people';

import { PageCreateUsername } from './PageCreateUsername';

jest.mock('#/core/profile/profileDocuments', () => {
  const actual = jest.requireActual('#/core/profile/profileDocuments');
  return {
    ...actual,
    checkUsernameAvailability: jest.fn(actual.checkUsernameAvailability),
  };
});

const isFree = jest.mocked(checkUsernameAvailability);
const onComplete = jest.fn();
let world: Awaited<ReturnType<typeof startWithPeople<'anna_k' | 'benno'>>>;

beforeAll(async () => {
  world = await startWithPeople('anna_k', 'benno');
  await world.signIn('anna_k');
});
afterAll(() => world.backend.close());
beforeEach(() => jest.clearAllMocks());

async function open() {
  const store = createStore();
  render(
    <Provider store={store}>
      <PageCreateUsername
        pageIndex={17}
        previousPageIndex={16}
        onBackPress={jest.fn()}
        onComplete={onComplete}
      />
    </Provider>,
  );
  await act(() => store.dispatch(fetchCurrentUserById({ userId: world.uidOf('anna_k') })));
}
const field = () => screen.getByLabelText('Your username');
const goOnWith = (name: string) => {
  fireEvent.changeText(field(), name);
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
};
const saved = () => world.backend.services.store.get(`users/${world.uidOf('anna_k')}`)?.fields;

test('a name that breaks a rule is told on Continue, and the words stay while the next is typed', async () => {
  await open();
  for (const [name, message] of [
    ['', 'Please enter your username'],
    ['abcd', 'Username must be longer than 5 characters'],
    ['a'.repeat(21), 'Username must be at most 20 characters'],
    ['12345', /must contain at least one letter/],
    ['big-bastard', 'Username contains inappropriate language'],
  ] as const) {
    goOnWith(name);
    expect(await screen.findByText(message)).toBeTruthy();
    fireEvent.changeText(field(), `${name}x`);
    expect(screen.getByText(message)).toBeTruthy();
  }
  fireEvent.changeText(field(), '');
  expect(screen.queryByText(/inappropriate/)).toBeNull();
  expect(isFree).not.toHaveBeenCalled();
});

test('a name belongs to one person, also when two want it at once', async () => {
  await open();
  goOnWith('Benno');
  expect(await screen.findByText('This username is not available.')).toBeTruthy();

  isFree.mockResolvedValueOnce(true);
  fireEvent.changeText(field(), '');
  goOnWith('benno');
  expect(await screen.findByText('This username is not available.')).toBeTruthy();
  expect(onComplete).not.toHaveBeenCalled();
  expect(saved()).toMatchObject({ username: 'anna_k' });
}, 15_000);

test('the name that somebody has needs no question; a new one is kept in lower case', async () => {
  await open();
  expect(field().props.value).toBe('anna_k');
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await waitFor(() => expect(onComplete).toHaveBeenCalledTimes(1));
  expect(isFree).not.toHaveBeenCalled();

  isFree.mockRejectedValueOnce(new Error('Off'));
  goOnWith('Anna_1');
  expect(await screen.findByText('An error occurred, please try again.')).toBeTruthy();
  // Nobody is held here by what isn't their fault.
  fireEvent.press(screen.getByRole('button', { name: 'Skip' }));
  expect(onComplete).toHaveBeenCalledTimes(2);
  fireEvent.press(screen.getByRole('button', { name: 'Continue' }));
  await waitFor(() => expect(onComplete).toHaveBeenCalledTimes(3));
  expect(saved()).toMatchObject({ username: 'anna_1', name: 'anna_1' });
});
