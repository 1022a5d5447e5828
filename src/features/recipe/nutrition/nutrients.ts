import type { Nutrient, Nutrition } from '#/core/recipes/records';

import { MACRONUTRIENTS, VITAMINS_AND_MINERALS } from './nutrientNames';

/** Per serving; a nutrient that the recipe doesn't list has amount 0. */
export type NutrientAmount = { amount: number; unit: string; percent_of_daily_needs: number };

type NutrientGroup = Record<string, NutrientAmount>;

export interface FormattedNutrition {
  caloricBreakdown: NonNullable<Nutrition['caloric_breakdown']>;
  nutrients: {
    Calories: NutrientAmount;
    /** By the keys of their texts, like the vitamins and minerals. */
    Macronutrients: NutrientGroup;
    Vitamins_and_Minerals: NutrientGroup;
    /** By their own names, with "_" for blanks. */
    Other_Nutrients: NutrientGroup;
  };
  properties: Record<string, number | undefined>;
  weightPerServing: NonNullable<Nutrition['weight_per_serving']>;
}

const KNOWN = new Set(Object.keys({ ...MACRONUTRIENTS, ...VITAMINS_AND_MINERALS }));

export const roundNutrientAmountForDisplay = (amount: number) => Math.round(amount * 100) / 100;

/** Recipes that were stored earlier may have an amount that is no number. */
const entriesOf = (nutrients: readonly Nutrient[], name: string) =>
  nutrients.filter((nutrient) => nutrient.name === name && !Number.isNaN(nutrient.amount));

/** Of two entries with this name, the later one. */
export function getNutrient(nutrients: readonly Nutrient[], name: string): NutrientAmount {
  const { amount, unit, percent_of_daily_needs } = entriesOf(nutrients, name).at(-1) ?? {};
  return {
    amount: roundNutrientAmountForDisplay(amount ?? 0),
    percent_of_daily_needs: percent_of_daily_needs ?? 0,
    unit: unit ?? '',
  };
}

const asKey = (name: string) => name.replace(/\s+/g, '_');

function groupNutrients(nutrients: Nutrient[]): FormattedNutrition['nutrients'] {
  const group = (keys: [name: string, key: string][]) =>
    Object.fromEntries(keys.map(([name, key]) => [key, getNutrient(nutrients, name)]));
  const others = nutrients.flatMap(({ name }) => (name && !KNOWN.has(name) ? name : []));
  return {
    Calories: getNutrient(nutrients, 'Calories'),
    Macronutrients: group(Object.entries(MACRONUTRIENTS)),
    Vitamins_and_Minerals: group(Object.entries(VITAMINS_AND_MINERALS)),
    Other_Nutrients: group(others.map((name) => [name, asKey(name)])),
  };
}

const NO_NUTRIENTS: FormattedNutrition['nutrients'] = {
  Calories: { amount: 0, percent_of_daily_needs: 0, unit: 'kcal' },
  Macronutrients: {},
  Vitamins_and_Minerals: {},
  Other_Nutrients: {},
};

export const formatNutritionData = (nutrition?: Nutrition | null): FormattedNutrition => ({
  caloricBreakdown: nutrition?.caloric_breakdown ?? {},
  nutrients: nutrition?.nutrients ? groupNutrients(nutrition.nutrients) : NO_NUTRIENTS,
  properties: Object.fromEntries(
    (nutrition?.properties ?? []).map(({ name, amount }) => [asKey(name ?? ''), amount]),
  ),
  weightPerServing: nutrition?.weight_per_serving ?? { amount: 0, unit: 'g' },
});

/** Calories are measured against the person's own goal. */
export function getCalories(nutrition: Nutrition, dailyGoal: number): NutrientAmount {
  const { Calories } = formatNutritionData(nutrition).nutrients;
  const share = dailyGoal > 0 ? (Calories.amount / dailyGoal) * 100 : 0;
  return { ...Calories, percent_of_daily_needs: share };
}

/** Percent of what a person needs in a day. */
export function extractMacroNutrients(nutrients: readonly Nutrient[]) {
  const shareOf = (name: string) => entriesOf(nutrients, name)[0]?.percent_of_daily_needs ?? 0;
  return {
    carbohydrates: shareOf('Carbohydrates'),
    protein: shareOf('Protein'),
    fat: shareOf('Fat'),
  };
}

/** For the gauges, which add up what is listed in parts. */
export const totalAmountOf = (nutrients: readonly Nutrient[], name: string) =>
  roundNutrientAmountForDisplay(
    // Older recipes hold some numbers as texts.
    entriesOf(nutrients, name).reduce((total, { amount }) => total + Number(amount ?? 0), 0),
  );
