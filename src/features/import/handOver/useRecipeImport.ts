import type { FeatureName } from '#/analytics/events';
import { trackRecipeManagementFeatureComplete } from '#/analytics/track';
import { eventBus } from '#/app/events';
import { explain, processRecipeNote } from '#/core/recipes/processing';
import { useAuth, useMetrics } from '#/features/accounts';
import { createLogger } from '#/platform/logger';

import { askAboutSeveralPhotos } from './askAboutSeveralPhotos';
import { handOverPhotos } from './handOverPhotos';
import { readOwnProfile } from './ownProfile';
import { checkPhotoFiles, encodePhotos } from './photoFiles';
import { reportImportError } from './reportImportError';
import { runLinkImport } from './runLinkImport';

type Import = {
  /** Under which name the import is counted. */
  recipeAddFeatureName: FeatureName;
  /** Gets the new entry of the kitchen, the first one of several, if the back end named it. */
  onComplete?: (userKitchenRecipeDocUid?: string) => void;
  onError?: () => void;
};

const SHARED_PHOTO_QUALITY = 0.85;

const logger = createLogger({ module: 'useRecipeImport' });

/**
 * Hands links, photos and texts to the back end, which makes recipes of them in its own time. Nothing
 * here rejects: people are told what failed, and each import ends in one of its callbacks.
 */
export function useRecipeImport() {
  const { user } = useAuth();
  const { refreshMetrics } = useMetrics();

  function count(featureName: FeatureName) {
    trackRecipeManagementFeatureComplete(featureName);
    void refreshMetrics();
  }

  async function importRecipe({ url, ...options }: Import & { url: string }) {
    const { recipeAddFeatureName, onComplete, onError } = options;
    if (!user) {
      logger.error('No user ID available');
      onError?.();
      return;
    }
    try {
      const entry = await runLinkImport(url);
      count(recipeAddFeatureName);
      onComplete?.(entry);
    } catch (error) {
      reportImportError(error);
      onError?.();
    }
  }

  async function importRecipeFromImages(options: Import & { imagePaths: string[] }) {
    const { imagePaths, recipeAddFeatureName, onComplete, onError } = options;
    const fail = (message: string, error: unknown) => {
      logger.error(message, { error });
      reportImportError(error, 'scan');
      onError?.();
    };

    async function runImageImport(
      paths: string[],
      creatorName: string,
      processSeparately: boolean,
    ) {
      try {
        const entry = await handOverPhotos({
          encodedImages: encodePhotos(paths, SHARED_PHOTO_QUALITY),
          creatorName,
          processSeparately,
          importSource: 'gallery_upload',
        });
        count(recipeAddFeatureName);
        onComplete?.(entry);
      } catch (error) {
        fail('Image import failed', error);
      }
    }

    try {
      const { username = '' } = await readOwnProfile(user?.uid);
      const paths = await checkPhotoFiles(imagePaths);
      if (paths.length === 1) await runImageImport(paths, username, false);
      else {
        askAboutSeveralPhotos({
          onAnswer: (areDifferent) => void runImageImport(paths, username, areDifferent),
          onClose: onError,
        });
      }
    } catch (error) {
      fail('Image import validation failed', error);
    }
  }

  async function importRecipeFromText({ text, ...options }: Import & { text: string }) {
    const { recipeAddFeatureName, onComplete, onError } = options;
    eventBus.publishEventRecipeImportLoadingScreenShown();
    try {
      const answer = await processRecipeNote(text);
      eventBus.publishEventRecipeImportLoadingScreenDismissed();
      const { success, message, error, userKitchenRecipeDocUid: entry } = answer;
      if (!success || typeof entry !== 'string') {
        throw new Error(explain(message || error, 'Failed to process recipe text'));
      }
      count(recipeAddFeatureName);
      eventBus.publishEventRecipeImported({ userKitchenRecipeDocUid: entry });
      onComplete?.(entry);
    } catch (error) {
      logger.error('Text import failed', { error });
      reportImportError(error);
      onError?.();
    }
  }

  return { importRecipe, importRecipeFromImages, importRecipeFromText };
}
