/** The access rules refused a read or a write. */
export function isPermissionDeniedError(error: unknown): boolean {
  const { code, message } = Object(error);
  return (
    code === 'permission-denied' ||
    /permission-denied|Missing or insufficient permissions/.test(String(message))
  );
}
