import type { MediaItem } from '#/core/recipes/records';
import { fieldsOf, newId, recipeOf } from '../recipes/documents';
import { Reference, type Services } from '../types';
import { storeDrawing } from './pictures';
import { hoursAgo, readSeedRecipe, recipeNames } from './recipes';

/** Only the back end writes here, so nobody who deletes a recipe takes its picture from the others. */
const FOLDER = 'recipe_images/large-kitchen';

/** Fills a kitchen with as many recipes of its owner's own as wanted, to see how the app bears it. */
export function fillKitchen(services: Services, uid: string, count: number): void {
  const { files, store } = services;
  const pictures = new Map<string, MediaItem>();
  const pictureOf = (name: string) => {
    const picture = pictures.get(name) ?? storeDrawing(files, name, FOLDER);
    pictures.set(name, picture);
    return picture;
  };
  const username = String(store.get(`users/${uid}`)?.fields.username ?? '');
  const originals = recipeNames.slice(0, count).map((name) =>
    recipeOf(
      readSeedRecipe(name),
      {
        id: name,
        ownerId: uid,
        medium: 'scratch',
        creator: { id: uid, name: username },
        media: [pictureOf(name)],
      },
      services.now(),
    ),
  );
  store.transaction(() => {
    for (let i = 0; i < count; i++) {
      const original = originals[i % originals.length];
      if (!original) return;
      const round = Math.floor(i / originals.length);
      const id = newId();
      const name = round === 0 ? original.name : `${original.name} no. ${round + 1}`;
      const time = hoursAgo(services, i).toISOString();
      const times = { created_at: time, updated_at: time };
      store.set(`recipes/${id}`, fieldsOf({ ...original, id, name, ...times }));
      store.set(`users/${uid}/recipes/${id}`, {
        name: name?.toLowerCase(),
        recipeRef: new Reference(`recipes/${id}`),
        ...times,
      });
    }
  });
}
