import { getExtensionFromMimeType, getExtensionFromUri } from '#/core/media/extensions';
import { deleteFile, fileInfo, readBase64 } from '#/platform/media/files';
import { resizeImage } from '#/platform/media/images';

export const MOST = 3;
export const LARGEST_MB = 10;
const BYTES_PER_MB = 1_048_576;
const FORMATS = ['jpg', 'jpeg', 'png', 'heic', 'heif', 'webp'];
const WIDTH = 600;
/** They also wait on the phone, where full quality would take several times the place. */
const QUALITY = 0.85;

/** They can't be imported whatever is tried; the message is for the log. */
export class UnusablePhotos extends Error {}

/** Rejects with the first thing that is wrong; gives the paths as the device reads them. */
export async function checkPhotoFiles(paths: string[]): Promise<string[]> {
  if (paths.length === 0) throw new Error('No images provided');
  if (paths.length > MOST) {
    throw new UnusablePhotos(
      `Maximum ${MOST} images allowed. You selected ${paths.length} images.`,
    );
  }
  const files = paths.map((path) => path.replace(/^file:\/+/, 'file:///'));
  for (const file of files) await checkPhotoFile(file);
  return files;
}

async function checkPhotoFile(path: string) {
  const { exists, size } = await fileInfo(path);
  if (!exists) throw new Error('One or more image files could not be found');
  const megabytes = size / BYTES_PER_MB;
  if (megabytes > LARGEST_MB) {
    throw new UnusablePhotos(
      `Image file too large. Maximum size is ${LARGEST_MB}MB per image (found ${megabytes.toFixed(1)}MB)`,
    );
  }
  const format = formatOf(path);
  if (!FORMATS.includes(format)) {
    throw new UnusablePhotos(
      `Unsupported image format: .${format}. Supported formats: ${FORMATS.join(', ')}`,
    );
  }
}

/** A browser has the picture itself in place of a path. */
function formatOf(path: string): string {
  const [, type] = /^data:([^;,]+)/.exec(path) ?? [];
  return (type ? getExtensionFromMimeType(type) : getExtensionFromUri(path)) ?? '';
}

/** Small copies in the form that the back end reads. One by one, or a phone's memory might not do. */
export async function encodePhotos(paths: string[]): Promise<string[]> {
  const encoded: string[] = [];
  for (const path of paths) {
    const { uri } = await resizeImage(path, { width: WIDTH }, QUALITY);
    encoded.push(`data:image/jpeg;base64,${await readBase64(uri)}`);
    await deleteFile(uri).catch(() => {});
  }
  return encoded;
}
