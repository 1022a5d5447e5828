import { type ReactNode, useState } from 'react';
import type { GroceryItem, GroceryList } from '#/core/grocery/records';
import { useAuth } from '#/features/accounts';
import { GroceryListContext } from './useGroceryListContext';

const nothing: { list: GroceryList | null; items: GroceryItem[] } = { list: null, items: [] };

/** The list that the grocery tab shows, for the screens that open above it. */
export function GroceryListProvider({ children }: { children: ReactNode }) {
  const uid = useAuth().user?.uid;
  const [owner, setOwner] = useState(uid);
  const [shown, setShown] = useState(nothing);

  // The next person doesn't see the last one's list.
  if (owner !== uid) {
    setOwner(uid);
    setShown(nothing);
  }

  return (
    <GroceryListContext
      value={{
        activeGroceryList: shown.list,
        groceryItems: shown.items,
        setActiveGroceryList: (list) => setShown((now) => ({ ...now, list })),
        setGroceryItems: (items) => setShown((now) => ({ ...now, items })),
      }}
    >
      {children}
    </GroceryListContext>
  );
}
