import { useEffect, useState } from 'react';

import { eventBus } from '#/app/events';
import { selectIsSheetOpen } from '#/core/store/bottomSheetSlice';
import { useAppSelector } from '#/core/store/store';

/** The bar makes room for any open sheet and for the field that adds groceries. */
export function useIsTabBarHidden(): boolean {
  const isSheetOpen = useAppSelector(selectIsSheetOpen);
  const [isAddingGroceries, setIsAddingGroceries] = useState(false);

  useEffect(
    () =>
      eventBus.subscribeToEventGroceryAddIngredientInputVisibilityChanged(({ isVisible }) =>
        setIsAddingGroceries(isVisible),
      ),
    [],
  );
  return isSheetOpen || isAddingGroceries;
}
