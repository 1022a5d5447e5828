import type { Ingredient } from '#/core/recipes/records';

import { withPlainFractions } from './furtherAmounts';

/**
 * What the line says beside amount and name: "finely chopped, about 1/2 inch thick". Its parts are
 * separated where the line separates them.
 */
export function getAnnotation(ingredient: Ingredient): string {
  const { preparation, purpose, comment, sentence = '' } = ingredient;
  return [preparation, purpose, comment]
    .flatMap((part) => (part?.text ? { text: part.text, at: part.starting_index ?? 0 } : []))
    .sort((a, b) => a.at - b.at)
    .map(({ text, at }) => ({
      text: withPlainFractions(text).replace(/^[\s,]+|[\s,]+$/g, ''),
      // What was put together from several places is found nowhere, and has 0.
      isApart: at === 0 || /[,;()–-]\s*$/.test(sentence.slice(0, at)),
    }))
    .filter(({ text }) => text)
    .reduce((all, { text, isApart }) => {
      const before = isApart ? `${all.replace(/(?<=\p{L}{4})\.$/u, '')}, ` : `${all} `;
      return all ? before + text : text;
    }, '');
}
