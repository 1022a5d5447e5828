import { navigate } from '#/app/navigationRef';
import { SCREENS, type WriteReviewParams } from '#/app/routes';
import { takeUnsent, whileKept } from '#/core/backend/offline/unsentWork';
import type { ReviewDraft } from '#/core/reviews/records';
import { photoTakenSince } from '#/platform/media/photos';

const REVIEWS = 'camera_reviews';

type Waiting = { params: WriteReviewParams; draft: ReviewDraft; since: number };

/** Android may end the app while its camera is open. The review outlives that. */
export function whilePhotographing<Result>(
  params: WriteReviewParams,
  draft: ReviewDraft,
  photograph: () => Promise<Result>,
): Promise<Result> {
  const waiting: Waiting = { params, draft, since: Date.now() };
  return whileKept(REVIEWS, waiting, photograph);
}

/** Opens the review for which a photo was taken while the app was gone. */
export async function reopenReview(): Promise<void> {
  for (const { work, forget } of await takeUnsent<Waiting>(REVIEWS)) {
    void forget();
    const photo = await photoTakenSince(work.since);
    if (!photo) continue;
    const { uri: photoUri, ...photoSize } = photo;
    const draft = { ...work.draft, photoUri, photoSize };
    navigate(SCREENS.REVIEW.WRITE_REVIEW, { ...work.params, draft });
  }
}
