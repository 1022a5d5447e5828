import { type Identified, newId, withIds } from '#/core/recipes/ids';
import type { Direction, Ingredient } from '#/core/recipes/records';

export type Section<Row> = { id: string; title: string; data: Row[] };

export type IngredientLine = { id: string; user_input: string; parsed_ingredient?: Ingredient };

export const convertIngredientsToGroups = (ingredients?: Ingredient[]): Section<IngredientLine>[] =>
  grouped(
    withIds(ingredients, 'ingredient').map((ingredient) => ({
      title: ingredient.section?.trim() || 'Ingredients',
      row: {
        id: ingredient.id,
        user_input: ingredient.user_input || ingredient.name || '',
        parsed_ingredient: ingredient,
      },
    })),
  );

export const convertDirectionsToGroups = (
  directions?: Direction[],
): Section<Identified<Direction>>[] =>
  grouped(
    withIds(directions, 'direction').map((direction) => {
      const title = direction.section?.trim() ?? '';
      return { title, row: { ...direction, section: title } };
    }),
  );

/** In the order in which the titles first occur. There is always a section to write into. */
function grouped<Row>(rows: { title: string; row: Row }[]): Section<Row>[] {
  if (rows.length === 0) return [{ id: '', title: '', data: [] }];
  return [...new Set(rows.map(({ title }) => title))].map((title) => ({
    id: newId(`section_${title || 'Directions'}`),
    title,
    data: rows.filter((one) => one.title === title).map(({ row }) => row),
  }));
}

export const flattenIngredients = (sections: Section<IngredientLine>[]): Ingredient[] =>
  sections.flatMap(({ title, data }) =>
    data.map(({ user_input }) => ({ user_input, section: title })),
  );

export const flattenDirections = (sections: Section<Direction>[]): Direction[] =>
  sections.flatMap(({ title, data }) => data.map((row) => ({ ...row, section: title })));

export const countRows = (sections: Section<unknown>[]) =>
  sections.reduce((count, { data }) => count + data.length, 0);
