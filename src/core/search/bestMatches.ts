import pluralize from 'pluralize';

import { otherForms } from './forms';
import { isSlip } from './slips';
import { hasParts, UNSPACED } from './unspaced';
import { whileTyped, writingsOf } from './words';

/** The texts come from stored documents: what is no text is passed over. */
export type Entry<Hit> = { hit: Hit; name: unknown; otherTexts?: unknown[] };

/** A pasted book, in a query or a recipe, would hold up everybody. */
const LONGEST_QUERY = 200;
const LONGEST_TEXT = 20_000;

const wordsIn = (texts: unknown[]) => {
  const text = texts.filter((one) => typeof one === 'string').join(' ');
  return `${writingsOf(text.slice(0, LONGEST_TEXT)).join('')} `;
};

/** "Mac & Cheese" is also typed as "mac and cheese", and "Soupe aux lentilles" as "soupe de lentilles". */
const LITTLE = new Set(
  `and an n und et y e en og och i si ve dan at и و और
  with of the a in for from my mit von vom der die das im aus de du des la le les au aux avec con el los las al
  di della del alla allo alle ai com do da dos ao van met het een voor med av af pa til z ze w na do cu din ile
  с со из в на dengan untuk ng sa עם של مع في من با का की के में`.split(/\s+/),
);

/** Tells how well an entry has one word of the query, in any of the ways to write it. */
function weigherOf(ways: string[]) {
  const [word = ''] = ways;
  const isUnspaced = UNSPACED.test(word);
  const isIn = (text: string, before = '', after = '') =>
    ways.some((way) => text.includes(before + way + after));
  // "One-Pot" is also typed as "onepot". Short words would be found in "a simple".
  const apart = isUnspaced || word.length > 4 ? new RegExp(` ${[...word].join(' ?')}`) : undefined;
  // What differs in a number, or in one sign of Chinese, is something else.
  const isSpelled = word.length > 3 && !isUnspaced && !/\d/.test(word);
  const forms = isSpelled ? [word, pluralize.singular(word)] : [];
  const others = otherForms(word);
  return (title: string, rest: string): number => {
    // Who types "pea" wants no peanuts, but "la" may become "lasagne".
    if (word.length > 2 && isIn(title, ' ', ' ')) return 4;
    if (isIn(title, ' ') || others?.test(title)) return 3;
    // Many languages write words together: "kuchen" is in "Zwetschgenkuchen".
    if (isIn(title) || apart?.test(title)) return 2;
    if (isUnspaced && hasParts(word, title, true)) return 1.5;
    if (isIn(rest, ' ')) return 1;
    // "Peppers" are in fewer recipes than "pepper".
    if (others?.test(rest)) return 0.7;
    // Short ones are in too many others, as "ice" is in "rice".
    if ((isUnspaced || word.length > 5) && isIn(rest)) return 0.5;
    if (isUnspaced && hasParts(word, title + rest, false)) return 0.5;
    return title.split(' ').some((other) => forms.some((form) => isSlip(form, other))) ? 0.5 : 0;
  };
}

/** Arabic and Hebrew write the article and "and" as part of the word. */
function withArticle(word: string): string[] {
  if (/^[הו][א-ת]{4}/.test(word)) return [word, word.slice(1)];
  const bare = word.replace(/^و?ال(?=..)/, '');
  return /^[\u0621-\u064a]/.test(word) ? [bare, `ال${bare}`] : [word];
}

function weighersIn(wanted: string[]) {
  const writings = wanted.map((text) => text.trim().split(' '));
  const words = (writings[0] ?? []).filter(Boolean);
  const isOnlyLittle = words.every((word) => LITTLE.has(word));
  return words.map((word, i) => ({
    isNeeded: isOnlyLittle || !LITTLE.has(word),
    weigh: weigherOf([
      ...new Set([...writings.flatMap((ways) => withArticle(ways[i] ?? word)), whileTyped(word)]),
    ]),
  }));
}

/** Every word of the query must be found. What has them in its name comes first. */
export function bestMatches<Hit>(entries: Entry<Hit>[], query: string): Hit[] {
  const wanted = writingsOf(query.slice(0, LONGEST_QUERY));
  const weighers = weighersIn(wanted);
  const [together = ''] = wanted;
  const whole = wordsIn([query]);
  const signs = query.trim();
  if (!weighers.length) {
    return entries
      .filter(({ name }) => !signs || (typeof name === 'string' && name.includes(signs)))
      .map(({ hit }) => hit);
  }
  return entries
    .map(({ hit, name, otherTexts = [] }) => {
      const [title, rest] = [wordsIn([name]), wordsIn(otherTexts)];
      const weights: number[] = [];
      const isFound = weighers.every(({ isNeeded, weigh }) => {
        const weight = weigh(title, rest);
        weights.push(weight);
        return weight > 0 || !isNeeded;
      });
      weights.push(title === whole ? 2 : Number(title.includes(together)));
      return { hit, score: isFound ? weights.reduce((sum, one) => sum + one, 0) : 0 };
    })
    .filter(({ score }) => score > 0)
    .sort((a, b) => b.score - a.score)
    .map(({ hit }) => hit);
}
