import { resolveDirectionTimerSeconds } from './directionTime';
import { tokenizeDirection } from './directionTokens';

test.each([
  ['Simmer 10–12 minutes', '10-12 minutes', [600]],
  ['Bake for 1 hour 30 minutes.', '1 hour, 30 minutes', [3600, 1800]],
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
  ['Serve after 1/0 hour', '1/0 hour', [undefined]],
  ['Add the second egg', 'second', [1]],
  ['10 mins of Hühnerbrust, Hâcher, Brühe', '', []],
])('times in "%s"', (direction, expected, seconds) => {
  const times = tokenizeDirection(direction).flatMap(({ type, value }) =>
    type === 'time' ? value : [],
  );
  expect(times.join(', ')).toBe(expected);
  expect(times.map(resolveDirectionTimerSeconds)).toEqual(seconds);
});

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
  expect(tokens.map(({ value }) => value).join('')).toBe(direction);
});
