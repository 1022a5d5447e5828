/** Thai, Japanese and Chinese put no spaces between their words. */
export const UNSPACED = /[\u0e00-\u0e7f\u3040-\u9fff]/;
const SIGN = /[\u3400-\u9fff]/;
/** What a name may as well leave out between two words: "青椒炒肉丝" is "青椒肉丝", but "味噌煮" is no "味噌汁". */
const LITTLE_SIGN = /^[の的炒烧炖煮蒸拌煎]$/;
const LONGEST_PART = 8;

/**
 * Whether a text has all the words that are written together in one: "土豆牛肉" is in "土豆炖牛肉". In a name, a
 * single sign may be one of them, as "鶏" in "鶏の唐揚げ".
 */
export function hasParts(typed: string, text: string, isName: boolean): boolean {
  let words = 0;
  let end = 0;
  for (let start = 0; start < typed.length; start = end) {
    end = Math.min(start + LONGEST_PART, typed.length);
    while (end > start + 1 && !text.includes(typed.slice(start, end))) end--;
    const part = typed.slice(start, end);
    // Two syllables are in many words, two signs are one.
    const isWord = part.length > 2 || (part.length > 1 && SIGN.test(part));
    const isKnownSign = isName && SIGN.test(part) && text.includes(part);
    const isLittle = end < typed.length && LITTLE_SIGN.test(part);
    if (!isWord && !isKnownSign && !isLittle) return false;
    if (isWord) words++;
  }
  return words > 0;
}
