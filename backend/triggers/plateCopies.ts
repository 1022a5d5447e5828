import { isVisiblePlate } from '../rules/plates';
import type { DocumentStore, Snapshot, Trigger } from '../types';

const feedOf = (uid: string) => `users/${uid}/social_plates_feed`;

/**
 * Friends' feeds and the trending list show copies of plates. Nobody asks again whether a copy may
 * still be seen, so it ends as soon as its plate is hidden or deleted.
 */
export const plateCopies: Trigger = ({ store }) => {
  store.onChange('users/{uid}/plates/{id}', ({ path, params: { uid = '', id = '' }, after }) => {
    if (!after) store.deleteTree(path);
    for (const friend of store.query({ from: `users/${uid}/friends` })) {
      copyToFeed(store, friend.id, uid, id, after);
    }
    const isShown = after !== undefined && isVisiblePlate(after.fields);
    const trending = store.query({
      from: 'trending_plates',
      where: [
        ['user_id', '==', uid],
        ['plate_id', '==', id],
      ],
    });
    for (const entry of trending) {
      store.update(entry.path, {
        plate_media: isShown ? after.fields.media : null,
        plate_status: after?.fields.status ?? 'deleted',
        plate_visibility: after?.fields.visibility ?? 'private',
        plate_like_count: after?.fields.like_count ?? 0,
      });
    }
  });

  store.onChange('users/{uid}/friends/{other}', ({ params: { uid = '', other = '' }, after }) => {
    if (after) {
      for (const plate of store.query({ from: `users/${other}/plates` })) {
        copyToFeed(store, uid, other, plate.id, plate);
      }
      return;
    }
    const copies = store.query({ from: feedOf(uid), where: [['owner_uid', '==', other]] });
    for (const { path } of copies) store.delete(path);
  });
};

function copyToFeed(
  store: DocumentStore,
  viewer: string,
  owner: string,
  id: string,
  plate: Snapshot | undefined,
): void {
  const path = `${feedOf(viewer)}/${owner}_${id}`;
  if (!plate || !isVisiblePlate(plate.fields)) {
    store.delete(path);
    return;
  }
  const { media, uploaded_at, recipe_id } = plate.fields;
  const friend = store.get(`users/${owner}`)?.fields;
  store.set(path, {
    plate_id: id,
    owner_uid: owner,
    media,
    uploaded_at,
    recipe_id: recipe_id ?? null,
    friend_username: friend?.username ?? '',
    friend_profile_photo: friend?.profile_photo ?? null,
  });
}
