import type { Recipe } from '#/core/recipes/records';
import type { TextKey, Translate } from '#/i18n';

import { getNutrient } from '../nutrition/nutrients';
import {
  directionParts,
  ingredientParts,
  type Part,
  type ShownAs,
  shownServings,
} from './recipeLines';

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
export function getRecipeText(
  recipe: Recipe,
  sections: Section[],
  shownAs: ShownAs,
  t: Translate,
): string {
  const writers = writersFor(recipe, shownAs, t);
  return sections
    .flatMap((section) => {
      const lines = writers[section]();
      return section === 'name' || lines.length === 0 ? lines : ['', ...lines];
    })
    .join('\n');
}

function writersFor(
  recipe: Recipe,
  shownAs: ShownAs,
  t: Translate,
): Record<Section, () => string[]> {
  const labelled = (key: TextKey) => t('Common.Labelled', { label: t(key) });
  const fact = (key: TextKey, value: string | number | undefined) =>
    value ? [`${labelled(key)} ${value}`] : [];
  const list = (key: TextKey, lines: string[]) => (lines.length ? [labelled(key), ...lines] : []);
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
    servings: () => fact('RecipeMarkdownFormatter.Servings', shownServings(recipe, shownAs)),
    ingredients: () =>
      list(
        'RecipeMarkdownFormatter.Ingredients',
        titled(ingredientParts(recipe, shownAs), (line) => ` ${line} `),
      ),
    directions: () =>
      list(
        'RecipeMarkdownFormatter.Directions',
        titled(directionParts(recipe), ({ number, text }) => `${number}. ${text}`),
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
          ({ name, amount }) => `  - ${labelled(MAIN_NUTRIENTS[name])} ${amount}`,
        ),
      ),
  };
}

/** Each part under its title, and apart from the one before. */
const titled = <Line>(parts: Part<Line>[], write: (line: Line) => string) =>
  parts.flatMap(({ title, lines }, index) => [
    ...(index > 0 ? [''] : []),
    ...(title ? [`${title}:`] : []),
    ...lines.map(write),
  ]);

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
