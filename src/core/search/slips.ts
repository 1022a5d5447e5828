/** Shorter ones are too near to other words: "paste" to "pasta", "poire" to "poivre". */
const SHORTEST_PAIR = 13;

const undoubled = (word: string) => word.replace(/(\p{L})\1/gu, '$1');

/** Whether two words differ in doubled letters only, or long ones in one slip of the finger. */
export function isSlip(typed: string, word: string): boolean {
  // The first letter is seldom wrong.
  if (typed[0] !== word[0] || Math.abs(typed.length - word.length) > 2) return false;
  const [a, b] = [undoubled(typed), undoubled(word)];
  if (a === b) return true;
  if (a.length + b.length < SHORTEST_PAIR) return false;
  let same = 0;
  while (a[same] === b[same]) same++;
  const [x, y] = [a.slice(same), b.slice(same)];
  const isOther = x.slice(1) === y.slice(1);
  const isExtra = x.slice(1) === y || x === y.slice(1);
  return isOther || isExtra || (x[0] === y[1] && x[1] === y[0] && x.slice(2) === y.slice(2));
}
