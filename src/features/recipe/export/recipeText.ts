import type { Recipe } from '#/core/recipes/records';
import type { TextKey, Translate } from '#/i18n';

import { getNutrient } from '../nutrition/nutrients';

/** What can be left out of the text, in the order in which it stands there. */
export const SECTIONS = {
  name: 'ExportMarkdownBottomSheet.MarkdownOptions.RecipeName',
  description: 'ExportMarkdownBottomSheet.MarkdownOptions.Description',
  times: 'ExportMarkdownBottomSheet.MarkdownOptions.Times',
  servings: 'ExportMarkdownBottomSheet.MarkdownOptions.Servings',
  ingredients: 'ExportMarkdownBottomSheet.MarkdownOptions.Ingredients',
  directions: 'ExportMarkdownBottomSheet.MarkdownOptions.Directions',
  notes: 'ExportMarkdownBottomSheet.MarkdownOptions.Notes',
  nutrition: 'ExportMarkdownBottomSheet.MarkdownOptions.Nutrition',
} as const satisfies Record<string, TextKey>;

export type Section = keyof typeof SECTIONS;

/** The recipe as plain text; an empty line stands before each section but the name. */
export function getRecipeText(recipe: Recipe, sections: Section[], t: Translate): string {
  const writers = writersFor(recipe, t);
  return sections
    .flatMap((section) => {
      const lines = writers[section]();
      return section === 'name' || lines.length === 0 ? lines : ['', ...lines];
    })
    .join('\n');
}

function writersFor(recipe: Recipe, t: Translate): Record<Section, () => string[]> {
  const fact = (key: TextKey, value: string | number | undefined) =>
    value ? [`${t(key)}: ${value}`] : [];
  const list = (key: TextKey, lines: string[]) => (lines.length ? [`${t(key)}:`, ...lines] : []);
  const { prep_time, cook_time, total_time } = recipe.times ?? {};
  const time = (key: TextKey, minutes: number | undefined) =>
    minutes ? fact(key, `${minutes} min`) : [];

  return {
    name: () => fact('RecipeMarkdownFormatter.RecipeName', recipe.name?.trim()),
    description: () => fact('RecipeMarkdownFormatter.Description', recipe.description?.trim()),
    times: () => {
      const times = [
        ...time('RecipeMarkdownFormatter.Times.Prep', prep_time),
        ...time('RecipeMarkdownFormatter.Times.Cook', cook_time),
        ...time('RecipeMarkdownFormatter.Times.Total', total_time),
      ];
      return times.length ? [times.join('  |  ')] : [];
    },
    servings: () => fact('RecipeMarkdownFormatter.Servings', recipe.servings),
    ingredients: () =>
      list(
        'RecipeMarkdownFormatter.Ingredients',
        (recipe.ingredients ?? []).map(({ sentence }) => ` ${sentence ?? ''} `),
      ),
    directions: () =>
      list(
        'RecipeMarkdownFormatter.Directions',
        (recipe.directions ?? []).map(({ text }, index) => `${index + 1}. ${text ?? ''}`),
      ),
    notes: () =>
      list(
        'RecipeMarkdownFormatter.Notes',
        (recipe.notes ?? []).map(({ text }) => `  - ${text ?? ''}`),
      ),
    nutrition: () =>
      list(
        'RecipeMarkdownFormatter.Nutrition',
        getMainNutrients(recipe).map(
          ({ name, amount }) => `  - ${t(MAIN_NUTRIENTS[name])}: ${amount}`,
        ),
      ),
  };
}

const MAIN_NUTRIENTS = {
  Calories: 'RecipeMarkdownFormatter.TotalCalories',
  Fat: 'RecipeMarkdownFormatter.Fat',
  Carbohydrates: 'RecipeMarkdownFormatter.Carbohydrates',
  Protein: 'RecipeMarkdownFormatter.Protein',
} as const satisfies Record<string, TextKey>;

type MainNutrient = keyof typeof MAIN_NUTRIENTS;

/** Where the back end puts them in a list whose entries have no names. */
const PLACES: Record<MainNutrient, number> = { Calories: 0, Fat: 1, Carbohydrates: 3, Protein: 10 };

/** Those of the four that the recipe lists. */
export function getMainNutrients({ nutrition }: Recipe) {
  const names = Object.keys(MAIN_NUTRIENTS) as MainNutrient[];
  const nutrients = (nutrition?.nutrients ?? []).map((nutrient, place) => ({
    ...nutrient,
    name: nutrient.name || names.find((name) => PLACES[name] === place),
  }));
  return names
    .filter((name) => nutrients.some((nutrient) => nutrient.name === name))
    .map((name) => {
      const { amount, unit } = getNutrient(nutrients, name);
      return { name, amount: `${amount} ${unit || (name === 'Calories' ? 'kcal' : '')}`.trim() };
    });
}
