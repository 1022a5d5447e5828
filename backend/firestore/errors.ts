/** The failures that the SDK tells apart, with their number on a channel and their HTTP status. */
export const failures = {
  INVALID_ARGUMENT: [3, 400],
  NOT_FOUND: [5, 404],
  ALREADY_EXISTS: [6, 409],
  PERMISSION_DENIED: [7, 403],
  FAILED_PRECONDITION: [9, 400],
  ABORTED: [10, 409],
  INTERNAL: [13, 500],
  UNAUTHENTICATED: [16, 401],
} as const;

export class StoreError extends Error {
  constructor(
    readonly status: keyof typeof failures,
    message: string,
  ) {
    super(message);
  }
}

export const invalid = (message: string) => new StoreError('INVALID_ARGUMENT', message);

export const denied = () =>
  new StoreError('PERMISSION_DENIED', 'Missing or insufficient permissions.');

/** What the SDK is told of any failure; unforeseen ones are also written to the log. */
export function describeFailure(error: unknown) {
  if (!(error instanceof StoreError)) console.error('The document store failed:', error);
  const status = error instanceof StoreError ? error.status : 'INTERNAL';
  const message = error instanceof Error ? error.message : String(error);
  const [code, httpStatus] = failures[status];
  return { code, httpStatus, status, message };
}
