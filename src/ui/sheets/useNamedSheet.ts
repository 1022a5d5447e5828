import type { BottomSheetName } from '#/core/store/bottomSheetSlice';

import { useBottomSheetVisibility } from './useBottomSheetVisibility';

/** Spread `frame` on a `CommonBottomSheet`: it then opens by this name and closes in every way. */
export function useNamedSheet(name: BottomSheetName) {
  const { isVisible, setVisible } = useBottomSheetVisibility(name);
  const close = () => setVisible(false);
  return { close, frame: { isVisible, onDismiss: close, onPressBackdrop: close } };
}
