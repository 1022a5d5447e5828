import { DEFAULT_PAGINATION_LIMIT } from '#/core/appLinks';
import { onConnected } from '#/core/backend/connection';
import {
  type Cursor,
  createDocumentWithId,
  getCollectionPaged,
  getCollectionWithWhere,
  getDocRef,
  getDocument,
  getStoredWithWhere,
  type ReadOptions,
  toDate,
  updateDocument,
  type WhereClause,
} from '#/core/backend/documents';
import { isPermissionDeniedError } from '#/core/backend/errors';
import { subscribeToCollectionWithParams, subscribeToDocument } from '#/core/backend/live';
import {
  deleteUserPlate,
  deleteUserPlateForRecipe,
  fetchUserPlateForRecipe,
  fetchUserPlateMediaForRecipe,
  fetchUserPlateMediaMapForRecipes,
  fetchUserPlatesForRecipe,
  uploadAndCreateUserPlate,
} from '#/core/plates/plates';
import {
  fetchRecipe,
  fetchRecipeByRef,
  fetchRecipesByIds,
  RECIPES,
  recipeNotFound,
} from './documents';
import { applyKitchenImportOutcomeDevOverride } from './importOutcomes';
import type { KitchenEntry, KitchenRecipe, MediaItem, Recipe, StoredTime } from './records';

// No screen calls fetchRecipeUserPlatePhoto yet.

export type KitchenPage = {
  recipes: KitchenRecipe[];
  /** Marks the last entry, from which the next page goes on. */
  cursor: Cursor | null;
  isMoreRecipes: boolean;
};

type PhotoOf = (recipeId: string) => MediaItem | null | undefined;

export const kitchenOf = (userId: string) => `users/${userId}/recipes`;

// Entries with their recipes

export const isImport = ({ processing_status: status }: Pick<KitchenEntry, 'processing_status'>) =>
  status === 'processing' || status === 'failed';

const isoTime = (time: StoredTime | undefined) => time && toDate(time).toISOString();

/** An import stands for itself; every other entry is its recipe, or null when that is gone. */
async function resolveEntry(
  entry: KitchenEntry,
  options?: ReadOptions,
  known?: Recipe,
): Promise<KitchenRecipe | null> {
  const own = {
    kitchenEntryUid: entry.uid,
    // Lists show when the recipe came into the kitchen.
    created_at: isoTime(entry.created_at),
    updated_at: isoTime(entry.updated_at),
    isListedLast: typeof entry.created_at !== 'string',
    viewer_plate_photo: null,
  };
  if (isImport(entry)) return applyKitchenImportOutcomeDevOverride({ ...entry, ...own });
  // Asks the server, which knows a recipe that has just been imported. Offline the phone's copy
  // has to do: a kitchen must not empty itself with the connection.
  const recipe = known ?? (entry.recipeRef && (await fetchRecipeByRef(entry.recipeRef, options)));
  return recipe ? applyKitchenImportOutcomeDevOverride({ ...recipe, ...own }) : null;
}

/**
 * Reads the recipes of a page together: a request for each would hold up the list that is scrolled.
 * What that doesn't find is asked for by itself, which tells whether it is gone or out of reach.
 */
function resolveTogether(entries: KitchenEntry[]) {
  const ids = entries.flatMap((entry) => (isImport(entry) ? [] : (entry.recipeRef?.id ?? [])));
  const reading = fetchRecipesByIds(ids).then(
    (recipes) => new Map(recipes.map((recipe) => [recipe.uid, recipe])),
    () => new Map<string, Recipe>(),
  );
  return async (entry: KitchenEntry) =>
    resolveEntry(entry, undefined, (await reading).get(entry.recipeRef?.id ?? ''));
}

/** A first look, without the server; nothing unless the device holds every recipe. */
async function lookInMemory(userId: string, entries: KitchenEntry[]): Promise<KitchenRecipe[]> {
  const items = await Promise.all(
    entries.map((entry) => resolveEntry(entry, { fromMemory: true })),
  );
  return items.flatMap((item) => (item ? [{ ...item, kitchenOwnerUid: userId }] : []));
}

