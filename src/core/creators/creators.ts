import {
  type Cursor,
  createDocument,
  getCollectionPaged,
  getCollectionWithWhere,
  getDocument,
  getDocumentsByIds,
  updateDocument,
  type WhereClause,
} from '#/core/backend/documents';
import { getStorageItem, uploadFile } from '#/core/backend/files';
import { subscribeToCollectionWithParams } from '#/core/backend/live';
import { withSmallCopy } from '#/core/media/smallCopy';
import type { MediaItem } from '#/core/recipes/records';
import { createLogger } from '#/platform/logger';
import { type Creator, type CreatorImageKind, DEFAULT_CREATOR_DATA } from './records';

// No screen calls getCreatorById, getCreatorByUsername, checkCreatorBioNameFree,
// getCreatorNamesByCreatorIds, getAllCreators, fetchFeaturedCreators and fetchNewCreators yet.

export * from './records';

const CREATORS = 'creators';

const logger = createLogger({ api: 'creators.api' });

const active: WhereClause = ['status', '==', 'active'];
const isNamed = ({ name }: Creator) => Boolean(name?.trim());

const findCreators = (...whereClauses: WhereClause[]) =>
  getCollectionWithWhere<Creator>(CREATORS, ...whereClauses);

// One creator

/** Null while there is no such page. Not to know is an error. */
export const readCreator = (creatorId: string): Promise<Creator | null> =>
  getDocument<Creator>(CREATORS, creatorId);

export const getCreatorByCreatorId = (creatorId: string): Promise<Creator | null> =>
  readCreator(creatorId).catch(() => null);

export const getCreatorById = getCreatorByCreatorId;

async function findOnlyCreator(...whereClauses: WhereClause[]): Promise<Creator> {
  const [creator, ...others] = await findCreators(...whereClauses);
  if (!creator || others.length) throw new Error('Creator not found');
  return creator;
}

export const getCreatorByUserId = (userId: string) => findOnlyCreator(['user_id', '==', userId]);

export const getCreatorByUsername = (username: string) =>
  findOnlyCreator(['username', '==', username], active);

export const checkCreatorBioNameFree = async (username: string): Promise<boolean> =>
  (await findCreators(['username', '==', username])).length === 0;

export async function createNewCreator(userId: string): Promise<string> {
  return createDocument(CREATORS, { ...DEFAULT_CREATOR_DATA, user_id: userId });
}

export async function updateCreator(creatorId: string, fields: Partial<Creator>): Promise<void> {
  await updateDocument(CREATORS, creatorId, fields);
}

// Several by their ids

/** A creator whose pictures have fresh addresses; `mediaUrl` is the storage path of `media`. */
export type ResolvedCreator = Creator & { mediaUrl?: string };

async function withFreshAddress(item: MediaItem): Promise<MediaItem> {
  const path = item.storage_path;
  return { ...item, download_url: path ? await getStorageItem(path) : null };
}

async function resolveCreator(creator: Creator): Promise<ResolvedCreator> {
  const { media, display_media = [] } = creator;
  const [display, single] = await Promise.all([
    Promise.all(display_media.map(withFreshAddress)),
    media?.storage_path ? withFreshAddress(media) : media,
  ]);
  return {
    ...creator,
    display_media: display,
    media: single,
    mediaUrl: media?.storage_path ?? undefined,
  };
}

export async function getCreatorsByCreatorIds(
  creatorIds: readonly string[],
): Promise<ResolvedCreator[]> {
  return Promise.all((await getDocumentsByIds<Creator>(CREATORS, creatorIds)).map(resolveCreator));
}

export async function getCreatorNamesByCreatorIds(
  creatorIds: readonly string[],
): Promise<Record<string, string>> {
  try {
    const creators = await getDocumentsByIds<Creator>(CREATORS, creatorIds);
    return Object.fromEntries(
      creators.filter(isNamed).map(({ uid, name = '' }) => [uid, name.trim()]),
    );
  } catch (error) {
    logger.debug('getCreatorNamesByCreatorIds error:', { error, creatorIds });
    return {};
  }
}

// Pictures

type PickedFile = { uri: string; type?: string };

/** The place of each picture and its nominal size; an upload replaces the file there. */
const imageSizes: Record<CreatorImageKind, { width: number; height: number }> = {
  header: { width: 2660, height: 1140 },
  avatar: { width: 750, height: 750 },
  cta: { width: 1920, height: 1080 },
};

