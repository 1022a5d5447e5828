export const SHORT_TIMEOUT_MS = 10_000;

export class TimeLimitError extends Error {
  readonly code = 'deadline-exceeded';

  constructor() {
    super('Request timed out');
  }
}

/**
 * Stops waiting, not the work: without a connection the document store keeps a write and sends it
 * later. So whatever may be tried again has to write under the same id both times.
 */
export function withTimeLimit<Result>(work: Promise<Result>, ms = SHORT_TIMEOUT_MS) {
  return new Promise<Result>((resolve, reject) => {
    const timer = setTimeout(() => reject(new TimeLimitError()), ms);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
