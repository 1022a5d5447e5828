import { getCalories, getMacroNutrient, getNutrient, getOtherNutrientNames } from './nutrients';

const nutrition = {
  nutrients: [
    { name: 'Calories', amount: 500, unit: 'kcal' },
    { name: 'Fat', amount: 10.004, unit: 'g', percent_of_daily_needs: 15 },
    { name: 'Fat', amount: 2.456, unit: 'g', percent_of_daily_needs: 4 },
    { name: 'Caffeine', amount: 80, unit: 'mg' },
    { name: 'fat', amount: 1, unit: 'g' },
  ],
};

test('a nutrient that is listed twice counts whole in the gauge, and by its last entry on its card', () => {
  expect(getMacroNutrient(nutrition, 'Fat')).toEqual({ amount: 12.46, unit: 'g', share: 15 });
  expect(getNutrient(nutrition, 'Fat')).toEqual({ amount: 2.46, unit: 'g', share: 4 });
});

test.each([
  [2000, 25],
  [0, 0],
])('500 kcal of %i are %i %', (goal, share) => {
  expect(getCalories(nutrition, goal)).toEqual({ amount: 500, unit: 'kcal', share });
});

test('what the lists do not name is kept under its own name', () => {
  expect(getOtherNutrientNames(nutrition)).toEqual(['Caffeine', 'fat']);
});
