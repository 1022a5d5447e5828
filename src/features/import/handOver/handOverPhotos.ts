import type { ImageImportRequest } from '#/core/recipes/processing';

import { askAboutSeveralPhotos } from './askAboutSeveralPhotos';
import { tellOfEntries, untilTaken } from './untilTaken';

/**
 * Asks first whether several photos are one recipe, and tells the app of the kitchen entries that
 * they made. Undefined when nothing was handed over.
 */
export async function handOverPhotos(
  photos: Omit<ImageImportRequest, 'processSeparately'>,
  onAnswered?: () => void,
) {
  const processSeparately = photos.encodedImages.length > 1 && (await askAboutSeveralPhotos());
  onAnswered?.();
  if (processSeparately === undefined) return undefined;
  return untilTaken({ ...photos, processSeparately }, tellOfEntries);
}
