/*
 * Checks what the page says when the list of recipes is empty, with and without a saved total.
 */
import { render, screen } from '@testing-library/react-native';

import { TotalSavings } from './TotalSavings';

/**
 * The mocked useMetrics reads this at each call, so a case sets it before it renders. Jest lifts
 * the mocks above the other code and lets a factory use an outer variable only if its name starts
 * with "mock".
 */
let mockSaved = 0;
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({}) }));
jest.mock('#/features/accounts', () => ({
  useMetrics: () => ({ isMetricsLoaded: true, userLifetimeSavingsUsd: mockSaved }),
}));
jest.mock('../country/useRecipeCostCountry', () => ({
  useRecipeCostCountry: () => ({
    convertUsdToDisplay: (amount: number) => amount,
    displayCurrency: 'USD',
  }),
}));
jest.mock('./useRefreshMetricsOnFocus');
jest.mock('./useUserSavingsBreakdown', () => ({
  useUserSavingsBreakdown: () => ({ breakdownItems: [], isLoading: false, error: null }),
}));

test.each([
  [0, ['No savings yet', "Reduce a recipe's cost to start saving"]],
  [12, ['The cheaper recipes behind this total have been deleted']],
])('with $%i saved and no recipe that saved it', (saved, words) => {
  mockSaved = saved;
  render(<TotalSavings />);
  // Texts higher on the page may match the pattern too, so only the last ones are compared: two
  // for 0, one for 12.
  const shown = screen.getAllByText(/saving|deleted/i).map((text) => text.props.children);
  expect(shown.slice(-words.length)).toEqual(words);
  expect(shown.includes('No savings yet')).toBe(saved === 0);
});
