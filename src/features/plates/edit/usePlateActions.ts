/*
 * Carries out the writes behind the plate screens and keeps their shared state: whether work is
 * running and how far an upload is. Adding, editing, replacing and deleting all pass through
 * `run`, which lets one piece of work in at a time, shows and logs a failure and resets the state
 * at the end. After a successful write the work itself publishes events for the recipes concerned.
 * `addPlate` and `editPlate` reject on failure; `replacePlate` and `deletePlate` do not.
 */
import { useRef, useState } from 'react';
import { eventBus } from '#/app/events';
import { withTimeLimit } from '#/core/async/timeLimit';
import { toThisPerson } from '#/core/async/toThisPerson';
import { useOneAtATime } from '#/core/async/useOneAtATime';
import { withPatience } from '#/core/backend/withPatience';
import { showSimpleErrorModal } from '#/core/errorModal';
import { failureText } from '#/core/failureText';
import { EXTENDED_TIMEOUT_MS } from '#/core/http/httpApi';
import type { MediaUploadProgress } from '#/core/media/upload';
import {
  createUserPlateId,
  deleteUserPlate,
  replaceUserPlateMedia,
  type UserPlate,
  UserPlateVisibility,
  updateUserPlate,
  uploadAndCreateUserPlate,
} from '#/core/plates/plates';
import { createLogger } from '#/platform/logger';
import type { PickedPhoto } from '#/platform/media/photos';
import { choosePhotos } from '#/ui/photos/choosePhotos';
import { FOOD_PHOTO_PICKER_IMAGE_QUALITY } from '#/ui/photos/foodPhoto';

import { buildPlateMediaItem } from './plateMedia';

type Choices = { visibility: UserPlateVisibility; recipeId?: string | null };
/**
 * `log` goes to the logger and `title` to the person; `message` is handed to `failureText`
 * together with the error.
 */
type Failure = { log: string; title: string; message?: string };

const logger = createLogger({ hook: 'usePlateActions' });

const say = (title: string, message: string) => showSimpleErrorModal({ title, message });

/** Photos go up as they were taken, over any connection. But the screen is blocked meanwhile. */
const upload = <Result>(work: Promise<Result>) => withTimeLimit(work, EXTENDED_TIMEOUT_MS);

/**
 * A plate without a recipe concerns no recipe screen, so null publishes nothing. Without a state
 * the event says only that the recipe has changed.
 */
const tellScreens = (recipeId: string | null, platePhotoState?: 'present' | 'absent') => {
  if (recipeId) eventBus.publishEventRecipeUpdated({ recipeId, platePhotoState });
};

