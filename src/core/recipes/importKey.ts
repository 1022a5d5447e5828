import { keepUnsent, takeUnsent, type UnsentWork } from '#/core/backend/offline/unsentWork';
import type { HttpApiResult } from '#/core/http/httpApi';
import { uuid } from '#/platform/device/uuid';

/** By what was sent, the keys of imports that the back end may have without having said so. */
const unconfirmed = new Map<string, string>();

/**
 * An import may arrive and its answer get lost. Until one is confirmed, the same link, text or photos
 * go out under the same key, by whichever road, and the back end makes one recipe of them.
 */
export async function withImportKey<Request extends object>(
  request: Request,
  post: (keyed: Request) => Promise<HttpApiResult>,
): Promise<HttpApiResult> {
  const content = JSON.stringify(request);
  const key = keyOf(content);
  const result = await post({ ...request, import_key: key });
  if (result.ok && unconfirmed.get(content) === key) unconfirmed.delete(content);
  return result;
}

function keyOf(content: string): string {
  const key = unconfirmed.get(content) ?? uuid();
  unconfirmed.set(content, key);
  return key;
}

const IMPORTS = 'imports';

type Kept<Request> = { key: string; request: Request };

/** From the moment in which it is handed over. Gives the function that ends it. */
export const keepImport = <Request extends object>(request: Request) =>
  keepUnsent(IMPORTS, { key: keyOf(JSON.stringify(request)), request } satisfies Kept<Request>);

/** What earlier runs of the app didn't get to the back end. It goes out under the keys of then. */
export async function takeKeptImports<Request>(): Promise<UnsentWork<Request>[]> {
  return (await takeUnsent<Kept<Request>>(IMPORTS)).map(({ work: { key, request }, ...ends }) => {
    unconfirmed.set(JSON.stringify(request), key);
    return { work: request, ...ends };
  });
}
