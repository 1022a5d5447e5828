import type { Ingredient } from '#/core/recipes/records';

import { withPlainFractions } from './furtherAmounts';

/** What the line says beside amount and name: "finely chopped, about 1/2 inch thick". */
export function getAnnotation({ preparation, purpose, comment }: Ingredient): string {
  return (
    [preparation, purpose, comment]
      .flatMap((part) => (part?.text ? { text: part.text, at: part.starting_index ?? 0 } : []))
      .sort((a, b) => a.at - b.at)
      .map(({ text }) => withPlainFractions(text).replace(/^[\s,]+|[\s,]+$/g, ''))
      .filter(Boolean)
      .join(', ')
      // "Plus 1 tbsp for greasing" is one remark, though records have it in two.
      .replace(/, (?=for )/g, ' ')
      .replace(/(?<=\p{L}{4})\.(?=, )/gu, '')
  );
}
