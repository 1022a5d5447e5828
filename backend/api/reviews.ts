import type { PhotoSize } from '#/core/reviews/records';
import { REVIEW_MAX_LENGTH } from '#/core/reviews/records';
import { readAs } from '../rules/reading';
import {
  ApiError,
  type ApiRequest,
  type ApiRoutes,
  type Fields,
  increment,
  type Services,
  serverTime,
} from '../types';
import { idIn, nameIn, textIn } from './input';
import { readableRecipe } from './recipeAccess';
import { makePlate } from './reviewPlates';

/** Sums, counts and what hung on a review follow by themselves: `reviews.ts` and `reviewPhotos.ts` of `backend/triggers`. */
export const reviewRoutes: ApiRoutes = {
  'POST /reviews': (request) => {
    const { caller, body, services } = request;
    const { store } = services;
    const { id: recipeId, recipe } = readableRecipe(request, body);
    if (recipe.reviews_disabled) throw new ApiError(403, 'This recipe takes no reviews.');
    const fields: Fields = {
      user_id: caller.uid,
      recipe_id: recipeId,
      stars: starsIn(body),
      text: reviewTextIn(body),
      attach_to_plate: body.attach_to_plate === true,
      ...authorOf(services, caller.uid, body),
      recipe_name: nameIn(body, 'recipe_name'),
      recipe_image: nameIn(body, 'recipe_image') || null,
      creator_name: nameIn(body, 'creator_name'),
      photo_url: null,
      photo_storage_path: null,
      photo_size: null,
    };
    // Whoever presses again after a lost answer means the same review.
    const [known] = store.query({
      from: 'reviews',
      where: [
        ['user_id', '==', caller.uid],
        ['recipe_id', '==', recipeId],
        ['deleted_at', '==', null],
      ],
      limit: 1,
    });
    if (known) store.update(known.path, fields);
    const first = { ...fields, like_count: 0, created_at: serverTime(), deleted_at: null };
    const id = known?.id ?? store.add('reviews', first);
    noteArrival(request, id);
    return { success: true, review_id: id };
  },

  'PUT /reviews/:id': (request) => {
    const { caller, body, services } = request;
    const { path, id, fields } = standingReview(request);
    if (fields.user_id !== caller.uid) {
      throw new ApiError(403, 'This review belongs to somebody else.');
    }
    const photo = photoIn(request, id);
    const changes: Fields = {
      ...('stars' in body && { stars: starsIn(body) }),
      ...('text' in body && { text: reviewTextIn(body) }),
      ...('attach_to_plate' in body && { attach_to_plate: body.attach_to_plate === true }),
      ...photo,
    };
    services.store.transaction(() => {
      services.store.update(path, changes);
      noteArrival(request, id);
      if (photo?.photo_storage_path && body.attach_to_plate === true) {
        makePlate(services, caller.uid, id);
      }
    });
    return { success: true };
  },

  'POST /reviews/:id/like': (request) => {
    const { path } = standingReview(request);
    const { caller, services } = request;
    const { store } = services;
    if (!readAs(store, caller, path)) throw new ApiError(404, 'This review is no longer here.');
    const like = `${path}/likes/${caller.uid}`;
    if (!store.get(like)) {
      store.transaction(() => {
        store.set(like, { user_id: caller.uid, created_at: serverTime() });
        store.update(path, { like_count: increment(1) });
      });
    }
    return { success: true };
  },

  'DELETE /reviews/:id/like': (request) => {
    const { path, fields } = standingReview(request);
    const { store } = request.services;
    const like = `${path}/likes/${request.caller.uid}`;
    if (store.get(like)) {
      store.transaction(() => {
        store.delete(like);
        store.update(path, { like_count: Math.max(0, Number(fields.like_count) - 1 || 0) });
      });
    }
    return { success: true };
  },
};

/** The app looks there before it sends words or a photo again whose answer got lost. */
function noteArrival({ body, caller, services }: ApiRequest, id: string) {
  if (body.import_key === undefined) return;
  const key = idIn(body, 'import_key');
  services.store.set(`users/${caller.uid}/import_keys/${key}`, { review_id: id });
}

function standingReview({ params, services: { store } }: ApiRequest) {
  const review = store.get(`reviews/${idIn(params, 'id')}`);
  if (!review || review.fields.deleted_at) {
    throw new ApiError(404, 'This review is no longer here.');
  }
  return review;
}

export function starsIn({ stars }: ApiRequest['body']): number {
  if (typeof stars === 'number' && stars >= 1 && stars <= 5 && Number.isInteger(stars * 2)) {
    return stars;
  }
  throw new ApiError(400, 'A rating has 1 to 5 stars, in halves.');
}

export function reviewTextIn(body: ApiRequest['body']): string {
  const text = textIn(body, 'text');
  if (text.length <= REVIEW_MAX_LENGTH) return text;
  throw new ApiError(400, `A review has at most ${REVIEW_MAX_LENGTH} characters.`);
}

/** A review bears its author's own name, whatever the request says. */
function authorOf({ store }: Services, uid: string, body: ApiRequest['body']): Fields {
  const person = store.get(`users/${uid}`)?.fields;
  const known = person?.username ? person : undefined;
  return {
    display_name: known?.name || known?.username || nameIn(body, 'display_name'),
    username: known?.username || nameIn(body, 'username'),
    profile_photo: (known ? known.profile_photo : nameIn(body, 'profile_photo')) || null,
  };
}

/** Undefined leaves the photo as it is. */
function photoIn({ body, services }: ApiRequest, id: string): Fields | undefined {
  if (body.remove_photo === true) {
    return { photo_url: null, photo_storage_path: null, photo_size: null };
  }
  const path = textIn(body, 'photo_storage_path');
  const url = textIn(body, 'photo_url');
  if (!path && !url) return undefined;
  const isOwn = path.startsWith(`reviews/${id}/`) && services.files.read(path) !== undefined;
  if (!isOwn || !isAddressOf(url, path)) {
    throw new ApiError(400, 'The photo has to be stored with the review first.');
  }
  return { photo_url: url, photo_storage_path: path, photo_size: sizeIn(body.photo_size) };
}

const isAddressOf = (url: string, path: string) =>
  URL.canParse(url) && new URL(url).pathname.endsWith(`/o/${encodeURIComponent(path)}`);

function sizeIn(size: unknown): PhotoSize | null {
  const { width, height } = Object(size);
  return typeof width === 'number' && typeof height === 'number' ? { width, height } : null;
}
