import type { Nutrition } from '#/core/recipes/records';
import type { TextKey } from '#/i18n';

export type NutrientAmount = {
  amount: number;
  unit: string;
  /** Percent of what a person needs in a day. */
  share: number;
};

const CARD = 'RecipePreviewScreen.NutritionFactsCard';

export const MACRONUTRIENTS = {
  Carbohydrates: `${CARD}.Macronutrients.Carbohydrates`,
  Protein: `${CARD}.Macronutrients.Protein`,
  Fiber: `${CARD}.Macronutrients.Fiber`,
  'Saturated Fat': `${CARD}.Macronutrients.Saturated Fat`,
  'Trans Fat': `${CARD}.Macronutrients.Trans Fat`,
  Fat: `${CARD}.Macronutrients.Fat`,
  Sugar: `${CARD}.Macronutrients.Sugar`,
  Cholesterol: `${CARD}.Macronutrients.Cholesterol`,
  Sodium: `${CARD}.Macronutrients.Sodium`,
} as const satisfies Record<string, TextKey>;

const MINERALS = `${CARD}.Vitamins_and_Minerals.Minerals` as const;
const VITAMINS = `${CARD}.Vitamins_and_Minerals.Vitamins` as const;

export const VITAMINS_AND_MINERALS = {
  Calcium: `${MINERALS}.Calcium`,
  Iron: `${MINERALS}.Iron`,
  Phosphorus: `${MINERALS}.Phosphorus`,
  Potassium: `${MINERALS}.Potassium`,
  Zinc: `${MINERALS}.Zinc`,
  Copper: `${MINERALS}.Copper`,
  Manganese: `${MINERALS}.Manganese`,
  Selenium: `${MINERALS}.Selenium`,
  Magnesium: `${MINERALS}.Magnesium`,
  'Vitamin A': `${VITAMINS}.Vitamin A`,
  'Vitamin B': `${VITAMINS}.Vitamin B`,
  'Vitamin B1': `${VITAMINS}.Vitamin B1`,
  'Vitamin B2': `${VITAMINS}.Vitamin B2`,
  'Vitamin B3': `${VITAMINS}.Vitamin B3`,
  'Vitamin B5': `${VITAMINS}.Vitamin B5`,
  'Vitamin B6': `${VITAMINS}.Vitamin B6`,
  'Vitamin B12': `${VITAMINS}.Vitamin B12`,
  'Vitamin C': `${VITAMINS}.Vitamin C`,
  'Vitamin D': `${VITAMINS}.Vitamin D`,
  'Vitamin E': `${VITAMINS}.Vitamin E`,
  'Vitamin K': `${VITAMINS}.Vitamin K`,
  Folate: `${VITAMINS}.Folate`,
} as const satisfies Record<string, TextKey>;

const KNOWN = new Set([
  'Calories',
  ...Object.keys(MACRONUTRIENTS),
  ...Object.keys(VITAMINS_AND_MINERALS),
]);

const round = (amount: number) => Math.round(amount * 100) / 100;

const entriesOf = (nutrition: Nutrition, name: string) =>
  (nutrition.nutrients ?? []).filter((nutrient) => nutrient.name === name);

/** Per serving; a nutrient that the recipe doesn't list has amount 0. */
export function getNutrient(nutrition: Nutrition, name: string): NutrientAmount {
  const {
    amount = 0,
    unit = '',
    percent_of_daily_needs: share = 0,
  } = entriesOf(nutrition, name).at(-1) ?? {};
  return { amount: round(amount), unit, share };
}

export function getCalories(nutrition: Nutrition, dailyGoal: number): NutrientAmount {
  const calories = getNutrient(nutrition, 'Calories');
  return { ...calories, share: dailyGoal > 0 ? (calories.amount / dailyGoal) * 100 : 0 };
}

/** For the gauges, which add up what is listed in parts. */
export function getMacroNutrient(nutrition: Nutrition, name: string): NutrientAmount {
  const entries = entriesOf(nutrition, name);
  const sum = entries.reduce((total, { amount = 0 }) => total + amount, 0);
  return { amount: round(sum), unit: 'g', share: entries[0]?.percent_of_daily_needs ?? 0 };
}

/** What none of the fixed lists names. */
export const getOtherNutrientNames = (nutrition: Nutrition): string[] => [
  ...new Set(
    (nutrition.nutrients ?? []).flatMap(({ name }) => (name && !KNOWN.has(name) ? name : [])),
  ),
];
