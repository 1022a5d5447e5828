import { ApiError, type Snapshot } from '../types';
import type { Index } from './searcher';

const priorityOf = ({ fields }: Snapshot) => Number(fields.display_priority) || 0;

export const creators: Index = ({ store, filter, mayRead }) => {
  const status = filter('status');
  return store
    .query({ from: 'creators', where: status ? [['status', '==', status]] : [] })
    .filter(mayRead)
    .sort((a, b) => priorityOf(b) - priorityOf(a))
    .map(({ id, fields }) => {
      const { name, username } = fields;
      const bio = fields.biography || fields.bio;
      return {
        name,
        otherTexts: [username, bio],
        hit: {
          creator_id: id,
          user_id: fields.user_id,
          username,
          name,
          avatar_url: fields.avatar || fields.profile_photo,
          bio,
          status: fields.status,
          display_priority: fields.display_priority,
          updated_at: fields.updated_at,
        },
      };
    });
};

/** It gives out e-mail addresses, for those who may act as another user. */
export const users: Index = ({ store, accounts, caller }) => {
  if (caller.claims.adminRole !== 'super_admin') {
    throw new ApiError(403, 'Only super administrators may search users.');
  }
  return accounts.list().map(({ uid, email, displayName }) => {
    const username = store.get(`users/${uid}`)?.fields.username;
    return {
      name: username,
      otherTexts: [email, uid, displayName],
      hit: { uid, email, username, display_name: displayName },
    };
  });
};
