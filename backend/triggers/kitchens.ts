import { readAs } from '../rules/reading';
import {
  type DocumentStore,
  Reference,
  type Services,
  type Snapshot,
  serverTime,
  type Trigger,
} from '../types';
import { gathering } from './gathering';
import { tasteFromSignals } from './taste';

/** The number of recipes in a kitchen, and the taste that forms from what its owner does. */
export const kitchens: Trigger = (services) => {
  const { store } = services;
  const update = gathering((uid) => updateUser(services, uid));
  const recount = ({ uid = '' }: Record<string, string>) => update(uid);

  store.onChange('users/{uid}/recipes/{entry}', ({ params, after }) => {
    const recipe = savedRecipe(after);
    const signal = `users/${params.uid}/taste_profile_signals/recipe_saved_${recipe}`;
    if (recipe && !store.get(signal)) {
      store.set(signal, { type: 'recipe_saved', recipe_id: recipe, created_at: serverTime() });
    }
    recount(params);
  });
  store.onChange('users/{uid}/taste_profile_signals/{id}', ({ params }) => recount(params));

  // Kitchens are searched by the names in their entries.
  store.onChange('recipes/{id}', ({ path, before, after }) => {
    const { name, visibility } = after?.fields ?? {};
    if (!before || typeof name !== 'string') return;
    if (name === before.fields.name && visibility === before.fields.visibility) return;
    for (const entry of entriesOf(store, path)) {
      // Anybody can point an entry at a recipe that is hidden from them.
      const cook = { uid: entry.path.split('/')[1] ?? '', claims: {} };
      if (readAs(store, cook, path)) store.update(entry.path, { name: name.toLowerCase() });
    }
  });
};

/** The entries of all kitchens that hold the recipe at this path. */
export const entriesOf = (store: DocumentStore, path: string) =>
  store.query({ from: 'recipes', group: true, where: [['recipeRef', '==', new Reference(path)]] });

/** The id of the entry's recipe, unless the entry is an import that hasn't brought one. */
export function savedRecipe(entry: Snapshot | undefined): string | undefined {
  const { recipeRef, processing_status: status } = entry?.fields ?? {};
  const imported = status !== 'processing' && status !== 'failed';
  return recipeRef instanceof Reference && imported ? recipeRef.path.split('/').at(-1) : undefined;
}

function updateUser({ store, now }: Services, uid: string): void {
  const user = `users/${uid}`;
  if (!store.get(user)) return;
  const latest = `${user}/taste_profile/latest`;
  const { display, meta } = tasteFromSignals(store, uid);
  const version = Number(store.get(latest)?.fields.version ?? 0) + 1;
  const generation = { version, generatedAt: now().toISOString() };
  store.transaction(() => {
    store.set(latest, { ...generation, display, meta });
    store.update(user, {
      total_recipes_count: store.count({
        from: `${user}/recipes`,
        where: [['recipeRef', '!=', null]],
      }),
      ftu_recipe_saves_count: meta.total_saves,
      tasteProfileSummary: { ...generation, ...meta },
    });
  });
}
