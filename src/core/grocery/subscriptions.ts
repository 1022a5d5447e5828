import { useState } from 'react';
import { usePerSource } from '#/core/async/usePerSource';
import { isConnectionFailure } from '#/core/backend/errors';
import { useLive } from '#/core/backend/live';
import { subscribeToGroceryItems } from './items';
import { subscribeToCollaboratingLists, subscribeToGroceryList } from './lists';
import type { GroceryItem, GroceryList } from './records';

// No screen calls useGroceryListSubscription yet.

type OnError = (error: Error) => void;
type Subscribe<Data> = (id: string, onData: (data: Data) => void, onError: OnError) => () => void;

/** A new list shows before the server has it, and until then its items are refused. */
const RETRY_DELAYS_MS = [300, 1000, 3000];

/** A listener that is started again a few times before it gives up, and keeps its last values. */
function remembering<Data>(subscribe: Subscribe<Data>) {
  const last = new Map<string, Data>();

  function follow({ id }: { id: string }, onData: (data: Data) => void, onError: OnError) {
    const delays = [...RETRY_DELAYS_MS];
    let stop = start();
    function start(): () => void {
      const remember = (data: Data) => {
        last.set(id, data);
        onData(data);
      };
      return subscribe(id, remember, (error) => {
        // Without a connection the listener lives on, and answers once there is one.
        if (delays.length === 0 || isConnectionFailure(error)) return onError(error);
        const timer = setTimeout(() => {
          stop = start();
        }, delays.shift());
        stop = () => clearTimeout(timer);
      });
    }
    return () => stop();
  }

  return { last, follow };
}

/** What was seen before shows at once; what belongs to another id never does. */
function useRemembered<Data>(
  id: string | null | undefined,
  { last, follow }: ReturnType<typeof remembering<Data>>,
) {
  const [attempt, setAttempt] = useState(0);
  const source = usePerSource([id, attempt], () => (id ? { id, known: last.get(id) } : null));
  const { data, isLoading, error } = useLive<{ id: string }, Data | null>(source, follow, null);
  const value = isLoading || error ? (data ?? source?.known ?? null) : data;
  const retry = () => setAttempt((count) => count + 1);
  return { value, loading: isLoading && !value, error, retry };
}

const NONE: never[] = [];
const itemsOfList = remembering<GroceryItem[]>(subscribeToGroceryItems);
const listDocument = remembering<GroceryList | null>(subscribeToGroceryList);
const listsOfUser = remembering<GroceryList[]>(subscribeToCollaboratingLists);

export function useGroceryItemsSubscription(listId: string | null | undefined) {
  const { value, ...state } = useRemembered(listId, itemsOfList);
  return { items: value ?? NONE, ...state };
}

export function useGroceryListSubscription(listId: string | null | undefined) {
  const { value, ...state } = useRemembered(listId, listDocument);
  return { groceryListDoc: value, ...state };
}

export function useGroceryListsSubscription(userId: string | null | undefined) {
  const { value, ...state } = useRemembered(userId, listsOfUser);
  return { lists: value ?? NONE, ...state };
}
