import { HARMLESS_WORDS, SHORT_SLURS, SLURS } from './slurs';

const SLUR = new RegExp(`${SLURS.join('|')}|(?<![a-z])(?:${SHORT_SLURS.join('|')})(?![a-z])`, 'g');

const isRepeatedCharacterOnly = (name: string) => /^(.)\1{3,}$/is.test(name);

/**
 * A harmless word excuses only what it overlaps: "cocktail" passes, what follows it may not. One that
 * is a mere piece of the offensive word excuses nothing.
 */
function isExcused(name: string, start: number, end: number) {
  return HARMLESS_WORDS.some((word) => {
    const found = name.indexOf(word, start - word.length + 1);
    const isPiece = found >= start && found + word.length <= end;
    return found !== -1 && found < end && !isPiece;
  });
}

export function usernameContainsSlur(name: string) {
  if (isRepeatedCharacterOnly(name)) return false;
  const letters = name.replace(/\d/g, '').toLowerCase();
  return [...letters.matchAll(SLUR)].some(
    ({ index, 0: slur }) => !isExcused(letters, index, index + slur.length),
  );
}

/** The message reads the same in every language of the app. */
export function getUsernameSlurError(name: string) {
  return usernameContainsSlur(name) ? 'Username contains inappropriate language' : null;
}
