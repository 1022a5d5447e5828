import { MACRONUTRIENTS } from './nutrientNames';
import {
  extractMacroNutrients,
  formatNutritionData,
  getCalories,
  getNutrient,
  totalAmountOf,
} from './nutrients';

const nutrition = {
  nutrients: [
    { name: 'Calories', amount: 500, unit: 'kcal' },
    { name: 'Fat', amount: 10.004, unit: 'g', percent_of_daily_needs: 15 },
    { name: 'Fat', amount: 2.456, unit: 'g', percent_of_daily_needs: 4 },
    { name: 'Folic  Acid', amount: 80, unit: 'mg' },
    { name: 'fat', amount: 1, unit: 'g' },
  ],
};

test('a nutrient that is listed twice counts whole in the gauge, and by its last entry on its card', () => {
  expect(totalAmountOf(nutrition.nutrients, 'Fat')).toBe(12.46);
  expect(extractMacroNutrients(nutrition.nutrients)).toEqual({
    carbohydrates: 0,
    protein: 0,
    fat: 15,
  });
  expect(formatNutritionData(nutrition).nutrients.Macronutrients[MACRONUTRIENTS.Fat]).toEqual({
    amount: 2.46,
    unit: 'g',
    percent_of_daily_needs: 4,
  });
});

test.each([
  [2000, 25],
  [0, 0],
])('500 kcal of %i are %i %', (goal, share) => {
  expect(getCalories(nutrition, goal)).toEqual({
    amount: 500,
    unit: 'kcal',
    percent_of_daily_needs: share,
  });
});

test('a number may be stored as a text, and a unit as null', () => {
  const nutrients = JSON.parse(
    '[{ "name": "Fat", "amount": "10", "unit": null }, { "name": "Fat", "amount": 7, "unit": null }]',
  );
  expect(totalAmountOf(nutrients, 'Fat')).toBe(17);
  expect(getNutrient(nutrients, 'Fat')).toEqual({ amount: 7, unit: '', percent_of_daily_needs: 0 });
});

test('an amount that is no number counts as not listed', () => {
  const nutrients = ['Calories', 'Fat'].map((name) => ({
    name,
    amount: Number.NaN,
    percent_of_daily_needs: Number.NaN,
  }));
  expect(getCalories({ nutrients }, 2000)).toMatchObject({ amount: 0, percent_of_daily_needs: 0 });
  expect(extractMacroNutrients(nutrients).fat).toBe(0);
  expect(totalAmountOf(nutrients, 'Fat')).toBe(0);
});

test('what the lists do not name is kept under its own name', () => {
  const { Other_Nutrients } = formatNutritionData(nutrition).nutrients;
  expect(Object.keys(Other_Nutrients)).toEqual(['Folic_Acid', 'fat']);
});

test.each([
  [undefined, 'kcal', 0, 0],
  [{ nutrients: [] }, '', 10, 22],
])('%j has no calories, and only a list has the fixed names', (given, unit, macros, vitamins) => {
  const { Calories, Macronutrients, Vitamins_and_Minerals } = formatNutritionData(given).nutrients;
  expect(Calories).toMatchObject({ amount: 0, unit });
  expect(Object.keys(Macronutrients)).toHaveLength(macros);
  expect(Object.keys(Vitamins_and_Minerals)).toHaveLength(vitamins);
});
