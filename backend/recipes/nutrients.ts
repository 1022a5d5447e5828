import type { Nutrition } from '#/core/recipes/records';

export type NutrientName =
  | 'Calories'
  | 'Fat'
  | 'Saturated Fat'
  | 'Carbohydrates'
  | 'Fiber'
  | 'Sugar'
  | 'Cholesterol'
  | 'Sodium'
  | 'Trans Fat'
  | 'Unsaturated Fat'
  | 'Protein';

/**
 * In this order, because the app's text export takes calories, fat, carbohydrates and protein by
 * their places 0, 1, 3 and 10. The last figure is what an adult needs in a day, where there is one.
 */
const NUTRIENTS: [name: NutrientName, unit: string, daily: number | undefined][] = [
  ['Calories', 'kcal', 2000],
  ['Fat', 'g', 78],
  ['Saturated Fat', 'g', 20],
  ['Carbohydrates', 'g', 275],
  ['Fiber', 'g', 28],
  ['Sugar', 'g', 50],
  ['Cholesterol', 'mg', 300],
  ['Sodium', 'mg', 2300],
  ['Trans Fat', 'g', undefined],
  ['Unsaturated Fat', 'g', undefined],
  ['Protein', 'g', 50],
];

/** The record of one serving from its figures; what is not known counts as 0. */
export function nutritionOf(
  amounts: Partial<Record<NutrientName, number>>,
  gramsPerServing = 0,
): Nutrition {
  const { Fat: fat = 0, 'Saturated Fat': saturated = 0, 'Trans Fat': trans = 0 } = amounts;
  const all = { 'Unsaturated Fat': Math.max(0, fat - saturated - trans), ...amounts };
  const energy = [(amounts.Protein ?? 0) * 4, fat * 9, (amounts.Carbohydrates ?? 0) * 4];
  const sum = energy.reduce((total, part) => total + part, 0);
  const [protein = 0, fats = 0, carbs = 0] = energy.map((part) =>
    sum ? round((part / sum) * 100) : 0,
  );
  return {
    nutrients: NUTRIENTS.map(([name, unit, daily]) => {
      const amount = round(all[name] ?? 0);
      return {
        name,
        amount,
        unit,
        percent_of_daily_needs: daily ? round((amount / daily) * 100) : 0,
      };
    }),
    properties: [],
    caloric_breakdown: { percent_protein: protein, percent_fat: fats, percent_carbs: carbs },
    weight_per_serving: { amount: Math.round(gramsPerServing), unit: 'g' },
  };
}

const round = (value: number) => Math.round(value * 10) / 10;
