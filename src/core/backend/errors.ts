/** The access rules refused a read or a write. */
export function isPermissionDeniedError(error: unknown): boolean {
  const { code, message } = Object(error);
  return (
    code === 'permission-denied' ||
    /permission-denied|Missing or insufficient permissions/.test(String(message))
  );
}

/** What the document store says by itself where it knows that it has no answer. */
export const unreachable = () =>
  Object.assign(new Error('The document store cannot be reached.'), { code: 'unavailable' });

/** Whether the back end couldn't be reached, or not in time. */
export const isConnectionFailure = (error: unknown): boolean =>
  ['unavailable', 'deadline-exceeded', 'auth/network-request-failed'].includes(Object(error).code);
