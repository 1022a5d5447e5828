/*
 * Reads, follows, likes and writes the photos of dishes under a user's own path. Plate documents
 * arrive as partial records and pass through normalizeUserPlate before a caller gets them, from a
 * page, a single read or a live query alike. Whether the viewer is the owner decides which clauses
 * a profile query carries. Writes that bring a photo keep one order: upload into the plate's
 * folder, write the document, then remove files that are no longer needed. Likes and favourites go
 * to the back end instead of being written to the documents here.
 */
import {
  type Cursor,
  createDocumentWithId,
  getCollectionGroupWithWhere,
  getCollectionPaged,
  getCollectionWithParams,
  getCollectionWithWhere,
  getDocument,
  getQueryCount,
  removeDocument,
  updateDocument,
  type WhereClause,
} from '#/core/backend/documents';
import { isConnectionFailure } from '#/core/backend/errors';
import { removeStorageItem } from '#/core/backend/files';
import { subscribeToCollectionWithParams } from '#/core/backend/live';
import { callFunction } from '#/core/backend/services';
import { askAgain } from '#/core/http/askAgain';
import { httpApi } from '#/core/http/httpApi';
import { postChange } from '#/core/http/post';
import { granted } from '#/core/http/requestFailure';
import { type MediaUploadProgress, processAndUploadMedia } from '#/core/media/upload';
import type { MediaItem } from '#/core/recipes/records';
import { createLogger } from '#/platform/logger';
import {
  type PlateLike,
  type UserPlate,
  UserPlateSource,
  UserPlateStatus,
  UserPlateVisibility,
} from './records';

// No screen calls fetchPlateLikers yet.

export * from './likeCounts';
export * from './optimisticLikes';
export * from './records';
export * from './trending';

/** Recipe ids that one query for plates asks about. */
const RECIPES_PER_QUERY = 10;

const logger = createLogger({ api: 'plates.api' });

/**
 * The list of plates and the folder of one plate share this prefix. folderOf serves as document
 * path, as storage folder and as part of the like route, so changing its shape moves all three,
 * and removePlateFiles would no longer recognise files stored under the old one.
 */
const platesOf = (userId: string) => `users/${userId}/plates`;
const folderOf = (userId: string, plateId: string) => `${platesOf(userId)}/${plateId}`;
/**
 * ISO texts in UTC sort as texts in order of time, which ordering by uploaded_at relies on.
 */
const now = () => new Date().toISOString();

const approved: WhereClause = ['status', '==', UserPlateStatus.APPROVED];
const isPublic: WhereClause = ['visibility', '==', UserPlateVisibility.PUBLIC];
const newestFirst = ['uploaded_at', 'desc'] as const;

/**
 * Just the two ids can be counted on in a stored document; the other fields may be missing until
 * normalizeUserPlate has filled the gaps.
 */
type StoredPlate = Partial<UserPlate> & Pick<UserPlate, 'uid' | 'user_id'>;

/**
 * A record without a status is judged by its photo: with media it reads as approved, without it as
 * deleted. The defaults use ??, so a stored false or 0 stays, and a status that is stored wins
 * over the guess from the photo.
 */
export const normalizeUserPlate = (plate: StoredPlate): UserPlate => ({
  ...plate,
  status: plate.status ?? (plate.media ? UserPlateStatus.APPROVED : UserPlateStatus.DELETED),
  visibility: plate.visibility ?? UserPlateVisibility.PUBLIC,
  favorited: plate.favorited ?? false,
  like_count: plate.like_count ?? 0,
});

// Reads

type Viewing = { viewerUserId: string; profileUserId: string };

/** Others only see public plates. */
const visibleTo = ({ viewerUserId, profileUserId }: Viewing): WhereClause[] =>
  viewerUserId === profileUserId ? [approved] : [approved, isPublic];

/**
 * Counts with the same clauses as fetchUserPlates uses when no filter is given, so the number
 * agrees with the list that this viewer can page through.
 */
export const fetchUserPlateCount = (viewing: Viewing) =>
  getQueryCount({
    collectionPath: platesOf(viewing.profileUserId),
    whereClauses: visibleTo(viewing),
  });

export type PlatePage<Item> = { docs: Item[]; cursor: Cursor | null; hasMore: boolean };

