/*
 * Compares `pluralCategory` with the built-in `Intl.PluralRules` for each app language, over 0 to
 * 249, large numbers and decimals; "ch" is looked up as "zh".
 */
import { APP_LANGUAGE_CODES } from './languages';
import { pluralCategory } from './pluralRules';

const counts = [...Array(250).keys(), 1000, 1e6, 3e6, 1000001, 0.1, 0.5, 1.1, 1.5, 1.6, 2.4, 10.5];

test.each(APP_LANGUAGE_CODES)('%s counts as its speakers do', (code) => {
  const expected = new Intl.PluralRules(code === 'ch' ? 'zh' : code);
  expect(counts.map((count) => [count, pluralCategory(code, count)])).toEqual(
    counts.map((count) => [count, expected.select(count)]),
  );
});