/**
 * Entries whose recipe is gone or refused are left out. What couldn't be read for another reason is
 * still to come: `failure` is that reason.
 */
async function resolvePage(
  userId: string,
  entries: KitchenEntry[],
  {
    onlyPublicVisibility = false,
    resolve = resolveEntry,
    photoOf,
  }: {
    onlyPublicVisibility?: boolean;
    resolve?: (entry: KitchenEntry) => Promise<KitchenRecipe | null>;
    photoOf?: PhotoOf;
  } = {},
): Promise<{ found: Map<KitchenEntry, KitchenRecipe>; failure?: unknown }> {
  const recipeIds = entries.flatMap(({ recipeRef }) => (recipeRef ? [recipeRef.id] : []));
  const readPhotos = async (): Promise<PhotoOf> => {
    const options = { onlyPublicVisibility };
    const photos = await fetchUserPlateMediaMapForRecipes(userId, recipeIds, options);
    return (recipeId) => photos[recipeId];
  };
  const [findPhoto, answers] = await Promise.all([
    photoOf ?? readPhotos(),
    Promise.allSettled(entries.map((entry) => resolve(entry))),
  ]);
  const found = new Map<KitchenEntry, KitchenRecipe>();
  let failure: unknown;
  for (const [index, entry] of entries.entries()) {
    const answer = answers[index];
    const photo = findPhoto(entry.recipeRef?.id ?? '') ?? null;
    if (answer?.status === 'rejected') {
      if (!isPermissionDeniedError(answer.reason)) failure = answer.reason;
    } else if (answer?.value) {
      found.set(entry, { ...answer.value, kitchenOwnerUid: userId, viewer_plate_photo: photo });
    }
  }
  return { found, failure };
}

/**
 * For a list that is followed, whose unchanged entries stay the same objects: only what is new or
 * has changed is read, and everything else gives the same item again.
 */
function resolveOnce(userId: string) {
  const items = new WeakMap<KitchenEntry, KitchenRecipe>();
  const underWay = new WeakMap<KitchenEntry, Promise<KitchenRecipe | null>>();
  function resolve(entry: KitchenEntry) {
    const reading = underWay.get(entry) ?? resolveEntry(entry);
    underWay.set(entry, reading);
    return reading.finally(() => underWay.delete(entry));
  }
  return async (entries: KitchenEntry[]) => {
    const unread = entries.filter((entry) => !items.has(entry));
    const { found, failure } = await resolvePage(userId, unread, { resolve });
    for (const [entry, item] of found) if (!items.has(entry)) items.set(entry, item);
    return { recipes: entries.flatMap((entry) => items.get(entry) ?? []), failure };
  };
}

export async function fetchUserKitchenRecipesPaginated(
  cursor: Cursor | null = null,
  pageSize = DEFAULT_PAGINATION_LIMIT,
  orderField = 'created_at',
  {
    userId,
    onlyPublicPlateMedia,
    photoOf,
  }: {
    userId: string;
    onlyPublicPlateMedia?: boolean;
    /** Of whoever follows the user's photos anyway: they needn't be read again for each page. */
    photoOf?: PhotoOf;
  },
): Promise<KitchenPage> {
  const { docs, lastDoc } = await getCollectionPaged<KitchenEntry>(
    kitchenOf(userId),
    orderField,
    cursor,
    pageSize,
  );
  const { found, failure } = await resolvePage(userId, docs, {
    onlyPublicVisibility: onlyPublicPlateMedia,
    resolve: resolveTogether(docs),
    photoOf,
  });
  // The next page goes on behind this one, so nothing would ask for the missing ones again.
  if (failure) throw failure;
  return {
    recipes: [...found.values()],
    cursor: lastDoc,
    isMoreRecipes: docs.length === pageSize,
  };
}

/**
 * Follows the newest entries. A recipe is read when its entry comes or changes; until then its item
 * stays the same object. Further pages come from `fetchUserKitchenRecipesPaginated`.
 */
