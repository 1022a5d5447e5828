import type { BottomSheetName } from '#/core/store/bottomSheetSlice';
import type { RootState } from '#/core/store/store';

/** Selects the parameters that the sheet was opened with; the sheet knows their type. */
export const selectBottomSheetProps =
  <Params extends object>(name: BottomSheetName) =>
  (state: RootState) =>
    state.bottomSheetVisibility.props[name] as Params | null;
