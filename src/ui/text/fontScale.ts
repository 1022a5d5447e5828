import { type TextProps, type TextStyle, useWindowDimensions } from 'react-native';

import { fittingText, wholeWords } from '#/platform/screen/fittingText';

/** How far the phone's font-size setting may enlarge text, and how far a one-line label may shrink. */
export const TEXT_MAX_FONT_MULTIPLIER_CONTENT = 1.3;
export const TEXT_MAX_FONT_MULTIPLIER_CHROME = 1.15;
export const TEXT_MIN_SCALE_TAB = 0.75;
export const TEXT_MIN_SCALE_COMPACT = 0.75;

/** By how much the phone's setting enlarges text, for what has to make room for it. */
export function useTextScale() {
  const { fontScale = 1 } = useWindowDimensions();
  return Math.min(fontScale, TEXT_MAX_FONT_MULTIPLIER_CONTENT);
}

/** For a label of one line whose translations may be longer than its place. */
export const FITTING_LINE = {
  numberOfLines: 1,
  adjustsFontSizeToFit: true,
  minimumFontScale: TEXT_MIN_SCALE_COMPACT,
};

/** The same on a button that is high enough for two. */
export const FITTING_LABEL = { ...FITTING_LINE, numberOfLines: 2 };

const HEADING_SIZE = 20;

/** What a text takes so that it fits: one that is asked to shrink, and a heading with a long word. */
export function fitting(text: TextProps, { fontSize = 0 }: TextStyle) {
  if (text.adjustsFontSizeToFit) return fittingText(text);
  const words = [text.children].flat().filter((part) => typeof part === 'string');
  // Android heeds a soft hyphen only where it may hyphenate.
  const long = fontSize >= HEADING_SIZE ? /\S{10}|\u00AD/ : /\u00AD/;
  return words.some((part) => long.test(part)) && wholeWords;
}
