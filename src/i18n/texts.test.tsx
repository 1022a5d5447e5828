/*
 * Checks which text a key yields: plural forms, the fallback to English, inserted values and the
 * redraw after a switch of language. The tests share one i18n instance, so the small Polish and
 * Danish bundles stay for the whole run and each test ends by returning to English.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { TextKey } from './catalogues/catalogue';
import { i18n, t, useTranslation } from './texts';

function Label() {
  const { t } = useTranslation();
  return <Text>{t('YourKitchen.FolderList.subtitle')}</Text>;
}

const hour = 'Common.RelativeTime.Hour';

beforeAll(() => {
  // `Hour_many` is left out, so a count of 5 has to fall back to `Hour_other`.
  i18n.addResourceBundle('pl', 'translation', {
    Common: { RelativeTime: { Hour_few: '{{count}} godziny temu', Hour_other: '{{count}} godz.' } },
  });
  i18n.addResourceBundle('da', 'translation', {
    Common: { RelativeTime: { Hour_one: '{{count}} time', Hour_other: '{{count}} timer' } },
  });
});
afterEach(() => i18n.changeLanguage('en'));

test.each([
  ['en', hour, { count: 1 }, '1 hour ago'],
  ['en', hour, { count: 0 }, '0 hours ago'],
  ['en', hour, { count: 1.5 }, '1.5 hours ago'],
  ['da', hour, { count: 1.5 }, '1.5 time'],
  ['pl', hour, { count: 3 }, '3 godziny temu'],
  ['pl', hour, { count: 5 }, '5 godz.'],
  ['pl', 'Common.RelativeTime.Day', { count: 3 }, '3 days ago'],
  ['en', 'MyTasteProfile.UnlockCard.RecipesToGo', { count: 1 }, '1 recipe to go'],
  ['en-GB', 'YourKitchen.FolderList.subtitle', {}, 'Stay organised'],
  ['en-GB', 'Home.Recipes.Empty', {}, 'Save your first recipe'],
  ['en-GB', 'Settings.Support.LanguageSelect.languages.en-GB.name', {}, 'English, UK'],
  ['not a_code-!', hour, { count: 2 }, '2 hours ago'],
] as const)('in %s, %s with %p', (language, key, values, text) => {
  i18n.changeLanguage(language);
  expect(t(key, values)).toBe(text);
});

test.each([
  ['markup of every kind', '$& <b>{{count}}</b> $t(Home.Recipes.Empty) {{name}}'],
  ['an empty text', ''],
])('inserts %s as it was typed', (_, name) => {
  // The key has no text, so the default is filled in instead; `{{other}}` has no value and must
  // stay as written.
  expect(t('Missing' as TextKey, { name, defaultValue: '{{name}}|{{other}}' })).toBe(
    `${name}|{{other}}`,
  );
});

test.each(['Wrong: try again. {{really}} $t(x)', 'Home', 'Home.Recipes'])(
  'gives back %p, which is no key of a text',
  (message) => {
    // "Home" and "Home.Recipes" lead to groups of texts rather than a text, and
    // `returnedObjectHandler` answers those with the key.
    expect(t(message as TextKey)).toBe(message);
  },
);

test('an open screen follows a switch of language', () => {
  render(<Label />);
  screen.getByText('Stay organized');
  // `act` lets the redraw finish before the next line looks for the British spelling.
  act(() => void i18n.changeLanguage('en-GB'));
  screen.getByText('Stay organised');
});
