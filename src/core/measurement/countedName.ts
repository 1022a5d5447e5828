import pluralize from 'pluralize';

import type { Ingredient } from '#/core/recipes/records';

import { COUNTED, isDescriptorUnit } from './units';

/** What English recipes count. Only these take another ending: a word that isn't here stays as it is. */
const COUNTED_FOODS = new Set(
  `apple apricot artichoke aubergine avocado bagel baguette banana bean beet beetroot berry biscuit breast
brownie bun cabbage cake carrot cauliflower cherry chestnut chicken chile chili chilli chop chorizo clementine
cookie courgette cracker croissant crust cucumber cupcake cutlet date drumstick duck egg eggplant fig filet
frankfurter gherkin grape grapefruit half jalapeno jalapeño kiwi leek leg lemon lime lychee mandarin mango
marshmallow melon meringue muffin mushroom nectarine noodle nut olive one onion orange oyster pancake papaya
parsnip peach peanut pear pecan pepper peppercorn pickle pineapple pita pitta plantain plum pod potato prune pumpkin
radish raspberry rib ring roast sausage scallion scallop serrano shallot shank skewer squash steak strawberry
tangerine tart tenderloin thigh tomatillo tomato tortilla turnip waffle walnut white wing wrap yam yolk zucchini`.split(
    /\s/,
  ),
);

/** What a name says behind the thing that is counted: "eggs plus 2 yolks", "chicken thighs with skin". */
const BEHIND = /(?: (?:[+&]|(?:plus|and|or|with|without|in|of|for|from|cut)\b)|[,(]).*$/;
/** And right behind it: "1 onion finely diced". */
const TREATED = /^\p{L}+(?:ed|en|ly)$/u;

/** "1 onion diced" as it is written for one and for more; nothing where no counted food is found. */
export function countedForms(name: string): [one: string, more: string] | undefined {
  const counted = name.replace(BEHIND, '');
  const words = counted.split(' ');
  const isCounted = (word: string) => {
    const one = pluralize.singular(word.toLowerCase());
    return COUNTED_FOODS.has(one) || COUNTED.has(one);
  };
  const fromEnd = [...words].reverse().findIndex((word) => isCounted(word) || !TREATED.test(word));
  const at = words.length - 1 - fromEnd;
  const thing = words[at];
  if (!thing || !isCounted(thing)) return undefined;
  const write = (count: number) =>
    words.map((word, index) => (index === at ? pluralize(word, count) : word)).join(' ') +
    name.slice(counted.length);
  return [write(1), write(2)];
}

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
  return countedForms(name)?.[written * scale > 1 ? 1 : 0] ?? name;
}
