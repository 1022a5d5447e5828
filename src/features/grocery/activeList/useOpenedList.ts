import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useGroceryListContext } from './useGroceryListContext';

/** The active list for a screen above the tab. The screen closes when that list is taken away. */
export function useOpenedList() {
  const navigation = useNavigation();
  const { activeGroceryList, groceryItems } = useGroceryListContext();
  const [openedId] = useState(activeGroceryList?.uid);
  const isGone = activeGroceryList?.uid !== openedId;

  useEffect(() => {
    if (isGone && navigation.isFocused()) navigation.goBack();
  }, [isGone, navigation]);

  return { list: isGone ? null : activeGroceryList, items: isGone ? [] : groceryItems };
}
