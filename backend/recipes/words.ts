import { LIST_SIGNS } from '#/core/listSigns';
import { inOurDigits } from '#/core/measurement/numberWords';

const PLAIN: Record<string, string> = { ı: 'i', ł: 'l', ك: 'ک', ي: 'ی', '’': "'" };

/** In lower case, without accents and in our digits, letter for letter: places in it are places in the text. */
export const fold = (text: string) =>
  inOurDigits(text)
    .replace(/[À-ɏḀ-ỿΆ-ώЁё]/g, (letter) => letter.normalize('NFD').charAt(0))
    .toLowerCase()
    .replace(/[ıłكي’]/g, (letter) => PLAIN[letter] ?? letter);

/** The phrases of a table, which has commas or line breaks between them. */
export const phrasesOf = (table: string) => table.trim().split(/\s*[,\n]\s*/);

/** A pattern for any phrase of a table in folded text; the longest that fits is found. */
export const anyOf = (table: string) =>
  `(?:${phrasesOf(fold(table))
    .sort((a, b) => b.length - a.length)
    .map((phrase) => phrase.replace(/[.*+?^${}()|[\]\\]/g, '\\$&'))
    .join('|')})`;

/** Scripts that put no spaces between their words, or none before an ending. */
export const UNSPACED = String.raw`[\u0e00-\u0e7f\u3040-\u9fff\uac00-\ud7af]`;
export const WORD_START = String.raw`(?:(?<![\p{L}\p{M}])|(?=${UNSPACED}))`;
export const WORD_END = String.raw`(?:(?![\p{L}\p{M}])|(?<=${UNSPACED})|(?=${UNSPACED}))`;

/** Finds a phrase of the table as whole words in folded text. */
export const wordsPattern = (table: string) =>
  new RegExp(`${WORD_START}${anyOf(table)}${WORD_END}`, 'u');

/** A sign of Chinese or Japanese says as much as half a word. */
export const wordCount = (text: string) =>
  text.split(' ').length + (text.match(/[\u3040-\u9fff]/g)?.length ?? 0) / 2.5;

/** What two ways of writing the same line have in common. */
export const comparable = (text: string) =>
  fold(text.normalize('NFKC')).replace(/[^\p{L}\p{N}]/gu, '');

const BULLET = new RegExp(
  String.raw`^(?:\d\ufe0f?\u20e3|[\s\-–—*${LIST_SIGNS}]\ufe0f?)+(?=\S)`,
  'u',
);

/** One line without its bullet, with plain spaces and slashes. */
export const tidyLine = (line: string) =>
  line
    .replace(/[\u00ad\u200b\ufeff]/g, '')
    .replace(/\s+/g, ' ')
    .replace(/⁄/g, '/')
    .replace(BULLET, '')
    .trim();
