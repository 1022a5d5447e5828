import { eventBus } from '#/app/events';
import { explain, type ImageImportSource, scanRecipeImage } from '#/core/recipes/processing';

type Photos = {
  encodedImages: string[] | Promise<string[]>;
  creatorName: string;
  /** One recipe for each photo instead of one for all. */
  processSeparately: boolean;
  importSource: ImageImportSource;
};

type Entry = { userKitchenRecipeDocUid?: string };

/** Shows the overlay until the back end has taken the photos; gives the first new kitchen entry. */
export async function handOverPhotos(photos: Photos): Promise<string | undefined> {
  eventBus.publishEventRecipeImportLoadingScreenShown();
  const { firstRecipeUid } = await submitImageImport(photos);
  eventBus.publishEventRecipeImportLoadingScreenDismissed();
  return firstRecipeUid;
}

/** Sends photos off and tells the app of the kitchen entries that they made. */
async function submitImageImport({
  encodedImages,
  creatorName,
  processSeparately,
  importSource,
}: Photos): Promise<{ firstRecipeUid: string | undefined }> {
  const answer = await scanRecipeImage(
    await encodedImages,
    creatorName,
    processSeparately,
    importSource,
  );
  if (answer.error || answer.success === false) {
    throw new Error(explain(answer.error || answer.message, 'Failed to process recipe'));
  }
  const several = answer.multiple === true && answer.entries;
  if (!several && !answer.userKitchenRecipeDocUid) {
    throw new Error('Failed to process recipe - no recipe ID returned');
  }
  const entries = (several || [answer]) as Entry[];
  for (const { userKitchenRecipeDocUid } of entries) {
    if (userKitchenRecipeDocUid) eventBus.publishEventRecipeImported({ userKitchenRecipeDocUid });
  }
  return { firstRecipeUid: entries[0]?.userKitchenRecipeDocUid };
}
