import { setLanguage } from '#/i18n';

import { hintFromRight, readFromRight } from './readFromRight';

const MARK = '\u200F';

test.each([
  [
    'a name before the sentence',
    'fa',
    'jonas از دوستان حذف شود؟',
    `${MARK}jonas از دوستان حذف شود؟`,
  ],
  ['a name in quotation marks', 'he', ['"Suppers"', ' תימחק'], `${MARK}"Suppers" תימחק`],
  ['a name inside', 'ar', 'حذف jonas', 'حذف jonas'],
  ['a name alone', 'ar', 'jonas', 'jonas'],
  ['an app that is read from the left', 'de', 'jonas חבר', 'jonas חבר'],
])('%s', async (_, language, text, expected) => {
  await setLanguage(language);
  expect(readFromRight(text)).toEqual(expected);
  await setLanguage('en');
});

test('the dots of a hint stand between letters of its language, so they follow its direction', () => {
  expect(hintFromRight('חיפוש...')).toBe(`${MARK}חיפוש...${MARK}`);
  expect(hintFromRight('Search...')).toBe('Search...');
});
