/** Ends a choice over a closed set of values: reaching it with any value fails loudly. */
export function exhaustiveCheck(_value: never, message: string): never {
  throw new Error(message);
}
