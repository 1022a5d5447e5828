import { type ReactNode, useState } from 'react';
import type { GroceryItem, GroceryList } from '#/core/grocery/records';
import { useAuth } from '#/features/accounts';
import { GroceryListContext } from './useGroceryListContext';

/** The list that the grocery tab shows, for the screens that open above it. */
export function GroceryListProvider({ children }: { children: ReactNode }) {
  const uid = useAuth().user?.uid;
  const [owner, setOwner] = useState(uid);
  const [activeGroceryList, setActiveGroceryList] = useState<GroceryList | null>(null);
  const [groceryItems, setGroceryItems] = useState<GroceryItem[]>([]);

  // The next person doesn't see the last one's list.
  if (owner !== uid) {
    setOwner(uid);
    setActiveGroceryList(null);
    setGroceryItems([]);
  }

  return (
    <GroceryListContext
      value={{ activeGroceryList, groceryItems, setActiveGroceryList, setGroceryItems }}
    >
      {children}
    </GroceryListContext>
  );
}
