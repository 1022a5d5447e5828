import type { TextKey } from '#/i18n';

// The nutrients that are always shown, by their names in a recipe, with the keys of their texts.

const CARD = 'RecipePreviewScreen.NutritionFactsCard';

export const MACRONUTRIENTS = {
  Calories: `${CARD}.calories`,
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
