import {
  type BottomSheetName,
  closeSheet,
  type SheetOpening,
  setActiveSheet,
} from '#/core/store/bottomSheetSlice';
import { useAppDispatch, useAppSelector } from '#/core/store/store';

/**
 * Whether the sheet of this name is open, and the way to open or close it. To open it with parameters,
 * dispatch `setActiveSheet`.
 */
export function useBottomSheetVisibility(name: BottomSheetName) {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector((state) => state.bottomSheetVisibility.visibility[name]);

  function setVisible(shouldBeVisible: boolean) {
    if (!shouldBeVisible) dispatch(closeSheet(name));
    else if (!isVisible) dispatch(setActiveSheet({ sheet: name } as SheetOpening));
  }
  return { isVisible, setVisible };
}
