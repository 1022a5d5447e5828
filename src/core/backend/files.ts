import { getCurrentBucket, getStorageServiceUrl } from '#/core/environment';
import { withoutDetails } from '#/core/media/details/withoutDetails';
import { type RetryOptions, withRetry } from '#/core/retry';
import { postFile } from '#/platform/media/files';
import { reachServer } from './reachServer';
import { FirebaseServices } from './services';

export type UploadSource = {
  /** A file of the device, or a `blob:` or `data:` address of the browser. */
  uri?: string | null;
  /** The contents themselves, in the browser only. */
  blob?: Blob;
  contentType?: string;
  onPercent?: (percent: number) => void;
};

let uploads = 0;

export const isUploading = () => uploads > 0;

/**
 * Stores the file under the path, in place of what was there, and gives the path. Without a connection
 * it fails soon, where an upload would be waited for.
 */
export async function uploadFile(
  path: string,
  source: UploadSource,
  retries?: RetryOptions,
): Promise<string> {
  uploads++;
  try {
    await reachServer();
    const send = () => sendFile(path, source);
    return await (retries ? withRetry(send, retries, { storagePath: path }) : send());
  } finally {
    uploads--;
  }
}

async function sendFile(path: string, { uri, blob, ...upload }: UploadSource): Promise<string> {
  if (!path || path.startsWith('/') || /\.\.|\\|\/\//.test(path)) {
    throw new Error('Invalid upload path');
  }
  const source = blob ?? uri;
  if (!source) throw new Error('There is no file to upload');
  const user = FirebaseServices.auth.currentUser;
  if (!user) throw new Error('User must be authenticated to upload files');
  const token = await user.getIdToken();
  if (!getCurrentBucket()) throw new Error('Missing Firebase storage bucket');

  const url = `${getStorageServiceUrl()}?name=${encodeURIComponent(path)}`;
  const headers = { Authorization: `Bearer ${token}` };
  // Whoever may see a photo can load this file.
  const { status, body } = await postFile(source, url, {
    ...upload,
    headers,
    prepare: withoutDetails,
  });
  if (status >= 200 && status < 300) return path;
  const message = `Firebase Storage REST upload failed (${status}): ${body.slice(0, 300)}`;
  throw Object.assign(new Error(message), { status });
}

/** Most people never need it, and the start does without. */
const storage = () => import('./storage');

const isMissing = (error: unknown) =>
  (error as { code?: string }).code === 'storage/object-not-found';

/** The address at which the file can be loaded, or null when there is no such file. */
export async function getStorageItem(path: string): Promise<string | null> {
  try {
    return await (await storage()).addressOf(path);
  } catch (error) {
    if (isMissing(error)) return null;
    throw error;
  }
}

/** The files directly in the folder, without those of its own folders. */
export async function listStorageItems(folder: string): Promise<{ fullPath: string }[]> {
  return (await storage()).filesIn(folder);
}

/** A file that is gone already is fine. */
export async function removeStorageItem(path: string): Promise<void> {
  try {
    await (await storage()).remove(path);
  } catch (error) {
    if (!isMissing(error)) throw error;
  }
}
