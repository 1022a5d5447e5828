import { fetchWithin } from '../services/fetchWithin';
import type * as phone from './files';
import { lostConnection } from './lostConnection';

const DOWNLOAD_MS = 300_000;

/** Of a picked file, which is a `blob:` or `data:` address here, or of one elsewhere. */
const contents = (uri: string): Promise<Blob> =>
  fetchWithin(DOWNLOAD_MS, uri, (answer) => {
    // What a server says of a missing file is no file.
    if (!answer.ok) throw new Error(`The file could not be read (${answer.status}).`);
    return answer.blob();
  });

export const uploadsSideBySide = true;

const STALLED_MS = 60_000;

export const fileInfo: typeof phone.fileInfo = async (uri) => {
  try {
    const { size } = await contents(uri);
    return { exists: true, size };
  } catch {
    return { exists: false, size: 0 };
  }
};

export const readBase64: typeof phone.readBase64 = async (uri) => {
  const blob = await contents(uri);
  const address = await new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
  return address.slice(address.indexOf(',') + 1);
};

export const downloadToCache: typeof phone.downloadToCache = async (url) =>
  URL.createObjectURL(await contents(url));

/** Picked photos are `data:` addresses. */
export const isInCache: typeof phone.isInCache = (uri) => uri.startsWith('blob:');

export const deleteFile: typeof phone.deleteFile = async (uri) => URL.revokeObjectURL(uri);

export const postFile: typeof phone.postFile = async (source, url, upload) => {
  const file = typeof source === 'string' ? await contents(source) : source;
  const type = upload.contentType || file.type || 'application/octet-stream';
  const body = upload.prepare?.(new Uint8Array(await file.arrayBuffer())) ?? file;
  return new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('POST', url);
    for (const [name, value] of Object.entries({ ...upload.headers, 'Content-Type': type })) {
      request.setRequestHeader(name, value);
    }
    // As a phone does: nothing may tell that the connection was lost.
    let stalled: ReturnType<typeof setTimeout>;
    const waitOn = () => {
      clearTimeout(stalled);
      stalled = setTimeout(() => request.abort(), STALLED_MS);
    };
    request.upload.onprogress = ({ loaded, total }) => {
      waitOn();
      upload.onPercent?.(total > 0 ? Math.round((100 * loaded) / total) : 0);
    };
    request.onloadend = () => clearTimeout(stalled);
    request.onload = () => resolve({ status: request.status, body: request.responseText });
    request.onerror = () => reject(lostConnection('The browser got no answer.'));
    request.onabort = request.onerror;
    waitOn();
    request.send(body);
  });
};
