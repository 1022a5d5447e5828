import { useIsFocused } from '@react-navigation/native';

import type { BottomSheetName } from '#/core/store/bottomSheetSlice';
import { useNamedSheet } from '#/ui/sheets/useNamedSheet';

/** For a sheet that several screens mount under one name: only that of the screen in front shows. */
export function useFocusedSheet(name: BottomSheetName) {
  const { close, frame } = useNamedSheet(name);
  const isFocused = useIsFocused();
  return { close, frame: { ...frame, isVisible: frame.isVisible && isFocused } };
}
