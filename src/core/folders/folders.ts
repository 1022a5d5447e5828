/*
 * Reads, follows and writes the folder documents, and passes on what the neighbouring modules for
 * members and recipes export. Reads are built from where clauses on owner, membership and
 * visibility, and those clauses must be narrow enough for the back end to allow the query. Paged
 * reads hand out a cursor, which the caller gives back to get the next page. Writes keep
 * name_lower in step with the name, because the search by name looks only there.
 */
import { DEFAULT_PAGINATION_LIMIT, FOLDERS_COLLECTION } from '#/core/appLinks';
import {
  type Cursor,
  changeDocument,
  createDocRef,
  createDocumentWithId,
  getCollectionPaged,
  getCollectionWithParams,
  getCollectionWithWhere,
  getDocument,
  getDocumentsByIds,
  type ReadOptions,
  removeDocument,
  startsWith,
  updateDocument,
  type WhereClause,
} from '#/core/backend/documents';
import { subscribeToCollectionWithParams, subscribeToDocument } from '#/core/backend/live';
import { FirebaseServices } from '#/core/backend/services';
import { processAndUploadMedia } from '#/core/media/upload';
import { fetchRecipeWithCreator } from '#/core/recipes/documents';
import { ContentVisibility } from '#/core/recipes/records';
import { createLogger } from '#/platform/logger';
import { applyRecipeEdits } from './recipeOrder';
import type { RecipeFolder } from './records';

// No screen calls fetchSingleFolder, fetchFriendFolders, fetchByFolderIds,
// fetchCreatorFoldersForCreator, getFoldersByUser, fetchCreatorFoldersForUsersPaged, searchFolders,
// fetchAllUserFolders and fetchFolderDetailData yet.

export * from './members';
export * from './recipes';

const logger = createLogger({ api: 'folders.api' });

/**
 * The visibilities under which someone who is not a member may find a folder; used as a filter
 * where the viewer need not be the owner.
 */
const SHARED_VISIBILITIES: ContentVisibility[] = [
  ContentVisibility.PUBLIC,
  ContentVisibility.FRIENDS,
  ContentVisibility.PUBLIC_FREE,
];

/**
 * Finds a person's own folders as well, since createFolder enters the owner as the first
 * collaborator.
 */
const sharedWith = (userId: string): WhereClause => ['collaborators', 'array-contains', userId];

// Reads

/** The only order in pages for which the store has an index. */
type FolderOrder = 'updated_at';

type FolderPage = { items: RecipeFolder[]; cursor: Cursor | null };

const findFolders = (...whereClauses: WhereClause[]) =>
  getCollectionWithWhere<RecipeFolder>(FOLDERS_COLLECTION, ...whereClauses);

export const fetchFolderById = (folderId: string, options?: ReadOptions) =>
  getDocument<RecipeFolder>(FOLDERS_COLLECTION, folderId, options);

/**
 * A failed read is logged and comes back as null, so null does not prove that the folder is gone.
 */
export async function fetchSingleFolder(folderId: string): Promise<RecipeFolder | null> {
  try {
    return await fetchFolderById(folderId);
  } catch (error) {
    logger.error('Failed to fetch folder', { error, folderId });
    return null;
  }
}

/** The owner's folders, as far as the signed-in person may see them. */
export async function fetchAllFolders(ownerUid: string): Promise<RecipeFolder[]> {
  const owned: WhereClause = ['owner_uid', '==', ownerUid];
  const viewer = FirebaseServices.auth.currentUser?.uid;
  // One query on the owner is enough for the owners themselves. It is also what runs when nobody
  // is signed in, and then the back end decides.
  if (!viewer || viewer === ownerUid) return findFolders(owned);
  // The back end refuses a query whose answer could hold a folder that is hidden from the viewer.
  const [open, shared] = await Promise.all([
    findFolders(owned, ['visibility', 'in', SHARED_VISIBILITIES]),
    findFolders(owned, sharedWith(viewer)),
  ]);
  // A public folder shared with the viewer is in both answers. The map keeps one entry for each
  // uid: open [a, b] and shared [b, c] give a, b, c.
  return [...new Map([...open, ...shared].map((folder) => [folder.uid, folder])).values()];
}