/**
 * Pass the returned cursor back, with the same filters, to get the page that follows.
 */
export async function fetchUserPlates({
  limit = 30,
  cursor = null,
  visibility,
  favorited,
  recipeId,
  ...viewing
}: Viewing & {
  limit?: number;
  cursor?: Cursor | null;
  /** Only the owner can choose. */
  visibility?: UserPlateVisibility;
  favorited?: boolean;
  recipeId?: string;
}): Promise<PlatePage<UserPlate>> {
  // visibleTo builds a new array for each call, so the pushes below change this query alone.
  const whereClauses = visibleTo(viewing);
  // Another viewer's choice is ignored: their clauses already ask for public plates, and asking
  // for private ones must not widen that. An owner who chooses nothing gets both kinds.
  if (visibility && viewing.viewerUserId === viewing.profileUserId) {
    whereClauses.push(['visibility', '==', visibility]);
  }
  // The type is tested, not the truth of the value: false asks for plates that aren't favourites,
  // while undefined leaves the filter out.
  if (typeof favorited === 'boolean') whereClauses.push(['favorited', '==', favorited]);
  if (recipeId) whereClauses.push(['recipe_id', '==', recipeId]);
  const { docs, lastDoc } = await getCollectionWithParams<StoredPlate>({
    collectionPath: platesOf(viewing.profileUserId),
    whereClauses,
    orderBy: newestFirst,
    startAfter: cursor,
    limit,
  });
  // A full page counts as a sign of more. With a limit of 30, 12 plates end the list, while
  // exactly 30 report more even if the next page turns out empty.
  return { docs: docs.map(normalizeUserPlate), cursor: lastDoc, hasMore: docs.length === limit };
}

export async function fetchUserPlate(userId: string, plateId: string): Promise<UserPlate | null> {
  const plate = await getDocument<StoredPlate>(platesOf(userId), plateId);
  return plate && normalizeUserPlate(plate);
}

/**
 * Sets no limit, so it suits queries that a recipe narrows down. Callers rely on the order: the
 * first plate is the newest.
 */
async function newestPlates(userId: string, whereClauses: WhereClause[]): Promise<UserPlate[]> {
  const { docs } = await getCollectionWithParams<StoredPlate>({
    collectionPath: platesOf(userId),
    whereClauses,
    orderBy: newestFirst,
  });
  return docs.map(normalizeUserPlate);
}

export const fetchUserPlatesForRecipe = (
  userId: string,
  recipeId: string,
  { includeDeleted = false } = {},
) => {
  // With includeDeleted the status clause is dropped altogether, rather than a second status being
  // added.
  const ofRecipe: WhereClause = ['recipe_id', '==', recipeId];
  return newestPlates(userId, includeDeleted ? [ofRecipe] : [ofRecipe, approved]);
};

export const fetchUserPlateForRecipe = async (userId: string, recipeId: string) =>
  (await fetchUserPlatesForRecipe(userId, recipeId))[0] ?? null;

export const fetchUserPlateMediaForRecipe = async (userId: string, recipeId: string) =>
  (await fetchUserPlateForRecipe(userId, recipeId))?.media ?? null;

/** The newest picture for each of the recipes; null where the user has none, or nobody can tell. */
export async function fetchUserPlateMediaMapForRecipes(
  userId: string,
  recipeIds: readonly string[],
  { onlyPublicVisibility = false } = {},
): Promise<Record<string, MediaItem | null>> {
  // Duplicates and empty ids go first, so they take no room in a query. 23 ids left over make
  // chunks of 10, 10 and 3; none make no chunk, no query and an empty result.
  const ids = [...new Set(recipeIds)].filter(Boolean);
  const chunks = Array.from({ length: Math.ceil(ids.length / RECIPES_PER_QUERY) }, (_, index) =>
    ids.slice(index * RECIPES_PER_QUERY, (index + 1) * RECIPES_PER_QUERY),
  );
  const visible = onlyPublicVisibility ? [approved, isPublic] : [approved];
  const found = await Promise.all(
    chunks.map((chunk) =>
      newestPlates(userId, [...visible, ['recipe_id', 'in', chunk]]).catch((error) => {
        // A chunk that fails counts as empty, so its recipes get null while the other chunks still
        // deliver. A lost connection is expected and isn't logged.
        if (!isConnectionFailure(error)) logger.error('Reading plate photos failed', { error });
        return [];
      }),
    ),
  );
  // All plates of a recipe come from the same chunk, newest first, so the first one met for an id
  // is the newest. It is entered even without a photo, as null, which keeps an older picture from
  // taking its place.
  const newest = new Map<string, MediaItem | null>();
  for (const { recipe_id: id, media } of found.flat()) {
    if (id && !newest.has(id)) newest.set(id, media ?? null);
  }
  // Built from the ids asked for, not from those found, so each of them has a key.
  return Object.fromEntries(ids.map((id) => [id, newest.get(id) ?? null]));
}

