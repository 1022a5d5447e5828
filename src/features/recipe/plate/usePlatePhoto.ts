import { useState } from 'react';
import { eventBus } from '#/app/events';
import { withTimeLimit } from '#/core/async/timeLimit';
import { toThisPerson } from '#/core/async/toThisPerson';
import { useOneAtATime } from '#/core/async/useOneAtATime';
import { withPatience } from '#/core/backend/withPatience';
import { showSimpleErrorModal } from '#/core/errorModal';
import { EXTENDED_TIMEOUT_MS } from '#/core/http/httpApi';
import { deleteRecipeUserPlatePhoto, uploadRecipeUserPlatePhoto } from '#/core/recipes/kitchen';
import { type MediaItem, type Recipe, RecipePreviewMode } from '#/core/recipes/records';
import { useAuth } from '#/features/accounts';
import { buildPlateMediaItem } from '#/features/plates';
import { createLogger } from '#/platform/logger';
import { showAlert } from '#/platform/screen/alert';
import { choosePhotos } from '#/ui/photos/choosePhotos';
import { FOOD_PHOTO_PICKER_IMAGE_QUALITY } from '#/ui/photos/foodPhoto';

import { useRecipeContext } from '../screen/RecipeContext';
import { useShouldHideDemoSurfaces } from '../useShouldHideDemoSurfaces';
import { useOwnPlate } from './useOwnPlate';

const logger = createLogger({ component: 'Header' });

const sayUploadFailed = () =>
  showSimpleErrorModal({
    title: 'Photo upload failed',
    message: 'Please try selecting your photo again.',
  });

/** The viewer's own photo of the dish: which it is, adding or replacing it, and deleting it. */
export function usePlatePhoto(recipe: Recipe) {
  const userId = useAuth().user?.uid;
  const { mode, isLoading } = useRecipeContext();
  const isDemo = useShouldHideDemoSurfaces();
  const own = useOwnPlate(recipe);
  const oneAtATime = useOneAtATime();
  /** Shows from the device while it is on its way. */
  const [uploading, setUploading] = useState<MediaItem | null>(null);
  const [isDeleting, setIsDeleting] = useState(false);
  const { uid: recipeId } = recipe;

  const pick = () =>
    oneAtATime(async () => {
      if (!userId) return;
      const [picked] = await choosePhotos({
        quality: FOOD_PHOTO_PICKER_IMAGE_QUALITY,
        onDenied: () =>
          showAlert({
            title: 'Photo library access needed',
            message: 'Allow photo library access to add your version of this recipe.',
          }),
        onFailure: sayUploadFailed,
      });
      if (!picked) return;
      const media = buildPlateMediaItem(picked, userId);
      setUploading(media);
      const tell = toThisPerson(sayUploadFailed);
      try {
        const upload = uploadRecipeUserPlatePhoto({ recipeId, userId, media });
        await withTimeLimit(upload, EXTENDED_TIMEOUT_MS);
        eventBus.publishEventRecipeUpdated({ recipeId, platePhotoState: 'present' });
      } catch (error) {
        logger.error('Upload failed', { action: 'uploadRecipeUserPlatePhoto', recipeId, error });
        tell();
      }
      setUploading(null);
    });

  const remove = () =>
    oneAtATime(async () => {
      if (!userId || !own.photo) return;
      setIsDeleting(true);
      const tell = toThisPerson(showSimpleErrorModal);
      try {
        await withPatience(deleteRecipeUserPlatePhoto({ recipeId, userId }));
        eventBus.publishEventRecipeUpdated({ recipeId, platePhotoState: 'absent' });
      } catch (error) {
        logger.error('Delete failed', { action: 'deleteRecipeUserPlatePhoto', recipeId, error });
        tell({
          title: 'Photo delete failed',
          message: 'Please try deleting your photo again.',
        });
      }
      setIsDeleting(false);
    });

  return {
    /** Only who keeps the recipe adds a photo, and only of a dish that can be cooked from it. */
    isOffered:
      mode === RecipePreviewMode.POSTED &&
      !isLoading &&
      Boolean(userId && recipeId && recipe.ingredients?.length) &&
      !isDemo,
    plate: own.plate,
    photo: uploading ?? own.photo,
    isBusy: uploading !== null || isDeleting,
    isLoading: own.isLoading,
    pick,
    remove,
  };
}

export type PlatePhoto = ReturnType<typeof usePlatePhoto>;
