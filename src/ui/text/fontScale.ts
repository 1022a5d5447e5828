/** How far the phone's font-size setting may enlarge text, and how far a one-line label may shrink. */
export const TEXT_MAX_FONT_MULTIPLIER_CONTENT = 1.3;
export const TEXT_MAX_FONT_MULTIPLIER_CHROME = 1.15;
export const TEXT_MIN_SCALE_TAB = 0.75;
export const TEXT_MIN_SCALE_COMPACT = 0.75;
