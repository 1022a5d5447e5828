export { GroceryListProvider } from './activeList/GroceryListProvider';
export { useGroceryListContext } from './activeList/useGroceryListContext';
export type { GroceryItem, GroceryList } from './records';
