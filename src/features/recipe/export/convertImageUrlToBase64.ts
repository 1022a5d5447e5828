const PATIENCE_MS = 5000;

/** The picture itself, so that a page can carry it. */
export async function convertImageUrlToBase64(url: string): Promise<string> {
  const waiting = new AbortController();
  const timer = setTimeout(() => waiting.abort(), PATIENCE_MS);
  try {
    const response = await fetch(url, { signal: waiting.signal });
    if (!response.ok) throw new Error(`Download failed with status code ${response.status}`);
    return await readAsDataUrl(await response.blob());
  } finally {
    clearTimeout(timer);
  }
}

const readAsDataUrl = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });
