import { createHash, randomUUID } from 'node:crypto';
import { normalizeUrl } from '#/core/normalizeUrl';
import type { MediaItem, Nutrition, Recipe, RecipeMedium } from '#/core/recipes/records';
import { LONGEST_NAME } from '../api/input';
import type { DocumentStore, Fields } from '../types';
import type { Line, RecipeDraft } from './draft';
import { readIngredient } from './ingredientLine';
import { languageOf } from './language';
import { estimateNutrition } from './nutrition';
import { tasteOf } from './taste';

/** Goes with people's reports about a recipe. */
const PROCESSOR_VERSION = 'local-1';

export const newId = () => randomUUID().replaceAll('-', '').slice(0, 20);
export const hashOf = (text: string) => createHash('sha256').update(text).digest('hex');
/** Records have no index signature, which is all that keeps them from being fields. */
export const fieldsOf = (record: object): Fields => ({ ...record }) as Fields;

export type Origin = {
  id: string;
  ownerId: string;
  /** The app language of whoever brings it. */
  ownLanguage?: string;
  medium: RecipeMedium;
  url?: string;
  creator: { id: string; name: string };
  visibility?: Recipe['visibility'];
  media: MediaItem[];
};

/** What somebody has chosen in the app. */
export const ownLanguage = (store: DocumentStore, uid: string): string =>
  String(store.get(`users/${uid}/settings/user_configured`)?.fields.language ?? '');

type StoredRecipe = Omit<Recipe, 'uid'> & { id: string };

/** The documents' contents of a recipe that was read somewhere. */
export function recipeOf(draft: RecipeDraft, origin: Origin, now: Date): StoredRecipe {
  const lines = [...draft.directions, ...draft.ingredients].map(({ text }) => text);
  const text = [draft.name, draft.description, ...lines].join(' ');
  const language = languageOf(text, draft.language, origin.ownLanguage);
  const ingredients = ingredientsOf(draft.ingredients, language);
  const nutrition = draft.nutrition ?? nutritionFor(ingredients, draft.servings);
  return {
    id: origin.id,
    name: draft.name.slice(0, LONGEST_NAME),
    description: draft.description,
    media: origin.media,
    times: { prep_time: 0, cook_time: 0, total_time: 0, ...draft.times },
    ...(draft.servings && { servings: draft.servings }),
    ingredients,
    directions: draft.directions.map(({ text, section }, i) => ({
      id: `direction_${i}`,
      text,
      section,
      media: null,
      ingredients: [],
      length: null,
    })),
    notes: draft.notes.map((text, i) => ({ id: `note_${i}`, text })),
    visibility: origin.visibility ?? 'private',
    owner_uid: origin.ownerId,
    medium: origin.medium,
    public: false,
    type: '',
    link_hash: origin.url ? hashOf(normalizeUrl(origin.url)) : '',
    url: origin.url ?? '',
    creator_id: origin.creator.id,
    creator_name: origin.creator.name,
    created_at: now.toISOString(),
    updated_at: now.toISOString(),
    ...(nutrition && { nutrition }),
    language,
    available_translations: [],
    processor_version: PROCESSOR_VERSION,
  };
}

export const ingredientsOf = (lines: Line[], language: string) =>
  lines.map(({ text, section }, i) => ({
    id: `ingredient_${i}`,
    ...readIngredient(text, section, language),
  }));

/** Without a number of servings nobody can say what one holds. */
export const nutritionFor = (ingredients: Recipe['ingredients'], servings: number | undefined) =>
  servings ? estimateNutrition(ingredients ?? [], servings) : undefined;

/** Writes the recipe with the documents beside it, all or nothing. */
export function writeRecipe(store: DocumentStore, recipe: StoredRecipe, now: Date): void {
  const { id, ingredients = [], directions = [], notes = [] } = recipe;
  const path = `recipes/${id}`;
  store.transaction(() => {
    store.set(path, fieldsOf(recipe));
    store.set(`${path}/content/latest`, fieldsOf({ ingredients, directions, notes }));
    writeNutrition(store, id, recipe.nutrition);
    store.set(`${path}/taste_profiles/latest`, fieldsOf(tasteOf(ingredients, now)));
    // They were made from the old text.
    for (const { path: old } of store.query({ from: `${path}/translations` })) store.delete(old);
  });
}

export function writeNutrition(store: DocumentStore, id: string, nutrition?: Nutrition): void {
  const path = `recipes/${id}/nutrition/latest`;
  if (nutrition) store.set(path, fieldsOf(nutrition));
  else store.delete(path);
}