export function subscribeToUserKitchenRecipes(
  userId: string | null | undefined,
  onUpdate: (page: KitchenPage) => void,
  onError: (error: Error) => void,
  pageSize = DEFAULT_PAGINATION_LIMIT,
): () => void {
  if (!userId) {
    onUpdate({ recipes: [], cursor: null, isMoreRecipes: false });
    return () => {};
  }
  try {
    return followKitchen(userId, onUpdate, onError, pageSize);
  } catch (error) {
    onError(asError(error, 'Failed to set up kitchen recipes subscription'));
    return () => {};
  }
}

const asError = (error: unknown, otherwise: string) =>
  error instanceof Error ? error : new Error(otherwise);

function followKitchen(
  userId: string,
  onUpdate: (page: KitchenPage) => void,
  onError: (error: Error) => void,
  pageSize: number,
): () => void {
  let latest = 0;
  let hasShown = false;
  let completeLater: (() => void) | undefined;
  const resolve = resolveOnce(userId);

  async function show(entries: KitchenEntry[], cursor: Cursor | null) {
    const delivery = ++latest;
    const isMoreRecipes = entries.length === pageSize;
    completeLater = undefined;
    // Nobody waits for the server to see what the device has.
    const firstLook = hasShown ? Promise.resolve([]) : lookInMemory(userId, entries);
    firstLook.then(
      (recipes) => {
        if (delivery !== latest || hasShown || !recipes.length) return;
        onUpdate({ recipes, cursor, isMoreRecipes });
      },
      () => {},
    );
    try {
      const { recipes, failure } = await resolve(entries);
      // A newer delivery knows better, whichever is done first.
      if (delivery !== latest) return;
      if (failure) completeLater = () => void show(entries, cursor);
      // A kitchen of which nothing could be read isn't an empty one.
      if (failure && !recipes.length) throw failure;
      hasShown = true;
      onUpdate({ recipes, cursor, isMoreRecipes });
    } catch (error) {
      if (delivery !== latest) return;
      onError(asError(error, 'Data processing failed'));
    }
  }

  const stops = [
    onConnected(() => completeLater?.()),
    subscribeToCollectionWithParams<KitchenEntry>({
      collectionName: kitchenOf(userId),
      orderBy: ['created_at', 'desc'],
      limit: pageSize,
      onError,
      onUpdate: show,
    }),
  ];
  return () => {
    latest = -1;
    for (const stop of stops) stop();
  };
}

export async function fetchUserKitchenRecipeByEntryId(
  userId: string,
  entryId: string,
  options?: ReadOptions,
): Promise<KitchenRecipe | null> {
  if (!userId || !entryId) return null;
  const entry = await getDocument<KitchenEntry>(kitchenOf(userId), entryId, options);
  return entry && resolveEntry(entry);
}

export const subscribeToUserKitchenRecipe = (
  entryId: string,
  userId: string,
  onData: (entry: KitchenEntry | null) => void,
  onError: (error: Error) => void,
): (() => void) =>
  subscribeToDocument<KitchenEntry>(`${kitchenOf(userId)}/${entryId}`, onData, onError);

// Entries of one recipe

const isOf = (recipeId: string): WhereClause => ['recipeRef', '==', getDocRef(RECIPES, recipeId)];

export const fetchKitchenEntriesOfRecipe = (userId: string, recipeId: string) =>
  getStoredWithWhere<KitchenEntry>(kitchenOf(userId), isOf(recipeId));

/** Also answers without a connection, from what the device knows. */
export const checkIfRecipeInKitchen = async (userId: string, recipeId: string) =>
  (await getCollectionWithWhere(kitchenOf(userId), isOf(recipeId))).length > 0;

/** False when the recipe is in the kitchen already. */
export async function AddToKitchen(
  userId: string,
  recipeId: string,
  recipeName: string,
): Promise<boolean> {
  if ((await fetchKitchenEntriesOfRecipe(userId, recipeId)).length) return false;
  await writeEntry(userId, recipeId, recipeName);
  return true;
}

