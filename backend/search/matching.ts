/** Words without case and accents, so that "creme" finds "Crème brûlée". */
const wordsOf = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .match(/[\p{L}\p{N}]+/gu) ?? [];

/** The texts come from stored documents: what is no text is passed over. */
export type Entry<Hit> = { hit: Hit; name: unknown; otherTexts: unknown[] };

const wordsIn = (texts: unknown[]) => wordsOf(texts.filter((t) => typeof t === 'string').join(' '));

/** Each is held against every entry, so a pasted book would stop the back end for minutes. */
const MOST_WORDS = 32;

/** Every word of the query must be found. What has them in its name comes first. */
export function bestMatches<Hit>(entries: Entry<Hit>[], query: string): Hit[] {
  const wanted = wordsOf(query).slice(0, MOST_WORDS);
  const weigh = ({ name, otherTexts }: Entry<Hit>) => {
    const [title, rest] = [wordsIn([name]), wordsIn(otherTexts)];
    return wanted.map((word): number => {
      if (title.some((found) => found.startsWith(word))) return 3;
      // Many languages write words together: "kuchen" is in "Zwetschgenkuchen".
      if (title.some((found) => found.includes(word))) return 2;
      return rest.some((found) => found.startsWith(word)) ? 1 : 0;
    });
  };
  if (query.trim() && !wanted.length) return [];
  return entries
    .map((entry) => ({ hit: entry.hit, weights: weigh(entry) }))
    .filter(({ weights }) => !weights.includes(0))
    .map(({ hit, weights }) => ({ hit, score: weights.reduce((sum, one) => sum + one, 0) }))
    .sort((a, b) => b.score - a.score)
    .map(({ hit }) => hit);
}
