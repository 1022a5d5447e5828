/*
 * Carries a finished review draft from the press of the button to the view that follows. submit
 * stops at profanity, settles whether a new photo goes onto the person's plate for the recipe,
 * then saves and hands an Ending to onSaved. The look-up and the save run through the same send,
 * so one isSending flag covers both and their failures share one alert. The question about
 * replacing a plate is asked between the two sends, so the time a person takes to answer does not
 * count towards either.
 */
import { eventBus } from '#/app/events';
import type { WriteReviewParams } from '#/app/routes';
import { withTimeLimit } from '#/core/async/timeLimit';
import { toThisPerson } from '#/core/async/toThisPerson';
import { useSending } from '#/core/async/useSending';
import { askInErrorModal } from '#/core/errorModal';
import { failureText } from '#/core/failureText';
import { EXTENDED_TIMEOUT_MS } from '#/core/http/httpApi';
import { fetchUserPlateForRecipe } from '#/core/plates/plates';
import { reviewContainsProfanity } from '#/core/reviews/profanity';
import { fetchUserReviewCount } from '#/core/reviews/reading';
import type { ReviewDraft } from '#/core/reviews/records';
import { selectCurrentUserProfile } from '#/core/store/profileSlice';
import { useAppSelector } from '#/core/store/store';
import { useAuth } from '#/features/accounts';
import { useTranslation } from '#/i18n';
import { triggerHaptic } from '#/platform/device/haptics';
import { uuid } from '#/platform/device/uuid';
import { createLogger } from '#/platform/logger';
import { showAlert } from '#/platform/screen/alert';

import { changesOf } from './draft';
import { saveWhileKept } from './saveReview';

const logger = createLogger({ screen: 'WriteReviewFlow' });

const LOOK_UP_MS = 5000;
const NOTICE_MS = 5000;

/** From these stars on, people like to share what they have cooked. */
const WORTH_SHARING = 4;

/**
 * The count travels only with the share view; below WORTH_SHARING stars no count is fetched.
 */
export type Ending = { view: 'thanks' } | { view: 'share'; reviewCount: number };

/** Saves what has been written. Nothing of it is lost when that fails. */
export function useSubmitReview(params: WriteReviewParams, onSaved: (ending: Ending) => void) {
  const { t } = useTranslation();
  const userId = useAuth().user?.uid;
  const profile = useAppSelector(selectCurrentUserProfile);
  const { recipeId, existingReview } = params;
  const { send, isSending } = useSending({
    timeLimitMs: EXTENDED_TIMEOUT_MS,
    onFailure: (error) =>
      showAlert({
        title: t('Reviews.WriteReview.ErrorTitle'),
        message: failureText(error, t('Reviews.WriteReview.ErrorBody')),
      }),
  });

  /** Null when nobody can tell whether there is a plate: then none is replaced. */
  const lookForPlate = (uid: string) =>
    withTimeLimit(fetchUserPlateForRecipe(uid, recipeId), LOOK_UP_MS).then(Boolean, (error) => {
      // Handled here and not passed on, so a failed look-up does not reach onFailure and the
      // review can still be saved.
      logger.warn('The plate for this recipe could not be looked up', { error });
      return null;
    });

  // Any answer but 'primary' counts as no: the plate is kept and the review is saved without
  // attaching to it.
  const askToReplace = async () =>
    (await askInErrorModal({
      title: t('Reviews.WriteReview.ReplacePlateTitle'),
      body: t('Reviews.WriteReview.ReplacePlateBody'),
      primaryButtonText: t('Reviews.WriteReview.ReplacePlateConfirm'),
      secondaryButtonText: t('Reviews.WriteReview.ReplacePlateCancel'),
      startsAtSecondary: true,
    })) === 'primary';

  async function submit(draft: ReviewDraft) {
    if (!userId || isSending) return;
    triggerHaptic('medium');
    if (reviewContainsProfanity(draft.text)) {
      showAlert({
        title: t('Reviews.WriteReview.ProfanityTitle'),
        message: t('Reviews.WriteReview.ProfanityError'),
      });
      return;
    }
    let attach = false;
    // Without a new photo attach stays false, and there is neither a look-up nor a question.
    if (changesOf(draft, existingReview).hasNewPhoto) {
      const found: { hasPlate?: boolean | null } = {};
      const isFirstPress = await send(async () => {
        found.hasPlate = await lookForPlate(userId);
      });
      if (!isFirstPress) return;
      // No plate (false) attaches at once, a plate (true) attaches after a yes, and null or
      // undefined, when nothing could be found out, leaves attach false.
      attach = found.hasPlate === false || (found.hasPlate === true && (await askToReplace()));
    }
    await send(async () => {
      const copies = copiesOf(params, profile);
      const review = { recipeId, existingReview, draft, attachToPlate: attach, copies };
      const tellOfLostPhoto = toThisPerson(() => {
        const message = t('Reviews.WriteReview.PhotoNotAdded');
        eventBus.publish('SHOW_ALERT', { message, duration: NOTICE_MS });
      });
      await saveWhileKept({ key: uuid(), userId, ...review }, tellOfLostPhoto);
      if (draft.stars < WORTH_SHARING) return onSaved({ view: 'thanks' });
      // The review is saved by now, so a failed count must not end in the error alert. 1 takes its
      // place, as there is at least the review just written.
      const reviewCount = await withTimeLimit(fetchUserReviewCount(userId)).catch(() => 1);
      onSaved({ view: 'share', reviewCount });
    });
  }

  return { submit, isSubmitting: isSending };
}

type Profile = {
  name?: string | null;
  username?: string | null;
  profile_photo?: string | null;
} | null;

/** What lists show of a review without asking for its author and recipe. */
function copiesOf(params: WriteReviewParams, profile: Profile) {
  const { recipeName, recipeImage, recipeCreator } = params;
  // Without a profile the name is an empty string and the photo null; an empty name falls through
  // to the username. The image may be an object or a plain value, and typeof null is 'object' too,
  // which is why storage_path is read with ?. and null comes out.
  return {
    displayName: (profile?.name || profile?.username || '').trim(),
    username: profile?.username?.trim(),
    profilePhoto: profile?.profile_photo ?? null,
    recipeName,
    recipeImage:
      (typeof recipeImage === 'object' ? recipeImage?.storage_path : recipeImage) ?? null,
    creatorName: recipeCreator?.name,
  };
}
