import { sanitizeRecipeTimeMinutes, withTime } from './recipeTimes';

test.each([
  [-5, 0],
  [12.9, 12],
  [5000, 1439],
  ['12', 0],
  [Number.POSITIVE_INFINITY, 0],
  [undefined, 0],
])('the wheels show %p as %i minutes', (value, minutes) => {
  expect(sanitizeRecipeTimeMinutes(value)).toBe(minutes);
});

test.each([
  ['COOK', 90, { prep_time: 15, cook_time: 90, total_time: 105 }],
  ['PREP', 20, { prep_time: 20, cook_time: 2880, total_time: 2900 }],
] as const)('a new %s time leaves the other one whole', (target, minutes, expected) => {
  const times = { prep_time: 15, cook_time: 2880, total_time: 3000 };
  expect(withTime(times, target, minutes)).toEqual(expected);
});
