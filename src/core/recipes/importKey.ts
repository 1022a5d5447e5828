import { sendUnsent, whileKept } from '#/core/backend/offline/unsentWork';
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
  const content = contentOf(request);
  const key = keyOf(content);
  const result = await post({ ...request, import_key: key });
  if (result.ok && unconfirmed.get(content) === key) unconfirmed.delete(content);
  return result;
}

/** The same in whatever order the parts were put together. */
const contentOf = (request: object) => JSON.stringify(Object.entries(request).sort());

function keyOf(content: string): string {
  const key = unconfirmed.get(content) ?? uuid();
  unconfirmed.set(content, key);
  return key;
}

const IMPORTS = 'imports';

type Kept<Request> = { key: string; request: Request };

/** From the moment in which somebody hands it over until it is taken or given up. */
export const whileImportKept = <Request extends object, Result>(
  request: Request,
  run: () => Promise<Result>,
) => {
  const kept: Kept<Request> = { key: keyOf(contentOf(request)), request };
  return whileKept(IMPORTS, kept, run);
};

/** Sends what earlier runs of the app didn't get to the back end, under the keys of then. */
export const sendKeptImports = <Request extends object>(
  send: (request: Request) => Promise<void>,
  failsForGood: (error: unknown) => boolean,
) =>
  sendUnsent<Kept<Request>>(
    IMPORTS,
    async ({ key, request }) => {
      unconfirmed.set(contentOf(request), key);
      await send(request);
      // After such an end a phone may hand over what was shared once more.
      unconfirmed.set(contentOf(request), key);
    },
    failsForGood,
  );
