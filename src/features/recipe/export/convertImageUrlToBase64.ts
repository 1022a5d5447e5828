/*
 * Downloads a picture, with a limit of 5000 ms handed to fetchWithin, and resolves to a data URL;
 * a bad status or a failed read rejects.
 */
import { fetchWithin } from '#/platform/services/fetchWithin';

const PATIENCE_MS = 5000;

/** The picture itself, so that a page can carry it. */
export const convertImageUrlToBase64 = (url: string): Promise<string> =>
  fetchWithin(PATIENCE_MS, url, async (answer) => {
    if (!answer.ok) throw new Error(`Download failed with status code ${answer.status}`);
    return readAsDataUrl(await answer.blob());
  });

const readAsDataUrl = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    // The result is typed as a string or an ArrayBuffer, but readAsDataURL yields a string.
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
