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
  const key = unconfirmed.get(content) ?? uuid();
  unconfirmed.set(content, key);
  const result = await post({ ...request, import_key: key });
  if (result.ok && unconfirmed.get(content) === key) unconfirmed.delete(content);
  return result;
}
