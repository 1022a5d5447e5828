// No screen calls isSupportedImageExtension yet.

const EXTENSIONS: Record<string, string> = {
  'image/jpeg': 'jpg',
  'image/jpg': 'jpg',
  'image/png': 'png',
  'image/gif': 'gif',
  'image/webp': 'webp',
  'image/svg+xml': 'svg',
  'image/bmp': 'bmp',
  'image/tiff': 'tiff',
  'image/heic': 'heic',
  'image/heif': 'heif',
  'video/mp4': 'mp4',
  'video/quicktime': 'mov',
  'video/x-msvideo': 'avi',
  'video/webm': 'webm',
  'video/x-matroska': 'mkv',
  'video/mpeg': 'mpeg',
};

const SUPPORTED_IMAGES = ['jpg', 'jpeg', 'png', 'gif', 'webp', 'heic', 'heif', 'bmp'];

export const getExtensionFromMimeType = (type: string | null | undefined): string | null =>
  EXTENSIONS[type?.trim().toLowerCase() ?? ''] ?? null;

/** A browser's `blob:` and `data:` addresses have none. */
export function getExtensionFromUri(uri: string | null | undefined): string | null {
  if (!uri || /^(blob|data):/.test(uri)) return null;
  const name = uri.slice(uri.lastIndexOf('/') + 1);
  return /\.([a-z0-9]+)$/i.exec(name)?.[1]?.toLowerCase() ?? null;
}

export const getExtensionFromBlob = ({ type }: Blob) => getExtensionFromMimeType(type);

export const getExtensionFromFile = (file: Blob & { name?: string }) =>
  getExtensionFromUri(file.name) ?? getExtensionFromBlob(file);

type Source = {
  /** The extension, or the picked file's whole name. */
  extension?: string | null;
  uri?: string | null;
  blob?: Blob;
  mimeType?: string | null;
};

export function inferFileExtension(source: Source, fallback = 'jpg'): string {
  const { extension, uri, blob, mimeType } = source;
  return (
    extension?.slice(extension.lastIndexOf('.') + 1).toLowerCase() ||
    getExtensionFromUri(uri) ||
    (blob && getExtensionFromFile(blob)) ||
    getExtensionFromMimeType(mimeType) ||
    fallback
  );
}

export const isSupportedImageExtension = (extension: string) =>
  SUPPORTED_IMAGES.includes(extension.replace(/^\./, '').toLowerCase());
