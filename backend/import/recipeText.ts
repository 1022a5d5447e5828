import type { RecipeDraft } from '../recipes/draft';
import { placeLines } from './text/blocks';
import { linesOf } from './text/lines';
import { draftOf } from './text/lists';
import { withPlainLetters } from './text/signs';

/** No recipe is longer, but a shared text may be. */
const MOST_CHARACTERS = 30_000;

/**
 * Reads a recipe from what people write and share. Each step has a file with a table of cases beside it: the
 * next form that people write finds its place there.
 */
export function readRecipeText(text: string): RecipeDraft {
  const signs = withPlainLetters(text.slice(0, MOST_CHARACTERS));
  const lines = linesOf(signs);
  const blocks = placeLines(lines);
  return draftOf(blocks);
}
