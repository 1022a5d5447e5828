import type { SheetParams } from '#/core/store/bottomSheetSlice';
import type { RootState } from '#/core/store/store';

/** Selects the parameters that the sheet was opened with. */
export const selectBottomSheetProps =
  <Name extends keyof SheetParams>(name: Name) =>
  (state: RootState) =>
    state.bottomSheetVisibility.props[name] as NonNullable<SheetParams[Name]> | null;
