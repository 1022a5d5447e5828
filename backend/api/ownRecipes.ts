import type { MediaItem } from '#/core/recipes/records';
import { type ApiRequest, type Fields, Reference } from '../types';

/** The entry has the recipe's id, so that saving the recipe again writes over it. */
export function addToKitchen(
  { caller, services }: ApiRequest,
  id: string,
  name: string,
  known?: Fields,
) {
  const time = services.now().toISOString();
  services.store.set(`users/${caller.uid}/recipes/${id}`, {
    created_at: time,
    ...known,
    updated_at: time,
    name: name.toLowerCase(),
    recipeRef: new Reference(`recipes/${id}`),
  });
}

/**
 * The pictures of a copy are its own, so that they outlive the recipe that they came from. Each is
 * copied once, however often a request names it.
 */
export function copyMedia({ files }: ApiRequest['services'], media: MediaItem[], recipeId: string) {
  const copies = new Map<string, string>();
  const copy = (path: string): string => {
    const known = copies.get(path);
    if (known !== undefined) return known;
    const [folder, owner, ...rest] = path.split('/');
    const file = folder === 'recipes' && owner !== recipeId ? files.read(path) : undefined;
    const target = file ? ['recipes', recipeId, ...rest].join('/') : path;
    if (file) files.write(target, file.bytes, file.contentType);
    copies.set(path, target);
    return target;
  };
  return media.map((item) => {
    const storage_path = item.storage_path && copy(item.storage_path);
    if (storage_path === item.storage_path) return item;
    const thumbnails = Object.entries(item.thumbnails ?? {}).map(([size, path]) => [
      size,
      path && copy(path),
    ]);
    return {
      ...item,
      storage_path,
      download_url: null,
      thumbnails: Object.fromEntries(thumbnails),
    };
  });
}
