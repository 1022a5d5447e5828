/**
 * An upload that got no answer. Each system has words of its own for that, and iPhones say them in the
 * person's language, so nobody can know them all.
 */
export const lostConnection = (words: string) =>
  Object.assign(new Error(`Network request failed: ${words}`), { code: 'unavailable' });
