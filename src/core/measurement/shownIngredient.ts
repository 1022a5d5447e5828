import { type Ingredient, MeasurementSystem } from '#/core/recipes/records';

import { getAnnotation } from './annotation';
import { convertAmountText, convertIngredient } from './convertIngredient';
import { countedName } from './countedName';
import { otherFoods, rewriteFurther, withoutRepeats } from './furtherAmounts';
import { getDisplayName } from './getDisplayName';

export type ShownIngredient = { amount: string; name: string; remark: string };

/**
 * An ingredient as every screen, list, text and page shows it, for so many times the servings. Of a
 * range, cooks need both ends and shoppers the upper one (`useMax`).
 */
export function showIngredient(
  ingredient: Ingredient,
  scale: number,
  system: MeasurementSystem,
  useMax = false,
): ShownIngredient {
  const { lead, rest } = splitLead(withFurtherAmounts(ingredient, scale, system));
  const amount = convertIngredient(ingredient, scale, system, useMax);
  const name = getDisplayName({ ...rest, name: countedName(rest, scale) });
  const link = amount && linkBefore(ingredient);
  const others = otherFoods(rest).map(({ text }) => text);
  return {
    amount: amount && lead ? `${lead} ${amount}` : amount,
    // A list shows no remarks, but what they measure has to be bought too.
    name: link + (useMax ? [name, ...others].join(', ') : name),
    remark: getAnnotation(rest),
  };
}

/** Between amount and name most languages need a word, which no record's name has: "2 gousses d'ail". */
function linkBefore({ name, sentence, user_input }: Ingredient): string {
  const line = sentence ?? user_input ?? '';
  // Amounts in the name may have been multiplied since.
  const start = name?.replace(/\d.*/, '');
  const lead = start ? line.slice(0, Math.max(0, line.indexOf(start))) : '';
  return /(?<= )(?:(?:de(?: la)?|du|des|di|do|da) |(?:de l|dell|d)['’] ?)$/i.exec(lead)?.[0] ?? '';
}

/** Remarks that make sense only in front of the amount: "up to 3 tbsp", "another 2 cups", "🥚 2 eggs". */
const LEAD =
  /^([\u2190-\u2bff\ud83c-\ud83e]\S*|up to|at least|another|(?:an )?(?:additional|extra)|scant|generous|je|jeweils|knappe?|gute?|bis zu|weitere|jusqu['’]à)(?:, |$)/i;

function splitLead(ingredient: Ingredient): { lead?: string; rest: Ingredient } {
  const { amount, comment, sentence = '' } = ingredient;
  const [about] = /^\D{1,14}(?=\d|[¼-¾⅐-⅞])/.exec(sentence) ?? [];
  if (about && amount?.[0]?.markers?.includes('APPROXIMATE')) {
    return { lead: about.trim(), rest: ingredient };
  }
  const [found = '', lead] = (!comment?.starting_index && LEAD.exec(comment?.text ?? '')) || [];
  if (!lead) return { rest: ingredient };
  const text = comment?.text?.slice(found.length);
  return { lead, rest: { ...ingredient, comment: { ...comment, text } } };
}

/** With the further amounts in its name and remarks measured in the same way. */
export const withFurtherAmounts = <Item extends Ingredient>(
  ingredient: Item,
  scale: number,
  system: MeasurementSystem,
): Item => {
  const isConverted = system !== MeasurementSystem.Original;
  const plain = withoutRepeats(ingredient, isConverted);
  return scale === 1 && !isConverted
    ? plain
    : rewriteFurther(plain, (amount, food) => convertAmountText(amount, food, scale, system));
};

/** The same in one line: "2 cups flour, sifted". */
export const ingredientLine = ({ amount, name, remark }: ShownIngredient): string =>
  [`${amount} ${name}`.trim(), remark].filter(Boolean).join(', ');
