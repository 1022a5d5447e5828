import { isNewGoal, readGoal } from './calorieGoal';

test.each([
  ['2500', 2500, true],
  ['2500 kcal', 2500, true],
  [' 1800', 1800, true],
  ['2000', 2000, false],
  ['', 0, false],
  ['many', 0, false],
  ['-300', -300, false],
])('"%s" is a goal of %d', (text, goal, maySave) => {
  expect(readGoal(text)).toBe(goal);
  expect(isNewGoal(goal, 2000)).toBe(maySave);
});
