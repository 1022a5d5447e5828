import {
  createDocument,
  getCollection,
  getDocumentsByIds,
  getStoredWithWhere,
  removeDocument,
} from '#/core/backend/documents';
import { subscribeToCollectionWithParams } from '#/core/backend/live';
import type { Creator } from '#/core/creators/records';
import { joinLive } from '../people/joinLive';

// No screen calls fetchFollowedCreators and fetchFollowingIds yet.

interface CreatorFollowEntry {
  uid: string;
  creator_id?: string;
}

export const followedCreatorsPath = (userId: string) => `users/${userId}/following`;

const entriesOf = (userId: string, creatorId: string) =>
  getStoredWithWhere<CreatorFollowEntry>(followedCreatorsPath(userId), [
    'creator_id',
    '==',
    creatorId,
  ]);

const idsOf = (entries: CreatorFollowEntry[]): string[] =>
  entries.map(({ creator_id }) => creator_id ?? '').filter(Boolean);

const loadCreators = async (entries: CreatorFollowEntry[]): Promise<Creator[]> => {
  const ids = idsOf(entries);
  // Their pictures are shown by path, so no address has to be asked for.
  return ids.length ? getDocumentsByIds<Creator>('creators', ids) : [];
};

export async function followCreator(userId: string, creatorId: string): Promise<void> {
  if (await isFollowingCreator(userId, creatorId)) return;
  await createDocument(followedCreatorsPath(userId), {
    creator_id: creatorId,
    created_at: new Date(),
  });
}

/** Two quick follows may have left two entries: none may stay. */
export async function unfollowCreator(userId: string, creatorId: string): Promise<void> {
  const entries = await entriesOf(userId, creatorId);
  await Promise.all(entries.map(({ uid }) => removeDocument(followedCreatorsPath(userId), uid)));
}

export async function isFollowingCreator(userId: string, creatorId: string): Promise<boolean> {
  return (await entriesOf(userId, creatorId)).length > 0;
}

export async function fetchFollowedCreators(userId: string): Promise<Creator[]> {
  return loadCreators(await getCollection<CreatorFollowEntry>(followedCreatorsPath(userId)));
}

export const fetchFollowingIds = (userId: string): Promise<string[]> =>
  getCollection<CreatorFollowEntry>(followedCreatorsPath(userId)).then(idsOf, () => []);

export function subscribeToFollowedCreators(
  userId: string,
  onUpdate: (creators: Creator[]) => void,
  onError: (error: Error) => void,
): () => void {
  const join = joinLive(loadCreators, onUpdate, onError);
  const stop = subscribeToCollectionWithParams<CreatorFollowEntry>({
    collectionName: followedCreatorsPath(userId),
    whereClauses: [['creator_id', '!=', null]],
    onUpdate: join.take,
    onError,
  });
  return () => {
    stop();
    join.drop();
  };
}
