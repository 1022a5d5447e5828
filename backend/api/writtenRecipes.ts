/*
 * Takes the form in which people write recipes and stores it as a new recipe, a change in place or
 * a copy. `readBody` turns the request into a checked draft, `saveOnce` recognises forms that are
 * sent again, and `save` picks between `create` and `edit` by whose recipe it is. Both build the
 * recipe with `recipeOf` and store it with `writeRecipe`. An administrator's change goes straight
 * to `edit`.
 */
import { getOriginalCreatorId, getOriginalRecipeUrl } from '#/core/recipes/helpers';
import type { MediaItem, Recipe } from '#/core/recipes/records';
import { backUpRecipe } from '../recipes/backups';
import { newId, nutritionFor, ownLanguage, recipeOf, writeRecipe } from '../recipes/documents';
import type { Line, RecipeDraft } from '../recipes/draft';
import { publicToTheEnd } from '../rules/recipes';
import { ApiError, type ApiRequest, type ApiRoutes, type Fields, Reference } from '../types';
import { checkShapes, idIn, nameIn, textIn } from './input';
import { addToKitchen, copyMedia } from './ownRecipes';
import { creatorPage, isOwnRecipe, readableRecipe, requireAdministrator } from './recipeAccess';

type Author = { id: string; name: string };

/** Recipes that people write themselves, and their changes to recipes of others. */
export const writtenRecipeRoutes: ApiRoutes = {
  'POST /process_manual_recipe': (request) => saveOnce(request),
  'POST /process_manual_recipe_creator': (request) => saveOnce(request, creatorPage(request)),
  'POST /update_recipe_admin': (request) => {
    requireAdministrator(request.caller);
    // `edit` takes owner and creator from the stored recipe, so they stay who they were. The form
    // is read before `edit` starts: a refused one leaves no backup behind.
    const { id, recipe } = readableRecipe(request, { recipe_id: idIn(request.body, 'uid') });
    edit(request, id, recipe, readBody(request.body));
    return answer(id);
  },
};

/**
 * The app sends a form again under its key when the answer got lost: that changes what it made. Which
 * of its tries has arrived, it can read there.
 */
function saveOnce(request: ApiRequest, page?: Author) {
  const { body, caller, services } = request;
  const written = readBody(body);
  if (body.import_key === undefined) return answer(save(request, written, page));
  const path = `users/${caller.uid}/import_keys/${idIn(body, 'import_key')}`;
  // The field `text` holds the number of the last try that arrived.
  const { recipe_id: earlier, text: last } = services.store.get(path)?.fields ?? {};
  // Over a bad line an earlier try may arrive behind a later one.
  const isLate = Number(body.import_try) <= Number(last);
  // Without a record or a try number the comparison involves NaN and is false, so such a form
  // isn't late. With try 2 on record, 1 and 2 are.
  if (isLate && typeof earlier === 'string') return answer(earlier);
  const made = typeof earlier === 'string' ? services.store.get(`recipes/${earlier}`) : undefined;
  // When a change to somebody else's recipe is sent again, `body.uid` names the original and
  // `made` is the copy: editing the copy avoids a second one. If the form names `made` itself,
  // `save` handles it.
  const isAgain = made && made.id !== body.uid && isOwnRecipe(request, made.fields);
  // Without a visibility `edit` keeps the current one, so one chosen since the first try isn't
  // undone.
  if (isAgain) edit(request, made.id, made.fields, { ...written, visibility: undefined });
  const id = isAgain ? made.id : save(request, written, page);
  const arrived = { recipe_id: id, text: amountOf(body.import_try) };
  // Comes after the saving, so a save that throws doesn't count as arrived.
  services.store.set(path, arrived, { merge: true });
  return answer(id);
}

function save(request: ApiRequest, written: Written, page?: Author): string {
  const { body, caller, services } = request;
  const { store } = services;
  const edited = textIn(body, 'uid');
  if (!edited) {
    const id = create(request, written, page);
    addToKitchen(request, id, written.name);
    return id;
  }
  const { recipe } = readableRecipe(request, { recipe_id: edited });
  // The mere presence of a document here makes even the owner's change go into a copy.
  const isGivenUp = store.get(publicToTheEnd(edited)) !== undefined;
  if (isOwnRecipe(request, recipe) && !isGivenUp) {
    edit(request, edited, recipe, written);
    return edited;
  }
  // What belongs to somebody else, or was left to others, stays as it is: the change goes into a copy.
  const parent = recipe as unknown as Recipe;
  // The form has no language, so the parent's goes along. The callback gets the finished copy,
  // because what is carried over depends on how it differs from the parent.
  const id = create(request, { ...written, language: parent.language }, page, (copy) => ({
    ...carriedOver(parent, copy),
    type: 'fork',
    user_edited: true,
    fork: {
      parent_recipe_id: edited,
      parent_creator_id: getOriginalCreatorId(parent) ?? '',
      parent_url: getOriginalRecipeUrl(parent) ?? '',
    },
  }));
  const [entry] = store.query({
    from: `users/${caller.uid}/recipes`,
    where: [['recipeRef', '==', new Reference(`recipes/${edited}`)]],
  });
  // The entry moves to the copy's id: saving the original again would write over it at the old one.
  store.transaction(() => {
    if (entry) store.delete(entry.path);
    // The old entry's fields go along, so that it keeps its date; without an old entry there is
    // nothing to hand over.
    addToKitchen(request, id, written.name, entry?.fields);
  });
  return id;
}

const answer = (id: string) => ({ success: true, data: { recipe_id: id } });

type Written = RecipeDraft & { media: MediaItem[]; visibility: Recipe['visibility'] };

