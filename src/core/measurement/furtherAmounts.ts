import type { Ingredient, IngredientAmount, IngredientRemark } from '#/core/recipes/records';

import { englishName } from './volumeToWeight';

/** Writes one amount anew; `food` is what it measures. */
export type Write = (amount: IngredientAmount, food: string) => string;

/** Fractions in remarks are stored as #1$2. */
export const withPlainFractions = (text: string) => text.replace(/#(\d+)\$(\d+)/g, '$1/$2');

/**
 * The ingredient with the further amounts of its line written anew, wherever they stand: "eggs plus 2
 * egg yolks", "about 2 pounds".
 */
export function rewriteFurther<Item extends Ingredient>(ingredient: Item, write: Write): Item {
  const { amount } = ingredient;
  if (!amount || amount.length < 2) return ingredient;
  let rewritten = ingredient;
  const further = amount.slice(1).map((one) => {
    const { text = '' } = one;
    const place = text && textsOf(rewritten).find((whole) => whole.includes(text));
    if (!place) return one;
    // Only what comes on top is more of the same. "About 4 cups" says the amount again, as a volume.
    const isMore = /(?:plus|\+)\s*$/i.test(place.slice(0, place.indexOf(text)));
    const food = foodBehind(place, text) ?? (isMore ? englishName(ingredient) : '');
    const anew = write(one, food);
    rewritten = withTexts(rewritten, (whole) => whole.replace(text, () => anew));
    return { ...one, text: anew };
  });
  return { ...rewritten, amount: [...amount.slice(0, 1), ...further] };
}

/** The salt of "1 pinch salt"; nothing for "1 tbsp for greasing". */
const foodBehind = (whole: string, text: string) =>
  /^ (?!for |to |more |extra |in |total)([^,;()]+)/.exec(
    whole.slice(whole.indexOf(text) + text.length),
  )?.[1];

const INSTEAD = /(?<!\p{L})(?:or|oder|ou|o|of|eller|lub|или|veya) (?:\p{L}+\.? )?(?:\d|$)/iu;

/** What the remarks measure beside the ingredient itself: the salt of "2 tbsp sugar, 1 pinch salt". */
export const otherFoods = (ingredient: Ingredient): string[] =>
  (ingredient.amount ?? []).slice(1).flatMap(({ text }) => {
    const remark =
      text &&
      textsOf(ingredient)
        .slice(1)
        .find((whole) => whole.includes(text));
    // Of what can be taken instead nothing has to be bought.
    const isInstead = remark && INSTEAD.test(remark.slice(0, remark.indexOf(text)));
    const food = remark && !isInstead && foodBehind(remark, text);
    return food ? `${text} ${food.trim()}` : [];
  });

const textsOf = ({ name = '', preparation, purpose, comment }: Ingredient) => [
  name,
  ...[preparation, purpose, comment].map((remark) => withPlainFractions(remark?.text ?? '')),
];

function withTexts<Item extends Ingredient>(item: Item, change: (text: string) => string): Item {
  const { name, english_name, preparation, purpose, comment } = item;
  const changed = (remark: IngredientRemark) => ({
    ...remark,
    text: change(withPlainFractions(remark.text ?? '')),
  });
  return {
    ...item,
    ...(name && { name: change(name) }),
    ...(english_name && { english_name: change(english_name) }),
    ...(preparation && { preparation: changed(preparation) }),
    ...(purpose && { purpose: changed(purpose) }),
    ...(comment && { comment: changed(comment) }),
  };
}
