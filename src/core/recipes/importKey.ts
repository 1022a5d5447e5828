import { deviceOwner } from '#/core/backend/offline';
import { keepUnsent, sendUnsent, takeUnsent } from '#/core/backend/offline/unsentWork';
import type { HttpApiResult } from '#/core/http/httpApi';
import { uuid } from '#/platform/device/uuid';

/** By what was sent, the keys of imports that the back end may have without having said so. */
const unconfirmed = new Map<string, Key>();

type Key = {
  import_key: string;
  /** By a start of the app, not by somebody who asks for it: it brings back nothing. */
  is_resent?: true;
};

/**
 * An import may arrive and its answer get lost. Until one is confirmed, the same link, text or photos
 * go out under the same key, by whichever road, and the back end makes one recipe of them.
 */
export async function withImportKey<Request extends object>(
  request: Request,
  post: (keyed: Request) => Promise<HttpApiResult>,
): Promise<HttpApiResult> {
  await recallKeys();
  const content = contentOf(request);
  const key = keyOf(content);
  const result = await post({ ...request, ...key });
  if (result.ok && unconfirmed.get(content) === key) unconfirmed.delete(content);
  return result;
}

/** The same in whatever order the parts were put together. */
const contentOf = (request: object) => JSON.stringify(Object.entries(request).sort());

function keyOf(content: string): Key {
  const key = unconfirmed.get(content) ?? { import_key: uuid() };
  unconfirmed.set(content, key);
  return key;
}

const IMPORTS = 'imports';

type Kept<Request> = { key: string; request: Request };

let recalled: { owner?: string; isDone: Promise<void> } = { isDone: Promise.resolve() };

/** After an end in the midst of an import a phone may hand over once more what was shared then. */
function recallKeys(): Promise<void> {
  const owner = deviceOwner();
  if (recalled.owner !== owner) recalled = { owner, isDone: readKeys() };
  return recalled.isDone;
}

async function readKeys() {
  for (const { work, putBack } of await takeUnsent<Kept<object>>(IMPORTS)) {
    unconfirmed.set(contentOf(work.request), { import_key: work.key });
    putBack();
  }
}

/** From the moment in which somebody hands it over until it is taken or given up. */
export async function whileImportKept<Request extends object, Result>(
  request: Request,
  run: () => Promise<Result>,
): Promise<Result> {
  const owner = deviceOwner();
  const isKept = recallKeys().then(() => {
    if (deviceOwner() !== owner) return undefined;
    const { import_key: key } = keyOf(contentOf(request));
    return keepUnsent(IMPORTS, { key, request } satisfies Kept<Request>);
  });
  try {
    // It begins by showing something, so it doesn't wait.
    return await run();
  } finally {
    void isKept.then((forget) => forget?.());
  }
}

/** Sends what earlier runs of the app didn't get to the back end, under the keys of then. */
export async function sendKeptImports<Request extends object>(
  send: (request: Request) => Promise<void>,
  failsForGood: (error: unknown) => boolean,
): Promise<void> {
  await recallKeys();
  await sendUnsent<Kept<Request>>(
    IMPORTS,
    async ({ key: import_key, request }) => {
      const content = contentOf(request);
      unconfirmed.set(content, { import_key, is_resent: true });
      try {
        await send(request);
      } finally {
        unconfirmed.set(content, { import_key });
      }
    },
    failsForGood,
  );
}
