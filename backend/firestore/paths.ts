/** The last segment. */
export const idOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);

/** Everything before the last segment: of a document its collection, of a collection its document. */
export const parentOf = (path: string) => path.slice(0, Math.max(0, path.lastIndexOf('/')));

type PathPattern = (path: string) => Record<string, string> | undefined;

/**
 * Reads `users/{uid}/recipes/{id}` and gives the names in braces for a path that fits.
 * `{rest=**}` at the end stands for one segment or more.
 */
export function pathPattern(pattern: string): PathPattern {
  const parts = pattern.split('/').map((part) => ({
    text: part,
    name: part.match(/^\{(\w+)(?:=\*\*)?\}$/)?.[1],
  }));
  const open = pattern.endsWith('=**}');
  return (path) => {
    const segments = path.split('/');
    if (open ? segments.length < parts.length : segments.length !== parts.length) return undefined;
    const params: Record<string, string> = {};
    for (const [i, { text, name }] of parts.entries()) {
      const segment = segments[i] ?? '';
      if (name) params[name] = segment;
      else if (text !== segment) return undefined;
    }
    const last = parts.at(-1)?.name;
    if (open && last) params[last] = segments.slice(parts.length - 1).join('/');
    return params;
  };
}
