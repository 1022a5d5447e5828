import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { closeAllSheets } from '#/core/store/bottomSheetSlice';
import { useAppDispatch } from '#/core/store/store';

/** Closes every sheet when the screen is left: another one opens over it, or the tab changes. */
export function useBottomSheetCleanup() {
  const dispatch = useAppDispatch();
  // A new function would count as leaving the screen.
  useFocusEffect(
    useCallback(
      () => () => {
        dispatch(closeAllSheets());
      },
      [dispatch],
    ),
  );
}
