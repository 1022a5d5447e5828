import { ingredientLine, showIngredient } from '#/core/measurement/shownIngredient';
import type { MeasurementSystem, Recipe } from '#/core/recipes/records';

import { groupBySection } from '../sections';
import { timesText } from '../servings/scaleValues';

/** How the recipe is on show: text and page say the same amounts as the screen. */
export type ShownAs = { scale: number; system: MeasurementSystem };

/** Lines under the title of their section, which is empty for those without one. */
export type Part<Line> = { title: string; lines: Line[] };

export type Step = { number: number; text: string };

export const ingredientParts = (
  { ingredients }: Recipe,
  { scale, system }: ShownAs,
): Part<string>[] =>
  groupBySection(ingredients ?? [], 'ingredients', '').flatMap(({ title, items }) => {
    const lines = items.flatMap(
      // Some older recipes have nothing but the line as it was written, and others blank ones.
      ({ item }) => ingredientLine(showIngredient(item, scale, system)) || item.sentence || [],
    );
    return lines.length > 0 ? [{ title, lines }] : [];
  });

/** Steps are numbered through, whatever their section. */
export const directionParts = ({ directions }: Recipe): Part<Step>[] =>
  groupBySection(directions ?? [], 'directions', '').map(({ title, items }) => ({
    title,
    lines: items.map(({ item, index }) => ({ number: index + 1, text: item.text ?? '' })),
  }));

export function shownServings({ servings }: Recipe, { scale }: ShownAs) {
  if (!servings) return scale === 1 ? undefined : timesText(scale);
  // Older recipes hold it as a text, which may be none of a number.
  return Number(servings) * scale || servings;
}