/** Adds, changes and deletes the plates of `userId`, one at a time, and says what failed. */
export function usePlateActions({
  userId,
  onSuccess,
}: {
  userId: string | undefined;
  /** After a plate was added, replaced or deleted. */
  onSuccess?: () => void;
}) {
  const oneAtATime = useOneAtATime();
  const [isWorking, setIsWorking] = useState(false);
  const [uploadProgress, setUploadProgress] = useState<number | null>(null);
  /** A second try adds the same plate: of the first, only the answer may have been lost. */
  const idOfNew = useRef<string>(undefined);

  // A negative percentage is not shown; the last value stays.
  const onUploadProgress = ({ itemPercent }: MediaUploadProgress) => {
    if (itemPercent >= 0) setUploadProgress(itemPercent);
  };

  /** Gives nothing while other work runs. A failure is shown here and then reaches the caller. */
  async function run<Result>(
    { log, title, message = 'Please try again.' }: Failure,
    isUpload: boolean,
    work: (userId: string) => Promise<Result>,
  ): Promise<Result | undefined> {
    if (!userId) return undefined;
    // Set from inside the attempt. If the attempt is not let in, it stays undefined, which is how
    // callers learn that nothing was done.
    let result: Result | undefined;
    const attempt = async () => {
      setIsWorking(true);
      // Left null for work without an upload, so that no percentage is shown for it.
      if (isUpload) setUploadProgress(0);
      result = await work(userId);
    };
    const end = () => {
      setIsWorking(false);
      setUploadProgress(null);
    };
    const sayFailed = toThisPerson(say);
    const tell = (error: unknown) => {
      logger.error(log, { error });
      sayFailed(title, failureText(error, message));
      // Thrown again so that `run` rejects: otherwise a caller could not tell a failure from work
      // that was not let in.
      throw error;
    };
    // `finally` comes after `catch`, so the busy state ends after success and failure alike, and
    // the rejection still passes through.
    await oneAtATime(() => attempt().catch(tell).finally(end));
    return result;
  }

  async function pickImage(): Promise<PickedPhoto | null> {
    const [photo] = await choosePhotos({
      quality: FOOD_PHOTO_PICKER_IMAGE_QUALITY,
      onDenied: () =>
        say('Photo library access needed', 'Allow photo library access to add a plate.'),
      onFailure: () => say('Photo selection failed', 'Please try selecting your photo again.'),
    });
    // Null when nothing came back, whether the choice was cancelled, denied or failed.
    return photo ?? null;
  }

  async function addPlate({
    asset,
    visibility,
    recipeId = null,
  }: Choices & { asset: PickedPhoto }): Promise<void> {
    const failure = {
      log: 'addPlate failed',
      title: 'Photo upload failed',
      message: 'Please try selecting your photo again.',
    };
    await run(failure, true, async (owner) => {
      const media = buildPlateMediaItem(asset, owner);
      const plateId = idOfNew.current ?? createUserPlateId();
      // Remembered before the upload starts and forgotten only after it has succeeded. A failure
      // in between leaves the id for the next try; clearing it earlier would let a retry create a
      // duplicate.
      idOfNew.current = plateId;
      const plate = { userId: owner, plateId, media, recipeId, visibility };
      await upload(uploadAndCreateUserPlate({ ...plate, onUploadProgress }));
      idOfNew.current = undefined;
      tellScreens(recipeId, 'present');
      // Called while the work still counts as running: `isWorking` falls back only after this
      // returns.
      onSuccess?.();
    });
  }

  /** Gives the id under which the plate is kept from now on. */
  async function editPlate({
    plate,
    visibility,
    recipeId = null,
    asset,
  }: Choices & { plate: UserPlate; asset?: PickedPhoto | null }): Promise<string | undefined> {
    if (!plate.uid) return undefined;
    const former = plate.recipe_id ?? null;
    const failure = { log: 'editPlate failed', title: 'Plate update failed' };
    return run(failure, Boolean(asset), async (owner) => {
      let plateId = plate.uid;
      if (asset) {
        const media = buildPlateMediaItem(asset, owner);
        const change = { userId: owner, plate, media, visibility, recipeId, onUploadProgress };
        // The plate may have moved to a new id here, when its photo belonged to a review. The
        // update below and the caller must use this one, not `plate.uid`.
        ({ plateId } = await upload(replaceUserPlateMedia(change)));
      }
      // Without a new photo the fields are always written. With one, a second write follows only
      // if visibility or recipe differ from before: a mere change of photo from "soup" to "soup"
      // skips it.
      if (!asset || visibility !== plate.visibility || recipeId !== former) {
        // Everybody sees favourites, so what is hidden is none.
        const hidden = visibility === UserPlateVisibility.PRIVATE && { favorited: false };
        const updates = { visibility, recipe_id: recipeId, ...hidden };
        await withPatience(updateUserPlate({ userId: owner, plateId, updates }));
      }
      tellScreens(recipeId, 'present');
      // The recipe that lost the plate hears of it too, but without a photo state.
      if (former !== recipeId) tellScreens(former);
      return plateId;
    });
  }

  async function replacePlate(plate: UserPlate): Promise<void> {
    // Checked before the picker opens, so nobody chooses a photo for work that would not be let
    // in. `run` guards once more, as other work may start during the choice.
    if (!userId || isWorking) return;
    const asset = await pickImage();
    if (!asset) return;
    const failure = { log: 'replacePlate failed', title: 'Photo replace failed' };
    const replacing = run(failure, true, async (owner) => {
      const media = buildPlateMediaItem(asset, owner);
      await upload(replaceUserPlateMedia({ userId: owner, plate, media, onUploadProgress }));
      tellScreens(plate.recipe_id ?? null, 'present');
      onSuccess?.();
    });
    // `run` has already shown the failure, and callers get no result to act on.
    await replacing.catch(() => {});
  }

  async function deletePlate(plate: UserPlate): Promise<boolean> {
    if (!plate.uid) return false;
    const failure = { log: 'deletePlate failed', title: 'Delete failed' };
    const deleting = run(failure, false, async (owner) => {
      await withPatience(
        deleteUserPlate({ userId: owner, plateId: plate.uid, media: plate.media }),
      );
      tellScreens(plate.recipe_id ?? null, 'absent');
      onSuccess?.();
      return true;
    });
    // Both a failure and work that was not let in become false, so true means that the plate was
    // deleted.
    return (await deleting.catch(() => false)) ?? false;
  }

  return { pickImage, addPlate, editPlate, replacePlate, deletePlate, isWorking, uploadProgress };
}
