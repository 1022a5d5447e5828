import pluralize from 'pluralize';

import type { Ingredient } from '#/core/recipes/records';

import { isDescriptorUnit } from './units';

/** What a name says behind the thing that is counted: "eggs plus 2 yolks", "chicken thighs with skin". */
const BEHIND = /(?: (?:[+&]|(?:plus|and|or|with|without|in|of|for|from)\b)|[,(]).*$/;

/**
 * "1 onion" becomes "2 onions" when it is doubled. Only what is counted without a unit changes, and only
 * in English names: other languages need more than an ending.
 */
export function countedName(
  { name = '', english_name, amount }: Ingredient,
  scale: number,
): string {
  const { quantity, quantity_max, unit } = amount?.[0] ?? {};
  const written = Number(quantity_max || quantity);
  const isCounted = written > 0 && english_name && (!unit || isDescriptorUnit(unit));
  if (!isCounted || written > 1 === written * scale > 1) return name;
  const behind = BEHIND.exec(name)?.[0] ?? '';
  const thing = name.slice(0, name.length - behind.length);
  // "1 large or 2 small onions"
  if (isDescriptorUnit(thing)) return name;
  return (
    thing.replace(/[a-zñé]+$/i, (word) => pluralize(word, written * scale > 1 ? 2 : 1)) + behind
  );
}
