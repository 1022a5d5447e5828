/**
 * Splits an ingredient's label into a name and a quantity for display. A label with a spaced dash
 * is cut there; otherwise the name comes from the display name and a pattern reads the quantity
 * from the label's start. A quantity that can't be read is null.
 */
const UNITS =
  'cups?|tbsp|tablespoons?|tsp|teaspoons?|lbs?|pounds?|oz|ounces?|g|grams?|kg|kilograms?|ml|liters?|large|medium|small|cloves?|cans?|bunch|bunches|heads?|slices?|pieces?|individual';
/**
 * Fractions come first, or "1/2" would match as a bare "1". The lookahead keeps "an" from matching
 * inside "anchovies".
 */
const NUMBER = String.raw`\d+\/\d+|\d+(?:[.,]\d+)?(?:\s+\d+\/\d+)?|[¼½¾⅓⅔⅛⅜⅝⅞]|(?:an?|one|two|three|four|five|six|seven|eight|nine|ten)(?![\p{L}\p{N}])`;
const LEADING_QUANTITY = new RegExp(
  String.raw`^(?:${NUMBER})(?:\s+(?:${UNITS})(?![\p{L}\p{N}])){0,3}`,
  'iu',
);

const leadingQuantity = (text: string): string | null =>
  LEADING_QUANTITY.exec(text.trim())?.[0].trim() || null;

const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** "2 cups all-purpose flour" and "flour — 2 cups" alike become a name and a quantity. */
export function getRecipeCostIngredientDisplayParts(
  displayName: string | undefined,
  quantityLabel: string | undefined,
): { name: string; quantity: string | null } {
  const label = quantityLabel ?? '';
  const dash = /\s[—–-]\s/.exec(label);
  if (dash) {
    const quantity = label.slice(dash.index + dash[0].length).trim();
    return { name: capitalized(label.slice(0, dash.index).trim()), quantity: quantity || null };
  }
  const name = capitalized((displayName || label).trim());
  const places = (displayName ?? '')
    .split(/\s+/)
    .filter((word) => word.length > 2)
    .map((word) => label.toLowerCase().indexOf(word.toLowerCase()))
    .filter((place) => place > 0);
  // Reading stops at the first word of the name, so "cloves" with "2 cloves" gives "2" and not "2
  // cloves".
  const before = places.length > 0 ? leadingQuantity(label.slice(0, Math.min(...places))) : null;
  return { name, quantity: before ?? leadingQuantity(label) };
}
