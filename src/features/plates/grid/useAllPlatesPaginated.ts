import { useLoadMore } from '#/core/async/useLoadMore';
import type { Cursor } from '#/core/backend/documents';
import { fetchUserPlates, type UserPlate } from '#/core/plates/plates';

export const USER_PLATES_LIST_PAGE_SIZE = 20;

type Source = { viewerUserId: string; profileUserId: string };

async function fetchPage(source: Source, cursor: Cursor | null) {
  const { docs, ...page } = await fetchUserPlates({
    ...source,
    limit: USER_PLATES_LIST_PAGE_SIZE,
    cursor,
  });
  return { datas: docs, ...page };
}

/** The plates of a profile that the viewer may see, newest first. */
export function useAllPlatesPaginated({ viewerUserId, profileUserId }: Partial<Source>) {
  const source = viewerUserId && profileUserId ? { viewerUserId, profileUserId } : null;
  const { datas, isLoading, isLoadingMore, hasMore, error, ...list } = useLoadMore<
    Source,
    UserPlate
  >(source, fetchPage);
  return {
    plates: datas,
    isLoading,
    isLoadingMore,
    hasMore,
    error,
    loadMore: list.loadMore,
    refresh: list.refresh,
    /** A page that was read once doesn't hear of a like: whoever makes one says so. */
    amend: (uid: string, fields: Partial<UserPlate>) =>
      list.change((all) =>
        all.map((plate) => (plate.uid === uid ? { ...plate, ...fields } : plate)),
      ),
  };
}
