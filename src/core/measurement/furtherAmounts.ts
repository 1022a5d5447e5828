import pluralize from 'pluralize';

import type { Ingredient, IngredientAmount, IngredientRemark } from '#/core/recipes/records';

import { COUNTED, isDescriptorUnit, measureOf } from './units';
import { englishName } from './volumeToWeight';

/** Writes one amount anew; `food` is what it measures. */
export type Write = (amount: IngredientAmount, food: string) => string;

/** Recipes that were stored earlier may have it as an amount: "110F". */
const HEAT = /^\d+ ?(?:°? ?[CF]|gra[dn]\p{L}*|degrees?)$/u;

/** Fractions in remarks are stored as #1$2. */
export const withPlainFractions = (text: string) => text.replace(/#(\d+)\$(\d+)/g, '$1/$2');

/**
 * The ingredient with the further amounts of its line written anew, wherever they stand: "eggs plus 2
 * egg yolks", "about 2 pounds".
 */
export function rewriteFurther<Item extends Ingredient>(ingredient: Item, write: Write): Item {
  const { amount, name, english_name } = ingredient;
  if (!amount || amount.length < 2) return ingredient;
  const further = amount.slice(1);
  const texts = patternOf(further.filter(({ text = '' }) => !HEAT.test(text)));
  const isMeasured = measureOf(amount[0]?.unit) !== undefined;
  const rewriter = (left: (IngredientAmount | undefined)[]) => (whole: string) =>
    whole.replace(texts, (text: string, at: number) => {
      const index = left.findIndex((one) => one?.text === text);
      const one = left[index];
      if (!one) return text;
      left[index] = undefined;
      // Of what is counted, only what comes on top is more of the same: "1 onion (about 1 cup)".
      const isMore = isMeasured || /(?:plus|\+)\s*$/i.test(whole.slice(0, at));
      const food = foodBehind(whole.slice(at), text) ?? (isMore ? englishName(ingredient) : '');
      const anew = write(one, food);
      further[index] = { ...one, text: anew };
      return anew;
    });
  const rewrite = rewriter([...further]);
  return {
    ...withRemarks({ ...ingredient, ...(name && { name: rewrite(name) }) }, rewrite),
    ...(english_name && { english_name: rewriter([...further])(english_name) }),
    amount: [...amount.slice(0, 1), ...further],
  };
}

/** The longest first: "1 cup" isn't part of "11 cups". */
const patternOf = (amounts: IngredientAmount[]) => {
  const texts = amounts.flatMap(({ text }) => text || []).sort((a, b) => b.length - a.length);
  const escaped = texts.map((text) => text.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'));
  return new RegExp(
    `(?<![\\d.]|\\d[,/])(?:${escaped.join('|') || '(?!)'})(?!(?<=\\d)[.,/]?\\d)`,
    'g',
  );
};

/** What stands around a measure that only says the amount in front again: "about 5 oz/142 g total". */
const NOTHING_MORE =
  /^(?:[\s/=|~+–.-]|(?:about|approx(?:imately)?|scant|generous|or|ca|circa|etwa|environ|total)\b)*$/i;

/**
 * Without the measures that say the same again. The recipe's own words have few; those of "1 cup (5 oz/142
 * g) flour" would all be the same once they are converted.
 */
export function withoutRepeats<Item extends Ingredient>(
  ingredient: Item,
  isConverted: boolean,
): Item {
  const [own, ...further] = ingredient.amount ?? [];
  const measures = further.filter(
    ({ unit, quantity }) =>
      measureOf(unit) && (isConverted || (unit === own?.unit && quantity === own?.quantity)),
  );
  const isMeasured = measureOf(own?.unit) || ingredient.measures;
  if (!isMeasured || measures.length === 0) return ingredient;
  const texts = patternOf(measures);
  const isRepeat = (piece: string) =>
    piece.search(texts) >= 0 &&
    !/^\s*(?:or |\+)/i.test(piece) &&
    NOTHING_MORE.test(piece.replace(texts, ''));
  return withRemarks(ingredient, (whole) =>
    whole
      .split(/([,;()])/)
      .map((piece) => (isRepeat(piece) ? '' : piece))
      .join('')
      .replace(/\(\s*\)/g, '')
      .replace(/([,;])(?:\s*[,;])+/g, '$1')
      .replace(/^[\s,;]+|[\s,;]+$/g, ''),
  );
}

/** The salt of "1 pinch salt"; nothing for "1 tbsp for greasing". */
const foodBehind = (whole: string, text: string) =>
  /^ (?!(?:for|to|if|or|more|extra|in|total)(?!\p{L})|(?:\p{L}+(?:ed|ly)(?: |$))+$)(\p{L}[^,;()]*)/u.exec(
    whole.slice(text.length).replace(/[,;()].*/, ''),
  )?.[1];

/**
 * What a line asks for beside its ingredient: the salt of "2 tbsp sugar, 1 pinch salt". What it is treated
 * with ("brined in 2 l water"), can be taken instead or stands in brackets isn't surely bought. `text` is
 * as the line has it.
 */
export const otherFoods = ({
  amount,
  preparation,
  purpose,
}: Ingredient): { text: string; food: Ingredient }[] =>
  [preparation, purpose]
    .flatMap((remark) => withPlainFractions(remark?.text ?? '').split(/[,;]/))
    .flatMap((piece) => {
      const text = piece.replace(/^\s*(?:plus |and |\+)?\s*/i, '');
      const own = amount?.slice(1).find((one) => one.text && text.startsWith(one.text));
      const name = own?.text && foodBehind(text, own.text);
      if (name) return { text, food: { name, amount: [own] } };
      const counted = own?.unit_words && own.unit;
      const isFood =
        counted && !isDescriptorUnit(counted) && !COUNTED.has(pluralize.singular(counted));
      return isFood
        ? {
            text,
            food: { name: counted, amount: [{ ...own, unit: undefined, unit_words: undefined }] },
          }
        : [];
    });

function withRemarks<Item extends Ingredient>(item: Item, change: (text: string) => string): Item {
  const { preparation, purpose, comment } = item;
  const changed = (remark: IngredientRemark) => ({
    ...remark,
    text: change(withPlainFractions(remark.text ?? '')),
  });
  return {
    ...item,
    ...(comment && { comment: changed(comment) }),
    ...(preparation && { preparation: changed(preparation) }),
    ...(purpose && { purpose: changed(purpose) }),
  };
}
