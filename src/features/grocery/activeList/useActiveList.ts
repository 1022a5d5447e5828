import { useEffect, useEffectEvent, useState } from 'react';

import { eventBus } from '#/app/events';
import type { GroceryListParams } from '#/app/routes';
import { isConnectionFailure } from '#/core/backend/errors';
import { showTryLaterModal } from '#/core/errorModal';
import {
  useGroceryItemsSubscription,
  useGroceryListsSubscription,
} from '#/core/grocery/subscriptions';
import { useAuth } from '#/features/accounts';

import { handleError } from '../handleError';
import { useGroceryListContext } from './useGroceryListContext';

/** The list of an invitation isn't the person's yet. */
const listToOpen = ({ listId, token, shareInviteToken }: GroceryListParams = {}) =>
  token || shareInviteToken ? undefined : listId;

/**
 * The person's lists, live, and the one that shows with its items. A list that is wanted shows as
 * soon as it is among them; one that is deleted or taken away gives way to the first.
 */
export function useActiveList(params: GroceryListParams | undefined, isFocused: boolean) {
  const userId = useAuth().user?.uid;
  const all = useGroceryListsSubscription(userId);
  const [wantedId, select] = useState(listToOpen(params));
  const [shownId, setShownId] = useState<string>();

  const withId = (id?: string) => all.lists.find(({ uid }) => uid === id);
  const list = withId(wantedId) ?? withId(shownId) ?? all.lists[0] ?? null;
  if (list?.uid !== shownId) setShownId(list?.uid);
  const { items, ...ofList } = useGroceryItemsSubscription(list?.uid);

  useEffect(() => {
    const want = (listId?: string) => listId && select(listId);
    want(listToOpen(params));
    return eventBus.subscribeToEventGroceryListsUpdated(({ listId }) => want(listId));
  }, [params]);

  const error = all.error ?? ofList.error;
  // Without a connection it may not be known what there is.
  const isUnknown =
    isConnectionFailure(error) && (!list || (ofList.error !== null && !items.length));
  const showError = useEffectEvent(() => {
    if (!isFocused) return;
    if (isUnknown) showTryLaterModal(error);
    else handleError(error);
  });
  useEffect(() => {
    if (error) showError();
  }, [error]);

  // A listener that has given up gets another chance with each visit.
  const reconnect = useEffectEvent(() => {
    if (all.error) all.retry();
    if (ofList.error) ofList.retry();
  });
  useEffect(() => {
    if (isFocused) reconnect();
  }, [isFocused]);

  const { setActiveGroceryList, setGroceryItems } = useGroceryListContext();
  useEffect(() => setActiveGroceryList(list), [setActiveGroceryList, list]);
  useEffect(() => setGroceryItems(items), [setGroceryItems, items]);

  return {
    lists: all.lists,
    list,
    items,
    isLoading: all.loading || ofList.loading || isUnknown,
    select,
  };
}