/** Which of the owner's plates the viewer has liked. */
export async function fetchViewerLikedPlateIds(
  viewerId: string,
  ownerId: string,
  plateIds: readonly string[],
): Promise<Set<string>> {
  // Without ids there is nothing to match, and the query is spared.
  if (!plateIds.length) return new Set();
  // Other things have likes too; only those of plates name an owner.
  const likes = await getCollectionGroupWithWhere<PlateLike>(
    'likes',
    ['user_id', '==', viewerId],
    ['plate_owner_id', '==', ownerId],
  );
  // The query brings the viewer's likes on all of this owner's plates. A like is matched by the id
  // of its parent, the plate it lies under, and the result keeps just the ids that were asked
  // about.
  const liked = new Set(likes.map(({ parentId }) => parentId));
  return new Set(plateIds.filter((id) => liked.has(id)));
}

export async function fetchPlateLikers({
  ownerId,
  plateId,
  limit = 30,
  cursor = null,
}: {
  ownerId: string;
  plateId: string;
  limit?: number;
  cursor?: Cursor | null;
}): Promise<PlatePage<PlateLike>> {
  // Likes lie in a collection below the plate's own document, so both the owner and the plate are
  // needed to find them.
  const likes = `${folderOf(ownerId, plateId)}/likes`;
  const { docs, lastDoc } = await getCollectionPaged<PlateLike>(likes, 'created_at', cursor, limit);
  return { docs, cursor: lastDoc, hasMore: docs.length === limit };
}

// Live

type OnPlates = { onUpdate: (plates: UserPlate[]) => void; onError: (error: Error) => void };

/**
 * The live counterpart of the reads: each update hands over the whole list, normalized and newest
 * first. The subscription's own return value is passed on to the caller.
 */
const followPlates = (
  userId: string,
  whereClauses: WhereClause[],
  limit: number,
  { onUpdate, onError }: OnPlates,
) =>
  subscribeToCollectionWithParams<StoredPlate>({
    collectionName: platesOf(userId),
    whereClauses,
    orderBy: newestFirst,
    limit,
    onUpdate: (plates) => onUpdate(plates.map(normalizeUserPlate)),
    onError,
  });

/**
 * The rest object carries onUpdate and onError besides the two user ids, which is why it can also
 * be passed as the handlers.
 */
export const subscribeToUserPlatesPreview = ({
  limit = 30,
  ...viewing
}: Viewing & OnPlates & { limit?: number }) =>
  followPlates(viewing.profileUserId, visibleTo(viewing), limit, viewing);

/**
 * Has no clause for visibility, so private favourites are included; it takes a single user id and
 * makes no distinction between owner and viewer.
 */
export const subscribeToFavoritedPlates = ({
  userId,
  limit = 4,
  ...handlers
}: OnPlates & { userId: string; limit?: number }) =>
  followPlates(userId, [approved, ['favorited', '==', true]], limit, handlers);

export const subscribeToUserPlateForRecipe = ({
  userId,
  recipeId,
  onUpdate,
  onError,
}: {
  userId: string;
  recipeId: string;
  onUpdate: (plate: UserPlate | null) => void;
  onError: (error: Error) => void;
}) =>
  followPlates(userId, [approved, ['recipe_id', '==', recipeId]], 1, {
    // With a limit of 1 the list holds the newest plate or nothing; an empty list becomes null, so
    // the caller also hears when the last plate goes.
    onUpdate: ([plate]) => onUpdate(plate ?? null),
    onError,
  });

// Likes and favourites, which the back end keeps

const likePath = (ownerId: string, plateId: string) => `/${folderOf(ownerId, plateId)}/like`;

