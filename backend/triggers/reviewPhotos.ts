import { authorOf } from '#/core/reviews/records';
import { dropUnshownPhotos } from '../api/reviewPlates';
import { isRecord } from '../firestore/values';
import type { Fields, Services, Snapshot, Trigger } from '../types';
import { entriesOf } from './kitchens';

/** A photo that no review bears any more goes, and with a review the plate that its photo became. */
export const reviewPhotos: Trigger = (services) => {
  const { store, files } = services;
  store.onChange('reviews/{id}', ({ path, before, after }) => {
    const author = before && authorOf(before.fields as { user_id?: string });
    if (!before || !author) return;
    if (isGone(after)) removePlates(services, author, path);
    const photo = before.fields.photo_storage_path;
    if (!after) dropUnshownPhotos(services, author, files.list(`${path}/`));
    else if (typeof photo === 'string' && photo !== after.fields.photo_storage_path) {
      dropUnshownPhotos(services, author, [photo]);
    }
  });
};

const isGone = (review: Snapshot | undefined) => !review || Boolean(review.fields.deleted_at);

/** The path of the review whose photo this is. */
function reviewOf(media: Fields[string]): string | undefined {
  const file = isRecord(media) ? media.storage_path : undefined;
  return typeof file === 'string' ? /^reviews\/[^/]+(?=\/)/.exec(file)?.[0] : undefined;
}

function removePlates({ store }: Services, author: string, review: string): void {
  for (const plate of store.query({ from: `users/${author}/plates` })) {
    if (reviewOf(plate.fields.media) !== review) continue;
    store.delete(plate.path);
    for (const entry of entriesOf(store, `recipes/${plate.fields.recipe_id}`)) {
      const isOwn = entry.path.startsWith(`users/${author}/`);
      if (isOwn && reviewOf(entry.fields.latest_user_plate_photo) === review) {
        store.update(entry.path, { latest_user_plate_photo: null });
      }
    }
  }
}
