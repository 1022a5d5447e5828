import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { heldAnswers } from '#/testing/answers';

import { DietPreferences } from './DietPreferences';

const mockBackEnd = heldAnswers<void>();
const mockFailure = jest.fn();
let mockPreferences = { userPreferences: { diets: ['Classic'] }, isLoading: true };
jest.mock('#/core/errorModal', () => ({ showTryLaterModal: () => mockFailure() }));
jest.mock('#/features/accounts', () => ({
  useAuth: () => ({ user: { uid: 'ann' } }),
  usePreferences: () => mockPreferences,
  updateUserPreferences: (...written: unknown[]) => mockBackEnd.ask(...written),
}));

const chosen = () => screen.getByRole('radio', { checked: true });
const choose = (name: string) =>
  act(async () => void fireEvent.press(screen.getByRole('radio', { name })));

test('a choice moves once it is stored, and stays with a word when it cannot be', async () => {
  const { rerender } = render(<DietPreferences />);
  mockPreferences = { userPreferences: { diets: ['Keto', 'Vegan'] }, isLoading: false };
  rerender(<DietPreferences />);
  expect(chosen()).toHaveTextContent('Keto');

  await choose('Vegetarian');
  expect(chosen()).toHaveTextContent('Keto');
  await mockBackEnd.answer(0);
  expect(chosen()).toHaveTextContent('Vegetarian');
  mockPreferences = { userPreferences: { diets: ['Vegetarian'] }, isLoading: false };

  await choose('Other');
  await mockBackEnd.refuse(1);
  expect(chosen()).toHaveTextContent('Vegetarian');
  expect(mockFailure).toHaveBeenCalledTimes(1);
  expect(mockBackEnd.ask.mock.calls).toEqual([
    ['ann', { diets: ['Vegetarian'] }],
    ['ann', { diets: ['Other'] }],
  ]);
});

test.each([
  ['nothing changed meanwhile', 'Keto'],
  ['another phone has chosen meanwhile', 'Vegan'],
])(
  'after a choice that failed, what is stored shows, and is written by nobody: %s',
  async (_, diet) => {
    mockBackEnd.ask.mockClear();
    mockPreferences = { userPreferences: { diets: ['Keto'] }, isLoading: false };
    const { rerender } = render(<DietPreferences />);
    jest.useFakeTimers();
    await choose('Other');
    mockPreferences = { userPreferences: { diets: [diet] }, isLoading: false };
    rerender(<DietPreferences />);
    await act(() => jest.advanceTimersByTimeAsync(10_000));
    expect(chosen()).toHaveTextContent(diet);
    expect(mockBackEnd.ask.mock.calls).toEqual([['ann', { diets: ['Other'] }]]);
    jest.useRealTimers();
  },
);
