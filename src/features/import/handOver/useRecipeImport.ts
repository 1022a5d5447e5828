import type { FeatureName } from '#/analytics/events';
import { trackRecipeManagementFeatureComplete } from '#/analytics/track';
import { useAuth, useMetrics } from '#/features/accounts';
import { createLogger } from '#/platform/logger';
import { handOverPhotos } from './handOverPhotos';
import { handOverText } from './handOverText';
import { checkPhotoFiles, encodePhotos } from './photoFiles';
import { readCreatorName } from './readCreatorName';
import { reportImportError, reportUnusablePhotos } from './reportImportError';
import type { Entry } from './sendImport';
import { untilTaken } from './untilTaken';

type Import = {
  /** Under which name the import is counted. */
  recipeAddFeatureName: FeatureName;
  /** Gets the new entry of the kitchen, the first one of several, if the back end named it. */
  onComplete?: (userKitchenRecipeDocUid?: string) => void;
  /** The import has failed, and the person doesn't want to try again. */
  onError?: () => void;
};

const logger = createLogger({ module: 'useRecipeImport' });

/**
 * Hands links, photos and texts to the back end, which makes recipes of them in its own time. Nothing
 * here rejects: people are told what failed, and each import ends in one of its callbacks.
 */
export function useRecipeImport() {
  const { user } = useAuth();
  const userId = user?.uid;
  const { refreshMetrics } = useMetrics();

  function end(entries: Entry[] | undefined, options: Import, kind?: 'scan') {
    if (!entries) return options.onError?.();
    try {
      trackRecipeManagementFeatureComplete(options.recipeAddFeatureName);
      void refreshMetrics();
      if (options.onComplete) options.onComplete(entries[0]);
    } catch (error) {
      reportImportError(error, kind);
      options.onError?.();
    }
  }

  async function importRecipe(options: Import & { url: string }) {
    if (!user) logger.error('No user ID available');
    end(user ? await untilTaken({ url: options.url }) : undefined, options);
  }

  /** The photos are needed until `onRead`: what becomes of them is kept by itself from then on. */
  async function importRecipeFromImages(
    options: Import & { imagePaths: string[]; onRead?: () => void },
  ) {
    let entries: Entry[] | undefined;
    try {
      const creatorName = await readCreatorName(userId);
      const paths = await checkPhotoFiles(options.imagePaths);
      const encodedImages = await encodePhotos(paths);
      entries = await handOverPhotos(
        { encodedImages, creatorName, importSource: 'gallery_upload' },
        options.onRead,
      );
    } catch (error) {
      options.onRead?.();
      reportUnusablePhotos(error);
    }
    end(entries, options, 'scan');
  }

  async function importRecipeFromText(options: Import & { text: string }) {
    end(await handOverText(options.text), options);
  }

  return { importRecipe, importRecipeFromImages, importRecipeFromText };
}
