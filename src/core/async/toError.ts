/** Anything can be thrown; screens want an `Error`, without a message where it brought no words. */
export function toError(thrown: unknown): Error {
  if (thrown instanceof Error) return thrown;
  const words: unknown = typeof thrown === 'string' ? thrown : Object(thrown).message;
  return new Error(typeof words === 'string' ? words : '');
}