export async function uploadCreatorFile(
  path: string,
  file: PickedFile,
  imageType: CreatorImageKind,
  creatorUid: string,
  dimensions: { width: number; height: number },
): Promise<MediaItem> {
  try {
    // Whole, the avatar would be loaded with each of the creator's recipes.
    const [storagePath, type] = await withSmallCopy(file.uri, dimensions.height, async (copy) => {
      const { uri, type: contentType } = copy ?? file;
      return [await uploadFile(path, { uri, contentType }), contentType];
    });
    const address = await getStorageItem(storagePath);
    if (!address) throw new Error(`Failed to get download URL for ${storagePath}`);
    return {
      id: path.split('/').at(-1),
      type: 'photo',
      source: 'import',
      storage_path: storagePath,
      download_url: address,
      mime_type: type ?? '',
      size: dimensions,
      image_type: imageType,
    };
  } catch (error) {
    const context = 'uploadCreatorFile';
    const details = { error, context, path, file, imageType, creatorUid, dimensions };
    logger.error('Failed to upload a picture of a creator', details);
    throw error;
  }
}

/** Uploads the newly picked ones and gives the page's new list of pictures, still to be stored. */
export async function handleCreatorImageUpload(
  creatorId: string,
  creatorUid: string,
  images: { [kind in CreatorImageKind]?: PickedFile | null },
  displayMedia: readonly MediaItem[] = [],
): Promise<MediaItem[]> {
  let pictures = [...displayMedia];
  for (const kind of ['header', 'avatar', 'cta'] as const) {
    const file = images[kind];
    if (!file || file.uri.startsWith('http')) continue;
    const path = `${CREATORS}/${creatorId}/${kind}`;
    const item = await uploadCreatorFile(path, file, kind, creatorUid, imageSizes[kind]);
    pictures = [...pictures.filter(({ image_type }) => image_type !== kind), item];
  }
  return pictures;
}

// The directory

export type CreatorDirectoryEntry = Creator & { followers: number; avatar_url: string | null };
export type CreatorDirectoryPage = {
  creators: CreatorDirectoryEntry[];
  hasMore: boolean;
  total: number;
};
export type ActiveCreatorsPage = { creators: Creator[]; lastDoc: Cursor | null; hasMore: boolean };

async function avatarOf({ uid, display_media, media }: Creator): Promise<string | null> {
  const path = display_media?.find(({ image_type }) => image_type === 'avatar')?.storage_path;
  const address = path
    ? await getStorageItem(path).catch((error) => {
        logger.warn('Failed to get avatar URL for creator', { creatorUid: uid, error });
        return null;
      })
    : null;
  return address ?? media?.download_url ?? null;
}

/** Those with most followers first. */
export async function getAllCreators(pageSize = 20, offset = 0): Promise<CreatorDirectoryPage> {
  try {
    const named = (await findCreators(active)).filter(isNamed);
    const creators = await Promise.all(
      named.map(async (creator) => ({
        ...creator,
        followers: creator.followers ?? 0,
        avatar_url: await avatarOf(creator),
      })),
    );
    const end = offset + pageSize;
    return {
      creators: creators.sort((a, b) => b.followers - a.followers).slice(offset, end),
      hasMore: end < creators.length,
      total: creators.length,
    };
  } catch (error) {
    logger.error('Failed to fetch creators', { error, function: 'getCreators' });
    throw error;
  }
}

export const fetchFeaturedCreators = async (): Promise<Creator[]> =>
  (await getCollectionPaged<Creator>(CREATORS, 'created_at', null, 2, [active])).docs;

export const fetchNewCreators = () => findCreators(active);

/** The first page, live; `fetchActiveCreatorsPaged` goes on from its cursor. */
export const subscribeToNewCreators = (
  limit = 20,
  onUpdate: (creators: Creator[], lastDoc: Cursor | null) => void,
  onError: (error: Error) => void,
) =>
  subscribeToCollectionWithParams<Creator>({
    collectionName: CREATORS,
    whereClauses: [active],
    orderBy: ['display_priority', 'desc'],
    limit,
    onUpdate: (creators, lastDoc) =>
      onUpdate(
        creators.filter(({ user_id }) => user_id != null),
        lastDoc,
      ),
    onError,
  });

export async function fetchActiveCreatorsPaged(
  limit = 20,
  cursor: Cursor | null = null,
): Promise<ActiveCreatorsPage> {
  const page = await getCollectionPaged<Creator>(CREATORS, 'display_priority', cursor, limit, [
    active,
  ]);
  return {
    creators: page.docs.filter(isNamed),
    lastDoc: page.lastDoc,
    // Counted before nameless ones were left out, or the directory would end at the first of them.
    hasMore: page.docs.length === limit,
  };
}
