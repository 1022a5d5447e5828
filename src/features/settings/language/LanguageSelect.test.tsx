import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { getLanguage, setLanguage } from '#/i18n';
import { heldAnswers } from '#/testing/answers';

import { LanguageSelect } from './LanguageSelect';

const mockAccount = heldAnswers<{ language?: string }>();
const mockWrite = jest.fn(async (..._: unknown[]) => ({}));
const mockTrack = jest.fn();
jest.mock('#/features/accounts', () => ({ useAuth: () => ({ user: { uid: 'ann' } }) }));
jest.mock('#/analytics/track', () => ({
  trackEvent: (...event: unknown[]) => mockTrack(...event),
}));
jest.mock('#/core/settings/userSettings', () => ({
  findUserConfiguredSettings: (uid: string) => mockAccount.ask(uid),
  updateUserConfiguredSettings: (...written: unknown[]) => mockWrite(...written),
}));

const row = (name: string) => screen.getByRole('radio', { name: new RegExp(name) });

test('the account’s language applies, but not over a choice made while it was being read', async () => {
  await setLanguage('en');
  const { unmount } = render(<LanguageSelect />);
  await mockAccount.answer(0, { language: 'de' });
  expect(row('Deutsch')).toBeChecked();
  unmount();

  render(<LanguageSelect />);
  await act(async () => void fireEvent.press(row('English, UK')));
  await mockAccount.answer(1, { language: 'de' });
  expect(getLanguage()).toBe('en-GB');
  expect(mockWrite.mock.calls).toEqual([[{ language: 'en-GB' }, 'ann']]);
  expect(mockTrack).toHaveBeenCalledWith('language_selected', {
    language: 'en-GB',
    language_subtype: 'uk',
  });
});
