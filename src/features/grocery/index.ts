export { GroceryListProvider } from './activeList/GroceryListProvider';
export { useGroceryListContext } from './activeList/useGroceryListContext';