/** Gives the entry's id, which is the recipe's. */
export async function addRecipeToKitchen(userId: string, recipe: Recipe): Promise<string> {
  const { uid, name } = recipe;
  if ((await fetchKitchenEntriesOfRecipe(userId, uid)).length) return uid;
  return writeEntry(userId, uid, name ?? '');
}

/** Under the recipe's id: saved on two phones at once, it still stands there once. */
async function writeEntry(userId: string, recipeId: string, name: string): Promise<string> {
  // Whoever still looks at a recipe that has been deleted would find nothing in the kitchen.
  if (!(await fetchRecipe(recipeId, undefined, { fromServer: true }))) throw recipeNotFound();
  // As text, like an import's: the store lists all timestamps behind all texts.
  const now = new Date().toISOString();
  return createDocumentWithId(kitchenOf(userId), recipeId, {
    // The search in the kitchen ignores letter case.
    name: name.toLowerCase(),
    recipeRef: getDocRef(RECIPES, recipeId),
    created_at: now,
    updated_at: now,
  });
}

// The user's own photo of the dish

export const getRecipeUserPlatePhoto = (recipe: Recipe | null | undefined) =>
  recipe?.viewer_plate_photo ?? null;

export const fetchRecipeUserPlatePhoto = (recipeId: string, userId: string) =>
  fetchUserPlateMediaForRecipe(userId, recipeId);

export async function touchUserKitchenPlatePhoto(
  userId: string,
  recipeId: string,
  media: MediaItem | null,
): Promise<void> {
  const entries = await fetchKitchenEntriesOfRecipe(userId, recipeId);
  const change = { latest_user_plate_photo: media };
  await Promise.all(entries.map(({ uid }) => updateDocument(kitchenOf(userId), uid, change)));
}

type PlatePhoto = { recipeId: string; userId: string; media: MediaItem };

/**
 * The older photos go last, so that none is lost when the new one doesn't arrive. It is as private as
 * the one that it replaces, or as much a favourite.
 */
export async function uploadRecipeUserPlatePhoto({
  recipeId,
  userId,
  media,
}: PlatePhoto): Promise<MediaItem> {
  const older = await fetchUserPlatesForRecipe(userId, recipeId);
  const replaced = older.find(({ favorited }) => favorited) ?? older[0];
  const { media: uploaded } = await uploadAndCreateUserPlate({
    userId,
    recipeId,
    media,
    visibility: replaced?.visibility,
    favorited: replaced?.favorited,
  });
  // Another phone of theirs may have added one at the same moment: both keep the newest.
  const now = await fetchUserPlatesForRecipe(userId, recipeId).catch(() => []);
  const [kept, ...surplus] = now.filter(({ uid }) => !older.some((plate) => plate.uid === uid));
  const photo = kept?.media ?? uploaded;
  await touchUserKitchenPlatePhoto(userId, recipeId, photo);
  await Promise.all(
    [...older, ...surplus].map((plate) =>
      deleteUserPlate({ userId, plateId: plate.uid, media: plate.media }),
    ),
  );
  return photo;
}

export async function deleteRecipeUserPlatePhoto({
  recipeId,
  userId,
}: Omit<PlatePhoto, 'media'>): Promise<void> {
  await deleteUserPlateForRecipe({ userId, recipeId });
  await touchUserKitchenPlatePhoto(userId, recipeId, null);
}

/** An edit can give a recipe a new id; the photo goes along, as private as it was. */
export async function attachRecipeUserPlatePhotoToRecipe({
  sourceRecipeId,
  targetRecipeId,
  userId,
  media,
}: {
  sourceRecipeId: string;
  targetRecipeId: string;
  userId: string;
  media?: MediaItem | null;
}): Promise<MediaItem | null> {
  const source = await fetchUserPlateForRecipe(userId, sourceRecipeId);
  const photo = media ?? source?.media ?? null;
  if (!photo || sourceRecipeId === targetRecipeId) return photo;
  const plate = await uploadAndCreateUserPlate({
    userId,
    recipeId: targetRecipeId,
    media: photo,
    visibility: source?.visibility,
  });
  await touchUserKitchenPlatePhoto(userId, targetRecipeId, plate.media);
  return plate.media;
}
