import { isImpersonated } from '../auth/sessions';
import type { Caller, DocumentStore } from '../types';
import { mayEdit } from './roles';

type FileRequest = { caller: Caller; id: string; store: DocumentStore };

/**
 * Who may upload to a folder and delete from it, by the folder's first segment and the id behind
 * it. Everybody may read every file; what is not listed only the back end writes.
 */
const writers: Record<string, (request: FileRequest) => boolean> = {
  users: ({ caller, id }) => caller.uid === id,
  recipes: (request) => isAdministrator(request) || ownsRecipe(request),
  recipe_images: isAdministrator,
  recipe_videos: isAdministrator,
  folders: ({ caller, id, store }) => mayEdit(store.get(`folders/${id}`)?.fields ?? {}, caller.uid),
  creators: (request) => isAdministrator(request) || isCreator(request, request.id),
  reviews: ({ caller, id, store }) => store.get(`reviews/${id}`)?.fields.user_id === caller.uid,
};

export function mayWriteFile(path: string, caller: Caller, store: DocumentStore): boolean {
  const [folder = '', id = '', ...rest] = path.split('/');
  if (!id || rest.join('') === '' || isImpersonated(caller)) return false;
  return Object.hasOwn(writers, folder) && writers[folder]?.({ caller, id, store }) === true;
}

function isAdministrator({ caller }: FileRequest): boolean {
  return caller.claims.adminRole === 'super_admin' || caller.claims.adminRole === 'team';
}

function ownsRecipe(request: FileRequest): boolean {
  const recipe = request.store.get(`recipes/${request.id}`)?.fields;
  if (!recipe) return false;
  const { owner_uid: owner, creator_id: creator } = recipe;
  if (owner === request.caller.uid || creator === request.caller.uid) return true;
  return typeof creator === 'string' && isCreator(request, creator);
}

function isCreator({ caller, store }: FileRequest, creatorId: string): boolean {
  return creatorId !== '' && store.get(`creators/${creatorId}`)?.fields.user_id === caller.uid;
}
