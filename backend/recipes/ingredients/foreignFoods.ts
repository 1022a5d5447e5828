import { fold, phrasesOf } from '../words';
import { FOREIGN_FOOD_TABLE } from './foreignFoodTable';
import { GROCERY_WORDS } from './groceryWords';

type Aisles = ReadonlyMap<string, string>;

const aislesOf = (rows: [aisle: string, names: string][]): Aisles =>
  new Map(
    rows.flatMap(([aisle, names]) =>
      phrasesOf(fold(names)).map((name) => [wordsIn(name, /[\p{L}\p{M}*]+/gu).join(' '), aisle]),
    ),
  );

const shared = aislesOf(Object.entries(FOREIGN_FOOD_TABLE));
const own = new Map(
  Object.entries(GROCERY_WORDS).map(([language, table]) => {
    const rows = table
      .trim()
      .split('\n')
      .map((row) => row.split(': ') as [string, string]);
    return [language, aislesOf(rows)];
  }),
);

/** For who doesn't say in which language they write. Where two don't mean the same, nobody knows. */
const anywhere = new Map<string, string | undefined>();
for (const [key, aisle] of [...own.values()].flatMap((aisles) => [...aisles])) {
  // The French tea is written like an English "the".
  if (/^[a-z]{1,3}$/.test(key)) continue;
  anywhere.set(key, (anywhere.has(key) ? anywhere.get(key) : aisle) === aisle ? aisle : undefined);
}
for (const [key, aisle] of shared) anywhere.set(key, aisle);

/** "Pasta do zębów" is one thing, and no pasta. */
export function aisleOfPhrase(name: string): string | undefined {
  const words = wordsIn(fold(name), WORDS);
  return words.length > 1 ? anywhere.get(words.join(' ')) : undefined;
}

const WORDS = /[\p{L}\p{M}]{1,40}/gu;
const UNSPACED = /[\u3040-\ud7af]+/g;
const MOST_SIGNS = 10;

/**
 * The aisle of a food that isn't named in English. Most languages say first what a thing is
 * ("huile d'olive"); Chinese, Japanese and Korean say it last.
 */
export function foreignAisle(name: string, language?: string): string | undefined {
  const folded = fold(name);
  const words = wordsIn(folded, WORDS);
  const keys = [
    words.join(' '),
    ...wordsIn(folded, UNSPACED).reverse().flatMap(runsFromEnd),
    ...words.flatMap((_, i) => keysAt(words, i)),
  ];
  const aisles = language ? own.get(language) : anywhere;
  const key = keys.find((phrase) => aisles?.has(phrase) || shared.has(phrase)) ?? '';
  return aisles?.has(key) ? aisles.get(key) : shared.get(key);
}

function wordsIn(text: string, word: RegExp): string[] {
  return text.match(word) ?? [];
}

function keysAt(words: string[], at: number): string[] {
  const word = words[at] ?? '';
  // "Un" is flour in Turkish, but an article elsewhere.
  const isLittle = /^[a-z]{1,2}$/.test(word) && at < words.length - 1;
  if (isLittle) return [];
  const phrases = [3, 2, 1].map((length) => words.slice(at, at + length).join(' '));
  const parts = [...word].flatMap((_, cut) => [
    `*${word.slice(cut)}`,
    `${word.slice(0, word.length - cut)}*`,
  ]);
  return [...phrases, ...parts];
}

function runsFromEnd(signs: string): string[] {
  const runs: string[] = [];
  for (let end = signs.length; end > 0; end--) {
    for (let start = Math.max(0, end - MOST_SIGNS); start < end; start++) {
      runs.push(signs.slice(start, end));
    }
  }
  return runs;
}
