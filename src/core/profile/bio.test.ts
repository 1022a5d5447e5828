/*
 * Checks which typed characters are dropped, and that the cut comes afterwards: a break and 90
 * letters leave 80 letters, not 79.
 */
import { normalizeUserProfileBioInput } from './bio';

test.each([
  ['a pasted line break vanishes', 'home\ncook', 'homecook'],
  ['so does one of another system', 'home\r\ncook', 'homecook'],
  ['a lone carriage return stays', 'home\rcook', 'home\rcook'],
  ['blanks stay', '  home  ', '  home  '],
  ['only what is left is counted', `\n${'a'.repeat(90)}`, 'a'.repeat(80)],
])('%s', (_, typed, expected) => {
  expect(normalizeUserProfileBioInput(typed)).toBe(expected);
});
