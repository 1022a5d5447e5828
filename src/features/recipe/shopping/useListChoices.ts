import { useState } from 'react';

import { eventBus } from '#/app/events';
import { untilKept } from '#/core/grocery/kept';
import { createGroceryList } from '#/core/grocery/lists';
import { useGroceryListsSubscription } from '#/core/grocery/subscriptions';

import { reportFailure } from '../screen/reportFailure';

/** The lists that a person can fill; those that were made here stand last. */
export function useListChoices(userId: string | undefined) {
  const { lists, loading, error, retry } = useGroceryListsSubscription(userId);
  const [madeHere, setMadeHere] = useState<string[]>([]);
  const isOlder = ({ uid }: { uid: string }) => !madeHere.includes(uid);

  async function handleCreateNewList(listName: string, listId: string) {
    if (!userId) return;
    setMadeHere((ids) => [...ids, listId]);
    const write = createGroceryList({ listName, userId, listId });
    await untilKept(write, (late) => reportFailure('handleCreateNewList', late));
    eventBus.publishEventGroceryListsUpdated({ listId });
  }

  return {
    lists: [...lists.filter(isOlder), ...lists.filter((list) => !isOlder(list))],
    isLoading: loading,
    /** Why no lists are known. */
    error: lists.length === 0 ? error : null,
    retry,
    handleCreateNewList,
  };
}
