import { readMinutes } from './durations';

test.each([
  ['PT1H30M', 90],
  ['P1DT2H', 1560],
  ['90', 90],
  ['1:30 h', 90],
  ['1 hour cooking time', 60],
  ['1 time 15 min', 75],
  ["un'ora e 20 minuti", 80],
  ['1 ora e mezza', 90],
  ['eine halbe Stunde', 30],
  ['10 bis 15 Minuten', 10],
  ['15–20 Min.', 15],
  ['1 hour to 1 hour 30 minutes', 60],
  ['1時間半', 90],
  ['1 tunti 15 min', 0],
  ['5 months', 0],
  ['-10 min', 0],
])('"%s" are %i minutes', (text, minutes) => {
  expect(readMinutes(text)).toBe(minutes);
});
