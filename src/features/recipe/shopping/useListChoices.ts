import { useState } from 'react';

import { eventBus } from '#/app/events';
import { withTimeLimit } from '#/core/async/timeLimit';
import { useRead } from '#/core/async/useRead';
import { createGroceryList, getCollaboratingLists } from '#/core/grocery/lists';
import type { GroceryList } from '#/core/grocery/records';

/** The lists that a person can fill; those that were made here stand last. */
export function useListChoices(userId: string | undefined) {
  const [made, setMade] = useState<GroceryList[]>([]);
  const { data, isLoading, refresh } = useRead(userId ?? null, (member) =>
    withTimeLimit(getCollaboratingLists(member)),
  );
  const older = data?.filter((list) => !made.some(({ uid }) => uid === list.uid)) ?? [];

  async function handleCreateNewList(listName: string, listId: string) {
    if (!userId) return;
    const { groceryListData } = await createGroceryList({ listName, userId, listId });
    const list = { ...groceryListData, uid: listId };
    setMade((lists) => [...lists.filter(({ uid }) => uid !== listId), list]);
    eventBus.publishEventGroceryListsUpdated({ listId });
  }

  return { lists: [...older, ...made], isLoading, refresh, handleCreateNewList };
}
