import type { DocumentStore, Fields, Services } from '../types';

const PARTS = ['content/latest', 'nutrition/latest', 'taste_profiles/latest'];

/** Keeps a recipe as it is now, under an id that begins with the recipe's. */
export function backUpRecipe({ store, now }: Services, id: string): void {
  const recipe = store.get(`recipes/${id}`);
  if (!recipe) return;
  // Two changes can share a moment.
  const time = now().toISOString();
  const free = (number: number): string => {
    const name = `${id}_${time}${number ? `_${number}` : ''}`;
    return store.get(`recipes_backup/${name}`) ? free(number + 1) : name;
  };
  copyRecipe(store, `recipes/${id}`, `recipes_backup/${free(0)}`, recipe.fields);
}

/** Puts a kept version back in its place and gives the recipe's id. */
export function restoreRecipe(services: Services, backupId: string): string | undefined {
  const { store } = services;
  const backup = store.get(`recipes_backup/${backupId}`);
  if (!backup) return undefined;
  const id = String(backup.fields.id);
  backUpRecipe(services, id);
  copyRecipe(store, backup.path, `recipes/${id}`, backup.fields);
  return id;
}

function copyRecipe(store: DocumentStore, from: string, to: string, fields: Fields) {
  store.transaction(() => {
    store.set(to, fields);
    for (const part of PARTS) {
      const document = store.get(`${from}/${part}`);
      if (document) store.set(`${to}/${part}`, document.fields);
      else store.delete(`${to}/${part}`);
    }
  });
}
