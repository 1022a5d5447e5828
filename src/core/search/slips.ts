/** Shorter ones are too near to other words: "paste" to "pasta", "poire" to "poivre". */
const SHORTEST_PAIR = 13;
/** Two letters in the wrong order, as in "ceasar", are seldom another word. */
const SHORTEST_SWAPPED = 12;
/** Nor may others go on after a slip: "brioche" isn't how "brochettes" begins. */
const SHORTEST_BEGINNING = 8;

const undoubled = (word: string) => word.replace(/(\p{L})\1+/gu, '$1');

/**
 * Whether two words differ in doubled letters only, or long ones in one slip of the finger.
 * The typed one may be how the other begins, as "zuchini" begins "Zucchinisuppe".
 */
export function isSlip(typed: string, word: string): boolean {
  // The first letter is seldom wrong.
  if (typed[0] !== word[0]) return false;
  const [a, b] = [undoubled(typed), undoubled(word)];
  if (a === b || (a.length > 4 && b.startsWith(a))) return true;
  if (a.length + b.length < SHORTEST_SWAPPED) return false;
  const isSame = (x: string, y: string) =>
    x === y || (typed.length >= SHORTEST_BEGINNING && x !== '' && y.startsWith(x));
  let same = 0;
  while (a[same] === b[same]) same++;
  const [x, y] = [a.slice(same), b.slice(same)];
  if (x[0] === y[1] && x[1] === y[0] && isSame(x.slice(2), y.slice(2))) return true;
  const isExtra = isSame(x.slice(1), y) || isSame(x, y.slice(1));
  return a.length + b.length >= SHORTEST_PAIR && (isExtra || isSame(x.slice(1), y.slice(1)));
}
