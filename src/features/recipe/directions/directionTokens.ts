/*
 * Cuts the text of a direction into typed tokens, so that times, amounts and ingredient words can
 * be told apart. The text is normalized first, findTimes then claims its stretches, and the gaps
 * between them are read by sticky patterns. As long as the times come in order and don't overlap,
 * the joined token values give back the normalized text.
 */
import { findTimes } from '#/core/measurement/times/findTimes';

import { normalizeDirectionTimeText } from './directionTime';

export type DirectionTokenType =
  | 'time'
  | 'caps'
  | 'fraction'
  | 'ingredient'
  | 'number_range'
  | 'temperature'
  | 'measurement'
  | 'number'
  | 'word'
  | 'punctuation'
  | 'whitespace'
  | 'unknown';

export type DirectionToken = { type: DirectionTokenType; value: string };

// The engine's own word boundary takes "ü" for a gap, and the H of "Hühner" for an hour.
const LETTER_OR_DIGIT = String.raw`[\w\u00C0-\u00D6\u00D8-\u00F6\u00F8-\u024F\u0300-\u052F\u1E00-\u1EFF]`;
/**
 * The neighbours are only looked at, not consumed. In "Add" the caps rule fails, as a letter
 * follows the "A", and the word rule takes it whole.
 */
const word = (pattern: string) => `(?<!${LETTER_OR_DIGIT})(?:${pattern})(?!${LETTER_OR_DIGIT})`;

const MEASURES =
  'cups?|teaspoons?|tablespoons?|ounces?|grams?|kilograms?|pounds?|liters?|milliliters?';

/** At each place of a text, the first rule that matches there decides. */
const rules: [DirectionTokenType, RegExp][] = [
  ['fraction', new RegExp(word(String.raw`\d+\/\d+`), 'y')],
  ['caps', new RegExp(word('[A-Z]+'), 'y')],
  ['temperature', new RegExp(word(String.raw`\d+\s*degrees?°?[FfCc]?`), 'y')],
  ['measurement', new RegExp(word(MEASURES), 'iy')],
  ['word', /[A-Za-z]+/y],
  ['number_range', new RegExp(word(String.raw`\d+\s*-\s*\d+`), 'y')],
  ['number', new RegExp(word(String.raw`\d+`), 'y')],
  ['punctuation', /[,;!?]/y],
  ['whitespace', /\s+/y],
  ['unknown', /\S+/y],
];

export function tokenizeDirection(
  direction: string,
  ingredientWords?: ReadonlySet<string>,
): DirectionToken[] {
  const text = normalizeDirectionTimeText(direction);
  const tokens: DirectionToken[] = [];
  let position = 0;
  const readUntil = (end: number) => {
    while (position < end) {
      const token = tokenAt(text, position, end);
      // The lookup minds case and sees plain words only: "SALT" is caps and "cups" a measurement
      // before it gets here.
      const isIngredient = token.type === 'word' && ingredientWords?.has(token.value);
      tokens.push(isIngredient ? { ...token, type: 'ingredient' } : token);
      position += token.value.length;
    }
  };
  for (const { start, end } of findTimes(text, text)) {
    readUntil(start);
    tokens.push({ type: 'time', value: text.slice(start, end) });
    position = end;
  }
  readUntil(text.length);
  return tokens;
}

function tokenAt(text: string, position: number, end: number): DirectionToken {
  for (const [type, pattern] of rules) {
    // The patterns are shared between calls and exec moves lastIndex, so it has to be set before
    // each try.
    pattern.lastIndex = position;
    // A match may run into the time that follows: in "(10 minutes" the last rule reads "(10",
    // which is cut to "(".
    const value = pattern.exec(text)?.[0].slice(0, end - position);
    if (value) return { type, value };
  }
  return { type: 'unknown', value: text.slice(position, end) };
}