export const fetchFriendFolders = (ownerUid: string) =>
  findFolders(['owner_uid', '==', ownerUid], ['visibility', 'in', ['public', 'friends']]);

/**
 * Logs the failure and throws it on, so unlike with fetchSingleFolder the caller has to handle it.
 */
export async function getFoldersByCollaborator(userId: string): Promise<RecipeFolder[]> {
  try {
    return await findFolders(sharedWith(userId));
  } catch (error) {
    logger.error('Failed to fetch folders', { error, userId });
    throw error;
  }
}

export const fetchAllUserFolders = getFoldersByCollaborator;

export const fetchByFolderIds = (folderIds: readonly string[]) =>
  getDocumentsByIds<RecipeFolder>(FOLDERS_COLLECTION, folderIds);

/** Folders whose name begins with the text. */
export const searchFolders = (ownerUid: string, { value }: { value: string }) =>
  findFolders(['owner_uid', '==', ownerUid], ...startsWith('name_lower', value.toLowerCase()));

/**
 * Has no visibility clause, unlike fetchCreatorFoldersForUsers, so private folders are asked for
 * too.
 */
export const fetchCreatorFoldersForCreator = (ownerUid: string) =>
  findFolders(['owner_uid', '==', ownerUid], ['isCreatorOwned', '==', true]);

export async function fetchUserFoldersPaginated({
  userId,
  lastDoc = null,
  limit = DEFAULT_PAGINATION_LIMIT,
  orderBy = 'updated_at',
}: {
  userId: string;
  lastDoc?: Cursor | null;
  limit?: number;
  orderBy?: FolderOrder;
}): Promise<{ folders: RecipeFolder[]; cursor: Cursor | null; hasMore: boolean }> {
  const page = await getCollectionPaged<RecipeFolder>(FOLDERS_COLLECTION, orderBy, lastDoc, limit, [
    sharedWith(userId),
  ]);
  // A full page counts as a sign of more. With 20 folders and a limit of 10 the second page still
  // says so, and a third, empty one ends the list.
  return { folders: page.docs, cursor: page.lastDoc, hasMore: page.docs.length === limit };
}

export async function getFoldersByUser(
  lastDoc: Cursor | null = null,
  limit = 10,
  orderBy: FolderOrder | '' = '',
  { userId }: { userId: string },
): Promise<FolderPage> {
  // An empty orderBy becomes undefined, which lets the default 'updated_at' apply; passed on as ''
  // it would be taken for a field name.
  const page = await fetchUserFoldersPaginated({
    userId,
    lastDoc,
    limit,
    orderBy: orderBy || undefined,
  });
  return { items: page.folders, cursor: page.cursor };
}

/** The public folders of a creator's page. */
export async function fetchCreatorFoldersForUsers(
  ownerUid: string,
  startAfter: Cursor | null = null,
  limit = 10,
  orderBy: readonly [FolderOrder, 'desc'] = ['updated_at', 'desc'],
): Promise<{ docs: RecipeFolder[]; lastDoc: Cursor | null; hasMore: boolean }> {
  const { docs, lastDoc } = await getCollectionWithParams<RecipeFolder>({
    collectionPath: FOLDERS_COLLECTION,
    whereClauses: [
      ['owner_uid', '==', ownerUid],
      ['isCreatorOwned', '==', true],
      ['visibility', 'in', SHARED_VISIBILITIES],
    ],
    orderBy,
    startAfter,
    limit,
  });
  return { docs, lastDoc, hasMore: docs.length === limit };
}

export async function fetchCreatorFoldersForUsersPaged(
  cursor: Cursor | null = null,
  limit = DEFAULT_PAGINATION_LIMIT,
  orderBy: FolderOrder = 'updated_at',
  { creatorId }: { creatorId: string },
): Promise<FolderPage> {
  const page = await fetchCreatorFoldersForUsers(creatorId, cursor, limit, [orderBy, 'desc']);
  return { items: page.docs, cursor: page.lastDoc };
}

