import { ApiError, type ApiRequest, type ApiRoutes, type Fields } from '../types';
import { idIn, textIn } from './input';
import { requireAdministrator } from './recipeAccess';
import { reviewTextIn, starsIn } from './reviews';

/** Moderation of reviews, for an administrator's tool. */
export const adminReviewRoutes: ApiRoutes = {
  /** A null counts as not given; an empty text clears the text. */
  'POST /admin/reviews/update': (request) => {
    const { body, services } = request;
    const { path } = reviewIn(request);
    const changes: Fields = {
      ...(body.stars != null && { stars: starsIn(body) }),
      ...(body.text != null && { text: reviewTextIn(body) }),
      ...(body.photo_url != null && { photo_url: textIn(body, 'photo_url') }),
      ...(body.like_count != null && { like_count: countIn(body.like_count) }),
      ...(body.remove_photo === true && {
        photo_url: null,
        photo_storage_path: null,
        photo_size: null,
      }),
      ...(body.profile_photo != null && { profile_photo: textIn(body, 'profile_photo') }),
      ...(body.remove_profile_photo === true && { profile_photo: null }),
    };
    services.store.update(path, changes);
    return { success: true };
  },

  'POST /admin/reviews/delete': (request) => {
    const { body, services } = request;
    services.store.update(reviewIn(request).path, {
      deleted_at: services.now(),
      deleted_reason: textIn(body, 'reason'),
      deleted_reason_code: textIn(body, 'reason_code'),
    });
    return { success: true };
  },

  'POST /admin/reviews/seed/draft': refuseSeeding,
  'POST /admin/reviews/seed/draft-bulk': refuseSeeding,
  'POST /admin/reviews/seed/validate': refuseSeeding,
  'POST /admin/reviews/seed/commit': refuseSeeding,
  'GET /admin/reviews/seed/history': refuseSeeding,
  'GET /admin/reviews/seed/download': refuseSeeding,
  'DELETE /admin/reviews/seed/job': refuseSeeding,
};

function refuseSeeding({ caller }: ApiRequest): never {
  requireAdministrator(caller);
  const error = 'The local back end makes no reviews without an author.';
  throw new ApiError(403, error, { error });
}

function reviewIn({ caller, body, services }: ApiRequest) {
  requireAdministrator(caller);
  const review = services.store.get(`reviews/${idIn(body, 'review_id')}`);
  if (!review) throw new ApiError(404, 'There is no such review.');
  return review;
}

function countIn(count: unknown): number {
  if (typeof count === 'number' && Number.isInteger(count) && count >= 0) return count;
  throw new ApiError(400, 'A number of likes is a whole number.');
}
