import type { Nutrition } from '#/core/recipes/records';
import { type NutrientName, nutritionOf } from '../../recipes/nutrients';
import { isItem, textIn } from './items';

const SCHEMA_NUTRIENTS: [field: string, name: NutrientName][] = [
  ['calories', 'Calories'],
  ['fatContent', 'Fat'],
  ['saturatedFatContent', 'Saturated Fat'],
  ['carbohydrateContent', 'Carbohydrates'],
  ['fiberContent', 'Fiber'],
  ['sugarContent', 'Sugar'],
  ['cholesterolContent', 'Cholesterol'],
  ['sodiumContent', 'Sodium'],
  ['transFatContent', 'Trans Fat'],
  ['unsaturatedFatContent', 'Unsaturated Fat'],
  ['proteinContent', 'Protein'],
];

export function readNutrition(value: unknown): Nutrition | undefined {
  if (!isItem(value)) return undefined;
  const amounts: Partial<Record<NutrientName, number>> = {};
  for (const [field, name] of SCHEMA_NUTRIENTS) {
    const text = textIn(value[field])
      .slice(0, 50)
      .replace(/(\d),(\d{3})(?!\d)/g, '$1$2');
    const [, number, unit = ''] = /(\d*\.?\d+)\s*(\p{L}*)/u.exec(text.replace(',', '.')) ?? [];
    if (number === undefined) continue;
    const inMilligrams = name === 'Sodium' || name === 'Cholesterol';
    const factor =
      inMilligrams && /^(?:g|grams?)$/i.test(unit) ? 1000 : unit === 'kJ' ? 1 / 4.184 : 1;
    amounts[name] = Number(number) * factor;
  }
  const serving = /(\d*\.?\d+)\s*g\b/.exec(textIn(value.servingSize).slice(0, 50))?.[1];
  return amounts.Calories ? nutritionOf(amounts, Number(serving ?? 0)) : undefined;
}
