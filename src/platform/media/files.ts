import { File, Paths } from 'expo-file-system';

import { uuid } from '../device/uuid';
import { lostConnection } from './lostConnection';

export type FileInfo = { exists: boolean; size: number };

/** Photos and videos of one post travel one after the other: a phone has one slow connection. */
export const uploadsSideBySide = false;

export async function fileInfo(uri: string): Promise<FileInfo> {
  const { exists, size = 0 } = new File(uri).info();
  return { exists, size: size ?? 0 };
}

export const readBase64 = (uri: string): Promise<string> => new File(uri).base64();

/** Gives the address of the new file. */
export async function downloadToCache(url: string, name: string): Promise<string> {
  const file = await File.downloadFileAsync(url, new File(Paths.cache, name));
  return file.uri;
}

/** Whether the app itself made the file, and may delete it. */
export const isInCache = (uri: string): boolean => uri.startsWith(Paths.cache.uri);

/** A file that is gone already is fine. */
export async function deleteFile(uri: string): Promise<void> {
  const file = new File(uri);
  if (file.exists) file.delete();
}

type Upload = {
  headers: Record<string, string>;
  /** By default the type that the device knows the file by. */
  contentType?: string;
  onPercent?: (percent: number) => void;
  /** Gives what is posted in place of the file's bytes, which it may change. */
  prepare?: (bytes: Uint8Array<ArrayBuffer>) => Uint8Array<ArrayBuffer>;
};

/** Posts a file, which stays as it is. A blob is for the browser only. */
export async function postFile(
  source: string | Blob,
  url: string,
  { headers, contentType, onPercent, prepare }: Upload,
): Promise<{ status: number; body: string }> {
  if (typeof source !== 'string') throw new Error('A phone uploads files, not blobs.');
  const file = new File(source);
  const type = contentType || file.type || 'application/octet-stream';
  // A phone posts nothing but files.
  const posted = prepare ? new File(Paths.cache, `upload_${uuid()}`) : file;
  try {
    if (prepare) {
      const bytes = prepare(await file.bytes());
      posted.write(bytes);
      // Android writes as much as there is room for, and says nothing. Of a copy that may be nothing.
      const isWhole = bytes.length > 0 && posted.size >= bytes.length;
      if (!isWhole) throw new Error('The phone has no room for the upload.');
    }
    return await posted.upload(url, {
      // In the background an iPhone waits for a lost connection, for hours if need be.
      sessionType: 'foreground',
      headers: { ...headers, 'Content-Type': type },
      onProgress: ({ bytesSent, totalBytes }) =>
        onPercent?.(totalBytes > 0 ? Math.round((100 * bytesSent) / totalBytes) : 0),
    });
  } catch (error) {
    throw file.exists ? lostConnection(String(error)) : error;
  } finally {
    if (posted !== file) await deleteFile(posted.uri).catch(() => {});
  }
}
