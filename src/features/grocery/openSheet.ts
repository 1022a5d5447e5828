import { type PlainSheetName, setActiveSheet } from '#/core/store/bottomSheetSlice';
import { store } from '#/core/store/store';

/** It takes the place of whichever sheet is open. */
export function openSheet(sheet: PlainSheetName): void {
  store.dispatch(setActiveSheet({ sheet }));
}
