export { GroceryListProvider } from './activeList/GroceryListProvider';
export { useGroceryListContext } from './activeList/useGroceryListContext';
export { NameFormBottomSheet } from './lists/NameFormBottomSheet';
export { SwitchableItemList } from './lists/SwitchableItemList';
