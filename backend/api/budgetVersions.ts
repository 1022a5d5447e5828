import { getOriginalCreatorId, getOriginalRecipeUrl } from '#/core/recipes/helpers';
import type { Recipe } from '#/core/recipes/records';
import { withSwaps } from '../costs/budgetVersion';
import type { PricedRecipe } from '../costs/content';
import { findSwaps, type Swap } from '../costs/swaps';
import { backUpRecipe } from '../recipes/backups';
import { newId, writeRecipe } from '../recipes/documents';
import { ApiError, type ApiRequest, increment } from '../types';
import { addToKitchen, copyMedia } from './ownRecipes';

/**
 * One version for each person and recipe: saving again changes it, and what it saves. One that the
 * person has edited since stays as it is, beside the new one.
 */
export function saveBudgetVersion(request: ApiRequest, { id, recipe }: PricedRecipe) {
  const swaps = chosenSwaps(request, recipe);
  if (swaps.length === 0) throw new ApiError(400, 'Choose at least one swap to save.');
  const { caller, services } = request;
  const { store, now } = services;
  const versions = store
    .query({
      from: 'recipes',
      where: [
        ['owner_uid', '==', caller.uid],
        ['recipe_variant', '==', 'budget'],
      ],
    })
    .filter(({ fields }) => fields.budget_source_recipe_id === id);
  const earlier = versions.find(({ fields }) => !fields.user_edited);
  const versionId = earlier?.id ?? newId();
  const version = budgetVersion(request, { id, recipe }, swaps, versionId);
  const kept = earlier?.fields as Partial<Recipe> | undefined;
  store.transaction(() => {
    if (earlier) backUpRecipe(services, versionId);
    const { created_at, media, visibility } = { ...version, ...kept };
    writeRecipe(store, { ...version, created_at, media, visibility, id: versionId }, now());
    const entry = store.get(`users/${caller.uid}/recipes/${versionId}`);
    addToKitchen(request, versionId, version.name ?? '', entry?.fields);
    const staying = versions.flatMap((other) => (other === earlier ? [] : other.id));
    forgetSavings(request, id, staying, earlier?.id);
    recordSaving(request, id, versionId, swaps);
  });
  return {
    recipe_id: versionId,
    overwrote_existing: earlier !== undefined,
    ...(earlier && { previous_budget_recipe_id: earlier.id }),
  };
}

/** The ingredients that the person chose to swap; all, where they name none. */
function chosenSwaps({ body }: ApiRequest, recipe: Partial<Recipe>): Swap[] {
  const swaps = findSwaps(recipe);
  const plain = (text: unknown) => String(text).trim().toLowerCase().replace(/\s+/g, ' ');
  const named = body.selected_original_ingredients;
  if (named === undefined) return swaps;
  const wanted = new Set((Array.isArray(named) ? named : []).map(plain));
  const chosen = swaps.filter(({ label }) => wanted.has(plain(label)));
  if (new Set(chosen.map(({ label }) => plain(label))).size < wanted.size) {
    throw new ApiError(409, 'This recipe has changed. Please look for savings again.');
  }
  return chosen;
}

function budgetVersion(
  { caller, services }: ApiRequest,
  { id, recipe }: PricedRecipe,
  swaps: Swap[],
  versionId: string,
): Partial<Recipe> {
  const { name = '', media = [], times, servings, language } = recipe;
  const person = services.store.get(`users/${caller.uid}`)?.fields;
  const time = services.now().toISOString();
  return {
    ...withSwaps(recipe, swaps),
    // In front, where a card doesn't cut it off.
    name: `Budget ${name}`,
    media: copyMedia(services, media, versionId),
    times,
    ...(servings && { servings }),
    visibility: 'private',
    owner_uid: caller.uid,
    medium: 'scratch',
    public: false,
    type: 'fork',
    recipe_variant: 'budget',
    budget_source_recipe_id: id,
    fork: {
      parent_recipe_id: id,
      parent_creator_id: getOriginalCreatorId(recipe as Recipe) ?? '',
      parent_url: getOriginalRecipeUrl(recipe as Recipe) ?? '',
    },
    link_hash: '',
    url: '',
    creator_id: caller.uid,
    creator_name: String(person?.username ?? person?.name ?? ''),
    created_at: time,
    updated_at: time,
    language,
    available_translations: [],
  };
}

const savingsOf = (uid: string) => `users/${uid}/recipe_cost_savings`;

/** Whatever earlier saves of this recipe brought, unless by a version that stays beside the new one. */
function forgetSavings(
  { caller, services: { store } }: ApiRequest,
  id: string,
  staying: string[],
  replaced: string | undefined,
) {
  const from = savingsOf(caller.uid);
  for (const { path, fields } of store.query({ from, where: [['recipe_id', '==', id]] })) {
    // Older records don't name their version: it was the one saved last.
    const version = fields.budget_recipe_id ?? replaced ?? staying[0];
    if (!staying.includes(String(version))) store.delete(path);
  }
}

/** The lifetime total follows by itself. */
function recordSaving(
  { caller, services: { store } }: ApiRequest,
  id: string,
  versionId: string,
  swaps: Swap[],
) {
  store.set(`${savingsOf(caller.uid)}/${versionId}`, {
    recipe_id: id,
    budget_recipe_id: versionId,
    savings_delta: swaps.reduce((sum, { savedCents }) => sum + savedCents, 0) / 100,
    currency: 'USD',
  });
  const count = { recipe_cost_use_count: increment(1) };
  store.set(`users/${caller.uid}/metrics/usage`, count, { merge: true });
}
