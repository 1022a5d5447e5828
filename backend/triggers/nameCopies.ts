import { LINKS, PERSONAL } from '../api/sharing/invitations';
import { idOf } from '../firestore/paths';
import { same } from '../firestore/values';
import { guarded } from '../server/guarded';
import type { DocumentStore, Fields, Query, Trigger } from '../types';
import { pathsOf } from './endedAccounts/tree';

/** Documents that carry a person's name or picture, by their collection and the field that says whose. */
const COPIES: [collection: string, field: string, copiesOf: (person: Fields) => Fields][] = [
  ['recipes', 'creator_id', ({ username, name }) => ({ creator_name: username || name || '' })],
  [
    'reviews',
    'user_id',
    ({ username, name, profile_photo }) => ({
      username: username ?? '',
      display_name: name || username || '',
      profile_photo: profile_photo ?? null,
    }),
  ],
  [
    'social_plates_feed',
    'owner_uid',
    ({ username, profile_photo }) => ({
      friend_username: username ?? '',
      friend_profile_photo: profile_photo ?? null,
    }),
  ],
  [
    'trending_plates',
    'user_id',
    ({ username, profile_photo }) => ({
      owner_username: username ?? '',
      owner_profile_photo: profile_photo ?? null,
    }),
  ],
  ['referrals', 'referred_by_uid', ({ username }) => ({ referred_by_username: username ?? '' })],
];

/** A name that somebody gives up is free for others, who must not seem to have made what bears it. */
export const nameCopies: Trigger = ({ store }) => {
  store.onChange('users/{uid}', ({ params: { uid = '' }, before, after }) => {
    if (!before || !after) return;
    store.transaction(() => {
      for (const [collection, field, copiesOf] of COPIES) {
        const old = copiesOf(before.fields);
        // A copy may differ on purpose, as where an administrator took a picture off.
        const renewed = Object.entries(copiesOf(after.fields)).filter(
          ([name, value]) => !same(value, old[name]),
        );
        if (!renewed.length) continue;
        rewrite(store, pathsOf(store, collection, field, uid), Object.fromEntries(renewed));
      }
      const names = [before, after].map(({ fields }) => String(fields.username || fields.name));
      if (names[0] !== names[1]) renameOnCards(store, uid, names);
    });
  });

  store.onChange('creators/{id}', ({ params: { id = '' }, before, after }) => {
    const name = after?.fields.name;
    if (!before || !name || name === before.fields.name) return;
    rewrite(store, pathsOf(store, 'recipes', 'creator_id', id), { creator_name: name });
  });

  // A review names the recipe's author too.
  store.onChange('recipes/{id}', ({ params: { id = '' }, before, after }) => {
    const [old, name] = [before, after].map((recipe) => recipe?.fields.creator_name);
    if (!old || !name || name === old) return;
    const where: Query['where'] = [
      ['recipe_id', '==', id],
      ['creator_name', '==', old],
    ];
    const reviews = store.query({ from: 'reviews', where }).map(({ path }) => path);
    rewrite(store, reviews, { creator_name: name });
  });
};

/** One that can't be written, as when it is full, leaves the others their new name. */
function rewrite(store: DocumentStore, paths: Iterable<string>, fields: Fields): void {
  for (const path of paths) guarded(`A new name on ${path}`, () => store.update(path, fields));
}

/** What a card says begins with who invited, or follows. */
function renameOnCards(store: DocumentStore, uid: string, [old = '', name = '']: string[]): void {
  // Older invitation cards don't say whose name they bear.
  const invitations = [PERSONAL, LINKS].flatMap((kind) => pathsOf(store, kind, 'inviterUid', uid));
  const cards = new Set([
    ...pathsOf(store, 'notifications', 'metadata.userId', uid),
    ...invitations.flatMap((path) => pathsOf(store, 'notifications', 'metadata.token', idOf(path))),
  ]);
  for (const card of cards) {
    const message = String(store.get(card)?.fields.message);
    if (message.startsWith(`${old} `)) {
      rewrite(store, [card], { message: name + message.slice(old.length) });
    }
  }
}
