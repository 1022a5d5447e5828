const PATIENCE_MS = 1500;

/**
 * The list shows a write at once and the store sends it when it can, so nobody is kept waiting in a
 * shop without reception. Undefined while the work is still on its way: it can yet be refused, and
 * has to report that by itself.
 */
export function waitBriefly<Result>(work: Promise<Result>): Promise<Result | undefined> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(resolve, PATIENCE_MS, undefined);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
