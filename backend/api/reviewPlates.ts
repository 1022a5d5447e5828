import { entriesOf } from '../triggers/kitchens';
import type { Fields, Services, Snapshot } from '../types';

/** Makes the photo of a review its author's plate for the recipe, in place of the one they had. */
export function makePlate(services: Services, uid: string, reviewId: string): void {
  const { store, now } = services;
  const review = store.get(`reviews/${reviewId}`)?.fields;
  if (!review) return;
  const time = now().toISOString();
  const media = {
    id: `review_${reviewId}`,
    type: 'photo',
    storage_path: review.photo_storage_path,
    size: review.photo_size ?? undefined,
    source: 'device',
    saved: true,
  };
  const recipe = review.recipe_id ?? null;
  const [old] = store.query({
    from: `users/${uid}/plates`,
    where: [
      ['recipe_id', '==', recipe],
      ['status', '==', 'approved'],
    ],
    orderBy: [['uploaded_at', 'desc']],
    limit: 1,
  });
  const plate: Fields = { media, source: 'review', updated_at: time };
  if (old) {
    store.update(old.path, {
      ...plate,
      previous_media: old.fields.media ?? null,
      replacement_count: (Number(old.fields.replacement_count) || 0) + 1,
      replaced_at: time,
    });
    dropUnshownPhotos(services, uid, services.files.list(`${old.path}/`));
  } else {
    store.set(`users/${uid}/plates/review_${reviewId}`, {
      ...plate,
      user_id: uid,
      recipe_id: recipe,
      status: 'approved',
      visibility: 'public',
      favorited: false,
      like_count: 0,
      replacement_count: 0,
      replaced_at: null,
      previous_media: null,
      uploaded_at: time,
      created_at: time,
    });
  }
  for (const entry of entriesOf(store, `recipes/${recipe}`)) {
    if (isIn(entry, uid)) store.update(entry.path, { latest_user_plate_photo: media });
  }
}

const isIn = ({ path }: Snapshot, uid: string) => path.startsWith(`users/${uid}/`);

/** Deletes the files but those that one of the person's plates still shows. */
export function dropUnshownPhotos(
  { store, files }: Services,
  uid: string,
  paths: readonly string[],
): void {
  if (!paths.length) return;
  const plates = store.query({ from: `users/${uid}/plates` });
  const shown = JSON.stringify(plates.map(({ fields }) => fields.media));
  for (const path of paths) if (!shown.includes(JSON.stringify(path))) files.delete(path);
}
