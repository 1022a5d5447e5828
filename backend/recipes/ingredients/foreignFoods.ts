import { fold, phrasesOf } from '../words';
import { FOREIGN_FOOD_TABLE } from './foreignFoodTable';

const aisles = new Map(
  Object.entries(FOREIGN_FOOD_TABLE).flatMap(([aisle, names]) =>
    phrasesOf(fold(names)).map((name) => [name, aisle] as const),
  ),
);

const UNSPACED = /[\u3040-\ud7af]+/g;
const MOST_SIGNS = 6;

/**
 * The aisle of a food that isn't named in English. Most languages say first what a thing is
 * ("huile d'olive"); Chinese, Japanese and Korean say it last.
 */
export function foreignAisle(name: string): string | undefined {
  const folded = fold(name);
  const words = folded.match(/[\p{L}\p{M}]{1,40}/gu) ?? [];
  const keys = [
    ...(folded.match(UNSPACED) ?? []).flatMap(runsFromEnd),
    ...words.flatMap((_, i) => keysAt(words, i)),
  ];
  return aisles.get(keys.find((key) => aisles.has(key)) ?? '');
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
