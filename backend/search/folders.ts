import { roleIn } from '../rules/roles';
import type { Index } from './searcher';

export const folders: Index = ({ store, caller, filter, mayRead }) => {
  const member = filter('collaborator_uid') ?? caller.uid;
  return store
    .query({ from: 'folders', orderBy: [['updated_at', 'desc']] })
    .filter((folder) => roleIn(folder.fields, member) && mayRead(folder))
    .map(
      ({ id, fields: { name, description, display_media, recipes, owner_uid, updated_at } }) => ({
        name,
        otherTexts: [description],
        hit: {
          folder_id: id,
          name,
          description,
          display_media,
          recipes_count: Array.isArray(recipes) ? recipes.length : 0,
          owner: { uid: owner_uid },
          updated_at,
        },
      }),
    );
};