export async function fetchFolderDetailData(folderId: string) {
  const folder = await fetchFolderById(folderId);
  // Each recipe catches its own failure. Without that, a single one the viewer may not read would
  // make Promise.all reject and lose the rest. The list returned can thus be shorter than
  // folder.recipes, and is empty when there is no folder.
  const recipes = await Promise.all(
    (folder?.recipes ?? []).map((id) => fetchRecipeWithCreator(id).catch(() => null)),
  );
  return { folder, recipes: recipes.filter((recipe) => recipe !== null) };
}

// Live

export const subscribeToUserFolders = (
  userId: string,
  onUpdate: (folders: RecipeFolder[]) => void,
  onError: (error: Error) => void,
) =>
  subscribeToCollectionWithParams<RecipeFolder>({
    collectionName: FOLDERS_COLLECTION,
    whereClauses: [sharedWith(userId)],
    onUpdate,
    onError,
  });

/** A folder that is gone reports "FOLDER_NOT_FOUND" and is followed further. */
export const subscribeToFolder = (
  folderId: string,
  onData: (folder: RecipeFolder) => void,
  onError: (error: Error) => void,
) =>
  subscribeToDocument<RecipeFolder>(
    `${FOLDERS_COLLECTION}/${folderId}`,
    (folder) => (folder ? onData(folder) : onError(new Error('FOLDER_NOT_FOUND'))),
    onError,
  );

// Writes

type NewFolder = Partial<RecipeFolder> & Pick<RecipeFolder, 'name'>;

/**
 * The fields after the spread win: covers and recipes in the data are not stored, and a new folder
 * starts with neither. The result is the data as given plus the uid, not the stored document. The
 * default uid is generated without a write, so a caller may also choose one beforehand.
 */
export async function createFolder<Data extends NewFolder>(
  ownerUid: string,
  data: Data,
  uid = createDocRef(FOLDERS_COLLECTION).id,
): Promise<Data & { uid: string }> {
  await createDocumentWithId(FOLDERS_COLLECTION, uid, {
    ...data,
    name_lower: data.name.toLowerCase(),
    owner_uid: ownerUid,
    visibility: data.visibility || ContentVisibility.PRIVATE,
    display_media: [],
    recipes: [],
    collaborators: [ownerUid],
    permissions: { [ownerUid]: 'admin' },
  });
  return { ...data, uid };
}

/**
 * A new cover is uploaded first; when that fails, the folder stays as it is. With `recipesBefore`,
 * the list from which the changes began, what others did to the recipes meanwhile is kept.
 */
export async function updateFolder(
  folderId: string,
  changes: Partial<RecipeFolder>,
  recipesBefore?: readonly string[],
): Promise<void> {
  const { name, recipes, display_media: cover } = changes;
  // Without a name, or with an empty one, name_lower is left out and keeps its stored value.
  const fields = { ...changes, ...(name && { name_lower: name.toLowerCase() }) };
  // An empty list skips the upload and is written as it is, which takes the cover away.
  if (cover?.length) {
    const path = `${FOLDERS_COLLECTION}/${folderId}`;
    const options = { throwOnPhotoUploadFailure: true };
    // Awaited before either write below, so a picture that fails throws while the document is
    // still untouched.
    fields.display_media = await processAndUploadMedia(path, cover, undefined, options);
  }
  // Without the list from before there is nothing to compare with: recipes, if given, replace the
  // stored list whole.
  if (!recipes || !recipesBefore) {
    await updateDocument(FOLDERS_COLLECTION, folderId, fields);
    return;
  }
  // The edit is worked out against the list as stored now. Before A, B, C, D and wanted A, C, D
  // means "take out B"; if E has come meanwhile, the result is A, C, D, E. The recipes stand after
  // the spread so that they replace the caller's list.
  await changeDocument<RecipeFolder>(FOLDERS_COLLECTION, folderId, (stored) => ({
    ...fields,
    recipes: applyRecipeEdits(recipesBefore, recipes, stored?.recipes ?? []),
  }));
}

/**
 * Needs only the uid, so an outdated copy of the folder will do.
 */
export const deleteFolder = ({ uid }: Pick<RecipeFolder, 'uid'>) =>
  removeDocument(FOLDERS_COLLECTION, uid);
