/** Letters that Unicode doesn't take apart, in the way in which many people type them. */
const TYPED: Record<string, string> = {
  ß: 'ss',
  œ: 'oe',
  æ: 'ae',
  ø: 'o',
  ł: 'l',
  đ: 'd',
  ı: 'i',
  ς: 'σ',
  ة: 'ه',
  ى: 'ي',
  ی: 'ي',
  ک: 'ك',
  ـ: '',
};
const OWN_LETTERS = new RegExp(`[${Object.keys(TYPED).join('')}]`, 'g');

/** Marks that are no accents but parts of letters: those of kana and of the scripts of India. */
const PARTS_OF_LETTERS = /[\u3099\u309a\u0900-\u093b\u093d-\u0fff]/;

const plainLetters = (text: string) =>
  text
    .normalize('NFKD')
    .replace(/\p{M}/gu, (mark) => (PARTS_OF_LETTERS.test(mark) ? mark : ''))
    .toLowerCase()
    .replace(/[ァ-ヶ]/g, (kana) => String.fromCharCode(kana.charCodeAt(0) - 0x60))
    .replace(OWN_LETTERS, (letter) => TYPED[letter] ?? letter)
    .replace(/[^\p{L}\p{N}\p{M}]/gu, ' ');

/** The words of a text however they are typed, with a space before each: " creme" for "Crème". */
export const plainWords = (text: string): string =>
  ` ${text}`
    .toLowerCase()
    .replace(/[\u0080-\uffff]+/g, plainLetters)
    .replace(/[^a-z0-9\u0080-\uffff]+/g, ' ');

const WRITTEN_OUT: Record<string, string> = { ä: 'ae', ö: 'oe', ü: 'ue', ø: 'oe', å: 'aa' };

/** Who has no "ä" on the keyboard types "Käse" as "Kase" or as "Kaese". */
export function allWritings(text: string): string {
  const letters = text.normalize().toLowerCase();
  const writtenOut = letters.replace(/[äöüøå]/g, (letter) => WRITTEN_OUT[letter] ?? letter);
  return plainWords(text) + (writtenOut === letters ? '' : plainWords(writtenOut));
}
