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
  // Letters, pictures and requests; `cruft` knows what belongs to no recipe.
  const signs = withPlainLetters(text.slice(0, MOST_CHARACTERS));
  // One thing to say in each: `lostLines` breaks what came in one line, `copied` joins what a page tore, and
  // `mail` takes away what stands over a message. `paragraphs` announces a list that stands apart.
  const lines = linesOf(signs);
  // By `headings`; without them `guess` looks at the lines, and `orders` and `timed` tell steps from foods.
  // `noDish` knows what is written like a recipe and is none.
  const blocks = placeLines(lines);
  // The name, which `about` finds, and both lists with their groups.
  return draftOf(blocks);
}
