import { type Line, lineOf, textOf } from './scan';

/** "%" and "¥" may be a half. */
const SIGNS = /^[^\p{L}\p{N}%¥]+$/u;

/** The parts without a list's dots, and without what the reader saw in pictures. */
export function withoutDots(parts: Line[]): Line[] {
  // A round dot may pass for a letter, and then does so in front of many lines.
  const round = ['e', 'o'].filter(
    (letter) => parts.filter((part) => textOf(part).match(`^${letter} \\d`)).length > 2,
  );
  return parts.flatMap(({ words }) => {
    const begin = words.findIndex(({ text }) => !SIGNS.test(text) && !round.includes(text));
    return begin < 0 ? [] : [lineOf(words.slice(begin))];
  });
}
