/*
 * Gathers the words of ingredient names and comments into a set without stop words, keeping their
 * case and punctuation.
 */
import type { Ingredient } from '#/core/recipes/records';

const STOP_WORDS = new Set(['', 'of', 'the', 'in', 'i', 'all']);

const wordsOf = (text = '') =>
  text.split(' ').filter((word) => !STOP_WORDS.has(word.toLowerCase()));

/** The words by which a step may speak of these ingredients. */
export function useRecipeTokens(ingredients: Ingredient[] = []): { tokens: ReadonlySet<string> } {
  // Amount texts and units go in whole, so a unit of two words stays one entry.
  const words = ingredients.flatMap(({ name, amount, comment }) => [
    ...wordsOf(name),
    ...(amount ?? []).flatMap(({ text, unit }) => [text, unit].flatMap((word) => word || [])),
    ...wordsOf(comment?.text),
  ]);
  return { tokens: new Set(words) };
}
