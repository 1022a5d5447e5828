import { eventBus } from '#/app/events';
import { RequestFailure } from '#/core/http/requestFailure';
import { type ImageImportSource, scanRecipeImage } from '#/core/recipes/processing';

import { askAboutSeveralPhotos } from './askAboutSeveralPhotos';
import { ImportRefusal, untilTaken } from './untilTaken';

type Photos = {
  encodedImages: string[];
  creatorName: string;
  importSource: ImageImportSource;
};

type Entry = { userKitchenRecipeDocUid?: string };

/** Asks first whether several photos are one recipe. Undefined when nothing was handed over. */
export async function handOverPhotos(photos: Photos) {
  const processSeparately = photos.encodedImages.length > 1 && (await askAboutSeveralPhotos());
  if (processSeparately === undefined) return undefined;
  return untilTaken(
    async () => (await submitImageImport(photos, processSeparately)).firstRecipeUid,
  );
}

/** Sends photos off and tells the app of the kitchen entries that they made. */
async function submitImageImport(
  { encodedImages, creatorName, importSource }: Photos,
  processSeparately: boolean,
): Promise<{ firstRecipeUid: string | undefined }> {
  const answer = await scanRecipeImage(encodedImages, creatorName, processSeparately, importSource);
  if (!answer.ok) throw new RequestFailure(answer, 'Failed to process recipe');
  if (answer.error || answer.success === false) throw new ImportRefusal(answer);
  const several = answer.multiple === true && answer.entries;
  if (!several && !answer.userKitchenRecipeDocUid) throw new ImportRefusal({ ok: true });
  const entries = (several || [answer]) as Entry[];
  for (const { userKitchenRecipeDocUid } of entries) {
    if (userKitchenRecipeDocUid) eventBus.publishEventRecipeImported({ userKitchenRecipeDocUid });
  }
  return { firstRecipeUid: entries[0]?.userKitchenRecipeDocUid };
}