export async function likeUserPlate(ownerId: string, plateId: string): Promise<void> {
  await postChange(likePath(ownerId, plateId), {}, 'Failed to like plate');
}

export async function unlikeUserPlate(ownerId: string, plateId: string): Promise<void> {
  // Wrapped in a function that takes the time limit, so that askAgain can send the request itself,
  // and more than once.
  const unlike = (timeoutMs?: number) => httpApi.delete(likePath(ownerId, plateId), {}, timeoutMs);
  granted(await askAgain(unlike), 'Failed to unlike plate');
}

export async function setFavoritePlate(choice: { plateId: string; makePublic: boolean }) {
  const result = await callFunction<Record<string, unknown>>('setFavoritePlate', choice);
  // An answer of null or undefined is treated as a failure; an empty object passes.
  if (!result) throw new Error('setFavoritePlate: no response from function');
  return result;
}

// Writes

export const createUserPlateId = () =>
  `plate_${Date.now().toString(36)}_${Math.random().toString(36).slice(2, 10)}`;

type NewPlate = {
  userId: string;
  media: MediaItem;
  plateId?: string;
  recipeId?: string | null;
  visibility?: UserPlateVisibility;
  favorited?: boolean;
};

/**
 * Writes the document only and expects media that is already uploaded; uploadAndCreateUserPlate
 * does both. The id may be given beforehand because the photo's folder is named after it.
 */
export function createUserPlate({
  userId,
  media,
  plateId = createUserPlateId(),
  recipeId,
  visibility = UserPlateVisibility.PUBLIC,
  favorited = false,
}: NewPlate): Promise<string> {
  // Read once, so the three times of a new plate are identical.
  const time = now();
  return createDocumentWithId(platesOf(userId), plateId, {
    recipe_id: recipeId || null,
    user_id: userId,
    media,
    uploaded_at: time,
    created_at: time,
    updated_at: time,
    status: UserPlateStatus.APPROVED,
    visibility,
    favorited,
    replacement_count: 0,
    replaced_at: null,
    previous_media: null,
  });
}

type OnUploadProgress = (progress: MediaUploadProgress) => void;
type SavedPlate = { plateId: string; media: MediaItem };

/**
 * Uploads one photo into the plate's folder and throws the given message unless it was really
 * stored. A missing saved flag counts as success; a missing path or an explicit false doesn't.
 */
async function uploadPhoto(
  userId: string,
  plateId: string,
  media: MediaItem,
  onUploadProgress: OnUploadProgress | undefined,
  failure: string,
): Promise<MediaItem> {
  const folder = folderOf(userId, plateId);
  const [uploaded] = await processAndUploadMedia(folder, [media], onUploadProgress);
  if (!uploaded?.storage_path || uploaded.saved === false) throw new Error(failure);
  return uploaded;
}

/** Files that no plate names would stay for good. */
async function withFiles(write: Promise<unknown>, ...files: Parameters<typeof removePlateFiles>) {
  try {
    await write;
  } catch (error) {
    // removePlateFiles catches its own errors, so the caller gets the error of the write. Should
    // the document name the photo after all, the lookup in there finds it and the files stay.
    await removePlateFiles(...files);
    throw error;
  }
}

/**
 * The id is settled before the upload, since folder and document must agree on it. The document
 * comes second, so it never names a photo that failed to upload.
 */
export async function uploadAndCreateUserPlate({
  onUploadProgress,
  plateId = createUserPlateId(),
  ...plate
}: NewPlate & { onUploadProgress?: OnUploadProgress }): Promise<SavedPlate> {
  const failure = 'User plate upload failed';
  const media = await uploadPhoto(plate.userId, plateId, plate.media, onUploadProgress, failure);
  // The uploaded media comes after the spread and replaces the local one inside plate.
  await withFiles(createUserPlate({ ...plate, plateId, media }), plate.userId, plateId, media);
  return { plateId, media };
}

