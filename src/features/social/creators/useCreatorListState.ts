/*
 * Joins three sources into one state for creator grids: a paged list whose first page is also
 * subscribed to, the creators one user follows, and optimistic follow switches laid over those.
 * The followed list goes into the switches too, so both speak of the same user.
 */
import type { Page } from '#/core/async/pagedList';
import { useLoadMore } from '#/core/async/useLoadMore';
import type { Cursor } from '#/core/backend/documents';
import { isConnectionFailure } from '#/core/backend/errors';
import { fetchActiveCreatorsPaged, subscribeToNewCreators } from '#/core/creators/creators';
import type { Creator } from '#/core/creators/records';

import { useFollowedCreatorsSubscription } from './useFollowedCreatorsSubscription';
import { useOptimisticCreatorFollow } from './useOptimisticCreatorFollow';

type CreatorsPage = Page<Creator, Cursor>;
type Source = { limit: number };

const SOURCE: Source = { limit: 20 };

async function fetchPage({ limit }: Source, after: Cursor | null): Promise<CreatorsPage> {
  const { creators, lastDoc, hasMore } = await fetchActiveCreatorsPaged(limit, after);
  return { datas: creators, cursor: lastDoc, hasMore };
}

/**
 * The subscription doesn't say whether more follow, so a full page is taken as a sign of it: 20
 * creators give true, 19 give false.
 */
const followFirstPage = (
  { limit }: Source,
  onPage: (page: CreatorsPage) => void,
  onError: (error: Error) => void,
) =>
  subscribeToNewCreators(
    limit,
    (datas, cursor) => onPage({ datas, cursor, hasMore: datas.length === limit }),
    onError,
  );

/** What every grid of creators is made of: all of them page by page, and whom the person follows. */
export function useCreatorListState(userId: string | undefined) {
  const { datas, error, isLoading, isLoadingMore, loadMore } = useLoadMore(SOURCE, fetchPage, {
    followFirstPage,
  });
  const followed = useFollowedCreatorsSubscription(userId);

  // None are known without a connection; they come once it is back.
  const isCutOff = isConnectionFailure(error) && !datas.length;

  // Being cut off counts as loading too, so that an empty grid isn't taken for there being no
  // creators.
  return {
    allCreators: datas,
    isLoadingNewCreators: isLoading || isCutOff,
    isCutOff,
    isLoadingMore,
    fetchMoreCreators: loadMore,
    followedCreators: followed.followedCreators,
    isLoadingFollowed: followed.isLoading,
    ...useOptimisticCreatorFollow(userId ?? '', followed.followedCreators),
  };
}
