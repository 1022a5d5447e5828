import { type BottomSheetName, setActiveSheet } from '#/core/store/bottomSheetSlice';
import { store } from '#/core/store/store';

/** It takes the place of whichever sheet is open. */
export function openSheet(sheet: BottomSheetName, props?: object): void {
  store.dispatch(setActiveSheet({ sheet, props }));
}
