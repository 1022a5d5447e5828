export type RetryOptions = {
  /** Runs after the first one. */
  maxRetries?: number;
  initialDelayMs?: number;
  /** No wait is longer than this. */
  maxDelayMs?: number;
  /** How much longer each wait is than the one before. */
  backoffMultiplier?: number;
};

/**
 * Runs the operation again after passing failures, waiting longer each time. The last failure
 * carries `context`, which says what was being done.
 */
export async function withRetry<Result>(
  operation: () => Promise<Result>,
  {
    maxRetries = 3,
    initialDelayMs = 1000,
    maxDelayMs = 10_000,
    backoffMultiplier = 2,
  }: RetryOptions = {},
  context: Record<string, unknown> = {},
): Promise<Result> {
  for (let run = 0; ; run++) {
    try {
      return await operation();
    } catch (error) {
      if (run === maxRetries) throw withDetails(error, { retryAttempts: run + 1, context });
      if (!isRetryableError(error)) throw withDetails(error, { retryable: false, context });
    }
    const delay = initialDelayMs * backoffMultiplier ** run;
    // Devices that failed together don't come back together.
    const variation = delay * 0.2 * (Math.random() - 0.5);
    await wait(Math.min(delay + variation, maxDelayMs));
  }
}

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

const withDetails = (error: unknown, details: Record<string, unknown>) =>
  typeof error === 'object' && error !== null ? Object.assign(error, details) : error;

const PASSING_STATUSES: unknown[] = [408, 429, 500, 502, 503, 504];

export function isRetryableError(error: unknown): boolean {
  const { message, code, status } = Object(error) as Record<string, unknown>;
  const codeText = String(code ?? '').toLowerCase();
  return (
    /network|timeout|connection|econnreset|enotfound/i.test(String(message ?? '')) ||
    /unavailable|deadline-exceeded|aborted/.test(codeText) ||
    codeText === 'storage/retry-limit-exceeded' ||
    PASSING_STATUSES.includes(status)
  );
}