function create(
  { caller, services }: ApiRequest,
  written: Written,
  page: Author | undefined,
  more?: (recipe: Partial<Recipe>) => Partial<Recipe>,
): string {
  const { store, now } = services;
  // Needed before the recipe is built, since the pictures are copied for this id.
  const id = newId();
  const person = store.get(`users/${caller.uid}`)?.fields;
  const self = { id: caller.uid, name: String(person?.username ?? person?.name ?? '') };
  const recipe = recipeOf(
    written,
    {
      id,
      ownerId: caller.uid,
      ownLanguage: ownLanguage(store, caller.uid),
      medium: 'scratch',
      creator: page ?? self,
      visibility: page ? 'public' : 'private',
      media: copyMedia(services, written.media, id),
    },
    now(),
  );
  writeRecipe(store, { ...recipe, ...more?.(recipe) }, now());
  return id;
}

function edit({ services }: ApiRequest, id: string, known: Fields, written: Written) {
  const { store, now } = services;
  // Has to come before the writing, or the backup would hold the new version.
  backUpRecipe(services, id);
  const before = { ...known, id } as unknown as Recipe & { id: string };
  const { url, medium = 'scratch', owner_uid: ownerId = '', creator_id: creator = '' } = before;
  const recipe = recipeOf(
    { ...written, language: before.language },
    {
      id,
      ownerId,
      medium,
      url,
      creator: { id: creator, name: before.creator_name ?? '' },
      visibility: written.visibility ?? before.visibility,
      media: copyMedia(services, written.media, id),
    },
    now(),
  );
  // The order decides: `before` keeps fields unknown to the form, such as a share token, `recipe`
  // goes over it, and what must survive that, such as the creation date, comes after.
  writeRecipe(
    store,
    {
      ...before,
      ...recipe,
      type: before.type ?? '',
      public: before.public ?? false,
      created_at: before.created_at,
      user_edited: true,
      ...carriedOver(before, recipe),
    },
    now(),
  );
}

/** What the form doesn't show stays, as long as it fits what the form says. */
function carriedOver(before: Partial<Recipe>, now: Partial<Recipe>): Partial<Recipe> {
  const lines = ({ ingredients = [] }: Partial<Recipe>) =>
    ingredients.map((line) => line.user_input ?? line.name).join('\n');
  // A new title alone leaves this true; 2 servings changed to 4 make it false. '2' equals 2, and
  // none equals 0.
  const sameFood =
    lines(before) === lines(now) && amountOf(before.servings) === amountOf(now.servings);
  // Steps are matched by their exact text: a reworded one loses what was stored with the old one.
  // Id and section come from the new version.
  return {
    // Figures from the source are better than an estimate.
    nutrition: sameFood ? before.nutrition : nutritionFor(now.ingredients, now.servings),
    directions: now.directions?.map((step) => ({
      ...step,
      ...before.directions?.find(({ text }) => text === step.text),
      id: step.id,
      section: step.section,
    })),
  };
}

/** Reading each takes a moment, in which the back end answers nobody else. */
const MOST_WRITTEN_LINES = 1000;
const VISIBILITIES: unknown[] = ['private', 'public', 'friends', 'public-free'];

function readBody(body: Record<string, unknown>): Written {
  const name = nameIn(body, 'title') || nameIn(body, 'name');
  if (!name) throw new ApiError(400, 'The recipe needs a name.');
  checkShapes('recipes', { media: body.media });
  const times = recordOf(body.times);
  const minutes = (value: unknown) => Math.round(amountOf(value));
  const [prep, cook] = [minutes(times.prep_time), minutes(times.cook_time)];
  // `instructions` is read without field names, so only plain texts in it count; records are
  // dropped.
  const directions = linesOf(body.directions, 'text');
  // An unknown visibility becomes undefined, which leaves that of an edited recipe as it is.
  return {
    name,
    description: textIn(body, 'description'),
    times: {
      prep_time: prep,
      cook_time: cook,
      total_time: minutes(times.total_time) || prep + cook,
    },
    servings: amountOf(body.servings) || undefined,
    ingredients: linesOf(body.ingredients, 'user_input', 'name'),
    directions: directions.length > 0 ? directions : linesOf(body.instructions),
    notes: linesOf(body.notes, 'text').map(({ text }) => text),
    pictures: [],
    author: '',
    nutrition: undefined,
    language: undefined,
    media: listOf(body.media) as MediaItem[],
    visibility: VISIBILITIES.includes(body.visibility)
      ? (body.visibility as Recipe['visibility'])
      : undefined,
  };
}

/**
 * The result is never negative or infinite: 'abc', -3 and '1e999' all become 0.
 */
const amountOf = (value: unknown) =>
  Number.isFinite(Number(value)) ? Math.max(0, Number(value)) : 0;
const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
const recordOf = (value: unknown): Record<string, unknown> =>
  typeof value === 'object' && value !== null ? (value as Record<string, unknown>) : {};

/** Plain texts, or records that hold the text in the first of these fields that has one. */
function linesOf(value: unknown, ...fields: string[]): Line[] {
  // Counts the entries as sent, blank ones included.
  if (listOf(value).length > MOST_WRITTEN_LINES) {
    throw new ApiError(400, `A list in a recipe may have ${MOST_WRITTEN_LINES} lines at most.`);
  }
  return listOf(value).flatMap((entry) => {
    const record = recordOf(entry);
    const texts =
      typeof entry === 'string' ? [entry] : fields.map((field) => textIn(record, field));
    // `{ user_input: ' ', name: 'salt' }` gives 'salt'; an entry without any text is dropped.
    const text = texts.find((candidate) => candidate.trim())?.trim();
    return text ? [{ text, section: textIn(record, 'section') }] : [];
  });
}
