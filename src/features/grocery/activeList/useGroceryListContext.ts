import { createContext, useContext } from 'react';

import type { GroceryItem, GroceryList } from '#/core/grocery/records';

export interface ActiveGroceryList {
  activeGroceryList: GroceryList | null;
  groceryItems: GroceryItem[];
  setActiveGroceryList: (list: GroceryList | null) => void;
  setGroceryItems: (items: GroceryItem[]) => void;
}

export const GroceryListContext = createContext<ActiveGroceryList | null>(null);

export function useGroceryListContext(): ActiveGroceryList {
  const list = useContext(GroceryListContext);
  if (!list) throw new Error('useGroceryListContext must be used within a GroceryListProvider');
  return list;
}
