import { isImpersonated } from '../auth/sessions';
import type { Caller, DocumentStore } from '../types';
import { isAdministrator, managesFolder, ownsCreatorPage, ownsRecipe } from './roles';

type FileRequest = { caller: Caller; id: string; store: DocumentStore };

/**
 * Who may upload to a folder, list it and delete from it, by its first segment and the id behind
 * it. Whoever knows a file's path may read it; what is not listed only the back end writes.
 */
const writers: Record<string, (request: FileRequest) => boolean> = {
  users: ({ caller, id }) => caller.uid === id,
  recipes: ({ caller, id, store }) =>
    isAdministrator(caller) ||
    ownsRecipe(store, store.get(`recipes/${id}`)?.fields ?? {}, caller.uid),
  recipe_images: ({ caller }) => isAdministrator(caller),
  recipe_videos: ({ caller }) => isAdministrator(caller),
  folders: ({ caller, id, store }) =>
    managesFolder(store, store.get(`folders/${id}`)?.fields ?? {}, caller.uid),
  creators: ({ caller, id, store }) =>
    isAdministrator(caller) || ownsCreatorPage(store, id, caller.uid),
  reviews: ({ caller, id, store }) => store.get(`reviews/${id}`)?.fields.user_id === caller.uid,
};

export function mayWriteFile(path: string, caller: Caller, store: DocumentStore): boolean {
  const [folder = '', id = '', ...rest] = path.split('/');
  if (!id || rest.join('') === '' || isImpersonated(caller)) return false;
  return Object.hasOwn(writers, folder) && writers[folder]?.({ caller, id, store }) === true;
}