export async function replaceUserPlateMedia({
  userId,
  plate,
  media,
  onUploadProgress,
  visibility,
  recipeId,
}: {
  userId: string;
  plate: UserPlate;
  media: MediaItem;
  onUploadProgress?: OnUploadProgress;
  visibility?: UserPlateVisibility;
  recipeId?: string | null;
}): Promise<SavedPlate> {
  // The default turns a missing photo into null, which can be stored as previous_media.
  const { uid: plateId, media: previous = null } = plate;
  if (!plateId) throw new Error('Cannot replace a plate without an id');

  // The photo of a review's plate is the review's.
  if (plate.source === UserPlateSource.REVIEW || plateId.startsWith('review_')) {
    // No plateId is passed, so the new photo gets a plate and folder of its own. Visibility,
    // recipe and favourite carry over unless the caller gives other values for the first two.
    const created = await uploadAndCreateUserPlate({
      userId,
      media,
      recipeId: recipeId ?? plate.recipe_id,
      visibility: visibility ?? plate.visibility,
      favorited: plate.favorited,
      onUploadProgress,
    });
    // Comes after the new plate exists, so a failed upload leaves the old one standing. A photo
    // outside the old plate's folder isn't touched by this.
    await deleteUserPlate({ userId, plateId, media: previous });
    return created;
  }

  const failure = 'User plate replacement upload failed';
  const uploaded = await uploadPhoto(userId, plateId, media, onUploadProgress, failure);
  // A plate never replaced before has no count and gets 1.
  const change = updateDocument(platesOf(userId), plateId, {
    media: uploaded,
    previous_media: previous,
    replacement_count: (plate.replacement_count ?? 0) + 1,
    replaced_at: now(),
  });
  await withFiles(change, userId, plateId, uploaded);
  // The same path means that the new photo took the old one's place, and removing it would take
  // away what the plate now shows.
  if (previous?.storage_path !== uploaded.storage_path) {
    await removePlateFiles(userId, plateId, previous);
  }
  return { plateId, media: uploaded };
}

/**
 * updated_at follows the spread, so a value inside updates can't override the present time.
 */
export const updateUserPlate = ({
  userId,
  plateId,
  updates,
}: {
  userId: string;
  plateId: string;
  updates: Partial<UserPlate>;
}) => updateDocument(platesOf(userId), plateId, { ...updates, updated_at: now() });

export async function deleteUserPlate({
  userId,
  plateId,
  media,
}: {
  userId: string;
  plateId: string;
  media?: MediaItem | null;
}): Promise<void> {
  // The document goes first: removePlateFiles looks for plates that show the photo, and this one
  // would otherwise be found and keep its own files alive. If this step fails, the files stay with
  // their plate.
  await removeDocument(platesOf(userId), plateId);
  await removePlateFiles(userId, plateId, media);
}

export async function deleteUserPlateForRecipe({
  userId,
  recipeId,
}: {
  userId: string;
  recipeId: string;
}): Promise<void> {
  // Reads approved plates only, so those already marked as deleted are left as they are.
  const plates = await fetchUserPlatesForRecipe(userId, recipeId);
  await Promise.all(
    plates.map(({ uid, media }) => deleteUserPlate({ userId, plateId: uid, media })),
  );
}

/** Removes what lies in the plate's own folder, unless another plate shows the same photo. */
async function removePlateFiles(
  userId: string,
  plateId: string,
  media: MediaItem | null | undefined,
): Promise<void> {
  const path = media?.storage_path;
  // The closing slash matters: without it the folder of plate_1 would also match files of
  // plate_10. Media without a storage path ends here too, even if it has thumbnails.
  if (!media || !path?.startsWith(`${folderOf(userId, plateId)}/`)) return;
  const showsPhoto: WhereClause = ['media.storage_path', '==', path];
  try {
    const isShown = (await getCollectionWithWhere(platesOf(userId), showsPhoto)).length > 0;
    if (!isShown) await removeMediaStorageItems(media);
  } catch (error) {
    // The plate itself has changed already; a file too many harms nobody.
    logger.warn('Left the files of a plate in place', { error, plateId });
  }
}

export async function removeMediaStorageItems({
  storage_path,
  thumbnails,
}: MediaItem): Promise<void> {
  // Sizes that the photo lacks are dropped by the filter. allSettled lets the remaining files go
  // even when one can't be removed, and keeps that failure from the caller.
  const paths = [
    storage_path,
    thumbnails?.['300x300'],
    thumbnails?.['720x720'],
    thumbnails?.['1080x1080'],
  ].filter((path) => typeof path === 'string');
  await Promise.allSettled(paths.map(removeStorageItem));
}
