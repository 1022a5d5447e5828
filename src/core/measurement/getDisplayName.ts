import type { Ingredient } from '#/core/recipes/records';

/** The name with its brand: "olive oil (Brand)". */
export function getDisplayName(
  { name, english_name, brand_name }: Ingredient,
  useEnglish = false,
  withBrand = true,
): string {
  const shown = (useEnglish && english_name) || name || '';
  return withBrand && brand_name ? `${shown} (${brand_name})` : shown;
}
