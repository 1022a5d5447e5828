import { allWritings, plainWords } from '#/core/search/words';

/** The texts come from stored documents: what is no text is passed over. */
export type Entry<Hit> = { hit: Hit; name: unknown; otherTexts: unknown[] };

/** A pasted book, in a query or a recipe, would hold up the back end. */
const MOST_WORDS = 32;
const LONGEST_WORD = 100;
const LONGEST_TEXT = 20_000;

const wordsIn = (texts: unknown[]) =>
  allWritings(
    texts
      .filter((text) => typeof text === 'string')
      .join(' ')
      .slice(0, LONGEST_TEXT),
  );

/** "Mac & Cheese" is also typed as "mac and cheese". */
const AND = new Set('and n und et y e en og och ve i и و'.split(' '));

/**
 * These are looked for within words, too. Short ones are in too many others, as "ice" is in "rice",
 * but not in scripts without spaces or with articles that are part of the word.
 */
const FOUND_WITHIN = /^.{6}|[\u0590-\u06ff\u0e00-\u0e7f\u1100-\u11ff\u3040-\u9fff]/u;

/** Finds a whole word that differs by one slip of the finger, or by an "s" at the end. */
function slipsOf(word: string): RegExp | undefined {
  const letters = [...word];
  if (letters.length < 4 || letters.length > 30) return undefined;
  const ways = letters.map((letter, i) => {
    const [before, next = ''] = [letters.slice(0, i).join(''), letters[i + 1]];
    const after = letters.slice(i + 2).join('');
    return `${before}(?:.?${next}|.${letter}${next}|${next}${letter})${after}`;
  });
  // The first letter is seldom wrong, and short words are one letter away from many others.
  const slips = letters.length > 4 ? ways.slice(1) : [];
  return new RegExp(` (?:${[word.replace(/s$/, ''), ...slips].join('|')})s?(?= |$)`, 'u');
}

function wantedIn(query: string) {
  const words = plainWords(query).split(' ').filter(Boolean).slice(0, MOST_WORDS);
  const telling = words.filter((word) => !AND.has(word));
  return (telling.length ? telling : words).map((typed) => {
    const word = typed.slice(0, LONGEST_WORD).replace(/^ال(?=..)/, '');
    return {
      word,
      isWithin: FOUND_WITHIN.test(word),
      // "One-Pot" is also typed as "onepot", and "Nonna's" as "nonnas".
      inName: new RegExp(` ${[...word].join(' ?')}`, 'u'),
      slips: slipsOf(word),
    };
  });
}

/** Every word of the query must be found. What has them in its name comes first. */
export function bestMatches<Hit>(entries: Entry<Hit>[], query: string): Hit[] {
  const wanted = wantedIn(query);
  const signs = query.trim();
  if (signs && !wanted.length) {
    return entries
      .filter(({ name }) => typeof name === 'string' && name.includes(signs))
      .map(({ hit }) => hit);
  }
  const weighed = entries.map(({ hit, name, otherTexts }) => {
    const title = wordsIn([name]);
    let rest: string | undefined;
    const weights = wanted.map(({ word, isWithin, inName }): number => {
      if (inName.test(title)) return 3;
      // Many languages write words together: "kuchen" is in "Zwetschgenkuchen".
      if (title.includes(word)) return 2;
      rest ??= wordsIn(otherTexts);
      return rest.includes(isWithin ? word : ` ${word}`) ? 1 : 0;
    });
    return { hit, title, weights };
  });
  // Where a name has all that was typed, nothing was mistyped.
  if (!weighed.some(({ weights }) => Math.min(...weights) > 1)) {
    for (const { title, weights } of weighed) {
      for (const [i, { slips }] of wanted.entries()) {
        if (!weights[i] && slips?.test(title)) weights[i] = 0.5;
      }
    }
  }
  return weighed
    .filter(({ weights }) => !weights.includes(0))
    .map(({ hit, weights }) => ({ hit, score: weights.reduce((sum, one) => sum + one, 0) }))
    .sort((a, b) => b.score - a.score)
    .map(({ hit }) => hit);
}
