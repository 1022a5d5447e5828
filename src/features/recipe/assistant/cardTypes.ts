/** The values also name the cards in product events. */
export const AskKiroCardType = {
  SCALE_AND_CONVERT: 'ask-kiro-1',
  GROCERY_LIST: 'ask-kiro-2',
} as const;
export type AskKiroCardType = (typeof AskKiroCardType)[keyof typeof AskKiroCardType];
