/*
 * Checks how direction texts are cut into tokens, which of these count as times, and how many
 * seconds a timer gets from each. The time tokens go straight into resolveDirectionTimerSeconds,
 * so both steps are tested as a chain. The later tests cover the other token types and the words
 * that come from ingredients.
 */
import { renderHook } from '@testing-library/react-native';

import { resolveDirectionTimerSeconds } from './directionTime';
import { tokenizeDirection } from './directionTokens';
import { useRecipeTokens } from './useRecipeTokens';

// Each row has the text, the times expected in it joined by commas, and their seconds; an empty
// list means that no time may be found. A range counts by its lower end, so "10–12 minutes" gives
// 600. "10/12 minutes" is such a range too, while "3/4 hour" is a fraction and gives 2700. Zero
// minutes fall back to the minimum of 60 seconds.
test.each([
  ['Simmer 10–12 minutes', '10-12 minutes', [600]],
  ['Bake for 1 hour 30 minutes.', '1 hour 30 minutes', [5400]],
  ['Stew 2 hours. 10 minutes later, stir', '2 hours, 10 minutes', [7200, 600]],
  ['Stew 2 hours, 10 minutes before the end stir', '', []],
  ['Braise 1 1/2 hours', '1 1/2 hours', [5400]],
  ['Braise 1½ to 2 hours', '1½ to 2 hours', [5400]],
  ['Braise 1-1/2 hours', '1-1/2 hours', [5400]],
  ['Chill ½ hour', '½ hour', [1800]],
  ['Rest (5 minutes) and serve', '5 minutes', [300]],
  ['Wait "2 min"', '2 min', [120]],
  ['1.5 HRS in the oven', '1.5 HRS', [5400]],
  ['Rise a few hours or a couple  of minutes', 'few hours, a couple  of minutes', [7200, 120]],
  ['Boil for several seconds', 'several seconds', [45]],
  ['2 h, then 30 sec', '2 h, 30 sec', [7200, 30]],
  ['Serve after 0 minutes', '0 minutes', [60]],
  ['Serve after 1/0 hour', '', []],
  ['Simmer for twenty minutes', 'twenty minutes', [1200]],
  [
    'Forty-five seconds, then seventeen minutes',
    'Forty-five seconds, seventeen minutes',
    [45, 1020],
  ],
  ['Bake ten to twelve minutes or 5 or 6 min', 'ten to twelve minutes, 5 or 6 min', [600, 300]],
  ['Cook 8 more minutes, then a few more minutes', '8 more minutes, few more minutes', [480, 180]],
  ['Chill half an hour or 1/2 an hour', 'half an hour, 1/2 an hour', [1800, 1800]],
  ['Wait a quarter of an hour', 'quarter of an hour', [900]],
  ['Wait three quarters of an hour', 'three quarters of an hour', [2700]],
  ['Stir for a minute, rest another hour', 'a minute, another hour', [60, 3600]],
  ['Roast an hour and a half', 'an hour and a half', [5400]],
  ['Roast two and a half hours', 'two and a half hours', [9000]],
  ['1,5 h schmoren', '1,5 h', [5400]],
  ['Give it a 10-minute rest', '10-minute', [600]],
  ['Bake 10/12 minutes, then 3/4 hour', '10/12 minutes, 3/4 hour', [600, 2700]],
  ['Cook between 10 and 15 minutes', 'between 10 and 15 minutes', [600]],
  ['10 bis 15 min, 8 à 10 min', '10 bis 15 min, 8 à 10 min', [600, 480]],
  ['Roast an hour and a quarter', 'an hour and a quarter', [4500]],
  ['Wait two thirds of an hour', 'two thirds of an hour', [2400]],
  ['Fry until golden—5 minutes—and rest 1:30 hours', '5 minutes, 1:30 hours', [300, 5400]],
  ['Add the second leek, then a second egg at the last minute', '', []],
  ['It keeps for hours, a hundred and twenty-five minutes or .5 hours', '', []],
  ['10 mins of Hühnerbrust, Hâcher, Brühe', '10 mins', [600]],
])('times in "%s"', (direction, expected, seconds) => {
  const times = tokenizeDirection(direction).flatMap(({ type, value }) =>
    type === 'time' ? value : [],
  );
  // The joined text can't show where one time ends: a single token "2 hours, 10 minutes" would
  // look the same as two. The seconds below settle it, with 7200 and 600 as separate entries.
  expect(times.join(', ')).toBe(expected);
  expect(times.map(resolveDirectionTimerSeconds)).toEqual(seconds);
});

// Tokens are written as type:value with a space between them. The spaces in "9 - 13" belong to the
// value, as the range is one token.
test.each([
  ['Heat to 350 degrees F', 'word:Heat word:to temperature:350 degrees caps:F'],
  ['at 350°F', 'word:at number:350 unknown:°F'],
  [
    '1.5 cups, 1/2 Cup',
    'number:1 unknown:.5 measurement:cups punctuation:, fraction:1/2 measurement:Cup',
  ],
  ['A 9 - 13 pan', 'caps:A number_range:9 - 13 word:pan'],
])('"%s" is read as %s', (direction, expected) => {
  const tokens = tokenizeDirection(direction);
  const shown = tokens.filter(({ type }) => type !== 'whitespace');
  expect(shown.map(({ type, value }) => `${type}:${value}`).join(' ')).toBe(expected);
  // Whitespace counts again here: the values put together must give back the text, or a step drawn
  // token by token would lose characters. These texts have no long dash, which would come out as a
  // hyphen, as in "10-12 minutes" above.
  expect(tokens.map(({ value }) => value).join('')).toBe(direction);
});

test('the words of the ingredients stand out, without the small ones between them', () => {
  // Between them the two cover each source of words: "tartar" and "garlic" come from names,
  // "cloves" from a unit and "skin" from a comment.
  const ingredients = [
    { name: 'cream of tartar' },
    { name: 'garlic', amount: [{ unit: 'cloves' }], comment: { text: 'in the skin' } },
  ];
  const words = renderHook(() => useRecipeTokens(ingredients)).result.current.tokens;
  // "Cream" opens the text as a verb. The expected list leaves it out, although "cream" is part of
  // an ingredient's name.
  const tokens = tokenizeDirection('Cream the cloves of garlic in their skin with tartar', words);
  expect(tokens.filter(({ type }) => type === 'ingredient').map(({ value }) => value)).toEqual([
    'cloves',
    'garlic',
    'skin',
    'tartar',
  ]);
});
